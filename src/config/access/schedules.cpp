#include "config/access/schedules.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// Ten sections to a day.
static void MapTimeList(Fields days, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  const int32_t room = std::clamp(r.nMaxTimeList, 0, 80);
  if (days.reading()) r.nRetTimeList = days.size() ? room : 0;
  for (int32_t i = 0; i < room; ++i) Map(days[i / 10][i % 10], r.pstuTimeList[i]);
}

// A number that was not sent is 0.
template <class Int, size_t rows, size_t columns> static void MapNumbers(Fields f, Int (&table)[rows][columns]) {
  if (f.reading() && !f.isArray()) return;
  for (size_t i = 0; i < rows; ++i)
    for (size_t k = 0; k < columns; ++k) Map(f[int(i)][int(k)], table[i][k]);
}

static void Map(Fields f, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  f.keep(r.bUseTimeEx, r.bUseConsumptionTimesEx, r.bUseTimeList, r.nMaxTimeList, r.pstuTimeList);
  const Fields days = f["TimeSchedule"], times = f["TimeScheduleConsumptionTimes"];
  if (f.reading()) {
    Map(days, r.stuTime);
    Map(days, r.stuTimeEx);
    if (r.pstuTimeList) MapTimeList(days, r);
    MapNumbers(times, r.nConsumptionTimes);
    MapNumbers(times, r.nConsumptionTimesEx);
  } else {
    // What the short days have no room for stays as it was read.
    const bool usesList = r.bUseTimeList && r.pstuTimeList;
    if (r.bUseTimeEx || (!usesList && !AllZero(r.stuTimeEx))) Map(days, r.stuTimeEx);
    if (!r.bUseTimeEx) usesList ? MapTimeList(days, r) : Map(days, r.stuTime);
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

constexpr ParseRules Schedules{.missing = ParseRules::ReadsEmpty, .other = ParseRules::SucceedsUntold};

extern const Rows<Command> ScheduleCommands = {
    Row<CFG_ACCESS_TIME_SCHEDULE_INFO>("AccessTimeSchedule", Lending(Schedules), ArrayUnlessExact(NullForShort)),
    Row<CFG_ACCESS_DOOR_STATUS_INFO>("AccessDoorStatus", Schedules, ArrayUnlessExact(NullForShort)),
    Row<CFG_ACCESS_WORK_MODE_INFO>("AccessWorkMode", {.missing = ParseRules::Fails, .other = ParseRules::ReadsEmpty},
                                   ArrayUnlessOne(KeptText)),
};

}  // namespace Quorin
