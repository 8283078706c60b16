// Rules about how many vehicles, and how much activity, a region holds.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct ActivityAnalyseRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4096];
};
static_assert(sizeof(ActivityAnalyseRule) == 345560);
using AirportVehicleDetectRule = ActivityAnalyseRule;

struct CongestionDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[32];
  ExactBool CongestionAlarmEnable, QueueAlarmEnable;
  uint32_t CongestionThreshold, QueueLengthThreshold, CongestionDuration, AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(CongestionDetectionRule) == 345680);

struct VehicleLimitDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[32];
  ExactBool LimitAlarmEnable;
  uint32_t VehicleThreshold, AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(VehicleLimitDetectionRule) == 345668);

}  // namespace Quorin
