// Requests for the area scans and pan groups of a camera, and to pause and resume its current task.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_SET_AREA_SCAN_LIMIT {
  uint32_t dwSize, channel, index;
  char limitMode[16];
  uint32_t zoom;
};
static_assert(sizeof(NET_IN_PTZ_SET_AREA_SCAN_LIMIT) == 32);
void Map(Fields f, NET_IN_PTZ_SET_AREA_SCAN_LIMIT& r);
struct NET_IN_PTZ_DELETE_AREA_SCAN {
  uint32_t dwSize, channel, index;
};
void Map(Fields f, NET_IN_PTZ_DELETE_AREA_SCAN& r);
using NET_IN_PTZ_STOP_AREA_SCAN = NET_IN_PTZ_DELETE_AREA_SCAN;
struct NET_IN_PTZ_START_AREA_SCAN {
  uint32_t dwSize, channel, index, speed, titleAngle;
};
void Map(Fields f, NET_IN_PTZ_START_AREA_SCAN& r);
struct NET_IN_PTZ_GET_AREA_SCAN {
  uint32_t dwSize, channel, size;
};
void Map(Fields f, NET_IN_PTZ_GET_AREA_SCAN& r);
struct NET_PTZ_AREA_SCAN_INFO {
  Bool valid;
  uint8_t Reserved[128];
};
struct NET_OUT_PTZ_GET_AREA_SCAN {
  uint32_t dwSize, infoNum;
  NET_PTZ_AREA_SCAN_INFO info[32];
};
static_assert(sizeof(NET_OUT_PTZ_GET_AREA_SCAN) == 4232);
bool Map(Fields f, NET_OUT_PTZ_GET_AREA_SCAN& r);

struct NET_PTZ_PAN_GROUP_INFO {
  char Name[32];
  uint32_t Speed;
  Bool Enable;
  uint32_t Interval;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_PTZ_PAN_GROUP_INFO) == 108);
struct NET_IN_PTZ_SET_PAN_GROUP {
  uint32_t dwSize;
  int32_t channel;
  uint32_t index;
  NET_PTZ_PAN_GROUP_INFO info;
};
static_assert(sizeof(NET_IN_PTZ_SET_PAN_GROUP) == 120);
void Map(Fields f, NET_IN_PTZ_SET_PAN_GROUP& r);
struct NET_OUT_PTZ_GET_PAN_GROUP {
  uint32_t dwSize;
  int32_t panGroupInfoNum;
  NET_PTZ_PAN_GROUP_INFO panGroupInfo[8];
};
static_assert(sizeof(NET_OUT_PTZ_GET_PAN_GROUP) == 872);
bool Map(Fields f, NET_OUT_PTZ_GET_PAN_GROUP& r);
struct NET_IN_PTZ_SET_PAN_GROUP_LIMIT {
  uint32_t dwSize;
  int32_t channel;
  uint32_t index;
  int32_t limitMode;  // 1 left, 2 right, 3 up, 4 down
};
void Map(Fields f, NET_IN_PTZ_SET_PAN_GROUP_LIMIT& r);
struct NET_IN_PTZ_GOTO_PAN_POSITION {
  uint32_t dwSize;
  int32_t channel;
  uint32_t index;
};
void Map(Fields f, NET_IN_PTZ_GOTO_PAN_POSITION& r);

struct NET_IN_PTZ_GET_PAN_GROUP {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, NET_IN_PTZ_GET_PAN_GROUP& r);
using NET_IN_PTZ_PAUSE_ACTION = NET_IN_PTZ_GET_PAN_GROUP;
using NET_IN_PTZ_RESUME_LAST_TASK = NET_IN_PTZ_GET_PAN_GROUP;

struct CReqPtzControlAreaScan_Set : Request<"PtzFunc.setAreaScanLimit", NET_IN_PTZ_SET_AREA_SCAN_LIMIT> {};
struct CReqPtzControlAreaScan_Del : Request<"PtzFunc.deleteAreaScan", NET_IN_PTZ_DELETE_AREA_SCAN> {};
struct CReqPtzControlAreaScan_Get
    : NeedsParams<"PtzFunc.getAreaScan", NET_IN_PTZ_GET_AREA_SCAN, NET_OUT_PTZ_GET_AREA_SCAN> {};
struct CReqPtzControlAreaScan_Start : Request<"PtzFunc.startAreaScan", NET_IN_PTZ_START_AREA_SCAN> {};
struct CReqPtzControlAreaScan_Stop : Request<"PtzFunc.stopAreaScan", NET_IN_PTZ_STOP_AREA_SCAN> {};

struct CReqSetPanGroup : Request<"PtzFunc.setPanGroup", NET_IN_PTZ_SET_PAN_GROUP> {};
struct CReqGetPanGroup : Request<"PtzFunc.getPanGroup", NET_IN_PTZ_GET_PAN_GROUP, NET_OUT_PTZ_GET_PAN_GROUP> {};
struct CReqSetPanGroupLimit : Request<"PtzFunc.setPanGroupLimit", NET_IN_PTZ_SET_PAN_GROUP_LIMIT> {};
struct CReqGotoPosition : Request<"PtzFunc.gotoPanPosition", NET_IN_PTZ_GOTO_PAN_POSITION> {};

struct CReqPausePtzAction : Request<"PtzFunc.pausePtzAction", NET_IN_PTZ_PAUSE_ACTION> {};
struct CReqResumeLastTask : Request<"PtzFunc.resumeLastTask", NET_IN_PTZ_RESUME_LAST_TASK> {};

}  // namespace Quorin
