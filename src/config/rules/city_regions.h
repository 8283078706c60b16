// Rules that watch a region of a city or of a water for things and people.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct RegionRulePart : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

struct ArticleDetectionRule : RegionRulePart {
  int32_t ActionNum;
  int32_t Action[8];  // 1 left, 2 taken away
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  uint32_t MinDuration, TrackDuration;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint32_t ReportInterval;
  int32_t Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(ArticleDetectionRule) == 346112);

struct DistressDetectionRule : RegionRulePart {
  uint32_t MinDuration, ReportInterval;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DistressDetectionRule) == 346056);

template <size_t Gap> struct LaneRegionRule : RegionRulePart {
  uint8_t Reserved1[Gap];
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
using FireLaneDetectionRule = LaneRegionRule<68>;
using NonMotorEntryingRule = LaneRegionRule<132>;
static_assert(sizeof(FireLaneDetectionRule) == 346128 && sizeof(NonMotorEntryingRule) == 346192);

struct StreetSuncureRule : RegionRulePart {
  uint32_t MinDuration, TrackDuration, DetectRegionNumber, Sensitivity, ReportInterval;
  uint8_t Reserved[4092];
};
using OutdoorADRule = StreetSuncureRule;
using HuddleMaterialRule = StreetSuncureRule;
static_assert(sizeof(StreetSuncureRule) == 345576);

struct TrafficSpeedChangeDetectionRule : RuleCommonPartC {
  int32_t LaneNumber, MinDuration, SpeedThreshold;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficSpeedChangeDetectionRule) == 345408);

struct FishStateDetectionRule : RegionRulePart {
  uint32_t MinAlarmSecond, RepeatAlarmSecond, Sensitivity, CameraDeep, Temperature;
  int32_t FishTypeNum;
  int32_t FishType[8];
  uint32_t NumEnable, ActualQuantity;
  int32_t LowFish;
  uint8_t Reserved[512];
};
static_assert(sizeof(FishStateDetectionRule) == 342044);

}  // namespace Quorin
