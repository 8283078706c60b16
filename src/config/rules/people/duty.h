// Analysis rules for people on duty, such as the rules for leaving a post, patrols, sleeping and playing with a mobile
// phone.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct LeaveDetectionRule : PresetFirst<Bool8> {
  int32_t Mode;  // 1 patrols, 2 sentries; 0 if missing, 255 any other
  uint32_t MinDuration, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t TriggerModeNum;
  // 1 nobody there, 2 somebody left, 3 static, 4 too few or too many people, 5 no motion, 6 on the table
  int32_t TriggerMode[64];
  int32_t PersonLimit[2];
};
static_assert(sizeof(LeaveDetectionRule) == 342232);

struct PatrolDetectionRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  int32_t MinDuration, ReportInterval, PatrolTime;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(PatrolDetectionRule) == 341960);

struct TemplateRegion {
  PointU32 Points[2];
};

struct OnDutyDetectionRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  int32_t MinDuration, ReportInterval;
  CountOrNone TemplateRegionNum;
  struct TemplateRegion TemplateRegion[32];
};
static_assert(sizeof(OnDutyDetectionRule) == 341988);

struct SleepDetectRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  uint8_t Reserved[4088];
};
static_assert(sizeof(SleepDetectRule) == 345564);

struct WalkAroundDetectRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval, Sensitivity;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4096];
};
static_assert(sizeof(WalkAroundDetectRule) == 345572);

struct PlayMobilephoneRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[3608];
};
static_assert(sizeof(PlayMobilephoneRule) == 345568);

}  // namespace Quorin
