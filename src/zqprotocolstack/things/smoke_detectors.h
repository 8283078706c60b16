// Requests to smoke and gas detectors, and requests about the sleep mode of a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_SMOKE_REMOTEERASURE {
  uint32_t dwSize;
  int32_t channel;
  int32_t erasureMode;  // the number in the JSON plus 1; 0 is not written
};
static_assert(sizeof(NET_IN_SMOKE_REMOTEERASURE) == 12);
void Map(Fields f, NET_IN_SMOKE_REMOTEERASURE& r);

struct NET_OUT_SMOKE_GETSMOKEDATA {
  uint32_t dwSize;
  float temperatureData;
  int32_t temperatureUnit;  // 1 centigrade, 2 Fahrenheit
  int32_t humidityData, COData;
  float CH4Data;
};
static_assert(sizeof(NET_OUT_SMOKE_GETSMOKEDATA) == 24);
bool Map(Fields f, NET_OUT_SMOKE_GETSMOKEDATA& r);

struct CSmokeRemoteReboot : Order<"Smoke.remoteReboot", One<"channel">> {};
struct CSmokeRemoteErasure : Order<"Smoke.remoteErasure", NET_IN_SMOKE_REMOTEERASURE> {};
struct CGetSmokeData : Request<"Smoke.getSmokeData", One<"channel">, NET_OUT_SMOKE_GETSMOKEDATA> {};

struct NET_OUT_SLEEPINGCONTROL_GETCAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t SleepingControlStrategy;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_SLEEPINGCONTROL_GETCAPS) == 1036);
void Map(Fields f, NET_OUT_SLEEPINGCONTROL_GETCAPS& r);

struct CSleepingControlGetCaps
    : NeedsNoResult<"SleepingControl.getCaps", One<"channel">, NET_OUT_SLEEPINGCONTROL_GETCAPS> {};
struct CSleepingControlDelaySleep : Order<"SleepingControl.delaySleep", One<"WaitTime">> {};

}  // namespace Quorin
