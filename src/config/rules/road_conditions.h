// Rules about the state of roads and of the vehicles on them.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct TrafficMotorOverloadRule : RuleCommonPartC {
  int32_t LaneNumber, SnapTruckByPlateColor, SnapNoPlateMotor;
  int32_t TruckTypeNum;
  int32_t TruckType[32];  // as in VehicleTypeNameTable
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficMotorOverloadRule) == 345540);

struct TrafficPlateOcclusionRule : RuleCommonPartC {
  int32_t LaneNumber;
  ExactBool SnapMotorcycle;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficPlateOcclusionRule) == 345404);

struct TrafficNonmotorDetectRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, Sensitivity;
  uint8_t Reserved[4096];
};
using TrafficBoardDetectRule = TrafficNonmotorDetectRule;
using TrafficVisibilityDetectRule = TrafficNonmotorDetectRule;
using TrafficVehicleCleanlinessDetectRule = TrafficNonmotorDetectRule;
static_assert(sizeof(TrafficNonmotorDetectRule) == 345568);

struct TrafficRoadConstructionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration;
  int32_t Sensitivity;
  uint32_t LaneNumber;
  Bool ZoomEnable;
  uint32_t RepeatAlarmTime;
  uint8_t Reserved[4096];
};
using TrafficRoadBlockRule = TrafficRoadConstructionRule;
static_assert(sizeof(TrafficRoadConstructionRule) == 345580);

struct TrafficSpecialVehicleDetectRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, Sensitivity;
  int32_t VehicleType[64];  // as in VehicleTypeNameTable
  int32_t VehicleTypeNum;
  uint8_t Reserved[4092];
};
static_assert(sizeof(TrafficSpecialVehicleDetectRule) == 345824);

}  // namespace Quorin
