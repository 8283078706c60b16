// Alarms of disc burners, batteries and the devices of an industrial control system.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct BurnFullEntry {
  char BurnDisk[128];
  ExactBool Enable;
  uint32_t LowerLimit;
  ExactBool BurnStop;  // written as false if ChangeDisk is true
  AlarmLinkageWithTimeSection EventHandler;
  ExactBool ChangeDisk;
};
static_assert(sizeof(BurnFullEntry) == 338472);

struct BurnFullConfig {
  int32_t Count;
  BurnFullEntry Entries[32];
};
static_assert(sizeof(BurnFullConfig) == 10831108);

struct BatteryLowPowerAlarmConfig {
  Bool Enable;
  AlarmLinkage EventHandler;
  int32_t Mode;  // -1 is not written
  int32_t Pressure, Percent;
  int32_t LowSetCount, LowSet[8];
  int32_t NotifyTimes;
};
static_assert(sizeof(BatteryLowPowerAlarmConfig) == 337208);

struct SCADADevConfig {
  Bool Enable;
  char DevType[64], DevName[64];
  int32_t Slot, Level;
  AlarmLinkage EventHandler;
};
static_assert(sizeof(SCADADevConfig) == 337292);

}  // namespace Quorin
