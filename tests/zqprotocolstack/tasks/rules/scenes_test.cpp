#include "zqprotocolstack/tasks/rules/scenes.h"

#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskSceneRules, Settings) {
  CheckEcho({
      {2,
       R"({"DetectLine":[[1,2],[3,-4]],"Direction":"Both","ObjectFilter":{"Type":["Human","Vehicle"]},"Sensitivity":5,
          "SizeFilter":null,"TrackDuration":6,"TriggerPosition":["TopCenter"]})"},
      {3, R"({"Action":["Inside","Cross"],"DetectRegion":[[1,2]],"Direction":"Leave","MaxTargets":2,"MinDuration":3,
          "MinTargets":1,"ReportInterval":4,"Sensitivity":5,"SizeFilter":null,"TrackDuration":6})"},
      {5, R"({"DetectRegion":null,"MinDuration":1,"Sensitivity":2,"TrackDuration":3,"TriggerPosition":null})"},
      {6, R"({"DetectObject":"HangingPackage","DetectRegion":null,"MinDuration":1,"ReportInterval":2,"RuleType":"r",
          "Sensitivity":3,"TrackDuration":4,"TriggerPosition":null,"TriggerTargetsNumber":5})"},
      {19, R"({"DetectType":["Cover","NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})"},
      {925, R"({"AlgoPackId":1,"RuleType":"WanderDetection","Type":"t"})"},
      {925, R"({"AlgoPackId":1,"RuleType":"StayDetection","Type":"t","RuleConfig":{"AreaID":4294967296,
            "DetectObject":"o","ExcludeRegion":[[[1,2]]],"FeatureFilter":[""],"LinkedSchemeDetectDuration":2,
            "MinDuration":3,"ReportInterval":4,"Sensitivity":5,"SizeFilter":{"AreaCalibrateBoxs":null,
            "CalibrateBoxs":null,"RatioCalibrateBoxs":null},"TrackDuration":6,"TriggerTargetsNumber":7,"WaitTime":8}})"},
      {1055,
       R"({"DetectRegion":null,"MinDuration":1,"ObjectFilterType":[null,"a"],"ReportInterval":2,"Sensitivity":3})"},
      {1188, R"({"DetectRegionNum":1,"MultiDetectRegion":[{"DetectRegion":[[1,65535]],"DetectRegionID":2}]})"},
      {1202, R"({"MosaicAreaInformation":[{"MosaicArea":[1,2,3,4],"MosaicTime":[{"EndTimeStamp":{"UTC":1,"UTCMS":2},
             "StartTimeStamp":{"UTC":3,"UTCMS":4}}]}],"MosaicTargetInformation":[{"MosaicTargetType":"Unknow"},
             {"MosaicMode":0,"MosaicTargetType":"Plate","ObjectIDs":[5]}],"UsageType":[6],
             "VideoStartTime":{"UTC":7,"UTCMS":8}})"},
  });
}

TEST(TaskSceneRules, Crossing) {
  const auto line = std::make_unique<NET_CROSS_LINE_DETECTION_RULE_INFO>();
  line->Direction = 3;
  line->DetectLineNum = -1;
  line->VehicleTypeNum = 3;
  line->VehicleType[0] = 56;
  line->VehicleType[1] = 58;
  const Json::Value config = Config(2, line.get());
  EXPECT_EQ(config["DetectLine"].size(), 20u);
  EXPECT_TRUE(Has(config, R"({"Direction":"absent","VehicleType":["Non-Motor","",""],"TriggerPosition":null})"));
}

TEST(TaskSceneRules, NoEmptyRegionsAtTheEnd) {
  const auto vehicles = std::make_unique<NET_VEHICLE_DETECT_RULE_INFO>();
  vehicles->Regions.ExcludeRegionNum = 2;
  EXPECT_TRUE(Has(Config(575, vehicles.get()), R"({"ExcludeRegion":"absent"})"));
}
