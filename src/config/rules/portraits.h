// Rules about people's looks and postures, and about what they throw.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct ViolentThrowRegion {
  char RegionName[64];
  RegionPoint DetectRegion[4];
  int32_t DetectRegionNum;
  uint8_t Reserved[252];
};
struct ViolentThrowDetectionRule : RuleCommonPartC {
  int32_t RegionsNum;
  ViolentThrowRegion Regions[4];
  int32_t Sensitivity;
  uint8_t Reserved[2044];
};
static_assert(sizeof(ViolentThrowDetectionRule) == 344760);

struct AnythingDetectRule : RuleCommonPartC {
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t Sensitivity;
  ExactBool snapObjRectEnable;
  uint8_t Reserved[4096];
};
static_assert(sizeof(AnythingDetectRule) == 345896);

struct PortraitSnapBlock {
  Bool SnapEnable;
  uint32_t Sensitivity, MinQuality;
  Bool FeatureEnable;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // 1 sex, 2 age, 3 emotion, 4 glasses, 5 eye, 6 mouth, 7 mask, 8 beard, 9 attractiveness
  Bool FeatureFilter;
  Bool BodyEnable;  // of faces: FaceEnable
  uint8_t Reserved[256];
};
static_assert(sizeof(PortraitSnapBlock) == 896);
struct PortraitDetectionRule : RuleCommonPartC {
  PortraitSnapBlock Face, Body;
  int32_t MinDuration, TriggerTargets;
  uint32_t ReportInterval;
  Bool FilterUnAliveEnable;
  uint32_t SnapThreshold, LiveSensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(PortraitDetectionRule) == 347216);

struct AttitudeRegion {
  Bool Enable;
  uint32_t RegionId, RegionType, RegionDirect;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[252];
};
static_assert(sizeof(AttitudeRegion) == 432);
struct GenealAttitudeRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  uint32_t RateEnable;
  int32_t AttitudeType;
  int32_t RegionInfoNum;
  AttitudeRegion RegionInfo[16];
  uint8_t Reserved[512];
};
static_assert(sizeof(GenealAttitudeRule) == 348912);

}  // namespace Quorin
