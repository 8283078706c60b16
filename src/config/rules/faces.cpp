#include "config/rules/faces.h"

namespace Quorin {

void Map(Fields f, FaceRecognitionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Mode", r.Mode, AnyCase("Normal,Area,Auto").omitOthers());
  config("Areas", r.Areas, r.AreasNum, AnyCase("Eyebrow,Eye,Nose,Mouth,Cheek").omitOthers().skipNulls());
  config("Accuracy", r.Accuracy);
  config("Similarity", r.Similarity);
  config("MaxCandidate", r.MaxCandidate);
  config.natural("Important", r.Important);
}

void Map(Fields f, FaceDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  MapFaceRegion(config, r);
  MapTexts(config["HumanFaceTypes"], r.HumanFaceTypes, r.HumanFaceTypesNum);
  config("FeatureEnable", r.FeatureEnable);
  config("FaceBeautification", r.FaceBeautification);
}

void Map(Fields f, FaceAttributeRule& r) {
  const Fields config = MapRuleCommon(f, r);
  MapFaceRegion(config, r);
  config("TriggerTargets", r.TriggerTargets);
}

void Map(Fields f, HumanTraitRule& r) { MapHumanTrait(MapRuleCommon(f, r), r); }

extern const Rows<RuleType> FaceRules = {
    {26, TypeOf<FaceDetectionRule>},
    {279, TypeOf<FaceRecognitionRule>},
    {533, TypeOf<HumanTraitRule>},
    {579, TypeOf<FaceAttributeRule>},
};

}  // namespace Quorin
