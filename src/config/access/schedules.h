// Schedules of access controllers, and the state and work mode of doors.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_ACCESS_TIME_SCHEDULE_INFO {  // "AccessTimeSchedule"
  // Reading fills stuTime, stuTimeEx and, unless it is null, pstuTimeList. Writing uses:
  //   - stuTimeEx if the caller has set bUseTimeEx;
  //   - otherwise pstuTimeList if he has set bUseTimeList and the pointer isn't null;
  //   - otherwise stuTime for the first four sections of each day, and stuTimeEx for the last two. If stuTimeEx is
  //     empty, the last two are not written.
  TimeSection stuTime[7][4];
  Bool bEnable;
  char szName[128];
  int32_t nConsumptionTimes[7][4];
  CountOrNone nConsumptionStrategyNum;
  char szConsumptionStrategy[42][34];
  Bool bUseTimeEx;
  TimeSection stuTimeEx[7][6];
  // If the caller sets this flag, writing uses nConsumptionTimesEx. Otherwise it uses nConsumptionTimes for the first
  // four numbers of each day.
  Bool bUseConsumptionTimesEx;
  int32_t nConsumptionTimesEx[8][6];
  Bool bUseTimeList;
  int32_t nMaxTimeList;  // capacity of pstuTimeList, set by the caller
  int32_t nRetTimeList;  // how many elements reading has filled
  // The caller's array, with `nMaxTimeList` elements: ten time sections for each of the seven days, and ten for an
  // eighth row, which the JSON may have. Missing sections read as empty.
  TimeSection* pstuTimeList;
  uint8_t byReserved[808];
};
static_assert(sizeof(CFG_ACCESS_TIME_SCHEDULE_INFO) == 4664);

struct CFG_ACCESS_DOOR_STATUS_INFO {  // "AccessDoorStatus"
  uint32_t nDoorStatus[7][4];
};
static_assert(sizeof(CFG_ACCESS_DOOR_STATUS_INFO) == 112);

struct CFG_ACCESS_WORK_MODE_INFO {  // "AccessWorkMode"
  int32_t emMode;                   // 1 normal, 2 cleaning, 3 decoration, 4 unused, 5 outstanding
};
static_assert(sizeof(CFG_ACCESS_WORK_MODE_INFO) == 4);

}  // namespace Quorin
