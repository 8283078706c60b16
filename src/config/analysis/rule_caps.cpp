#include "config/analysis/rule_caps.h"

#include "Texts/dictionary.h"
#include "Utils/text.h"
#include "config/rules/rule.h"
#include "config/rules/scenes/targets.h"

namespace Quorin {

static bool Is(const char* name, const char* rule) { return StrCaseCompare(name, rule) == 0; }

static void Map(Fields f, FaceBodyFeatureCaps& r) {
  f("FaceFeatureList", r.FaceFeatures, r.FaceFeatureNum, ",Sex,Age,Glasses,Beard,Mask,Emotion");
  f("BodyFeatureList", r.BodyFeatures, r.BodyFeatureNum, BodyFeatureNames);
  f("SnapPolicy", r.SnapPolicies, r.SnapPolicyNum, SnapPolicyNames);
}

static void Map(Fields f, ActivityAnalyseCaps& r) {
  f("SupportLocalDataStore", r.SupportLocalDataStore);
  f("MaxRules", r.MaxRules);
}

static void Map(Fields f, PortraitDetectionCaps& r) {
  f("SnapPolicy", r.SnapPolicies, r.SnapPolicyNum, ",Realtime,Optimal,Quality,TripLine");
  f("CompliantDetectSupport", r.CompliantDetectSupport);
}

static void Map(Fields f, LinkClassTypeCaps& r) {
  f("Channel", r.Channel);
  f("Type", r.Type, RuleClassNames);
  f("SupportAllTimeWork", r.SupportAllTimeWork);
}

template <class T> static void ReadCommon(Fields f, const char* name, T& r) {
  r.Type = EventTypeNameToCode(name);
  f("TriggerPosition", r.TriggerPosition);
  f("TriggerTrack", r.TriggerTrack);
  f("FeatureList", r.WearFeatures, r.WearFeatureNum, ",HasMask,HasChefHat,HasChefClothes,ChefClothesColor");
  f("SupportedColorList", r.Colors, r.ColorNum, ",Black,White,Red");
  f("LinkClassType", r.LinkClassTypes, r.LinkClassTypeNum);
  f("SupportPolygon", r.SupportPolygon);
}

void ReadRuleCaps(Fields f, const char* name, RuleCaps& r) {
  ReadCommon(f, name, r);
  r.SupportMinRegion = true;
  f.ifPresent("SupportMinRegion", r.SupportMinRegion);
  f("SupportCloseUp", r.SupportCloseUp);
  f("SupportCloseUpType", r.CloseUpTypes, r.CloseUpTypeNum, ",TrackMode,FixedMode,DesignedRegionMode");
  if (Is(name, "FaceBodyDetect")) return Map(f, r.FaceBodyDetect);
  if (Is(name, "FaceBodyAnalyse")) return Map(f, r.FaceBodyAnalyse);
  if (Is(name, "ActivityAnalyse")) return Map(f, r.ActivityAnalyse);
  if (Is(name, "PortraitDetection")) return Map(f, r.PortraitDetection);
  f("SupportedObjectTypes", r.ObjectTypes, r.ObjectTypeNum);
  f("SupportedActions", r.Actions, r.ActionNum);
  f("SupportedDetectTypes", r.DetectTypes, r.DetectTypeNum);
  f("SupportedHumanFaceTypes", r.HumanFaceTypes, r.HumanFaceTypeNum);
  r.HasFeatures = f["FeatureSupport"].asInt() == 1;
  f("FeatureSupport", r.FeatureSupport);
  f("FeatureList", r.FaceAttributes, r.FaceAttributeNum, FaceFeatureNames);
  f("MaxRules", r.MaxRules);
}

void ReadRuleCaps(Fields f, const char* name, RuleCapsEx& r) {
  constexpr Names Faults =
      ",Loss,Cover,Frozen,Light,Dark,SceneChange,Striation,Noise,Unbalance,Blur,Contrast,Motion,Filckering,Color,"
      "UnFocus,OverExposure";
  ReadCommon(f, name, r);
  if (Is(name, "FaceBodyDetect")) return Map(f, r.FaceBodyDetect);
  if (Is(name, "FaceBodyAnalyse")) return Map(f, r.FaceBodyAnalyse);
  f("SupportedObjectTypes", r.ObjectTypes, r.ObjectTypeNum, RuleObjectNames);
  f("SupportedActions", r.Actions, r.ActionNum, ",Appear,Disappear,Inside,Cross");
  f("SupportedDetectTypes", r.DetectTypes, r.DetectTypeNum, Faults);
  f("SupportedHumanFaceTypes", r.HumanFaceTypes, r.HumanFaceTypeNum, HumanFaceTypeNames);
}

}  // namespace Quorin
