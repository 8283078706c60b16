// Rules of depth cameras, about people in a region or across a line.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct StereoRulePart {  // how their structures begin
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};

struct ManStandDetectionRule : StereoRulePart {
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Threshold, DetectType, Sensitivity, MaxHeight, MinHeight, MinDuration, ReportInterval;
  uint8_t Reserved[504];
};
static_assert(sizeof(ManStandDetectionRule) == 342164);

struct ManNumDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Threshold, DetectType, Sensitivity, MaxHeight, MinHeight;
  Bool StayDetectEnable;
  int32_t StayMinDuration;  // written only when the switch before it is 1
  Bool ManNumAlarmEnable;
  uint32_t AreaID, PlanId;
  uint8_t Reserved[504];
};
static_assert(sizeof(ManNumDetectionRule) == 342012);

struct StereoNumberStatRule : StereoRulePart {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Sensitivity, MaxHeight, MinHeight, EnterThreshold, ExitThreshold, InsideThreshold;
  char Direction[8];
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoNumberStatRule) == 342176);

struct StereoFightDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Sensitivity, MaxHeight, MinHeight;
  int32_t ActionType;  // 1 drastic motion, 2 one fighter, 3 several
  uint8_t Reserved[508];
};
static_assert(sizeof(StereoFightDetectionRule) == 341992);

struct StereoFallDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval, Sensitivity, MaxHeight, MinHeight;
  uint8_t Reserved[512];
};
using StereoStayDetectionRule = StereoFallDetectionRule;
static_assert(sizeof(StereoFallDetectionRule) == 342000);

struct StereoDistanceDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval, Sensitivity, MinHeight, MaxHeight, DetectType, Distance;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoDistanceDetectionRule) == 342008);

struct StereoManNumDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval, Sensitivity, MinHeight, MaxHeight, DetectType, Threshold;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoManNumDetectionRule) == 342008);

}  // namespace Quorin
