// Analysis rules for people and objects that move, stay, wander, appear, disappear or change, or that are left behind
// or taken away. Also the rule for shooting scores.
#pragma once
#include "config/rules/people/movements.h"

namespace Quorin {

struct StayRulePart {  // the first members of LeftDetectionRule and StayDetectionRule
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
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
};

struct LeftDetectionRule : StayRulePart {  // also for "TakenAwayDetection" and "ParkingDetection"
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TrackDuration;
  uint32_t ReportInterval;
};
static_assert(sizeof(LeftDetectionRule) == 341976);

struct StayDetectionRule : StayRulePart {  // also for "WanderDetection"
  int32_t TriggerTargetsNumber, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TrackDuration;
};
static_assert(sizeof(StayDetectionRule) == 341984);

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
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  CountOrNone DetectTypeNum;
  uint8_t DetectType[4];  // 0 fast moves, 1 abrupt speed-ups, 2 abrupt slow-downs
  int32_t TrackDuration;
};
static_assert(sizeof(MoveDetectionRule) == 341984);

struct ShootingScoreRecognitionRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  int32_t Round, Sensitivity, Caliber;
};
static_assert(sizeof(ShootingScoreRecognitionRule) == 341476);

using StereoStayDetectionRule = StereoFallDetectionRule;

struct ArticleDetectionRule : RegionRule<PresetLast<Bool>> {
  int32_t ActionNum;
  int32_t Action[8];  // 1 left behind, 2 taken away
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  uint32_t MinDuration, TrackDuration;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint32_t ReportInterval;
  int32_t Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(ArticleDetectionRule) == 346112);

struct UIntPair {  // a size or a point
  uint32_t first, second;
  uint8_t Reserved[32];
};
struct ObjectCalibrateBox {
  UIntPair CenterPoint;
  double Ratio;
  uint8_t Reserved[256];
};
struct ObjectSizeFilter {
  int32_t MeasureMode;  // 1 pixels, 2 metres, 3 calibrated pixels
  ExactBool BySize, ByArea;
  int32_t Type;  // 1 by length, 2 by width and height, 3 by width, 4 by area, 5 by ratio
  UIntPair MinSize, MaxSize;
  double MinArea, MaxArea;
  UIntPair MinAreaSize, MaxAreaSize;
  double MinRatio, MaxRatio;
  UIntPair MinRatioSize, MaxRatioSize;
  ExactBool ByRatio;
  int32_t CalibrateBoxsNum;
  ObjectCalibrateBox CalibrateBoxs[10], AreaCalibrateBoxs[10];
  int32_t AreaCalibrateBoxsNum, RatioCalibrateBoxsNum;
  ObjectCalibrateBox RatioCalibrateBoxs[10];
  UIntPair NearMinSize, NearMaxSize, FarMinSize, FarMaxSize;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ObjectCalibrateBox) == 304 && sizeof(ObjectSizeFilter) == 10608);

struct ObjectAppearDetectionRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval, DetectMode;
  int32_t Sensitivity;
  int32_t DetectRegionNum;
  UIntPair DetectRegion[20];
  int32_t FilterObjectList[16];  // 1 humans, 2 vehicles, 3 vehicles without a motor
  int32_t FilterObjectListNum;
  ExactBool MovingTargetFilterEnable;
  ObjectSizeFilter SizeFilter;
  ExactGiven HasSizeFilter;
  uint32_t AlgId;
  char AlgName[128];
  uint32_t AlarmId;
  uint8_t Reserved[4092];
};
using ObjectDisappearDetectionRule = ObjectAppearDetectionRule;
static_assert(sizeof(ObjectAppearDetectionRule) == 357032);

struct ObjectLinkGroup {
  char GroupID[64], GroupName[20];
  ExactBool Enable;
  int32_t Similarity;
  uint8_t Reserved[1020];
};
struct ObjectStateDetectionRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  uint32_t DetectMode;
  int32_t DetectRegionNum;
  UIntPair DetectRegion[20];
  ObjectSizeFilter SizeFilter;
  ExactGiven HasSizeFilter;
  uint32_t AlgId;
  char AlgName[128];
  uint32_t AlarmId;
  int32_t LinkGroupNum;
  ObjectLinkGroup LinkGroup[64];
  uint8_t Reserved[4096];
};
static_assert(sizeof(ObjectStateDetectionRule) == 428136);

}  // namespace Quorin
