// What terminals in vehicles notice of their drivers.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TrafficDriverCalling : StreamEventHead {
  GpsInfo GPS;
  uint8_t Reserved[512];
};
static_assert(sizeof(TrafficDriverCalling) == 1344);
using TrafficDriverLowerHead = TrafficDriverCalling;
using TrafficDriverLookAround = TrafficDriverCalling;
using TrafficDriverLeavePost = TrafficDriverCalling;
using TrafficDriverYawn = TrafficDriverCalling;

struct TrafficDriverSmoking : TrafficDriverCalling {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(TrafficDriverSmoking) == 2408);

struct DriverNotConfirm : ActionTimePtsHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(DriverNotConfirm) == 560);

struct FaceInfoCollect : ActionTimePtsHead {
  char UserID[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(FaceInfoCollect) == 592);

struct HighSpeed : ActionTimePtsHead {
  GpsInfo GPS;
  int32_t SpeedLimit, CurSpeed, MaxSpeed;
  DateTimeEx StartTime;
  char DriverID[32];
  float OverSpeedMileage;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[396];
};
static_assert(sizeof(HighSpeed) == 1344);

struct AutoInspection : PtsTimeHead {
  DateTimeEx StartTime;
  Bool CheckResult, HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(AutoInspection) == 2176);

struct BusSharpDecelerate {
  uint32_t dwSize;
  uint8_t Reserved[4];
  GpsInfo GPS;
  DateTimeEx UTC;
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(BusSharpDecelerate) == 864);

}  // namespace Quorin::Stream
