#include "zqprotocolstack/tasks/rules/places.h"

#include "config/rules/places.h"
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

template <class Rule> static void MapBusiness(Fields f, Rule& r) {
  MapSettings(f, r);
  f("AlarmPicNum", r.AlarmPicNum);
  f("SnapObjRectEnable", r.SnapObjRectEnable);
  f("MaxReportInterval", r.MaxReportInterval);
  if constexpr (requires { r.ShopAddress; }) f("ShopAddress", r.ShopAddress);
  if constexpr (requires { r.DectRegionNumber; }) f("DectRegionNumber", r.DectRegionNumber);
}

static void Map(Fields f, NET_SHOP_PRESENCE_RULE_INFO& r) { MapBusiness(f, r); }
static void Map(Fields f, NET_FLOW_BUSINESS_RULE_INFO& r) { MapBusiness(f, r); }

static void Map(Fields f, NET_CITY_NON_MOTOR_PARKING_RULE_INFO& r) {
  MapBusiness(f, r);
  f("SnapShotMode", r.SnapShotMode);
  f("AlarmNum", r.AlarmNum);
  f("Interval", r.Interval);
}

static void Map(Fields f, NET_WATER_LEVEL_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("HighLevel", r.HighLevel);
  f("LowLevel", r.LowLevel);
  f("BaseLevel", r.BaseLevel);
  f.all("RulerLength", r.RulerLength);
}

static void Map(Fields f, NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO::Object& r) {
  f("Name", r.Name, XRayObjectTypeNames);
  if (f.writing() && !r.Name) f["Name"].store("");
  f("Enable", r.Enable);
  f("Grade", r.Grade);
  f["Upload"]("Enable", r.UploadEnable);
  f["Upload"]("Similarity", r.UploadSimilarity);
}
static void Map(Fields f, NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO& r) {
  MapSettings(f, r);
  if (f.reading() || (r.Direction >= 1 && r.Direction <= 2)) f.plusOne("Direction", r.Direction);
  if (f.writing()) f["Scheme"].store(0);
  if (f.reading() || (r.Scheme >= 1 && r.Scheme <= 13)) f.plusOne("Scheme", r.Scheme);
  f("Objects", r.Objects, r.ObjectsNum);
  if (f.reading() || r.ViewType == 0 || r.ViewType == 1) f("ViewType", r.ViewType);
}

static void Map(Fields f, NET_FINANCE_CASH_TRANSACTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.orNull("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
}

static void Map(Fields f, NET_WATER_STAGE_MONITOR_RULE_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SceneTypes", r.SceneTypes);
  f.all("CalibrateLine", r.CalibrateLine);
}

static void Map(Fields f, NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  MapFilled(f, "ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
}

static void Map(Fields f, NET_HUDDLE_MATERIAL_REGION& r) {
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  if (f.reading()) r.RegionType = int32_t(uint32_t(f["RegionType"].asInt()) + 1);
  else f["RegionType"].store(int32_t(uint32_t(r.RegionType) - 1));
}
static void Map(Fields f, NET_HUDDLE_MATERIAL_RULE_INFO& r) {
  MapBusiness(f, r);
  f("DetectRegionNumber", r.DetectRegionNumber);
  f("AlarmCycle", r.AlarmCycle);
  f("AlarmThresHold", r.AlarmThresHold);
  f("SizeFilter", r.SizeFilter);
  f("Regions", r.Regions, r.RegionsNum);
  f("RuleType", r.RuleType, ",ConstructionSite");
}

static void Map(Fields f, NET_CROP_DETECTION_RULE_INFO& r) { f("DetectRegion", r.DetectRegion, r.DetectRegionNum); }

extern const Rows<RuleType> TaskPlaceRules = {
    {"ShopPresence", TypeOf<NET_SHOP_PRESENCE_RULE_INFO>},
    {"FlowBusiness", TypeOf<NET_FLOW_BUSINESS_RULE_INFO>},
    {"CityNonMotorParking", TypeOf<NET_CITY_NON_MOTOR_PARKING_RULE_INFO>},
    {"FloatingObjectDetection", TypeOf<NET_FLOATING_OBJECT_DETECTION_RULE_INFO>},
    {"WaterLevelDetection", TypeOf<NET_WATER_LEVEL_DETECTION_RULE_INFO>},
    {"XRayDetectionByObject", TypeOf<NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO>},
    {"FinanceCashTransaction", TypeOf<NET_FINANCE_CASH_TRANSACTION_RULE_INFO>},
    {"WaterStageMonitor", TypeOf<NET_WATER_STAGE_MONITOR_RULE_INFO>},
    {"BreakRuleBuildingDetection", TypeOf<NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO>},
    {"HuddleMaterial", TypeOf<NET_HUDDLE_MATERIAL_RULE_INFO>},
    {"CropDetection", TypeOf<NET_CROP_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
