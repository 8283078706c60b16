/*
 * Maps the rules about things that appear, vanish, lie around, move on a belt or show up in X-ray
 * pictures, and lists them by number in TaskObjectRules. Common settings go through MapTaskRule or
 * MapRegionRule, and each Map then adds its own fields. Many steps differ by direction: when
 * writing, numbers out of range and empty names are held back, while reading looks up the fields
 * regardless.
 */
#include "zqprotocolstack/tasks/rules/objects.h"

#include "config/rules/conveyer.h"
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

static void Map(Fields f, NET_OBJECT_APPEAR_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  // Mode 0 is left out when writing, so the receiver can't tell it from a mode that was never set.
  if (f.reading() || r.DetectMode) f("DetectMode", r.DetectMode);
  f("FilterObjectList", r.FilterObjectList, r.FilterObjectListNum, ",Human,Vehicle,NonMotor");
  f("MovingTargetFilterEnable", r.MovingTargetFilterEnable);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("AlarmId", r.AlarmId);
}

static void Map(Fields f, NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("ObjTypes", r.ObjTypes, r.ObjTypesNum);
}

static void Map(Fields f, NET_ARTICLE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Action", r.Action, r.ActionNum, ",Left,TakenAway");
}

static void Map(Fields f, NET_NEAR_OBJECT_DETECT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("DetectObject", r.DetectObject, ",Person,Animal");
  f("NearObjectType", r.NearObjectType, ",MovingForklift,SiliconPackage,MovingSiliconPackage,PouringSiliconPackage");
}

static void Map(Fields f, NET_GROUND_THING_REGION& r) {
  f("DetectRegionID", r.DetectRegionID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}
static void Map(Fields f, NET_GROUND_THING_DETECTION_RULE_INFO& r) {
  f("DetectRegionNum", r.DetectRegionNum);
  // The same count is mapped twice, as a field of its own and as the length of this list, so the
  // two have to agree. Each region has a further DetectRegionNum, which counts its points.
  f("MultiDetectRegion", r.MultiDetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO& r) { MapTaskRule(f, r); }

static void Map(Fields f, NET_PIC_COMPARE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.unlessEmpty("ObjectType", r.ObjectType);
  // Reading fills the list in one call and ends here; the loop below is for writing only.
  if (f.reading()) return f("ObjectFilterType", r.ObjectFilterType, r.ObjectFilterTypeNum);
  // Empty names are passed over but keep their index: "a", "", "c" fill elements 0 and 2. The
  // limit of 32 is the size of the array.
  for (uint32_t i = 0; i < r.ObjectFilterTypeNum && i < 32; ++i)
    if (r.ObjectFilterType[i][0]) Map(f["ObjectFilterType"][int(i)], r.ObjectFilterType[i]);
}

static void Map(Fields f, NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO::Object& r) {
  f("Name", r.Name, XRayObjectTypeNames);
  // Code 0 is stored separately, so that Name is written for an object without a type, too.
  if (f.writing() && !r.Name) f["Name"].store("");
  f("Enable", r.Enable);
  f("Grade", r.Grade);
  f["Upload"]("Enable", r.UploadEnable);
  f["Upload"]("Similarity", r.UploadSimilarity);
}
static void Map(Fields f, NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO& r) {
  MapTaskRule(f, r);
  // The record holds one more than the number sent, so 1 and 2 go out as 0 and 1. A 0 in the
  // record means that no direction is written.
  if (f.reading() || (r.Direction >= 1 && r.Direction <= 2)) f.plusOne("Direction", r.Direction);
  // Has to come before the next line, which replaces this default for 1 to 13: 5 goes out as 4,
  // but 0 or 14 leaves the 0. Scheme 1 is sent as 0 as well.
  if (f.writing()) f["Scheme"].store(0);
  if (f.reading() || (r.Scheme >= 1 && r.Scheme <= 13)) f.plusOne("Scheme", r.Scheme);
  f("Objects", r.Objects, r.ObjectsNum);
  if (f.reading() || r.ViewType == 0 || r.ViewType == 1) f("ViewType", r.ViewType);
}

// Rules 1119 and 1120 share a record and its Map, so a field added for things that appear also
// goes into the rule for those that disappear.
extern const Rows<RuleType> TaskObjectRules = {
    {627, TypeOf<NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO>},
    {837, TypeOf<NET_ARTICLE_DETECTION_RULE_INFO>},
    {848, TypeOf<NET_CONVEYER_BELT_DETECTION_RULE_INFO>},
    {873, TypeOf<NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO>},
    {923, TypeOf<NET_NEAR_OBJECT_DETECT_RULE_INFO>},
    {1055, TypeOf<NET_PIC_COMPARE_DETECTION_RULE_INFO>},
    {1119, TypeOf<NET_OBJECT_APPEAR_DETECTION_RULE_INFO>},
    {1120, TypeOf<NET_OBJECT_APPEAR_DETECTION_RULE_INFO>},  // that disappear
    {1173, TypeOf<NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO>},
    {1188, TypeOf<NET_GROUND_THING_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
