#include "config/rules/faces.h"

namespace Quorin {

void Map(Fields f, FaceRecognitionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Mode", r.Mode, AnyCase("Normal,Area,Auto").omitOthers());
  config("Areas", r.Areas, r.AreasNum, AnyCase("Eyebrow,Eye,Nose,Mouth,Cheek").omitOthers());
  config("Accuracy", r.Accuracy);
  config("Similarity", r.Similarity);
  config("MaxCandidate", r.MaxCandidate);
  config.natural("Important", r.Important);
}

template <class Rule> static Fields MapFaceRegion(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("ReportInterval", r.ReportInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  return config;
}

void Map(Fields f, FaceDetectionRule& r) {
  const Fields config = MapFaceRegion(f, r);
  MapTexts(config["HumanFaceTypes"], r.HumanFaceTypes, r.HumanFaceTypesNum);
  config("FeatureEnable", r.FeatureEnable);
  config("FaceBeautification", r.FaceBeautification);
}

void Map(Fields f, FaceAttributeRule& r) {
  const Fields config = MapFaceRegion(f, r);
  config("TriggerTargets", r.TriggerTargets);
}

void Map(Fields f, HumanTraitRule& r) {
  constexpr Names FaceTypes = ",Normal,HideEye,HideNose,HideMouth,AdjacentFace,AbnormalFace,HelmetFace";
  const Fields config = MapRuleCommon(f, r);
  config("MinDuration", r.MinDuration);
  config("TriggerTargets", r.TriggerTargets);
  config("Sensitivity", r.Sensitivity);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("FeatureEnable", r.FeatureEnable);
  if (f.reading()) r.FeatureFilter = r.FeatureEnable && config["FeatureFilter"].asBool();
  else config["FeatureFilter"].store(r.FeatureEnable && r.FeatureFilter);
  config("MinQuality", r.MinQuality);
  config("HumanFaceTypes", r.HumanFaceTypes, r.HumanFaceTypesNum, FaceTypes);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
}

extern const Rows<RuleType> FaceRules = {
    {26, TypeOf<FaceDetectionRule>},
    {279, TypeOf<FaceRecognitionRule>},
    {533, TypeOf<HumanTraitRule>},
    {579, TypeOf<FaceAttributeRule>},
};

}  // namespace Quorin
