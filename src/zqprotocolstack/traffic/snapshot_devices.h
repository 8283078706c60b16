// The devices that are attached to a traffic camera: speed radar, barrier gate, guidance screens, parking locks. A
// state that is missing reads as -1.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_TRAFFICSNAP_RADAR_INFO {
  uint32_t dwSize;
  char SerialNo[128], Vendor[32], Type[32];
  int32_t WokingState, MatchState;
  Point16 FalseAlarmPointInfo[64];
  int32_t FalseAlarmPointInfoNum;
  uint32_t RelayWorkCount;
  int32_t RunningState;
  uint32_t CommPort;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TRAFFICSNAP_RADAR_INFO) == 1496);
void Map(Fields f, NET_TRAFFICSNAP_RADAR_INFO& r);

struct NET_TRAFFICSNAP_STROBE_INFO {
  uint32_t dwSize;
  char SerialNo[128], Vendor[32], Type[32];
  int32_t WokingState, FalseCode;
  uint32_t RunningTimes;
  int32_t RunningState, StrobeActionReason, HeavyCurrentRelayState, SignalRelay1State, SignalRelay2State;
  int32_t GroundSenseInState, StrobeInState, RailState;
  uint32_t CommPort;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TRAFFICSNAP_STROBE_INFO) == 1264);
void Map(Fields f, NET_TRAFFICSNAP_STROBE_INFO& r);

struct NET_TRAFFICSNAP_PARK_SCREEN_ITEM {
  int32_t WokingState;
  uint32_t FaultType, FaultScreenNo;
  int32_t EnvBrightness;
  double Temperature;
  uint32_t RunTimes, CommPort;
  char Version[64], LastSelfCheckFinishTime[24];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_TRAFFICSNAP_PARK_SCREEN_ITEM) == 1144);
struct NET_TRAFFICSNAP_PARK_SCREEN_INFO {
  uint32_t dwSize;
  int32_t ParkScreenNum;
  NET_TRAFFICSNAP_PARK_SCREEN_ITEM ParkScreen[2];
};
static_assert(sizeof(NET_TRAFFICSNAP_PARK_SCREEN_INFO) == 2296);
void Map(Fields f, NET_TRAFFICSNAP_PARK_SCREEN_INFO& r);

struct NET_IN_TRAFFICSNAP_GET_PARKING_LOCK_INFO {
  uint32_t dwSize, Reserved;
  int32_t type;  // 1 parking locks
};
static_assert(sizeof(NET_IN_TRAFFICSNAP_GET_PARKING_LOCK_INFO) == 12);
void Map(Fields f, NET_IN_TRAFFICSNAP_GET_PARKING_LOCK_INFO& r);
struct NET_TRAFFICSNAP_PARKING_LOCK_INFO {
  char Type[32];
  int32_t WokingState;
  uint32_t CommPort;
  char Address[32];
  int32_t RunningState;
  char Key[32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TRAFFICSNAP_PARKING_LOCK_INFO) == 1128);
struct NET_TRAFFICSNAP_PARKING_LOCKS_INFO {
  uint32_t dwSize;
  int32_t ParkingLocksInfoNum;
  NET_TRAFFICSNAP_PARKING_LOCK_INFO ParkingLocksInfo[8];
};
static_assert(sizeof(NET_TRAFFICSNAP_PARKING_LOCKS_INFO) == 9032);
void Map(Fields f, NET_TRAFFICSNAP_PARKING_LOCKS_INFO& r);

template <Key type> struct SnapDeviceType {};
template <Key type> void Map(Fields f, SnapDeviceType<type>&) { f["type"][0].store(type.name); }

struct CReqTrafficSnapRadarInfo
    : Request<"trafficSnap.getDeviceInfo", SnapDeviceType<"Radar">, NET_TRAFFICSNAP_RADAR_INFO> {};
struct CReqTrafficSnapStrobeInfo
    : Request<"trafficSnap.getDeviceInfo", SnapDeviceType<"Strobe">, NET_TRAFFICSNAP_STROBE_INFO> {};
struct CReqTrafficSnapParkScreenInfo
    : Request<"trafficSnap.getDeviceInfo", SnapDeviceType<"ParkScreen">, NET_TRAFFICSNAP_PARK_SCREEN_INFO> {};
struct CReqGetTrafficSnapDeviceInfo : Request<"trafficSnap.getDeviceInfo", NET_IN_TRAFFICSNAP_GET_PARKING_LOCK_INFO,
                                              NET_TRAFFICSNAP_PARKING_LOCKS_INFO> {};

}  // namespace Quorin
