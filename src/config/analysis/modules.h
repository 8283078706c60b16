// The detection modules of analysis: what each looks for, where, and how sensitive it is.
#pragma once
#include "Mapping/points.h"
#include "config/rules/filters.h"

namespace Quorin {

struct RegionPolygon {
  CountOrNone PointNum;
  RegionPoint Points[20];
};
static_assert(sizeof(RegionPolygon) == 164);
void Map(Fields f, RegionPolygon& r);

struct ModuleObjectFilter {
  char ObjectType[128];
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(ModuleObjectFilter) == 608);

struct SpecialDetectRegionInfo {
  CountOrNone SpecialRegionNum;
  RegionPoint SpecialRegion[20];
  CountOrNone PropertyNum;
  int32_t Property[4];  // codes of SpecialRegionPropertyNames
};
static_assert(sizeof(SpecialDetectRegionInfo) == 184);
inline constexpr Names SpecialRegionPropertyNames =
    AnyCase("Highlight,RegularBlink,IrregularBlink").from(1).omitUnnamed();

struct AnalyseModule {
  char ObjectType[128];
  Bool8 SnapShot;
  uint8_t Sensitivity;
  Given HasMeasureMode;
  uint8_t MeasureMode;  // 0 pixels, 1 metres, 2 calibrated pixels
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone TrackRegionNum;
  RegionPoint TrackRegion[20];
  Given HasSizeType;
  uint8_t SizeType;  // 0 by length, 1 by area, 2 by width and height, 3 by ratio
  Given HasBackground;
  uint8_t Background;  // 0 normal, 1 highlighted
  Given HasBySize;
  Bool8 BySize;
  Given HasMinSize, HasMaxSize;
  float MinSize[2], MaxSize[2];  // width and height
  CountOrNone ExcludeRegionNum;
  RegionPolygon ExcludeRegion[10];
  CountOrNone CalibrateBoxNum;
  CalibrateBox CalibrateBoxs[10];
  Given HasAccuracy;
  uint8_t Accuracy;
  Given HasMovingStep;
  uint8_t MovingStep;
  Given HasScalingFactor;
  uint8_t ScalingFactor;
  uint8_t Reserved1;
  Given HasDetectBalance;
  int32_t DetectBalance;
  Given HasByRatio, HasMinRatio, HasMaxRatio, HasMinAreaSize, HasMaxAreaSize;
  Bool8 ByRatio;
  uint8_t LowSensitivity, HighSensitivity;
  double MinRatio, MaxRatio;
  float MinAreaSize[2], MaxAreaSize[2];  // width and height
  Given HasByArea, HasMinArea, HasMaxArea, HasMinRatioSize, HasMaxRatioSize;
  Bool8 ByArea;
  float MinArea, MaxArea;
  float MinRatioSize[2], MaxRatioSize[2];  // width and height
  CountOrNone AreaCalibrateBoxNum;
  CalibrateBox AreaCalibrateBoxs[10];
  CountOrNone RatioCalibrateBoxNum;
  CalibrateBox RatioCalibrateBoxs[10];
  Bool8 AntiDisturbance, Backlight, Shadow, ContourAssistantTrack;
  int32_t PtzPresetId;
  CountOrNone ObjectFilterNum;
  ModuleObjectFilter ObjectFilter[16];
  Given32 HasObjectImageSize;
  float ObjectImageWidth, ObjectImageHeight;
  CountOrNone SpecialDetectRegionNum;
  SpecialDetectRegionInfo SpecialDetectRegion[10];
  int32_t AttributeNum;
  char Attributes[16][128];
  ExactGiven HasPlateAnalyseMode;
  int32_t PlateAnalyseMode;
  int32_t CategoryNum;
  int32_t Category[128];  // codes of ModuleVehicleTypeNames
  char ShortType[16];
  int32_t LengthMeasureMode;  // code of LengthFilterMeasureModeNames
  int32_t LengthType;         // code of LengthFilterTypeNames
  int32_t LengthDetectType, MinLen, MaxLen;
  Given32 HasType;  // the caller sets it after changing Type, and clears it after changing ShortType
  char Type[128];
  int32_t DetectLineMode;
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  ExactBool MotorcycleAsMotor;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(AnalyseModule) == 18120);
void Map(Fields f, AnalyseModule& r);

struct AnalyseModuleList {  // "RemoteVideoAnalyseModule", "VideoAnalyseModule"
  uint32_t ModuleNum;
  AnalyseModule Modules[16];
};
static_assert(sizeof(AnalyseModuleList) == 289928);
bool Map(Fields f, AnalyseModuleList& r);

}  // namespace Quorin
