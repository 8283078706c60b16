// Rules of analysis tasks for any scene, for example about crossed lines, movements, people, vehicles, objects and
// faults of the picture.
#pragma once
#include "zqprotocolstack/tasks/rules/compliance.h"
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_CROSS_LINE_DETECTION_RULE_INFO {
  uint8_t Reserved1[4];
  int32_t Direction;  // 0 left to right, 1 right to left, 2 both
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint8_t Reserved2[4];
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t TrackDuration;
  int32_t VehicleTypeNum;
  int32_t VehicleType[128];  // codes of VehicleTypeNameTable
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  int32_t Sensitivity;
};

struct NET_CROSS_REGION_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t Direction;  // 0 enter, 1 leave, 2 both
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t ActionNum;
  uint8_t Action[4];  // 0 appear, 1 disappear, 2 inside, 3 cross
  int32_t MinTargets, MaxTargets;
  uint32_t MinDuration;
  int32_t ReportInterval, TrackDuration;
  int32_t VehicleTypeNum;
  int32_t VehicleType[128];  // codes of VehicleTypeNameTable
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  int32_t Sensitivity;
};

struct NET_LEFT_DETECTION_RULE_INFO : BehaviourRegion {  // also for "ParkingDetection"
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t MinDuration, TrackDuration;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t Sensitivity;
};

struct NET_STAY_DETECTION_RULE_INFO : BehaviourRegion {  // also for "WanderDetection"
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t TriggerTargetsNumber;
  uint32_t MinDuration;
  int32_t ReportInterval, TrackDuration;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  char RuleType[32];
  int32_t DetectObject;  // 1 a hanging package
  uint32_t Sensitivity;
};

struct NET_MOVE_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];  // codes of TriggerPositionNames
  int32_t TriggerSpeed, Sensitivity;
  uint32_t MinDuration;
  int32_t TrackDuration;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t DetectTypeNum;
  int32_t DetectType[8];  // 1 fast moves, 2 abrupt speed-ups, 3 abrupt slow-downs
};

struct NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO {
  uint32_t MinDuration;
  int32_t Sensitivity;
  uint32_t DetectTypeNum;  // the count of both Threshold and DetectType
  uint8_t Reserved[4];
  int32_t Threshold[32];
  uint8_t DetectType[32];  // codes of VideoAbnormalNames
};

struct NET_CROSS_FENCE_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t UpstairsLineNum;
  PointU16 UpstairsLine[20];
  int32_t DownstairsLineNum;
  PointU16 DownstairsLine[20];
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[16];  // codes of TriggerPositionNames
  int32_t Direction;            // 1 left to right, 2 right to left, 3 both
  uint32_t TrackDuration, Sensitivity;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct TargetRegions {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone ExcludeRegionNum;
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
};

struct NET_HUMAN_TRAIT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t HumanFaceTypesNum;
  // 1 normal, 2 eyes hidden, 3 nose hidden, 4 mouth hidden, 5 adjacent, 6 abnormal, 7 helmet
  int32_t HumanFaceTypes[8];
  int32_t MinDuration, TriggerTargets, Sensitivity;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  ExactBool FeatureEnable, FeatureFilter;
  int32_t MinQuality;
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  TargetRegions Regions;
  Bool FaceSnapEnable, FeatureExtractEnable;
  NET_COMPLIANT_INFO Compliant;
  Bool HumanFeatureEnable;
  int32_t HumanFeatureListNum;
  char HumanFeatureList[32][16];  // only written when HumanFeatureEnable is 1
  Bool FaceFeatureExtractEnable;
};

struct NET_NON_MOTOR_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // codes of NonMotorFeatureNames
  TargetRegions Regions;
  NET_COMPLIANT_INFO Compliant;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  Bool FeatureExtractEnable, FaceFeatureExtractEnable, FaceFeatureEnable, FaceSnapEnable;
};

