#include "config/access/schedules.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void MapTimeList(Fields days, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  constexpr int Days = 8, PerDay = 10;
  const int room = std::min(r.nMaxTimeList, Days * PerDay);
  int n = 0;
  for (int day = 0; day < Days; ++day) {
    const int sections = days.reading() ? std::min(int(days[day].size()), PerDay) : PerDay;
    for (int i = 0; i < sections && n < room; ++i) Map(days[day][i], r.pstuTimeList[n++]);
  }
  if (days.reading()) r.nRetTimeList = n;
}

// A number that was not sent is 0.
template <class Int, size_t rows, size_t columns> static void MapNumbers(Fields f, Int (&table)[rows][columns]) {
  if (f.reading() && !f.isArray()) return;
  for (size_t i = 0; i < rows; ++i)
    for (size_t k = 0; k < columns; ++k) Map(f[int(i)][int(k)], table[i][k]);
}

static void Map(Fields f, CFG_ACCESS_TIME_SCHEDULE_INFO& r) {
  const Fields days = f["TimeSchedule"], times = f["TimeScheduleConsumptionTimes"];
  if (f.reading()) {
    Map(days, r.stuTime);
    Map(days, r.stuTimeEx);
    if (r.pstuTimeList) MapTimeList(days, r);
    MapNumbers(times, r.nConsumptionTimes);
    MapNumbers(times, r.nConsumptionTimesEx);
  } else {
    if (r.bUseTimeEx) Map(days, r.stuTimeEx);
    else if (r.bUseTimeList && r.pstuTimeList) MapTimeList(days, r);
    else Map(days, r.stuTime);
    if (r.bUseConsumptionTimesEx) MapNumbers(times, r.nConsumptionTimesEx);
    else MapNumbers(times, r.nConsumptionTimes);
  }
  f.ifPresent("Enable", r.bEnable);
  f.ifPresent("Name", r.szName);
  f.strict("ConsumptionStrategy", r.szConsumptionStrategy, r.nConsumptionStrategyNum);
}

static void Map(Fields f, CFG_ACCESS_DOOR_STATUS_INFO& r) { MapNumbers(f["DoorStatus"], r.nDoorStatus); }

static void Map(Fields f, CFG_ACCESS_WORK_MODE_INFO& r) {
  f("Mode", r.emMode, ",Normal,Clean,Decoration,Unused,Outstanding");
}

constexpr ParseRules Schedules{
    .clears = ParseRules::Nothing, .missing = ParseRules::ReadsEmpty, .other = ParseRules::SucceedsUntold};
constexpr PackRules OneOrMany{
    .tooShort = PackRules::WritesNull, .root = PackRules::ArrayUnlessExact, .clears = false, .cutsNewline = false};

extern const Rows<Command> ScheduleCommands = {
    Row<CFG_ACCESS_TIME_SCHEDULE_INFO>("AccessTimeSchedule", Schedules, OneOrMany),
    Row<CFG_ACCESS_DOOR_STATUS_INFO>("AccessDoorStatus", Schedules, OneOrMany),
    Row<CFG_ACCESS_WORK_MODE_INFO>(
        "AccessWorkMode",
        {.clears = ParseRules::Nothing, .missing = ParseRules::Fails, .other = ParseRules::ReadsEmpty},
        {.root = PackRules::ArrayUnlessOne, .clears = false, .cutsNewline = false}),
};

}  // namespace Quorin
