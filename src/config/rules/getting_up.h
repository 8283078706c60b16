// Rules about people who get up, climb or fall.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct PrisonerRiseDetectionRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  // Room for 10 points, against 20 in the other region arrays of this header, so code that fills
  // it must use this array's own length.
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[10];
  RegionPoint Direction[2], BedMiddleLine[2];
  int32_t BedSide, MinDuration, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
// Only the total is checked. A change that alters the size stops the build, but swapping BedSide
// and MinDuration would keep 341912 bytes and go unnoticed.
static_assert(sizeof(PrisonerRiseDetectionRule) == 341912);

struct GetOutBedDetectionRule : RuleCommonPart {
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval;
  CountOrNone AssisDectLineNum;
  RegionPoint AssisDectLine[20];
};
static_assert(sizeof(GetOutBedDetectionRule) == 341636);

struct StandUpDetectionRule : RuleCommonPart {
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone DirectionNum;
  RegionPoint Direction[20];
  Rect Max, Min;
};
static_assert(sizeof(StandUpDetectionRule) == 341660);

struct ClimbDetectionRule : RuleCommonPart {
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint32_t MinDuration;
};
static_assert(sizeof(ClimbDetectionRule) == 341960);

// Its members stand in another order than in PrisonerRiseDetectionRule: the region precedes the
// object types and PtzPresetId follows the time sections. Reach them by name, not by a shared
// offset.
struct TumbleDetectionRule {
  char Name[128];
  Bool Enable;
  uint8_t Reserved1[4];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, ReportInterval, MinHeight, MaxHeight, Sensitivity;
  // A new member has to take its bytes from here. After adding one int32_t, 508 must remain or the
  // size check fails.
  uint8_t Reserved2[512];
};
static_assert(sizeof(TumbleDetectionRule) == 342000);

}  // namespace Quorin
