// Analog inputs, which raise alarms when a measured value crosses its limits. Also the sampling of sensors, and the
// inputs that are linked to snapshots.
#pragma once
#include "config/alarm/linkage.h"
#include "config/alarm/sense_method.h"

namespace Quorin {

struct AnalogAlarmConfig {
  Bool Enable;
  char Name[64];
  float UpperLimit, LowerLimit;
  int32_t Sensitivity;
  float Compensation;
  float AlarmLimitFirst[4];  // the first four AlarmLimits; ignored by writing
  uint8_t LimitFlags;        // bit i belongs to AlarmLimits[i]
  AlarmLinkageWithTimeSection EventHandler;
  int32_t SenseMethod;  // code of SenseMethodNames; -1 any other or missing
  char Type[64];
  int32_t Slot, Level1;  // -1 if missing
  Given Level2Present;
  int32_t Level2;
  CountOrNone AlarmLimitCount;
  float AlarmLimits[8];
  int32_t NotifyInterval, AlarmInterval;
};
static_assert(sizeof(AnalogAlarmConfig) == 338560);

struct AnalogAlarmCaps {  // "AnalogAlarm.getCaps"
  int32_t LocalAnalogs, ExAnalogs, SenseMethodListCount;
  SenseMethodList SenseMethodLists[256];
};
static_assert(sizeof(AnalogAlarmCaps) == 17420);

struct SensorSamplingConfig {
  int32_t DetectionPeriod, StorageItem;
};
static_assert(sizeof(SensorSamplingConfig) == 8);

struct SnapLinkageConfig {
  CountOrNone Count;
  int32_t Channels[256];  // channels of analog inputs
};
static_assert(sizeof(SnapLinkageConfig) == 1028);

}  // namespace Quorin
