// Alarm outputs, bells and lamps, groups of inputs (sub-systems), and delays and limits for alarms.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct AlarmOutConfig {
  int32_t Reserved1;
  char Name[64], Type[128];
  int32_t Mode, PulseDelay;
  int32_t Slot, Level1;  // -1 if missing
  Given Level2Present;
  int32_t Level2;
  int32_t Pole;  // 1 low, 2 high
  ExactBool TimeScheduleEnable;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(AlarmOutConfig) == 2272);

struct ExAlarmOutConfig {
  char Name[64];
  int32_t Mode;
};
static_assert(sizeof(ExAlarmOutConfig) == 68);

struct AlarmSubSystemConfig {
  char Name[128];
  CountOrNone ZoneCount;
  int32_t Zone[256];  // channels of the device's alarm inputs
  CountOrNone ExZoneCount;
  int32_t ExZone[256];  // channels of the alarm inputs of extension boxes
  int32_t DisableDelay, EnableDelay;
  Bool IsPublic;  // whether this sub-system covers others
  CountOrNone PublicSubSystemCount;
  int32_t PublicSubSystem[256];  // numbers of the covered sub-systems; only written if IsPublic is true
  AlarmOutLink EventHandler;
  Bool Enable;
};
static_assert(sizeof(AlarmSubSystemConfig) == 4264);

struct DefenceAreaDelayConfig {
  int32_t EnterDelay1, EnterDelay2, ExitDelay;
};
static_assert(sizeof(DefenceAreaDelayConfig) == 12);

struct AlarmShieldRuleConfig {  // limits alarms that come too often
  int32_t Period, MaxCount;
};
static_assert(sizeof(AlarmShieldRuleConfig) == 8);

struct AlarmLampConfig {
  int32_t Mode;  // -1 if missing; only 0 to 2 are written
};

struct CFG_ALARM_BELL_INFO {  // "AlarmBell"
  int32_t nDelay;
  ExactBool bEnable;
};
static_assert(sizeof(CFG_ALARM_BELL_INFO) == 8);

}  // namespace Quorin
