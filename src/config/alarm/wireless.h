// The mobile data link that an alarm device reports over.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct WirelessConfig {
  Bool Enable;
  int32_t KeepAlive;
  int32_t ApnType;  // of the access points CTNET, CMNET, UNINET; only read, the name is in APN
  char UserName[64], Password[64];
  int32_t Day3GFluxTactic;  // the daily limit counts 0 data, 1 time; -1 another
  int32_t Day3GFluxUp, Day3GFluxUse;
  int32_t Day3GFluxAction;  // 1 disconnects at the limit, -1 another
  Quorin::TimeSection TimeSection[7][6];
  int32_t AuthMode;  // 0 none, 1 PAP, 2 CHAP, -1 another
  char APN[32];
  uint32_t Flux3G;
  int32_t FluxTactic3G;  // -1 unknown
  uint32_t FluxUp3G;
  int32_t WorkMode;  // of WirelessModeNames; -1 another, or not told
  char DailNumber[32];
  Bool Activate;
};
static_assert(sizeof(WirelessConfig) == 1420);
inline constexpr Names WirelessModeNames = "CDMA1x,EVDO,TD-SCDMA,WCDMA,EDGE,TDD-LTE,FDD-LTE,TD-LTE,Auto";

}  // namespace Quorin
