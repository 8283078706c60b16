// Legacy records: alarms of a device with their linkage, and most of them with a schedule.
#pragma once
#include "config/legacy/linkage.h"

namespace Quorin {

struct LegacyNetAlarmConfig {  // "NetAlarm", and "Alarm" for inputs of the device itself
  uint8_t SensorType;          // 0 normally closed, 1 normally open, 255 any other, not written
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
  uint8_t LowerLimit;  // only in LowSpace: minimum of free space; 255 or more reads as 255, which is not written
  char Reserved[2];
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
// The record of three settings. "StorageNotExist" reads and writes only NotExist, "StorageLowSpace" only LowSpace, and
// "StorageFailure" only Failure.
struct LegacyStorageAlarmConfig {
  LegacyStorageAlarmPart NotExist, LowSpace, Failure;
};
static_assert(sizeof(LegacyStorageAlarmConfig) == 6408);

struct LegacyBlindDetectConfig {  // "BlindDetect", "LossDetect"
  LegacySwitch Enable;
  uint8_t Level;  // only for "BlindDetect"
  char Reserved[2];
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
using LegacyLossDetectConfig = LegacyBlindDetectConfig;

struct LegacyMotionDetectConfig {
  LegacySwitch Enable;
  char Reserved;
  uint16_t Level, Row, Col;
  uint8_t Region[32][32];  // by row and column: 1 for the parts of the picture that are watched
  LegacyWeekSchedule Schedule;
  LegacyEventHandler EventHandler;
};
static_assert(offsetof(LegacyMotionDetectConfig, EventHandler) == 2208);

}  // namespace Quorin
