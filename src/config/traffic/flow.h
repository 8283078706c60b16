// How a traffic camera counts vehicles, and which numbers cause an alarm.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct TrafficFlowAlarm {
  Bool8 Enable;
  int32_t Period, Limit, Restore, Delay, Interval, ReportTimes;
  struct TimeSection TimeSection[7][10];  // replaces the first seven rows of EventHandler.Schedule when writing
  AlarmLinkage EventHandler;
};
static_assert(sizeof(TrafficFlowAlarm) == 339140);

struct TrafficFlowStatLane {
  Given LaneValid;  // set by reading; if it is false, the lane is written as null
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
  Given PeriodValid;  // whether Period or PeriodByMili is there
  int32_t Period;
  CountOrNone LaneNum;
  TrafficFlowStatLane Lanes[8];
  uint32_t MaxMoreLanes;  // capacity of MoreLanes, set by whoever provides that array
  uint32_t MoreLaneNum;
  uint8_t Reserved1[4];
  // The lanes behind the first eight, in an array with `MaxMoreLanes` elements. The caller provides the array, except
  // for the record that the callback of CLIENT_ParseDataByCallback receives. Not written if LaneNum is below 8, or if
  // MoreLaneNum exceeds MaxMoreLanes.
  TrafficFlowStatLane* MoreLanes;
  int32_t PeriodByMili;
  uint8_t Reserved2[260];
};
static_assert(sizeof(TrafficFlowStatConfig) == 5429096);
void Map(Fields f, TrafficFlowStatConfig& r);

}  // namespace Quorin
