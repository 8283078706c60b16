#include "zqprotocolstack/tasks/rules/scenes.h"

#include "config/rules/abnormality.h"
#include "config/rules/water.h"

namespace Quorin {

static void Map(Fields f, NET_FIRE_SMOKE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  MapNameIfAny(f, "SceneType", r.SceneType, ",IndoorScene,OutdoorScene,Tunnel,Forest");
}

static void Map(Fields f, NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("MinlegalNum", r.MinlegalNum);
  f("MaxlegalNum", r.MaxlegalNum);
}

static void Map(Fields f, NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("Sensibility", r.Sensibility);
}

static void Map(Fields f, NET_BANNER_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("BannerPercent", r.BannerPercent);
}

static void Map(Fields f, NET_WATER_STAGE_MONITOR_RULE_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SceneTypes", r.SceneTypes);
  f.all("CalibrateLine", r.CalibrateLine);
}

static void Map(Fields f, NET_WATER_LEVEL_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("HighLevel", r.HighLevel);
  f("LowLevel", r.LowLevel);
  f("BaseLevel", r.BaseLevel);
  f.all("RulerLength", r.RulerLength);
}

static void Map(Fields f, NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  MapFilled(f, "ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
}

static void Map(Fields f, NET_CROP_DETECTION_RULE_INFO& r) { f("DetectRegion", r.DetectRegion, r.DetectRegionNum); }

static void Map(Fields f, NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("DetectType", r.DetectType, r.DetectTypeNum, VideoAbnormalNames.omitOthers());
  f("Threshold", r.Threshold, r.DetectTypeNum);
}

extern const Rows<RuleType> TaskSceneRules = {
    {12, TypeOf<NET_FIRE_SMOKE_DETECTION_RULE_INFO>},
    {13, TypeOf<NET_FIRE_SMOKE_DETECTION_RULE_INFO>},
    {19, TypeOf<NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO>},
    {571, TypeOf<NET_BANNER_DETECTION_RULE_INFO>},
    {599, TypeOf<NET_FLOATING_OBJECT_DETECTION_RULE_INFO>},
    {605, TypeOf<NET_WATER_LEVEL_DETECTION_RULE_INFO>},
    {781, TypeOf<NET_WATER_STAGE_MONITOR_RULE_INFO>},
    {783, TypeOf<NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO>},
    {876, TypeOf<NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO>},
    {1072, TypeOf<NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO>},
    {1182, TypeOf<NET_CROP_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
