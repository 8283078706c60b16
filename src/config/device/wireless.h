// Settings of the mobile data connection of a device, such as login, schedule and daily limit.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct WirelessConfig {
  Bool Enable;
  int32_t KeepAlive;
  int32_t ApnType;  // 0 CTNET, 1 CMNET, 2 UNINET; unchanged for any other; ignored by writing, which uses APN
  char UserName[64], Password[64];
  int32_t Day3GFluxTactic;  // the daily limit is for: 0 data, 1 time; -1 any other
  int32_t Day3GFluxUp, Day3GFluxUse;
  int32_t Day3GFluxAction;  // at the daily limit: 0 nothing, 1 disconnect; -1 any other
  Quorin::TimeSection TimeSection[7][6];
  int32_t AuthMode;  // 0 none, 1 PAP, 2 CHAP; -1 any other
  char APN[32];
  uint32_t Flux3G;
  int32_t FluxTactic3G;  // 0 or 1; -1 any other
  uint32_t FluxUp3G;
  int32_t WorkMode;  // code of WirelessModeNames; -1 any other or missing
  char DailNumber[32];
  Bool Activate;
};
static_assert(sizeof(WirelessConfig) == 1420);
inline constexpr Names WirelessModeNames = "CDMA1x,EVDO,TD-SCDMA,WCDMA,EDGE,TDD-LTE,FDD-LTE,TD-LTE,Auto";

}  // namespace Quorin