struct NET_VEHICLE_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t SnapThreshold;
  TargetRegions Regions;
  NET_COMPLIANT_INFO Compliant;
  Bool FeatureExtractEnable;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct NET_ARTICLE_DETECTION_RULE_INFO {
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  int32_t ActionNum;
  int32_t Action[8];  // 1 left behind, 2 taken away
};

struct NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t ReportInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  char ObjTypes[16][32];
  int32_t ObjTypesNum;
};

struct NET_OPEN_INTELLI_STAY_DETECTION_INFO {
  uint8_t Reserved1[343560];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t TriggerPositionNum;
  char TriggerPosition[16][32];
  uint32_t TriggerTargetsNumber, MinDuration;
  int32_t ReportInterval;
  uint32_t TrackDuration;
  uint8_t Reserved2[4];
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t FeatureFilterNum;
  char FeatureFilter[128][32], RuleType[128], DetectObject[128];
  uint32_t Sensitivity, LinkedSchemeDetectDuration;
  int32_t ExcludeRegionNum;
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
  int32_t VehicheSubClassNum;
  char VehicheSubClass[128][32];
  uint32_t WaitTime;
  uint8_t Reserved3[8];
  uint64_t AreaID;
};
struct NET_OPEN_INTELLI_RULE_INFO {
  uint8_t Reserved[4];
  uint32_t AlgoPackId;
  char Type[32], RuleType[32];
  // The caller's record. It is only written if RuleType is "StayDetection".
  NET_OPEN_INTELLI_STAY_DETECTION_INFO* pstuStayDetection;
};

struct NET_PIC_COMPARE_DETECTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  char ObjectType[16];
  char ObjectFilterType[32][32];
  CountOrNone ObjectFilterTypeNum;
};

struct NET_OBJECT_APPEAR_DETECTION_RULE_INFO {  // also for "ObjectDisappearDetection"
  uint8_t Reserved[4];
  uint32_t MinDuration, RepeatAlarmTime;
  int32_t Sensitivity;
  uint32_t DetectMode;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t FilterObjectListNum;
  int32_t FilterObjectList[16];  // 1 humans, 2 vehicles, 3 vehicles without a motor
  Bool MovingTargetFilterEnable;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t AlgId;
  char AlgName[128];
  uint32_t AlarmId;
};

struct NET_GROUND_THING_REGION {
  int32_t DetectRegionID;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_GROUND_THING_REGION) == 1112);
struct NET_GROUND_THING_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t DetectRegionNum;
  NET_GROUND_THING_REGION MultiDetectRegion[64];
};

struct NET_MOSAIC_TARGET_INFO {
  int32_t MosaicTargetType;  // 1 face, 2 plate, 3 human, 4 vehicle, 5 vehicle without a motor
  int32_t MosaicMode;        // not written if negative
  CountOrNone ObjectIDsNum;
  int32_t ObjectIDs[287];
};
static_assert(sizeof(NET_MOSAIC_TARGET_INFO) == 1160);
struct MosaicTime {
  uint32_t UTC, UTCMS;
  uint8_t Reserved[64];
};
struct NET_MOSAIC_TIME_INFO {
  MosaicTime StartTimeStamp, EndTimeStamp;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_MOSAIC_TIME_INFO) == 400);
struct NET_MOSAIC_AREA_INFO {
  RectU16 MosaicArea;
  NET_MOSAIC_TIME_INFO MosaicTime[128];
  uint32_t MosaicTimeNum;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_MOSAIC_AREA_INFO) == 51468);
struct NET_MOSAIC_RULE_INFO {
  uint8_t Reserved[4];
  uint32_t MosaicTargetInformationNum;
  NET_MOSAIC_TARGET_INFO MosaicTargetInformation[128];
  NET_MOSAIC_AREA_INFO MosaicAreaInformation[128];
  uint32_t MosaicAreaInformationNum;
  int32_t UsageTypeNum, UsageType[8];
  char RecordTag[256];
  uint32_t VideoStartUTC, VideoStartUTCMS;
};

}  // namespace Quorin
