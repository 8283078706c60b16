// Analysis rules for what people do, such as fighting, running, falling, telephoning and smoking.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct TailDetectionRule : PreservationRule {
  int32_t Distance, Sensitivity;
  uint8_t Reserved[512];
};
static_assert(sizeof(TailDetectionRule) == 341988);

struct ExcludedPoint {
  PointU32 Point;
  uint8_t Reserved[32];
};
struct ExcludedRegion {
  ExcludedPoint Points[20];
  int32_t PointsNum;
  uint8_t Reserved[60];
};
static_assert(sizeof(ExcludedRegion) == 864);

struct PatrolPreset {
  uint32_t Index, StayTime;
  uint8_t Reserved[128];
};
static_assert(sizeof(PatrolPreset) == 136);

// Reading ignores the device's presets. Writing includes only the presets that the caller puts into List.
struct RulePatrolLinkage {
  ExactBool Enable;
  int32_t PatrolType;    // 1 by presets
  PatrolPreset* List;    // the caller's array of presets to write; null after reading
  int32_t ListCapacity;  // how many elements List has
  int32_t ListNum;
  uint32_t ArriveTimeout;
  uint8_t Reserved[1268];
};
static_assert(sizeof(RulePatrolLinkage) == 1296);

struct RioterDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t AreaPercent, Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  uint32_t ReportInterval;
  PointU32 MinDetectRect[2];
  int32_t TrackDuration;
  Bool8 TrackEnable;
  int32_t RioterThreshold;
  int32_t DetectModesNum;
  uint32_t DetectModes[64];
  char CompareMode[32];
  uint32_t CompositeMode;  // 0: RioterSecondThreshold is not written
  uint32_t RioterSecondThreshold;
  char SecondCompareMode[32];
  ExcludedRegion ExcludeRegion[20];
  RulePatrolLinkage PatrolLinkage;
  int32_t ExcludeRegionNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(RioterDetectionRule) == 361432);

struct FightDetectionRule : PreservationRule {
  int32_t Sensitivity;
  int32_t DetectMode;  // 1 by video, 2 by audio, 3 both; 0 if missing, 255 any other
};
static_assert(sizeof(FightDetectionRule) == 341476);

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
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t DetectTypeNum;
  uint8_t DetectType[4];  // 0 fast runs, 1 abrupt speed-ups, 2 abrupt slow-downs
  int32_t TriggerSpeed, MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(RunDetectionRule) == 341984);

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
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(RetrogradeDetectionRule) == 342128);

struct ClimbDetectionRule : PresetFirst<Bool8> {
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint32_t MinDuration;
};
static_assert(sizeof(ClimbDetectionRule) == 341960);

struct TumbleDetectionRule {
  char Name[128];
  Bool Enable;
  uint8_t Reserved1[4];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, ReportInterval, MinHeight, MaxHeight, Sensitivity;
  uint8_t Reserved2[512];
};
static_assert(sizeof(TumbleDetectionRule) == 342000);

struct StereoFightDetectionRule : RegionRule<StereoRulePart> {
  int32_t Sensitivity, MaxHeight, MinHeight;
  int32_t ActionType;  // 1 drastic motion, 2 single fight, 3 multiple fight
  uint8_t Reserved[508];
};
static_assert(sizeof(StereoFightDetectionRule) == 341992);

struct StereoFallDetectionRule : RegionRule<StereoRulePart> {
  int32_t MinDuration, ReportInterval, Sensitivity, MaxHeight, MinHeight;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoFallDetectionRule) == 342000);
void Map(Fields f, StereoFallDetectionRule& r);

struct BannerDetectionRule : RegionRule<PresetLast<Bool>> {
  int32_t MinDuration, ReportInterval, Sensitivity;
  uint8_t Reserved[512];
};
static_assert(sizeof(BannerDetectionRule) == 341988);

struct NormalFightDetectionRule : PresetLast<Bool8> {
  int32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t TrackDuration, Sensitivity;
  int32_t DetectMode;  // 1 by video, 2 by audio, 3 both; 0 if missing, 255 any other
  uint8_t Reserved[512];
};
static_assert(sizeof(NormalFightDetectionRule) == 341992);

struct PhoneCallDetectRule : RegionRule<PresetFirst<Bool>> {
  int32_t MinDuration, Sensitivity, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  Bool RelateFace;
  uint8_t Reserved[3612];
};
static_assert(sizeof(PhoneCallDetectRule) == 345576);

struct SmokingDetectRule : RegionRule<PresetFirst<Bool>> {
  int32_t MinDuration, Sensitivity, ReportInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(SmokingDetectRule) == 345572);

struct ViolentThrowRegion {
  char RegionName[64];
  RegionPoint DetectRegion[4];
  int32_t DetectRegionNum;
  uint8_t Reserved[252];
};
struct ViolentThrowDetectionRule : PresetLast<Bool> {
  int32_t RegionsNum;
  ViolentThrowRegion Regions[4];
  int32_t Sensitivity;
  uint8_t Reserved[2044];
};
static_assert(sizeof(ViolentThrowDetectionRule) == 344760);

struct HighTossDetectionRule : RegionRule<PresetFirst<Bool>> {
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint32_t Sensitivity;
  Bool TrackEnable;
  uint32_t TrackPointNum, TrackLineLevel;
  int32_t Color;  // 1 red, 2 yellow, 3 blue, 4 green, 5 black, 6 white
  uint8_t Reserved[3592];
};
static_assert(sizeof(HighTossDetectionRule) == 345560);

struct DistressDetectionRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, ReportInterval;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DistressDetectionRule) == 346056);

struct AttitudeRegion {
  Bool Enable;
  uint32_t RegionId, RegionType, RegionDirect;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[252];
};
static_assert(sizeof(AttitudeRegion) == 432);

inline constexpr Names AttitudeTypeNames =
    ",OneHand,Akimbo,HandSonHead,HandSonChest,HitWall,Bend,Sitting,Standing,SitDown,StandUp,OnTable,LookBack,Delivery,"
    "GazeAround,HandDownPeep,PickUp,HandUp,Write,WaveHand,HandPoseOk,Victory,Good,Help,TouchCulturalRelic,"
    "GeneralAction,InspectArms";

struct GenealAttitudeRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  uint32_t RateEnable;
  int32_t AttitudeType;  // code of AttitudeTypeNames
  int32_t RegionInfoNum;
  AttitudeRegion RegionInfo[16];
  uint8_t Reserved[512];
};
static_assert(sizeof(GenealAttitudeRule) == 348912);

}  // namespace Quorin
