#include "zqprotocolstack/tasks/rules/targets.h"

#include "config/rules/faces.h"
#include "config/rules/vehicles.h"

namespace Quorin {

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
  MapTaskRule(f, r);
  MapTargets(f, r);
  f("FeatureList", r.FeatureList, r.FeatureListNum, NonMotorFeatureNames.omitOthers());
  f("FaceFeatureExtractEnable", r.FaceFeatureExtractEnable);
  f("FaceFeatureEnable", r.FaceFeatureEnable);
  f("FaceSnapEnable", r.FaceSnapEnable);
}

static void Map(Fields f, NET_VEHICLE_DETECT_RULE_INFO& r) {
  MapTaskRule(f, r);
  MapTargets(f, r);
  f("SnapThreshold", r.SnapThreshold);
}

extern const Rows<RuleType> TaskTargetRules = {
    {533, TypeOf<NET_HUMAN_TRAIT_RULE_INFO>},
    {574, TypeOf<NET_NON_MOTOR_DETECT_RULE_INFO>},
    {575, TypeOf<NET_VEHICLE_DETECT_RULE_INFO>},
};

}  // namespace Quorin
