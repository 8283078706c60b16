#include "zqprotocolstack/tasks/rules/scenes.h"

#include <string>

#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "config/rules/scenes/crossings.h"
#include "config/rules/scenes/targets.h"

namespace Quorin {

static void Map(Fields f, NET_CROSS_LINE_DETECTION_RULE_INFO& r) { MapLineCrossing(f, r); }

static void Map(Fields f, NET_CROSS_REGION_DETECTION_RULE_INFO& r) { MapRegionCrossing(f, r); }
static void Map(Fields f, NET_LEFT_DETECTION_RULE_INFO& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_STAY_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("TriggerTargetsNumber", r.TriggerTargetsNumber);
  f("RuleType", r.RuleType);
  f("DetectObject", r.DetectObject, ",HangingPackage");
}

static void Map(Fields f, NET_MOVE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("TriggerSpeed", r.TriggerSpeed);
  f("DetectType", r.DetectType, r.DetectTypeNum, ",FastMove,AbruptSpeedup,AbruptSlowdown");
}

static void Map(Fields f, NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("DetectType", r.DetectType, r.DetectTypeNum, VideoAbnormalNames.omitUnnamed());
  f("Threshold", r.Threshold, r.DetectTypeNum);
}

static void Map(Fields f, NET_CROSS_FENCE_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f["SizeFilter"].create();
  f("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  f("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
}

template <class Rule> static void MapTargets(Fields f, Rule& r) {
  f("DetectRegion", r.Regions.DetectRegion, r.Regions.DetectRegionNum);
  MapFilled(f, "ExcludeRegion", r.Regions.ExcludeRegion, r.Regions.ExcludeRegionNum);
  f("Compliant", r.Compliant);
  f("FeatureExtractEnable", r.FeatureExtractEnable);
}

static void Map(Fields f, NET_HUMAN_TRAIT_RULE_INFO& r) {
  MapHumanTrait(f, r);
  MapTargets(f, r);
  f("FaceSnapEnable", r.FaceSnapEnable);
  f("HumanFeatureEnable", r.HumanFeatureEnable);
  if (f.reading() || r.HumanFeatureEnable.value == 1) f("HumanFeatureList", r.HumanFeatureList, r.HumanFeatureListNum);
  f("FaceFeatureExtractEnable", r.FaceFeatureExtractEnable);
}

static void Map(Fields f, NET_NON_MOTOR_DETECT_RULE_INFO& r) {
  MapSettings(f, r);
  f["SizeFilter"].create();
  MapTargets(f, r);
  f("FeatureList", r.FeatureList, r.FeatureListNum, NonMotorFeatureNames.omitUnnamed());
  f("FaceFeatureExtractEnable", r.FaceFeatureExtractEnable);
  f("FaceFeatureEnable", r.FaceFeatureEnable);
  f("FaceSnapEnable", r.FaceSnapEnable);
}

static void Map(Fields f, NET_VEHICLE_DETECT_RULE_INFO& r) {
  MapSettings(f, r);
  f["SizeFilter"].create();
  MapTargets(f, r);
  f("SnapThreshold", r.SnapThreshold);
}

static void Map(Fields f, NET_ARTICLE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Action", r.Action, r.ActionNum, ",Left,TakenAway");
}

static void Map(Fields f, NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("ObjTypes", r.ObjTypes, r.ObjTypesNum);
}

static void Map(Fields f, NET_OPEN_INTELLI_STAY_DETECTION_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("TriggerPosition", r.TriggerPosition, r.TriggerPositionNum);
  f("TriggerTargetsNumber", r.TriggerTargetsNumber);
  f("MinDuration", r.MinDuration);
  f("ReportInterval", r.ReportInterval);
  f("TrackDuration", r.TrackDuration);
  f("SizeFilter", r.SizeFilter);
  f("FeatureFilter", r.FeatureFilter, r.FeatureFilterNum);
  f.unlessEmpty("RuleType", r.RuleType);
  f.unlessEmpty("DetectObject", r.DetectObject);
  f("Sensitivity", r.Sensitivity);
  f("LinkedSchemeDetectDuration", r.LinkedSchemeDetectDuration);
  MapFilled(f, "ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
  f("VehicheSubClass", r.VehicheSubClass, r.VehicheSubClassNum);
  f("WaitTime", r.WaitTime);
  f("AreaID", r.AreaID);
}
static void Map(Fields f, NET_OPEN_INTELLI_RULE_INFO& r) {
  constexpr uint32_t StayDetection = 6;
  f("AlgoPackId", r.AlgoPackId);
  f("Type", r.Type);
  f("RuleType", r.RuleType);
  const std::string type(r.RuleType, strnlen(r.RuleType, sizeof r.RuleType));
  const uint32_t code = EventTypeNameToCode(type.c_str());
  if (code != StayDetection)
    return LOG(LogError, "VideoAnalyseRule(OpenIntelli)  do not support the rule type :%s, EventCode is %x",
               type.c_str(), code);
  if (f.writing() && !r.pstuStayDetection) return LOG(LogError, "pstRuleInfo->pstuStayDetection is NULL");
  f("RuleConfig", r.pstuStayDetection);
}

static void Map(Fields f, NET_PIC_COMPARE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.unlessEmpty("ObjectType", r.ObjectType);
  if (f.reading()) return f("ObjectFilterType", r.ObjectFilterType, r.ObjectFilterTypeNum);
  for (uint32_t i = 0; i < r.ObjectFilterTypeNum && i < 32; ++i)
    if (r.ObjectFilterType[i][0]) Map(f["ObjectFilterType"][int(i)], r.ObjectFilterType[i]);
}

static void Map(Fields f, NET_OBJECT_APPEAR_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  if (f.reading() || r.DetectMode) f("DetectMode", r.DetectMode);
  f("FilterObjectList", r.FilterObjectList, r.FilterObjectListNum, ",Human,Vehicle,NonMotor");
  f("MovingTargetFilterEnable", r.MovingTargetFilterEnable);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("AlarmId", r.AlarmId);
}

static void Map(Fields f, NET_GROUND_THING_REGION& r) {
  f("DetectRegionID", r.DetectRegionID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}
static void Map(Fields f, NET_GROUND_THING_DETECTION_RULE_INFO& r) {
  f("DetectRegionNum", r.DetectRegionNum);
  f("MultiDetectRegion", r.MultiDetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, NET_MOSAIC_TARGET_INFO& r) {
  f("MosaicTargetType", r.MosaicTargetType, Names("Unknow,HumanFace,Plate,Human,Vehicle,Nomotor").writeUnnamedAs(0));
  if (f.reading() || r.MosaicMode >= 0) f("MosaicMode", r.MosaicMode, -1);
  f("ObjectIDs", r.ObjectIDs, r.ObjectIDsNum);
}
static void Map(Fields f, MosaicTime& r) {
  f("UTC", r.UTC);
  f("UTCMS", r.UTCMS);
}
static void Map(Fields f, NET_MOSAIC_TIME_INFO& r) {
  f("StartTimeStamp", r.StartTimeStamp);
  f("EndTimeStamp", r.EndTimeStamp);
}
static void Map(Fields f, NET_MOSAIC_AREA_INFO& r) {
  f("MosaicArea", r.MosaicArea);
  f("MosaicTime", r.MosaicTime, r.MosaicTimeNum);
}
static void Map(Fields f, NET_MOSAIC_RULE_INFO& r) {
  f("MosaicTargetInformation", r.MosaicTargetInformation, r.MosaicTargetInformationNum);
  f("MosaicAreaInformation", r.MosaicAreaInformation, r.MosaicAreaInformationNum);
  f("UsageType", r.UsageType, r.UsageTypeNum);
  f.unlessEmpty("RecordTag", r.RecordTag);
  f["VideoStartTime"]("UTC", r.VideoStartUTC);
  f["VideoStartTime"]("UTCMS", r.VideoStartUTCMS);
}

extern const Rows<RuleType> TaskSceneRules = {
    {"CrossLineDetection", TypeOf<NET_CROSS_LINE_DETECTION_RULE_INFO>},
    {"CrossRegionDetection", TypeOf<NET_CROSS_REGION_DETECTION_RULE_INFO>},
    {"LeftDetection", TypeOf<NET_LEFT_DETECTION_RULE_INFO>},
    {"StayDetection", TypeOf<NET_STAY_DETECTION_RULE_INFO>},
    {"WanderDetection", TypeOf<NET_STAY_DETECTION_RULE_INFO>},
    {"MoveDetection", TypeOf<NET_MOVE_DETECTION_RULE_INFO>},
    {"VideoAbnormalDetection", TypeOf<NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO>},
    {"ParkingDetection", TypeOf<NET_LEFT_DETECTION_RULE_INFO>},
    {"CrossFenceDetection", TypeOf<NET_CROSS_FENCE_DETECTION_RULE_INFO>},
    {"HumanTrait", TypeOf<NET_HUMAN_TRAIT_RULE_INFO>},
    {"NonMotorDetect", TypeOf<NET_NON_MOTOR_DETECT_RULE_INFO>},
    {"VehicleDetect", TypeOf<NET_VEHICLE_DETECT_RULE_INFO>},
    {"ArticleDetection", TypeOf<NET_ARTICLE_DETECTION_RULE_INFO>},
    {"ObjectPlacement", TypeOf<NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO>},
    {"OpenIntelli", TypeOf<NET_OPEN_INTELLI_RULE_INFO>},
    {"PicCompareDetection", TypeOf<NET_PIC_COMPARE_DETECTION_RULE_INFO>},
    {"ObjectAppearDetection", TypeOf<NET_OBJECT_APPEAR_DETECTION_RULE_INFO>},
    {"ObjectDisappearDetection", TypeOf<NET_OBJECT_APPEAR_DETECTION_RULE_INFO>},
    {"GroundThingDetection", TypeOf<NET_GROUND_THING_DETECTION_RULE_INFO>},
    {"Mosaic", TypeOf<NET_MOSAIC_RULE_INFO>},
};

}  // namespace Quorin
