// Rules that tell vehicles, and those that map where objects were.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct VehicleAnalyseRule : RuleCommonPart {
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(VehicleAnalyseRule) == 341952);

struct HeatMapRule : VehicleAnalyseRule {
  uint32_t PlanId;  // 0 none
};
static_assert(sizeof(HeatMapRule) == 341960);

struct VehicleDetectRule : RuleCommonPartB {
  uint32_t SnapThreshold;
  uint8_t Reserved[512];
};
static_assert(sizeof(VehicleDetectRule) == 341816);

struct NonMotorDetectRule : RuleCommonPartB {
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // of NonMotorFeatureNames
  uint8_t Reserved[512];
};
static_assert(sizeof(NonMotorDetectRule) == 341944);

inline constexpr Names NonMotorFeatureNames =
    "Helmet,NumOfCycling,NonMotorColor,Sex,Age,Hat,Bag,CarrierBag,Umbrella,UpperBodyColor,LowerBodyColor,UpClothes,"
    "DownClothes,Category";

}  // namespace Quorin
