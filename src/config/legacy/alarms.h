// The alarms of a device, each with what it sets off and when.
#pragma once
#include "config/legacy/linkage.h"

namespace Quorin {

struct LegacyNetAlarmConfig {  // "NetAlarm"; also "Alarm", of an input of the device itself
  uint8_t SensorType;          // 0 normally closed, 1 normally open, 255 another, which is not written
  LegacySwitch Enable;
  char Reserved[2];
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
static_assert(sizeof(LegacyNetAlarmConfig) == 2136);

struct LegacyConflictConfig {  // "IPConflict", "MacConflict"
  ExactBool Enable;
  LegacyEventHandlerShort EventHandler;
};

struct LegacyNetAbortConfig {
  LegacySwitch Enable;
  char Reserved[3];
  LegacyEventHandler EventHandler;
};

struct LegacyStorageAlarmPart {
  LegacySwitch Enable;
  uint8_t LowerLimit;  // of free space; 255 for more, which is not written
  char Reserved[2];
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
// "StorageNotExist", "StorageLowSpace" and "StorageFailure", each leaves the others' fields alone.
struct LegacyStorageAlarmConfig {
  LegacyStorageAlarmPart NotExist, LowSpace, Failure;
};
static_assert(sizeof(LegacyStorageAlarmConfig) == 6408);

struct LegacyBlindDetectConfig {  // also "LossDetect"
  LegacySwitch Enable;
  uint8_t Level;
  char Reserved[2];
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
using LegacyLossDetectConfig = LegacyBlindDetectConfig;

struct LegacyMotionDetectConfig {
  LegacySwitch Enable;
  char Reserved;
  uint16_t Level, Row, Col;
  uint8_t Region[32][32];  // by row and column
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
static_assert(offsetof(LegacyMotionDetectConfig, EventHandler) == 2208);

}  // namespace Quorin
