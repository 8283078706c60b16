#include "config/rules/people/faces.h"

namespace Quorin {

void Map(Fields f, FaceBeautification& r) {
  f("Enable", r.Enable);
  f("BeautyLevel", r.BeautyLevel);
  f("ModelType", r.ModelType);
  f("EeLevel", r.EeLevel);
  f("BlackEdge", r.BlackEdge);
  f("WhiteEdge", r.WhiteEdge);
  f("Brightness", r.Brightness);
  f("Saturation", r.Saturation);
}

static void Map(Fields f, FaceDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  MapTexts(config["HumanFaceTypes"], r.HumanFaceTypes, r.HumanFaceTypesNum);
  config("FeatureEnable", r.FeatureEnable);
  config("FaceBeautification", r.FaceBeautification);
}

static void Map(Fields f, FaceRecognitionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Mode", r.Mode, AnyCase("Normal,Area,Auto").omitUnnamed());
  config("Areas", r.Areas, r.AreasNum, AnyCase("Eyebrow,Eye,Nose,Mouth,Cheek").omitUnnamed().skipNulls());
  config("Accuracy", r.Accuracy);
  config("Similarity", r.Similarity);
  config("MaxCandidate", r.MaxCandidate);
  config.natural("Important", r.Important);
}

void Map(Fields f, FaceLinkGroup& r) { MapFaceGroup(f, r); }
static void Map(Fields f, FaceStrangerMode& r) { MapFaces(f, r); }
static void Map(Fields f, FaceAnalysisRule& r) { MapFaceAnalysis(f, r); }

static void Map(Fields f, FaceAttributeRule& r) {
  const Fields config = MapSettings(f, r);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  config("TriggerTargets", r.TriggerTargets);
}

static void Map(Fields f, FaceCompareRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  config("StrangerMode", r.StrangerMode);
}

extern const Rows<RuleType> FaceRules = {
    {"FaceDetection", TypeOf<FaceDetectionRule>}, {"FaceRecognition", TypeOf<FaceRecognitionRule>},
    {"FaceAnalysis", TypeOf<FaceAnalysisRule>},   {"FaceAttribute", TypeOf<FaceAttributeRule>},
    {"FaceCompare", TypeOf<FaceCompareRule>},
};

}  // namespace Quorin
