#include "config/alarm/range_alarms.h"

#include "config/command.h"

namespace Quorin {

template <class Alarm> static void MapAlarm(Fields f, Alarm& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  const Fields range = f["Normal"];
  const bool hasRange = f.writing() ? !f.isBeyondRecord(&r.NormalMin) : range.isArray() && range.size() == 2;
  if (hasRange) {
    Map(range[0], r.NormalMin);
    Map(range[1], r.NormalMax);
  }
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, TemperatureAlarmConfig& r) {
  MapAlarm(f, r);
  f("ReportInterval", r.ReportInterval);
}
static void Map(Fields f, FanSpeedAlarmConfig& r) { MapAlarm(f, r); }

static void Map(Fields f, FetchMoneyOverTimeConfig& r) { f["FetchMoneyOverTime"]("TimeLimit", r.TimeLimit); }

extern const Rows<Command> RangeAlarmCommands = {
    Row<FanSpeedAlarmConfig>("FanSpeedAlarm", {.mayBeOneRecord = false}, Array(UnclearedText)),
    Row<FetchMoneyOverTimeConfig>("FetchMoneyOverTime", WholeReply, {}),
    Row<TemperatureAlarmConfig>("TemperatureAlarm", {.mayBeOneRecord = false}, Array(UnclearedText)),
};

}  // namespace Quorin
