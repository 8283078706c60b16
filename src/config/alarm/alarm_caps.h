// The capabilities of the alarm functions of a device and of its extension boxes.
#pragma once
#include "config/alarm/sense_method.h"

namespace Quorin {

struct AlarmCaps {  // "alarm.getAlarmCaps"
  Bool AlarmPir, Flash;
  int32_t DefenceAreaTypeCount, DefenceAreaTypes[8];  // codes of ZoneTypeNames
  int32_t MaxDelay;
  int32_t SenseMethodListCount;
  SenseMethodList SenseMethodLists[32];
  int32_t AlarmBellCount, MaxBackupAlarmServer, MaxPSTNAlarmServer;
  Bool SupportAlarmRegion, VTHSensorTypeCorrectly;
  uint8_t Reserved[1024];
};
static_assert(sizeof(AlarmCaps) == 3272);

struct ExAlarmCaps {  // "alarm.getExAlarmCaps"
  int32_t AlarmIn, AlarmOut, MaxDelay;
  int32_t DefenceAreaTypeCount, DefenceAreaTypes[8];  // codes of ZoneTypeNames
  int32_t SenseMethodListCount;
  SenseMethodList SenseMethodLists[256];
  int32_t ProtocolCount, Protocols[8];  // 1 "ZQ_AlarmBox", 0 any other
};
static_assert(sizeof(ExAlarmCaps) == 17496);

struct ExAlarmBoxCaps {  // "alarm.getExAlarmBoxCaps"
  int32_t AlarmIn, AlarmOut;
};
static_assert(sizeof(ExAlarmBoxCaps) == 8);

}  // namespace Quorin
