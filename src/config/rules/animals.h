// Rules about animals and the temperature of bodies.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct AnimalDetectionRule : RuleCommonPartB {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t ReportInterval;
  int32_t DetectionSceneType;  // 1 animals, 2 birds
  uint8_t Reserved[1020];
};
static_assert(sizeof(AnimalDetectionRule) == 342492);

struct BreedDetectRegion {
  int32_t PointNum;
  RegionPoint Points[20];
  uint8_t Reserved[252];
};
static_assert(sizeof(BreedDetectRegion) == 416);

struct BreedDetectionRule : RuleCommonPartB {
  uint32_t Sensitivity, MinDuration;
  float CameraHeight, HeightMultiple;
  int32_t DetectRegionNum;
  BreedDetectRegion DetectRegion[8];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(BreedDetectionRule) == 349232);

struct PigTempDetectionRule : RuleCommonPartB {
  uint32_t Sensitivity, MaxTempNum;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Reserved1;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(PigTempDetectionRule) == 346056);

struct AnatomyTempDetectRule : RuleCommonPartB {
  int32_t Reserved1;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Bool HighEnable, LowEnable;
  int32_t HighThresholdTemp, LowThresholdTemp;
  Bool IsAutoStudy;
  int32_t HighAutoOffset, LowAutoOffset, Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  Bool IsCaptureNormal;
  int32_t TempPickTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(AnatomyTempDetectRule) == 343016);

}  // namespace Quorin
