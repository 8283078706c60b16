#include "config/traffic/flow.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, TrafficFlowAlarm& r) {
  f("Enable", r.Enable);
  f("Delay", r.Delay);
  f("Limit", r.Limit);
  f("Period", r.Period);
  f("Restore", r.Restore);
  f("Interval", r.Interval);
  f("ReportTimes", r.ReportTimes);
  f("EventHandler", r.EventHandler);
  f["EventHandler"].all("TimeSection", r.TimeSection);
}

static void Map(Fields f, TrafficFlowStatLane& r) {
  if (f.reading()) r.LaneValid = f.has("Enable");
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("PresetID", r.PresetID);
  f.ifPresent("StatName", r.StatName);
  if (f.has("DetectRegion")) f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("DetectLine", r.DetectLine, r.DetectLineValid);
  f.ifPresent("FlowUpperAlarm", r.FlowUpperAlarm);
  f.ifPresent("FlowLowerAlarm", r.FlowLowerAlarm);
}

static void MapLanes(Fields f, TrafficFlowStatLane* lanes, uint32_t count, uint32_t first) {
  for (uint32_t i = 0; i < count; ++i)
    if (f.reading() || lanes[i].LaneValid) Map(f["Config"][int(first + i)], lanes[i]);
}

void Map(Fields f, TrafficFlowStatConfig& r) {
  if (f.reading()) {
    const uint32_t sent = f["Config"].isArray() ? f["Config"].size() : 0;
    r.PeriodValid = f.has("Period") || f.has("PeriodByMili");
    r.LaneNum = std::min(sent, 8u);
    r.MoreLaneNum = r.MoreLanes ? std::min(sent - r.LaneNum, r.MaxMoreLanes) : 0;
  }
  if (r.PeriodValid) {
    f.ifPresent("Period", r.Period);
    f.ifPresent("PeriodByMili", r.PeriodByMili);
  }
  MapLanes(f, r.Lanes, std::min(uint32_t(r.LaneNum), 8u), 0);
  if (r.LaneNum >= 8 && r.MoreLanes && r.MoreLaneNum <= r.MaxMoreLanes) MapLanes(f, r.MoreLanes, r.MoreLaneNum, 8);
}

extern const Rows<Command> FlowCommands = {
    Row<TrafficFlowStatConfig>("TrafficFlowStat",
                               {.result = ParseRules::Unread,
                                .clears = ParseRules::Nothing,
                                .missing = ParseRules::SucceedsUntold,
                                .other = ParseRules::ReadsEmpty,
                                .arrays = false,
                                .length = ParseRules::Untold},
                               {}),
};

}  // namespace Quorin
