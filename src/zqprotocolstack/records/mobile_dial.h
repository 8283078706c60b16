// The settings with which a device dials into a mobile network. The library has no request classes for these records;
// applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names DialWorkModeNames =
    ",CDMA1x,EVDO,TD-SCDMA,WCDMA,EDGE,TDD-LTE,FDD-LTE,GPRS,NR,NOSERVICE,AMPS,CDMA2000,GSM,LTE,TD-LTE,Auto";

struct MobileAccessPoint {
  int32_t APN;  // -1 if missing, 0 the name in APNText, 1 CTNET, 2 CMNET, 3 UNINET, 4 CTLTE, 5 3GNET
  char APNText[32];
  int32_t AuthMode;  // 0 if missing, 1 none, 2 PAP, 3 CHAP
  char UserName[64], Password[64];
};

struct MobileDialConfig {
  uint8_t Reserved[4];
  ExactBool Enable;
  int32_t Index, KeepAlive;
  MobileAccessPoint AccessPoint;
  ExactBool AutoDial;
  struct TimeSection TimeSection[7][6];
  int32_t FluxTactic;  // the number in the JSON (0 or 1) plus 1; 0 if missing
  uint32_t FluxUp, Flux;
  int32_t DayFluxTactic;  // 1 by volume, 2 by time
  uint32_t DayFluxUp, DayFluxUse;
  int32_t DayFluxAction;  // 1 nothing, 2 hang up
  int32_t WorkMode;       // code of DialWorkModeNames
  char DailNumber[32];
  ExactBool Activate;
  char CardNum[32], IMEI[16], PIN[16], ICCID[32];
  uint32_t SIMCfg;
  struct {
    MobileAccessPoint AccessPoint;
    char DailNumber[16], PIN[16];
    ExactBool RoamingEnable;
  } SIM2;  // all members are 0 if the JSON has no "SIM2"
};
void Map(Fields f, MobileDialConfig& r);

}  // namespace Quorin
