// Rules about what lasts for some time in one region: fire, smoke, sparks, fights ...
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct PreservationRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(PreservationRule) == 341468);

struct FireDetectionRule : PreservationRule {
  int32_t Sensitivity;
  uint32_t RepeatAlarmTime;
  Bool RepeatAlarmEnable;
  uint32_t OverlapThreshold;
};
static_assert(sizeof(FireDetectionRule) == 341484);

struct PasteDetectionRule : PreservationRule {
  int32_t Sensitivity;
};
static_assert(sizeof(PasteDetectionRule) == 341472);

struct TailDetectionRule : PreservationRule {
  int32_t Distance, Sensitivity;
  uint8_t Reserved[512];
};
static_assert(sizeof(TailDetectionRule) == 341988);

struct FightDetectionRule : PreservationRule {
  int32_t Sensitivity;
  int32_t DetectMode;  // 1 by video, 2 by audio, 3 both, 255 another
};
static_assert(sizeof(FightDetectionRule) == 341476);

struct MoveDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t TriggerSpeed;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  CountOrNone DetectTypeNum;
  uint8_t DetectType[4];  // 0 fast moves, 1 abrupt speed-ups, 2 abrupt slow-downs
  int32_t TrackDuration;
};
static_assert(sizeof(MoveDetectionRule) == 341984);

struct NormalFightDetectionRule : RuleCommonPartD {
  int32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t TrackDuration, Sensitivity;
  int32_t DetectMode;  // as above
  uint8_t Reserved[512];
};
static_assert(sizeof(NormalFightDetectionRule) == 341992);

struct BannerDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval, Sensitivity;
  uint8_t Reserved[512];
};
static_assert(sizeof(BannerDetectionRule) == 341988);

}  // namespace Quorin
