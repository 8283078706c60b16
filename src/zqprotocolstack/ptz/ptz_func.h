// Functions of a camera that moves, such as preset lists, pictures at a preset, washing positions, and tours.
#pragma once
#include "zqprotocolstack/ptz/ptz_channel.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_GOTO_PRESET_SNAP {
  int32_t index, channel;
  float speed[3];
};
static_assert(sizeof(NET_IN_PTZ_GOTO_PRESET_SNAP) == 20);
void Map(Fields f, NET_IN_PTZ_GOTO_PRESET_SNAP& r);

struct NET_PTZ_PRESET_POSITION_INFO {
  Bool Enable;
  char Name[256];
  double PositionNew[3];
  int32_t TiltBoundary;
  uint8_t Reserved[36];
};
static_assert(sizeof(NET_PTZ_PRESET_POSITION_INFO) == 328);
struct NET_IN_PTZ_SET_PRESET_LIST {
  uint32_t dwSize;
  int32_t channel, index, presetNum;
  NET_PTZ_PRESET_POSITION_INFO* preset;  // the caller's array, with `presetNum` elements; at most 512 are written
};
static_assert(sizeof(NET_IN_PTZ_SET_PRESET_LIST) == 24);
void Map(Fields f, NET_IN_PTZ_SET_PRESET_LIST& r);
struct NET_IN_PTZ_GET_PRESET_LIST {
  uint32_t dwSize;
  int32_t channel, index;
};
void Map(Fields f, NET_IN_PTZ_GET_PRESET_LIST& r);
struct NET_OUT_PTZ_GET_PRESET_LIST {
  uint32_t dwSize;
  int32_t channel, index, capacity;
  NET_PTZ_PRESET_POSITION_INFO* preset;  // the caller's array, with `capacity` elements
  int32_t presetNum;
};
static_assert(sizeof(NET_OUT_PTZ_GET_PRESET_LIST) == 32);
void Map(Fields f, NET_OUT_PTZ_GET_PRESET_LIST& r);

struct NET_IN_PTZ_SET_WASH_POSITION {
  uint32_t dwSize, index;
  float height;
  uint32_t channel;
};
void Map(Fields f, NET_IN_PTZ_SET_WASH_POSITION& r);
using NET_IN_PTZ_GET_WASH_INFO = NET_IN_PTZ_CHANNEL;
struct NET_OUT_PTZ_GET_WASH_INFO {
  uint32_t dwSize;
  float Anagle, Distance;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_OUT_PTZ_GET_WASH_INFO) == 268);
void Map(Fields f, NET_OUT_PTZ_GET_WASH_INFO& r);

struct NET_IN_PTZ_SET_TOUR_DURATION {
  uint32_t dwSize, channel;
  int32_t index;
  uint32_t duration;
};
void Map(Fields f, NET_IN_PTZ_SET_TOUR_DURATION& r);
struct NET_IN_PTZ_SET_SCAN_SPEED {
  uint32_t dwSize, channel;
  int32_t index, speed;
};
void Map(Fields f, NET_IN_PTZ_SET_SCAN_SPEED& r);

struct CReqPtzFuncGotoPresetSnap
    : Request<"PtzFunc.gotoPresetSnap", NET_IN_PTZ_GOTO_PRESET_SNAP, NoRecord, Envelope::WithoutObject> {};
struct CPTZSetPreset : Request<"PtzFunc.setPreset", NET_IN_PTZ_SET_PRESET_LIST> {};
struct CPTZGetPreset : Request<"PtzFunc.getPreset", NET_IN_PTZ_GET_PRESET_LIST, NET_OUT_PTZ_GET_PRESET_LIST> {};
struct CPtzSetWashPosistion : Request<"PtzFunc.setWashPosistion", NET_IN_PTZ_SET_WASH_POSITION> {};
struct CPtzGetWashInfo : Request<"PtzFunc.getWashInfo", NET_IN_PTZ_GET_WASH_INFO, NET_OUT_PTZ_GET_WASH_INFO> {};
struct CReqPTZStartOneClickTour : Request<"PtzFunc.startOneClickTour", One<"channel">> {};
struct CReqPTZSetTourDuration : Request<"PtzFunc.setTourDuration", NET_IN_PTZ_SET_TOUR_DURATION> {};
struct CReqPTZSetScanSpeed : Request<"PtzFunc.setScanSpeed", NET_IN_PTZ_SET_SCAN_SPEED> {};

}  // namespace Quorin
