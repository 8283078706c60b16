/*
 * Maps the rules about analysing, comparing and extracting faces, and lists them by number in
 * TaskFaceRules. Groups and strangers have their own Map, which serves the members LinkGroup and
 * StrangerMode of larger records.
 */
#include "zqprotocolstack/tasks/rules/faces.h"

#include "config/rules/faces.h"

namespace Quorin {

void Map(Fields f, NET_LINK_GROUP_INFO& r) { MapFaceGroup(f, r); }
static void Map(Fields f, NET_STRANGER_MODE_INFO& r) { MapFaces(f, r); }

static void Map(Fields f, NET_FACE_ANALYSIS_RULE_INFO& r) { MapFaceAnalysis(f, r); }

static void Map(Fields f, NET_FACE_ATTRIBUTE_RULE_INFO& r) {
  // Creates the field by itself first, so that its presence doesn't hang on what MapFaceRegion
  // finds in the record.
  f["DetectRegion"].create();
  MapFaceRegion(f, r);
  f("TriggerTargets", r.TriggerTargets);
}

static void Map(Fields f, NET_FACE_COMPARE_RULE_INFO& r) {
  f("RemoveRepeatInterval", r.RemoveRepeatInterval);
  f("StayInterval", r.StayInterval);
  f("WanderInterval", r.WanderInterval);
  f("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  f("StrangerMode", r.StrangerMode);
}

static void Map(Fields f, NET_FEATURE_ABSTRACT_RULE_INFO& r) {
  f("FeatureVersions", r.FeatureVersions, r.FeatureVersionsNum);
  // When writing, a number outside 0 to 3 is left out, so 4 sends no AbstractType. When reading,
  // the number is taken without this check.
  if (f.reading() || (r.AbstractType >= 0 && r.AbstractType <= 3)) f("AbstractType", r.AbstractType);
}

extern const Rows<RuleType> TaskFaceRules = {
    {535, TypeOf<NET_FACE_ANALYSIS_RULE_INFO>},
    {579, TypeOf<NET_FACE_ATTRIBUTE_RULE_INFO>},
    {580, TypeOf<NET_FACE_COMPARE_RULE_INFO>},
    {630, TypeOf<NET_FEATURE_ABSTRACT_RULE_INFO>},
};

}  // namespace Quorin
