// Analysis rules for the flow of traffic and for what hinders it, such as jams, accidents, road works and bad
// visibility.
#pragma once
#include "config/rules/vehicles/passages.h"

namespace Quorin {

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

struct TrafficJamRule {  // also for "TrafficIdle"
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

struct RoadConstructionRule : RegionRule<PresetFirst<Bool>, CountOrNone> {  // also for "RoadBlock"
  int32_t MinDuration, Sensitivity;
};
static_assert(sizeof(RoadConstructionRule) == 341472);

struct SpilledMaterialDetectionRule : PresetFirst<Bool> {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both; with 0, writing the list of rules fails
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(SpilledMaterialDetectionRule) == 346048);

struct TrafficRoadConstructionRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration;
  int32_t Sensitivity;
  uint32_t LaneNumber;
  Bool ZoomEnable;
  uint32_t RepeatAlarmTime;
  uint8_t Reserved[4096];
};
using TrafficRoadBlockRule = TrafficRoadConstructionRule;
static_assert(sizeof(TrafficRoadConstructionRule) == 345580);

struct CongestionDetectionRule : PresetLast<Bool> {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[32];
  ExactBool CongestionAlarmEnable, QueueAlarmEnable;
  uint32_t CongestionThreshold, QueueLengthThreshold, CongestionDuration, AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(CongestionDetectionRule) == 345680);

struct VehicleLimitDetectionRule : PresetLast<Bool> {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[32];
  ExactBool LimitAlarmEnable;
  uint32_t VehicleThreshold, AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(VehicleLimitDetectionRule) == 345668);

struct TrafficJamForDUVORule : RegionRule<PresetLast<Bool>> {  // also for "TrafficJamForVOKT"
  RegionPoint DetectLine[20];
  int32_t DetectLineNum;
  Given HasMinVehicleNums, HasBySpeed, HasByTimeAndNums, HasAlarmInterval;
  uint32_t MinVehicleNums;
  // Speed is in use if HasBySpeed is set, Nums and Time if HasByTimeAndNums is set.
  uint32_t Speed, Nums, Time;
  uint32_t AlarmInterval;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficJamForDUVORule) == 346232);

struct TrafficAccidentForDUVORule : RegionRule<PresetLast<Bool>> {  // also for "TrafficAccidentForVOKT"
  Given HasMinDuration, HasAlarmInterval;
  uint32_t MinDuration;
  struct SizeFilter SizeFilter;
  ExactGiven HasSizeFilter;
  uint32_t AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficAccidentForDUVORule) == 346056);

using TrafficVisibilityDetectRule = TrafficBoardDetectRule;

struct TrafficFlowForDUVORule : PresetLast<Bool> {  // also for "TrafficFlowForVOKT"
  RegionPoint DetectLine[2];
  int32_t Lane, Period;
  int32_t Direction;  // 1 left to right, 2 right to left
  int32_t MaxVehicleNums;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficFlowForDUVORule) == 345912);

struct RoadOccupationByForeignObjectRule : StreetDirtPart {};

}  // namespace Quorin
