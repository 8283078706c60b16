#include "config/access/schedules.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// Converts the schedule in the caller's array, which has ten time sections for each day.
static void MapTimeList(Fields days, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  const int32_t count = std::clamp(r.nMaxTimeList, 0, 80);
  if (days.reading()) r.nRetTimeList = days.size() ? count : 0;
  for (int32_t i = 0; i < count; ++i) Map(days[i / 10][i % 10], r.pstuTimeList[i]);
}

// Converts a table of numbers. A missing number reads as 0.
template <class Int, size_t rows, size_t columns> static void MapNumbers(Fields f, Int (&table)[rows][columns]) {
  if (f.reading() && !f.isArray()) return;
  for (size_t i = 0; i < rows; ++i)
    for (size_t k = 0; k < columns; ++k) Map(f[int(i)][int(k)], table[i][k]);
}

static void Map(Fields f, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  f.preserve(r.bUseTimeEx, r.bUseConsumptionTimesEx, r.bUseTimeList, r.nMaxTimeList, r.pstuTimeList);
  const Fields days = f["TimeSchedule"], times = f["TimeScheduleConsumptionTimes"];
  if (f.reading()) {
    Map(days, r.stuTime);
    Map(days, r.stuTimeEx);
    if (r.pstuTimeList) MapTimeList(days, r);
    MapNumbers(times, r.nConsumptionTimes);
    MapNumbers(times, r.nConsumptionTimesEx);
  } else {
    // stuTime has four sections for each day, and stuTimeEx six. Writing stuTime over stuTimeEx keeps the last two.
    // nConsumptionTimes is written over nConsumptionTimesEx for the same reason.
    const bool usesList = r.bUseTimeList && r.pstuTimeList;
    if (r.bUseTimeEx || (!usesList && !AllZero(r.stuTimeEx))) Map(days, r.stuTimeEx);
    if (!r.bUseTimeEx) {
      if (usesList) MapTimeList(days, r);
      else Map(days, r.stuTime);
    }
    if (r.bUseConsumptionTimesEx || !AllZero(r.nConsumptionTimesEx)) MapNumbers(times, r.nConsumptionTimesEx);
    if (!r.bUseConsumptionTimesEx) MapNumbers(times, r.nConsumptionTimes);
  }
  f("Enable", r.bEnable);
  f("Name", r.szName);
  f.strict("ConsumptionStrategy", r.szConsumptionStrategy, r.nConsumptionStrategyNum);
}

static void Map(Fields f, CFG_ACCESS_DOOR_STATUS_INFO& r) { MapNumbers(f["DoorStatus"], r.nDoorStatus); }

static void Map(Fields f, CFG_ACCESS_WORK_MODE_INFO& r) {
  f("Mode", r.emMode, ",Normal,Clean,Decoration,Unused,Outstanding");
}

constexpr ParseRules ScheduleRules{.ifMissing = ParseRules::ReadsAnyway,
                                   .ifOtherType = ParseRules::SucceedsWithoutLength};

extern const Rows<Command> ScheduleCommands = {
    Row<CFG_ACCESS_TIME_SCHEDULE_INFO>("AccessTimeSchedule", ScheduleRules.withCallersMembers(),
                                       ArrayUnlessExact(NullForShort)),
    Row<CFG_ACCESS_DOOR_STATUS_INFO>("AccessDoorStatus", ScheduleRules, ArrayUnlessExact(NullForShort)),
    Row<CFG_ACCESS_WORK_MODE_INFO>("AccessWorkMode",
                                   {.ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::ReadsAnyway},
                                   ArrayUnlessOne(UnclearedText)),
};

}  // namespace Quorin
