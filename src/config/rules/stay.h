// Rules about what stays in a region: people, vehicles, things left and things missing.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct StayRulePart {  // how their structures begin
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
};

struct StayDetectionRule : StayRulePart {
  int32_t TriggerTargetsNumber, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TrackDuration;
};
static_assert(sizeof(StayDetectionRule) == 341984);

struct LeftDetectionRule : StayRulePart {
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TrackDuration;
  uint32_t ReportInterval;
};
static_assert(sizeof(LeftDetectionRule) == 341976);

}  // namespace Quorin
