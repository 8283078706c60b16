// How a traffic camera counts vehicles, and when their number is an alarm.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct TrafficFlowAlarm {
  Bool8 Enable;
  int32_t Period, Limit, Restore, Delay, Interval, ReportTimes;
  struct TimeSection TimeSection[7][10];
  AlarmLinkage EventHandler;
};
static_assert(sizeof(TrafficFlowAlarm) == 339140);

struct TrafficFlowStatLane {
  Given LaneValid;  // a lane without it is not written
  Bool8 Enable;
  TrafficFlowAlarm FlowUpperAlarm, FlowLowerAlarm;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  char StatName[128];
  int32_t PresetID;
  ExactGiven DetectLineValid;
  RegionPoint DetectLine[2];
};
static_assert(sizeof(TrafficFlowStatLane) == 678600);

struct TrafficFlowStatConfig {
  Given PeriodValid;  // of one kind or the other
  int32_t Period;
  CountOrNone LaneNum;
  TrafficFlowStatLane Lanes[8];
  uint32_t MaxMoreLanes, MoreLaneNum;  // the room is set by the caller
  uint8_t Reserved1[4];
  TrafficFlowStatLane* MoreLanes;  // the caller's, for the ninth lane and those after it
  int32_t PeriodByMili;
  uint8_t Reserved2[260];
};
static_assert(sizeof(TrafficFlowStatConfig) == 5429096);
void Map(Fields f, TrafficFlowStatConfig& r);

}  // namespace Quorin
