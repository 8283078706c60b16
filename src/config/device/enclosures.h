// Schedules of enclosures (geofences), and the setting "StandingTime".
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct StandingTimeInfo {
  ExactBool Enable;
  int32_t Upperlimit, Interval;
};
static_assert(sizeof(StandingTimeInfo) == 12);

struct EnclosureSchedule {
  int32_t EnclosureID;
  TimeSection TimeSchedule[8][6];
};
static_assert(sizeof(EnclosureSchedule) == 1348);

struct EnclosureTimeScheduleInfo {
  CountOrNone EnclosureNum;
  EnclosureSchedule Enclosures[128];
  char Version[64];
};
static_assert(sizeof(EnclosureTimeScheduleInfo) == 172612);

}  // namespace Quorin
