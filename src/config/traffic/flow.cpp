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
  if (f.reading()) r.LaneValid = !f.isNull();
  f("Enable", r.Enable);
  f("PresetID", r.PresetID);
  f("StatName", r.StatName);
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("DetectLine", r.DetectLine, r.DetectLineValid);
  f("FlowUpperAlarm", r.FlowUpperAlarm);
  f("FlowLowerAlarm", r.FlowLowerAlarm);
}

static void MapLanes(Fields f, TrafficFlowStatLane* lanes, uint32_t count, uint32_t first) {
  for (uint32_t i = 0; i < count; ++i) {
    const Fields lane = f["Config"][int(first + i)];
    if (f.reading() && first) lane.readInto(&lanes[i], TypeOf<TrafficFlowStatLane>);
    else if (f.reading() || lanes[i].LaneValid) Map(lane, lanes[i]);
  }
}

void Map(Fields f, TrafficFlowStatConfig& r) {
  f.preserve(r.MaxMoreLanes, r.MoreLanes);
  if (f.reading()) {
    const uint32_t sent = f["Config"].isArray() ? f["Config"].size() : 0;
    r.PeriodValid = f.has("Period") || f.has("PeriodByMili");
    r.LaneNum = std::min(sent, 8u);
    r.MoreLaneNum = r.MoreLanes ? std::min(sent - r.LaneNum, r.MaxMoreLanes) : 0;
  }
  if (r.PeriodValid) {
    f("Period", r.Period);
    f("PeriodByMili", r.PeriodByMili);
  }
  MapLanes(f, r.Lanes, std::min(uint32_t(r.LaneNum), 8u), 0);
  if (r.LaneNum >= 8 && r.MoreLanes && r.MoreLaneNum <= r.MaxMoreLanes) MapLanes(f, r.MoreLanes, r.MoreLaneNum, 8);
}

extern const Rows<Command> FlowCommands = {
    Row<TrafficFlowStatConfig>("TrafficFlowStat",
                               {.result = ParseRules::IsIgnored,
                                .clears = ParseRules::AllButCallersMembers,
                                .ifMissing = ParseRules::SucceedsWithoutLength,
                                .ifOtherType = ParseRules::ReadsAnyway,
                                .mayBeArray = false,
                                .length = ParseRules::NotReturned},
                               {}),
};

}  // namespace Quorin
