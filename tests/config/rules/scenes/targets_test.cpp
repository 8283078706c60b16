/*
 * Checks rules about video faults, sounds, faces and portraits, whose settings depart from the
 * common pattern. The table compares whole Configs, and the other tests look at the keys around
 * Config and at an alternative spelling of a key.
 */
#include "config/rules/scenes/targets.h"

#include "config/rules/check_rule.h"

TEST(TargetRules, Settings) {
  // Type 366 has no settings to write, so its Config is null. A negative SnapThreshold becomes 0,
  // and 7 for snapObjRectEnable becomes 1. Case doesn't matter to "helmet", but the unknown "?" is
  // written as "".
  CheckSettings({
      {19, R"({"DetectType":["loss",null,"NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})",
       R"({"DetectRegion":null,"DetectType":["Loss","NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})"},
      {294, R"({"Decibel":1,"Frequency":2,"MinDuration":3})"},
      {366, R"({"Round":2})", "null"},
      {533, R"({"FeatureFilter":true,"HumanFaceTypes":["HideEye","?"],"MinQuality":1})",
       R"({"FeatureEnable":false,"FeatureFilter":true,"HumanFaceTypes":["HideEye",""],"MinDuration":0,"MinQuality":1,
           "Sensitivity":0,"SizeFilter":null,"TriggerTargets":0})"},
      {574, R"({"FeatureList":["Umbrella","helmet"]})", R"({"FeatureList":["Umbrella","Helmet"]})"},
      {575, R"({"SnapThreshold":-3})", R"({"SnapThreshold":0})"},
      {831, R"({"snapObjRectEnable":7})", R"({"Sensitivity":0,"snapObjRectEnable":1})"},
  });
}

TEST(TargetRules, SoundsHaveNoNumberAndNoObjects) {
  auto r = std::make_unique<AudioAbnormalDetectionRule>();
  RuleContext context(false);
  context.Type = 294;
  // "absent" means that the key must be missing, not null or zero.
  EXPECT_TRUE(Has(WriteRule(context, *r), R"({"Type":"AudioAbnormalDetection","Class":"","Name":"","Enable":false,
      "Id":"absent","ObjectTypes":"absent","PtzPresetId":"absent"})"));
}

TEST(TargetRules, Portraits) {
  // Within Face both keys switch the face on, but FaceEnable is the one written. Body keeps its
  // own BodyEnable, still false here.
  for (const char* key : {"BodyEnable", "FaceEnable"}) {
    const std::string face = EchoConfig(
        818, R"({"Face":{"FeatureList":["Sex","Beard"],")" + std::string(key) + R"(":true},"Body":{"MinQuality":4}})");
    EXPECT_TRUE(Has(Tree(face), R"({"Face":{"FaceEnable":true,"BodyEnable":"absent","FeatureList":["Sex","Beard"]},
        "Body":{"BodyEnable":false,"MinQuality":4}})"));
  }
}
