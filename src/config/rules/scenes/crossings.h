// Analysis rules for crossing a line or a fence, and for entering, leaving or being inside a region. Also such rules
// for radars.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct EnableTimeRange {
  DateTime StartTime, StopTime;
  Bool Enable;
  uint8_t Reserved[28];
};
static_assert(sizeof(EnableTimeRange) == 80);
void Map(Fields f, EnableTimeRange& r);

// Maps members of rules about a crossed line or region. The rules of analysis tasks use this, too.
template <class Rule> Fields MapCrossing(Fields f, Rule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("VehicleType", r.VehicleType, r.VehicleTypeNum, VehicleTypeNameTable);
  config("ObjectFilter", r.ObjectFilter, r.HasObjectFilter);
  return config;
}

struct CrossLineDetectionRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t Direction;  // 0 left to right, 1 right to left, 2 both
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  Bool TimeSectionNull;  // true writes null in place of TimeSection
  int32_t PtzPresetId;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t TrackDuration;
  int32_t VehicleTypeNum;
  int32_t VehicleType[128];  // codes of VehicleTypeNameTable
  Bool FeatureEnable;
  AlarmLinkage RemoteEventHandler;
  struct TimeSection RemoteTimeSection[7][10];
  Bool RemoteTimeSectionNull;  // true writes null in place of RemoteTimeSection
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  EnableTimeRange AbsoluteTime[24];
  uint32_t AbsoluteTimeNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(CrossLineDetectionRule) == 685656);

template <class Rule> void MapLineCrossing(Fields f, Rule& r) {
  const Fields config = MapCrossing(f, r);
  config("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft,Both").omitUnnamed());
  config("DetectLine", r.DetectLine, r.DetectLineNum);
}

struct CrossRegionDetectionRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t Direction;  // 0 enter, 1 leave, 2 both
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  Bool TimeSectionNull;  // true writes null in place of TimeSection
  int32_t PtzPresetId;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint32_t ActionNum;
  uint8_t Action[4];  // 0 appear, 1 disappear, 2 inside, 3 cross
  int32_t MinTargets, MaxTargets, MinDuration, ReportInterval, TrackDuration;
  int32_t VehicleTypeNum;
  int32_t VehicleType[128];  // codes of VehicleTypeNameTable
  Bool FeatureEnable;
  AlarmLinkage RemoteEventHandler;
  struct TimeSection RemoteTimeSection[7][10];
  Bool RemoteTimeSectionNull;  // true writes null in place of RemoteTimeSection
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  uint32_t Sensitivity;
  int32_t AlarmType;  // 1 alarm, 2 warning, 3 shield
  EnableTimeRange AbsoluteTime[24];
  uint32_t AbsoluteTimeNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CrossRegionDetectionRule) == 685672);

template <class Rule> Fields MapRegionCrossing(Fields f, Rule& r) {
  const Fields config = MapCrossing(f, r);
  config("Direction", r.Direction, AnyCase("Enter,Leave,Both").omitUnnamed());
  config("Action", r.Action, r.ActionNum, AnyCase("Appear,Disappear,Inside,Cross").omitUnnamed().skipNulls());
  config("MinTargets", r.MinTargets);
  config("MaxTargets", r.MaxTargets);
  return config;
}

struct CrossFenceDetectionRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t Direction;  // 0 left to right, 1 right to left, 2 both
  int32_t UpstairsLineNum;
  RegionPoint UpstairsLine[20];
  int32_t DownstairsLineNum;
  RegionPoint DownstairsLine[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t TrackDuration;
};
static_assert(sizeof(CrossFenceDetectionRule) == 342136);

struct MoveSpeedFilter {
  ExactBool Enable;
  int32_t SpeedLimitType;  // 1 below, 2 above, 3 equal
  int32_t SpeedValue;
};
static_assert(sizeof(MoveSpeedFilter) == 12);

struct RadarObjectFilter {
  struct MoveSpeedFilter MoveSpeedFilter;
  uint8_t Reserved[500];
  int32_t Type[16];  // 1 humans, 2 vehicles
  int32_t TypeNum;
};
static_assert(sizeof(RadarObjectFilter) == 580);

struct RadarLineDetectionRule : PresetLast<Bool> {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  RadarObjectFilter ObjectFilter;
  uint8_t Reserved1[992];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint8_t Reserved[4092];
};
static_assert(sizeof(RadarLineDetectionRule) == 347616);

struct RadarRegionDetectionRule : RegionRule<PresetLast<Bool>> {
  RadarObjectFilter ObjectFilter;
  uint8_t Reserved1[992];
  int32_t Direction;   // 1 enter, 2 leave, 3 both
  int32_t AlarmType;   // 1 alarm, 2 warning, 3 shield
  int32_t Action[16];  // 1 appear, 2 disappear, 3 inside, 4 cross
  int32_t ActionNum;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(RadarRegionDetectionRule) == 347696);

}  // namespace Quorin
