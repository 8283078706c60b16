/*
 * Round-trips the settings of rules about objects left, moved, taken or appearing in a scene. Most
 * cases compare the whole Config, while the appearance test checks only that the sent settings are
 * among those written.
 */
#include "config/rules/check_rule.h"

TEST(ObjectRules, Settings) {
  // Type 7 keeps a negative ReportInterval, while 277 keeps the largest unsigned one. In type 9 a
  // Sensitivity of 300 wraps to 44, and null and "?" vanish from DetectType. In 837 the unknown
  // action "left" keeps its place as "", while "topcenter" is matched in any case.
  CheckSettings({
      {7, R"({"MinDuration":5,"ReportInterval":-6,"SizeFilter":null,"TrackDuration":7,"TriggerPosition":null,
          "TriggerTargetsNumber":8})"},
      {9,
       R"({"DetectType":["fastmove",null,"AbruptSlowdown","AbruptSpeedup","?","FastMove"],"MinDuration":9,"Sensitivity":300,
           "TrackDuration":8,"TriggerPosition":["TopCenter"],"TriggerSpeed":7})",
       R"({"DetectType":["FastMove","AbruptSlowdown","AbruptSpeedup","FastMove"],"MinDuration":9,"Sensitivity":44,
           "SizeFilter":null,"TrackDuration":8,"TriggerPosition":["TopCenter"],"TriggerSpeed":7})"},
      {277,
       R"({"DetectRegion":[[1,2],[3,4]],"MinDuration":5,"ReportInterval":4294967295,"SizeFilter":null,"TrackDuration":7,
            "TriggerPosition":["Center","LeftCenter"]})"},
      {362, R"({"Caliber":1,"DetectRegion":null,"Round":2,"Sensitivity":3})"},
      {837, R"({"DetectRegion":[[1,2]],"Action":["TakenAway","left"],"TriggerPosition":["topcenter"],"MinDuration":3,
                "TrackDuration":4,"ReportInterval":5,"Sensitivity":6})",
       R"({"DetectRegion":[[1,2]],"Action":["TakenAway",""],"TriggerPosition":["TopCenter"],"MinDuration":3,
           "TrackDuration":4,"ReportInterval":5,"Sensitivity":6})"},
      {1121,
       R"({"DetectRegion":null,"DetectMode":1,"Sensitivity":-2,"MinDuration":3,"ReportInterval":4,"AlgId":5,"AlarmId":6,
             "LinkGroup":[{"GroupID":"g","Enable":true,"Similarity":7}]})"},
  });
}

TEST(ObjectRules, Appearance) {
  const std::string appear = R"({"DetectRegion":[[1,2]],"FilterObjectList":["NonMotor"],"MovingTargetFilterEnable":true,
      "SizeFilter":{"Type":"ByWidth","MeasureMode":"Metric","ByRatio":true,"MinSize":[3,4],"MaxArea":0.5,
      "AreaCalibrateBoxs":[{"CenterPoint":[5,6],"Ratio":1.5}],"RatioCalibrateBoxs":null,"FarMaxSize":[7,8]},
      "AlgName":"a","AlarmId":9})";
  // The text serves as both input and expectation. Has() allows further keys, so defaults written
  // for settings that weren't sent don't fail the test.
  EXPECT_TRUE(Has(Tree(EchoConfig(1120, appear)), appear));
}
