// What arming sets off: calls over the telephone network, reports, outputs and lamps.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct ArmLinkConfig {
  Bool MMSEnable, NeedReport;
  int32_t DestinationNum;
  uint8_t Destinations[8];
  Bool PersonAlarmEnable;
  int32_t AlarmOutChannels[256];
  CountOrNone AlarmOutNum;
  Bool VoiceEnable;
};
static_assert(sizeof(ArmLinkConfig) == 1056);

struct PSTNPersonServerEntry {
  char Name[128], Number[32];
};
struct PSTNPersonServerConfig {
  Bool Enable;
  int32_t ServerNum;
  PSTNPersonServerEntry Servers[8];
};
static_assert(sizeof(PSTNPersonServerConfig) == 1288);

struct PSTNTestPlanConfig {
  Bool Enable;
  int32_t Period;
  int32_t AlarmServerNum, AlarmServers[8];
};
static_assert(sizeof(PSTNTestPlanConfig) == 44);

struct CheckCodeConfig {
  Bool Enable;
  int32_t CodeNum;
  char Codes[10][32];
};
static_assert(sizeof(CheckCodeConfig) == 328);

struct DefenceArmModeConfig {
  Bool EnableDefenceArm;
};

struct SensorModeConfig {
  int32_t SensorMode;  // 1 two states, 2 four states
};

struct AlarmLampConfig {
  int32_t Mode;  // 0 to 2; -1 when the device gave none, and not written
};

struct ActionCodeInfo {  // "SecurityAlarmsPrivacy"
  char Code[64];
  Bool Action;
};
static_assert(sizeof(ActionCodeInfo) == 68);

}  // namespace Quorin
