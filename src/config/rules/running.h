// Rules about who runs, or moves against the given direction.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct RetrogradeDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t DirectionNum;
  RegionPoint Direction[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(RetrogradeDetectionRule) == 342128);

struct RunDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  int32_t DetectTypeNum;
  uint8_t DetectType[4];  // 0 fast runs, 1 abrupt speed-ups, 2 abrupt slow-downs
  int32_t TriggerSpeed, MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(RunDetectionRule) == 341984);

}  // namespace Quorin
