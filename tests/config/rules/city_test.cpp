#include "config/rules/check_rule.h"

TEST(RegionRules, KeepTheirSettings) {
  const std::pair<uint32_t, const char*> rules[] = {
      {355, R"({"DelayTime":1,"EventOrigin":1,"FollowTime":2,"JamForbidIntoLine":[[1,2]],"LaneNumber":3,
          "TriggerTime":4})"},
      {588, R"({"LaneNumber":3})"},
      {589, R"({"DetectRegion":null,"JamStopDelay":1,"LaneNumber":2,"SnapInterval":3,"SnapMotorcycle":true})"},
      {582, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":-1,"ShopAddress":"A","TrackDuration":5})"},
      {592, R"({"AlarmNum":1,"DetectRegion":null,"MinDuration":3,"Sensitivity":4,"TrackDuration":5})"},
      {601, R"({"GuideLine":[[1,2],[3,4]],"StopLine":[[[1,2],[3,4]],[[5,6],[0,0]]]})"},
      {612, R"({"PlanId":4294967295})"},
      {608, R"({"DetectRegion":null,"DetectRegionNumber":4294967295,"MinDuration":1,"Sensitivity":2,
          "TrackDuration":3})"},
      {609, R"({"DetectRegion":null,"DetectRegionNumber":4,"MinDuration":1,"Sensitivity":2,"ShopAddress":"B",
          "TrackDuration":3})"},
      {614, R"({"DectRegionNumber":5,"DetectRegion":[[1,2]]})"},
      {624, R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"SizeFilter":null})"},
      {648, R"({"DetectRegion":null,"DetectRegionNumber":4,"MinDuration":65535,"Sensitivity":2,"ShopAddress":"B",
          "TrackDuration":3})"},
      {644, R"({"AlarmInterval":1,"CongestionAlarmEnable":true,"CongestionDuration":2,"CongestionThreshold":3,
          "DetectRegion":[[1,2]],"QueueAlarmEnable":false,"QueueLengthThreshold":4})"},
      {645, R"({"AlarmInterval":1,"DetectRegion":null,"LimitAlarmEnable":true,"VehicleThreshold":3})"},
      {772, R"({"DetectRegion":[[1,2]]})"},
      {646, R"({"DetectRegion":null,"DetectionSceneType":"BirdScene","ReportInterval":2})"},
      {649, R"({"CameraHeight":1.5,"DetectRegion":[[[1,2],[3,4]],null],"HeightMultiple":2.5,"MinDuration":3,
          "Sensitivity":4,"SizeFilter":null})"},
      {651, R"({"DetectRegion":null,"MaxTempNum":1,"Sensitivity":2,"SizeFilter":null})"},
      {771, R"({"DetectRegion":null,"HighAutoOffset":1,"HighEnable":true,"HighThresholdTemp":2,
          "HumanTempParam":{"TempPickTime":3},"IsAutoStudy":true,"IsCaptureNormal":true,"LowAutoOffset":4,
          "LowEnable":true,"LowThresholdTemp":5,"Sensitivity":6,"SizeFilter":null})"},
  };
  for (const auto& [type, config] : rules) EXPECT_EQ(EchoConfig(type, config), Line(config)) << type;
}

TEST(RegionRules, MendWhatTheyRead) {
  EXPECT_EQ(EchoConfig(631, R"({"AreaID":70000,"Threshold":-1})"),
            Line(R"({"AreaID":4464,"DetectRegion":null,"Threshold":0})"));
  EXPECT_EQ(EchoConfig(601, R"({"GuideLine":[[1,2]]})"), Line(R"({"GuideLine":[[1,2],[0,0]]})"));
  EXPECT_TRUE(Has(Tree(EchoConfig(355, R"({"EventOrigin":2})")), R"({"EventOrigin":"absent"})"));
}
