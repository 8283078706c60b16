// Requests about the points and devices that a supervising host monitors, their values and states, and which devices
// are deployed.
#pragma once
#include "zqprotocolstack/scada/points.h"

namespace Quorin {

struct NET_IN_SCADA_GETPOINTLIST {
  uint32_t dwSize;
  char type[64];
};
static_assert(sizeof(NET_IN_SCADA_GETPOINTLIST) == 68);
void Map(Fields f, NET_IN_SCADA_GETPOINTLIST& r);
struct NET_SCADA_POINT_LIST_INFO {
  uint32_t dwSize;
  int32_t IndexNum, Index[8];
  char Path[256];
};
static_assert(sizeof(NET_SCADA_POINT_LIST_INFO) == 296);
struct NET_OUT_SCADA_GETPOINTLIST {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_SCADA_POINT_LIST_INFO Info[256];
};
static_assert(sizeof(NET_OUT_SCADA_GETPOINTLIST) == 75784);
bool Map(Fields f, NET_OUT_SCADA_GETPOINTLIST& r);

struct NET_IN_SCADA_GETINFO {
  uint32_t dwSize;
  int32_t type;  // 1 all, 2 YC (measured numbers), 3 YX (measured states)
};
static_assert(sizeof(NET_IN_SCADA_GETINFO) == 8);
void Map(Fields f, NET_IN_SCADA_GETINFO& r);
struct NET_SCADA_INFO {
  uint32_t dwSize;
  char DevName[64];
  int32_t YXNum;
  uint32_t YX[128];
  int32_t YCNum;
  float YC[128];
};
static_assert(sizeof(NET_SCADA_INFO) == 1100);
struct NET_OUT_SCADA_GETINFO {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_SCADA_INFO Info[8];
};
static_assert(sizeof(NET_OUT_SCADA_GETINFO) == 8808);
bool Map(Fields f, NET_OUT_SCADA_GETINFO& r);

struct NET_IN_SCADA_GETCAPS {
  uint32_t dwSize;
  int32_t name;  // 1 all, 2 devices
};
static_assert(sizeof(NET_IN_SCADA_GETCAPS) == 8);
void Map(Fields f, NET_IN_SCADA_GETCAPS& r);
struct NET_SCADA_CAPS_INFO {
  uint32_t dwSize;
  char DevType[32];
  int32_t DevNameNum;
  char DevName[16][32];
};
static_assert(sizeof(NET_SCADA_CAPS_INFO) == 552);
struct NET_OUT_SCADA_GETCAPS {
  uint32_t dwSize;
  int32_t DevInfoNum;
  NET_SCADA_CAPS_INFO DevInfo[16];
};
static_assert(sizeof(NET_OUT_SCADA_GETCAPS) == 8840);
bool Map(Fields f, NET_OUT_SCADA_GETCAPS& r);

struct NET_SCADA_DEVICE_INFO {
  char DeviceId[64], DevName[64], DevCode[64];
  int32_t Slot, Level;
  uint8_t Reserved[952];
};
static_assert(sizeof(NET_SCADA_DEVICE_INFO) == 1152);
bool Map(Fields f, NET_SCADA_DEVICE_INFO& r);
using ScadaDevices = List<"devices", NET_SCADA_DEVICE_INFO>;

struct NET_SCADA_DEVICE_STATE_INFO {
  char DeviceId[32], DevName[32];
  uint32_t DevStatus;
};
struct NET_SCADA_DEVICE_STATUS_INFO {
  int32_t DevType;  // code of ScadaDeviceTypeNames
  int32_t DevInfoNum;
  NET_SCADA_DEVICE_STATE_INFO DevInfo[128];
};
struct NET_OUT_SCADA_GETDEVICESTATUS {
  uint32_t dwSize;
  int32_t StatusNum;
  NET_SCADA_DEVICE_STATUS_INFO Status[64];
};
static_assert(sizeof(NET_OUT_SCADA_GETDEVICESTATUS) == 557576);
void Map(Fields f, NET_OUT_SCADA_GETDEVICESTATUS& r);

inline constexpr const char* ScadaDeviceTypeNames =
    ",Leakage,THController,UPS,SwitchingPower,ElectricMeter,CommercialPower,Battery,Aircondition,Access,SmokingSensor,"
    "Infrared,Chemical,Perimeter,DoorMagnetism,Distance,WindSensor,Location,Atmosphere,SolarPower";

struct NET_SCADA_DEVICE_DEPLOY_INFO {
  char DeviceId[32];
  Bool DeployEnable;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_SCADA_DEVICE_DEPLOY_INFO) == 1056);
struct NET_OUT_SCADA_GETDEVDEPLOYMODE {
  uint32_t dwSize;
  Bool FsuDeployEnable;
  int32_t DeviceListNum;
  NET_SCADA_DEVICE_DEPLOY_INFO DeviceList[128];
};
static_assert(sizeof(NET_OUT_SCADA_GETDEVDEPLOYMODE) == 135180);
void Map(Fields f, NET_OUT_SCADA_GETDEVDEPLOYMODE& r);
using NET_IN_SCADA_SETDEVDEPLOYMODE = NET_OUT_SCADA_GETDEVDEPLOYMODE;
struct NET_OUT_SCADA_SETDEVDEPLOYMODE : ScadaOutcome<128> {
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_SCADA_SETDEVDEPLOYMODE) == 9228);
void Map(Fields f, NET_OUT_SCADA_SETDEVDEPLOYMODE& r);

struct CReqSCADAGetPointList
    : NeedsParams<"SCADA.getPointList", NET_IN_SCADA_GETPOINTLIST, NET_OUT_SCADA_GETPOINTLIST> {};
struct CReqSCADAGetInfo : NeedsParams<"SCADA.getInfo", NET_IN_SCADA_GETINFO, NET_OUT_SCADA_GETINFO> {};
struct CReqSCADAGetCaps : NeedsParams<"SCADA.getCaps", NET_IN_SCADA_GETCAPS, NET_OUT_SCADA_GETCAPS> {};
struct CReqSCADAGetDeviceList : NeedsParams<"SCADA.getDeviceList", NoRecord, ScadaDevices> {};
struct CReqSCADAGetDeviceStatus : NeedsNoResult<"SCADA.getDeviceStatus", NoRecord, NET_OUT_SCADA_GETDEVICESTATUS> {};
struct CReqSCADAGetDevDeployMode : Request<"SCADA.getDevDeployMode", NoRecord, NET_OUT_SCADA_GETDEVDEPLOYMODE> {};
struct CReqSCADASetDevDeployMode
    : NeedsParams<"SCADA.setDevDeployMode", NET_IN_SCADA_SETDEVDEPLOYMODE, NET_OUT_SCADA_SETDEVDEPLOYMODE> {};

}  // namespace Quorin
