// Rules about order in streets and shops.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct CityRulePart : RuleCommonPartB {  // how their structures begin
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

struct CityMotorParkingRule : CityRulePart {
  int32_t MinDuration, TrackDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(CityMotorParkingRule) == 341476);

struct CityNonMotorParkingRule : CityRulePart {
  int32_t AlarmNum, MinDuration, TrackDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(CityNonMotorParkingRule) == 341480);

struct FlowBusinessRule : CityRulePart {
  int32_t Sensitivity, MinDuration, TrackDuration;
};
static_assert(sizeof(FlowBusinessRule) == 341476);

struct ShopPresenceRule : CityRulePart {
  int32_t Sensitivity, MinDuration, TrackDuration;
  char ShopAddress[256];
};
static_assert(sizeof(ShopPresenceRule) == 341732);

struct HelmetDetectionRule : CityRulePart {
  int32_t DectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(HelmetDetectionRule) == 345564);

struct HoldUmbrellaRule : CityRulePart {
  int32_t Sensitivity, MinDuration, TrackDuration;
  uint32_t DetectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(HoldUmbrellaRule) == 345576);
using GarbageExposureRule = HoldUmbrellaRule;
using DustbinOverflowRule = HoldUmbrellaRule;

struct DoorFrontDirtyRule : CityRulePart {
  int32_t Sensitivity, MinDuration, TrackDuration;
  char ShopAddress[256];
  uint32_t DetectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DoorFrontDirtyRule) == 345832);

struct StayAloneDetectionRule : CityRulePart {
  uint32_t MinDuration, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(StayAloneDetectionRule) == 346056);

struct IntelliShelfRule : CityRulePart {
  uint16_t Threshold, AreaID;
  uint8_t Reserved[4096];
};
static_assert(sizeof(IntelliShelfRule) == 345564);

struct ShopWindowPostRule : CityRulePart {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  uint32_t DetectRegionNumber;
  char ShopAddress[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ShopWindowPostRule) == 342756);
using ShopSignAbnormalRule = ShopWindowPostRule;

}  // namespace Quorin
