// Rules about what holds traffic up: restrictions, accidents, jams and road works.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct TrafficControlRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  struct TimeSection TimeSchedule[7][6];  // when some vehicles may not pass
  CountOrNone VehicleSizesNum;
  char VehicleSizes[4][128];
  CountOrNone PlateTypesNum;
  char PlateTypes[32][128];
  int32_t PlateNumber;  // 0 odd, 1 even, 2 both
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(TrafficControlRule) == 347260);

struct TrafficAccidentRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  uint32_t MinDuration;
  int32_t LaneNumber;
  Bool ZoomEnable;
  uint32_t ZoomStayTime, VehicleDelayTime, PersonDelayTime, MaxDelayTime, VehicleNumberThreshold;
};
static_assert(sizeof(TrafficAccidentRule) == 341496);

struct TrafficJamRule {
  char Name[128];
  Bool8 Enable;
  uint8_t JamLineMargin, Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber, Delay, Interval, ReportTimes;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t DiscontinuousTimeThreshold;
};
static_assert(sizeof(TrafficJamRule) == 341484);

struct RoadConstructionRule : RuleCommonPartB {
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, Sensitivity;
};
static_assert(sizeof(RoadConstructionRule) == 341472);

}  // namespace Quorin
