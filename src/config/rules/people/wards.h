// Analysis rules that detect when somebody gets out of bed, stands up, walks, turns the back or writes on a board. Also
// the rule for body temperatures.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct PrisonerRiseDetectionRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[10];
  RegionPoint Direction[2], BedMiddleLine[2];
  int32_t BedSide, MinDuration, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(PrisonerRiseDetectionRule) == 341912);

struct GetOutBedDetectionRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  int32_t MinDuration, ReportInterval;
  CountOrNone AssisDectLineNum;
  RegionPoint AssisDectLine[20];
};
static_assert(sizeof(GetOutBedDetectionRule) == 341636);

struct StandUpDetectionRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  CountOrNone DirectionNum;
  RegionPoint Direction[20];
  Rect Max, Min;
};
static_assert(sizeof(StandUpDetectionRule) == 341660);

struct WalkDetectionRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, Sensitivity;
  int32_t MaxHeight, MinHeight;
  uint32_t ReportInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(WalkDetectionRule) == 345580);
using BackToDetectionRule = WalkDetectionRule;

struct WriteOnTheBoardDetectionRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, Sensitivity;
  int32_t MaxHeight, MinHeight;
  int32_t CloseUpMode;  // the number in the JSON plus 1; 1 if missing; 0 is not written
  int32_t Channel;
  int32_t StreamType;  // 1 main, 2 to 4 extra streams
  int32_t DesignedRegionNum;
  PlacedPoint DesignedRegion[2];
  uint8_t Reserved[4096];
};
static_assert(sizeof(WriteOnTheBoardDetectionRule) == 345608);

struct AnatomyTempDetectRule : PresetFirst<Bool> {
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
