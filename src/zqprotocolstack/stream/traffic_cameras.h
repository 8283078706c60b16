// What traffic cameras and speed radars notice of vehicles and people on the road, and barriers and parking cards.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_list.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TrafficThrow : StreamEventHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficThrow) == 1080);

struct TrafficRetrograde : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved[1020];
};
static_assert(sizeof(TrafficRetrograde) == 1080);

struct TrafficPedestrianRunRedLight : StreamEventHead {
  uint8_t Reserved1[1024];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TrafficPedestrianRunRedLight) == 2144);

struct TrafficPedestrain : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved1[1020];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TrafficPedestrain) == 2144);
using TrafficJam = TrafficPedestrain;

struct TrafficParking : StreamEventHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Lane;
  char recordEndTime[64];
  uint8_t Reserved3[956];
};
static_assert(sizeof(TrafficParking) == 2144);

struct TrafficOverSpeed : StreamEventHead {
  int32_t Speed, UpperLimit, LowerLimit;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Lane;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(TrafficOverSpeed) == 2160);

struct TrafficUnderSpeed : StreamEventHead {
  int32_t Speed, UpperLimit, LowerLimit, Lane;
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficUnderSpeed) == 1096);

struct TrafficStrobeState {
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTime UTC;
  int32_t Index;
  int32_t State;  // 1 strobe close complete, 2 strobe open complete, 3 strobe not close complete, 4 strobe not open
                  // complete, 5 strobe stop, 6 strobe spring alarm, 7 strobe open always complete
  int32_t StrobeActionReason;  // 0 to 15
  char Time[64];
  uint8_t Reserved2[956];
};
static_assert(sizeof(TrafficStrobeState) == 1060);

struct TrafficPictureAnalyse {
  int32_t Index;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char FilePath[260];
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT AnalysedObject;  // the same as analysed again
  ZQ_MSG_OBJECT AnalysedVehicle;
  EVENT_COMM_INFO AnalysedCommInfo;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(TrafficPictureAnalyse) == 9656);

struct TrafficSuspiciousCar {
  uint32_t dwSize;
  int32_t State;  // 2 for a pulse, -1 another
  ZQ_MSG_OBJECT Vehicle;
  TrafficListRecord CarInfo;
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(TrafficSuspiciousCar) == 3648);

struct RadarHighSpeed {
  DateTimeEx Time;
  float Speed;
  char Plate[16];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[960];
};
static_assert(sizeof(RadarHighSpeed) == 1056);

struct RadarConnectState {
  int32_t ConnectState;  // 1 normal, 2 exception
  uint8_t Reserved[1024];
};
static_assert(sizeof(RadarConnectState) == 1028);

struct VehicleStandingOverTime {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  DateTime Time;
  uint8_t Reserved2[12];
  DateTimeEx UTC;
  uint32_t UTCSeconds;
  Bool EventConfirm;
  uint32_t ParkingTime;
  char DeviceID[32];
  int32_t EnclosureStatus;  // 1, 2, or 0 for unknown
};
static_assert(sizeof(VehicleStandingOverTime) == 904);

struct ParkingCard {
  uint32_t dwSize;
  int32_t Type;  // 1 send, 2 detect
  uint32_t CardNo;
  char Plate[16];
};
static_assert(sizeof(ParkingCard) == 28);

}  // namespace Quorin::Stream
