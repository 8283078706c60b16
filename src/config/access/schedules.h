// When doors open: the schedules, and what each door does in their sections.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_ACCESS_TIME_SCHEDULE_INFO {  // "AccessTimeSchedule"
  TimeSection stuTime[7][4];  // reading fills each of the three forms of the schedule; the caller says which is written
  Bool bEnable;
  char szName[128];
  int32_t nConsumptionTimes[7][4];
  CountOrNone nConsumptionStrategyNum;
  char szConsumptionStrategy[42][34];
  Bool bUseTimeEx;
  TimeSection stuTimeEx[7][6];
  Bool bUseConsumptionTimesEx;
  int32_t nConsumptionTimesEx[8][6];
  Bool bUseTimeList;
  int32_t nMaxTimeList;  // the room of pstuTimeList, the caller's, and how much of it reading filled
  int32_t nRetTimeList;
  // Ten sections to a day, empty ones where it has fewer. Only here is a device's eighth row, after the seven days.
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
