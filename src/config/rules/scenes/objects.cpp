#include "config/rules/scenes/objects.h"

namespace Quorin {

static void Map(Fields f, LeftDetectionRule& r) { MapSettings(f, r)["SizeFilter"].create(); }

static void Map(Fields f, StayDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("TriggerTargetsNumber", r.TriggerTargetsNumber);
}

static void Map(Fields f, MoveDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("TriggerSpeed", r.TriggerSpeed);
  config("DetectType", r.DetectType, r.DetectTypeNum,
         AnyCase("FastMove,AbruptSpeedup,AbruptSlowdown").omitUnnamed().skipNulls());
}

static void Map(Fields f, ShootingScoreRecognitionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("Round", r.Round);
  config.strict("Sensitivity", r.Sensitivity);
  config.strict("Caliber", r.Caliber);
}

static void Map(Fields f, ArticleDetectionRule& r) {
  MapRegionRule(f, r)("Action", r.Action, r.ActionNum, ",Left,TakenAway");
}

template <class Rule> static Fields MapObjectRule(Fields f, Rule& r) {
  const Fields config = MapRegionRule(f, r);
  config("DetectMode", r.DetectMode);
  config("AlgId", r.AlgId);
  config.unlessEmpty("AlgName", r.AlgName);
  config("AlarmId", r.AlarmId);
  return config;
}

static bool Map(Fields f, UIntPair& r) {
  if (f.reading() && f.size() < 2) return false;
  Map(f[0], r.first);
  Map(f[1], r.second);
  return true;
}

static void Map(Fields f, ObjectCalibrateBox& r) {
  f("CenterPoint", r.CenterPoint);
  f("Ratio", r.Ratio);
}

static void Map(Fields f, ObjectSizeFilter& r) {
  f("Type", r.Type, ",ByLength,ByWidthHeight,ByWidth,ByArea,ByRatio");
  f("MeasureMode", r.MeasureMode, ",Pixel,Metric,CalibratedPixel");
  f("BySize", r.BySize);
  f("ByArea", r.ByArea);
  f("ByRatio", r.ByRatio);
  f("MinSize", r.MinSize);
  f("MaxSize", r.MaxSize);
  f("MinArea", r.MinArea);
  f("MaxArea", r.MaxArea);
  f("MinAreaSize", r.MinAreaSize);
  f("MaxAreaSize", r.MaxAreaSize);
  f("MinRatio", r.MinRatio);
  f("MaxRatio", r.MaxRatio);
  f("MinRatioSize", r.MinRatioSize);
  f("MaxRatioSize", r.MaxRatioSize);
  f.orNull("CalibrateBoxs", r.CalibrateBoxs, r.CalibrateBoxsNum);
  f.orNull("AreaCalibrateBoxs", r.AreaCalibrateBoxs, r.AreaCalibrateBoxsNum);
  f.orNull("RatioCalibrateBoxs", r.RatioCalibrateBoxs, r.RatioCalibrateBoxsNum);
  f("NearMinSize", r.NearMinSize);
  f("NearMaxSize", r.NearMaxSize);
  f("FarMinSize", r.FarMinSize);
  f("FarMaxSize", r.FarMaxSize);
}

static void Map(Fields f, ObjectAppearDetectionRule& r) {
  const Fields config = MapObjectRule(f, r);
  config.orNull("FilterObjectList", r.FilterObjectList, r.FilterObjectListNum, ",Human,Vehicle,NonMotor");
  config("MovingTargetFilterEnable", r.MovingTargetFilterEnable);
}

static void Map(Fields f, ObjectLinkGroup& r) {
  f.unlessEmpty("GroupID", r.GroupID);
  f.unlessEmpty("GroupName", r.GroupName);
  f("Enable", r.Enable);
  f("Similarity", r.Similarity);
}

static void Map(Fields f, ObjectStateDetectionRule& r) {
  MapObjectRule(f, r).orNull("LinkGroup", r.LinkGroup, r.LinkGroupNum);
}

extern const Rows<RuleType> ObjectRules = {
    {"LeftDetection", TypeOf<LeftDetectionRule>},
    {"StayDetection", TypeOf<StayDetectionRule>},
    {"WanderDetection", TypeOf<StayDetectionRule>},
    {"Preservation", TypeOf<PreservationRule>},
    {"MoveDetection", TypeOf<MoveDetectionRule>},
    {"TakenAwayDetection", TypeOf<LeftDetectionRule>},
    {"ParkingDetection", TypeOf<LeftDetectionRule>},
    {"ShootingScoreRecognition", TypeOf<ShootingScoreRecognitionRule>},
    {"StereoStayDetection", TypeOf<StereoStayDetectionRule>},
    {"ArticleDetection", TypeOf<ArticleDetectionRule>},
    {"ObjectAppearDetection", TypeOf<ObjectAppearDetectionRule>},
    {"ObjectDisappearDetection", TypeOf<ObjectDisappearDetectionRule>},
    {"ObjectStateDetection", TypeOf<ObjectStateDetectionRule>},
};

}  // namespace Quorin
