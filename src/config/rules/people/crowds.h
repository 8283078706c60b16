// Analysis rules that count people, and that watch crowds, queues, activity, distances between people, and people who
// stand or stay alone. Also the rules for heat maps and graphs.
#pragma once
#include "config/rules/vehicles/passages.h"

namespace Quorin {

struct FlowStatRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t UpperLimit, Period;
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(FlowStatRule) == 341472);

struct DuplicateRemove {  // removal of repeated counts
  Bool Enable;
  uint32_t Sensitivity;
  int32_t Type;
  Given32 HasTime;
  TimeOfDay BeginTime, EndTime;  // without seconds
};

struct NumberStatRule {  // also for "NumberStatPlan"
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t UpperLimit, ReportInterval;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t Type;  // 0 in a region, 1 at an entrance, 2 an empty name
  RegionPoint Direction[2];
  int32_t RecordInterval, EnterThreshold, ExitThreshold, InsideThreshold;
  uint32_t PlanId;  // 0 none
  uint32_t AreaID;
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint32_t StayMinDuration;  // only written from 1 to 1800
  AlarmLinkage RemoteEventHandler;
  struct TimeSection RemoteTimeSection[7][10];
  struct DuplicateRemove DuplicateRemove;
  uint8_t Reserved1[96];
  Bool AttrEnable;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(NumberStatRule) == 681956);

struct DensityDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Unit, Sensitivity, MinAlarmDensity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(DensityDetectionRule) == 341468);

struct QueueDetectionRule : PresetFirst<Bool8> {
  RegionPoint DetectLine[2];
  int32_t OccupyLineMargin, TriggerTime;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Threshold, DetectType, PlanId, AreaID;
  Bool StayDetectEnable;
  int32_t StayMinDuration;
  Bool ManNumAlarmEnable;
};
static_assert(sizeof(QueueDetectionRule) == 341516);

struct HeatMapRule : VehicleAnalyseRule {  // also for "HeatMapPlan"
  uint32_t PlanId;                         // 0 none
};
static_assert(sizeof(HeatMapRule) == 341960);

struct ManStandDetectionRule : StereoRulePart {  // also for "NearDistanceDetection"
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Threshold, DetectType, Sensitivity, MaxHeight, MinHeight, MinDuration, ReportInterval;
  uint8_t Reserved[504];
};
static_assert(sizeof(ManStandDetectionRule) == 342164);

struct ManNumDetectionRule : RegionRule<StereoRulePart> {
  int32_t Threshold, DetectType, Sensitivity, MaxHeight, MinHeight;
  Bool StayDetectEnable;
  int32_t StayMinDuration;  // only written if StayDetectEnable is 1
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

struct PeopleStatRegion {
  RegionPoint Region[20];
  int32_t RegionNum;
  uint32_t PeopleNumLimit;
  char Name[32];
  uint32_t MinDuration, ReportInterval, Sensitivity;
  uint8_t Reserved[336];
};

struct CrowdDistriMapRule {  // also for "CrowdDetection"
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  Bool GeneralAlarmEnable;
  uint32_t CrowdDensity;
  Bool RegionAlarmEnable;
  int32_t PeopleStatRegionsNum;
  PeopleStatRegion PeopleStatRegions[8];
  Bool SlaveTrackEnable;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  uint8_t Reserved[500];
};
static_assert(sizeof(CrowdDistriMapRule) == 346220);

struct StereoDistanceDetectionRule : RegionRule<StereoRulePart> {
  int32_t MinDuration, ReportInterval, Sensitivity, MinHeight, MaxHeight, DetectType, Distance;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoDistanceDetectionRule) == 342008);

struct StereoManNumDetectionRule : RegionRule<StereoRulePart> {
  int32_t MinDuration, ReportInterval, Sensitivity, MinHeight, MaxHeight, DetectType, Threshold;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoManNumDetectionRule) == 342008);

using ActivityAnalyseRule = AirportVehicleDetectRule;

struct GenerateGraphDetectionRule : PresetFirst<Bool> {
  uint32_t PlanId;
};
static_assert(sizeof(GenerateGraphDetectionRule) == 341304);

struct StayAloneDetectionRule : RegionRule<PresetFirst<Bool>> {
  uint32_t MinDuration, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(StayAloneDetectionRule) == 346056);

}  // namespace Quorin
