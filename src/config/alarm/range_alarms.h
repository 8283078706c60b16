// Alarms for temperatures and fan speeds out of range, and for cash withdrawals that take too long.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct TemperatureAlarmConfig {
  uint32_t dwSize;
  Bool Enable;
  char Name[128];
  float NormalMin, NormalMax;
  AlarmLinkageEx EventHandler;
  uint32_t ReportInterval;
};
static_assert(sizeof(TemperatureAlarmConfig) == 580440);

struct FanSpeedAlarmConfig {
  uint32_t dwSize;
  Bool Enable;
  char Name[128];
  uint32_t NormalMin, NormalMax;
  AlarmLinkageEx EventHandler;
};
static_assert(sizeof(FanSpeedAlarmConfig) == 580436);

struct FetchMoneyOverTimeConfig {
  int32_t TimeLimit;
};
static_assert(sizeof(FetchMoneyOverTimeConfig) == 4);

}  // namespace Quorin
