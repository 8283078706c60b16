// Rules about objects that appear, disappear or change.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

// Two values of 4 bytes and 32 reserved bytes make 40, so a region of 20 such points takes 800
// bytes.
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
  int32_t Type;  // 1 by length, 2 by width and height, 3 by width
  UIntPair MinSize, MaxSize;
  double MinArea, MaxArea;
  UIntPair MinAreaSize, MaxAreaSize;
  double MinRatio, MaxRatio;
  UIntPair MinRatioSize, MaxRatioSize;
  ExactBool ByRatio;
  int32_t CalibrateBoxsNum;
  ObjectCalibrateBox CalibrateBoxs[10], AreaCalibrateBoxs[10];
  // These counts stand apart from some of their arrays: the first belongs to AreaCalibrateBoxs
  // above, the second to RatioCalibrateBoxs below. Each may go up to 10.
  int32_t AreaCalibrateBoxsNum, RatioCalibrateBoxsNum;
  ObjectCalibrateBox RatioCalibrateBoxs[10];
  UIntPair NearMinSize, NearMaxSize, FarMinSize, FarMaxSize;
  uint8_t Reserved[1024];
};
// A box is 40 for its point, 8 for Ratio and 256 reserved. The 30 boxes take 9120 of the filter's
// 10608 bytes.
static_assert(sizeof(ObjectCalibrateBox) == 304 && sizeof(ObjectSizeFilter) == 10608);

// The alias below makes appearing and disappearing objects one type, so the rule's name or number
// has to tell them apart, not an overload.
struct ObjectAppearDetectionRule : RuleCommonPartC {
  uint32_t MinDuration, ReportInterval, DetectMode;
  int32_t Sensitivity;
  int32_t DetectRegionNum;
  UIntPair DetectRegion[20];
  int32_t FilterObjectList[16];  // 1 humans, 2 vehicles, 3 without a motor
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
// Resembles ObjectAppearDetectionRule but has Sensitivity before DetectMode, where that one has it
// after. Copy member by member, not as a block.
struct ObjectStateDetectionRule : RuleCommonPartC {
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
  // Each group is 1112 bytes, so the 64 slots take 71168 whatever LinkGroupNum says.
  ObjectLinkGroup LinkGroup[64];
  uint8_t Reserved[4096];
};
static_assert(sizeof(ObjectStateDetectionRule) == 428136);

}  // namespace Quorin
