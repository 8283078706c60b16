#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskTrafficRules, Settings) {
  CheckEcho({
      {262, R"({"BigCarOverSpeedMargin":[1,2],"BigCarSpeedLimit":[3,4],"BigCarUnderSpeedMargin":[5,6],"LaneNumber":-1,
            "MinDuration":7,"OverSpeedMargin":[8,9],"SmallCarSpeedLimit":[60,120],"SnapMotorcycle":true,
            "SpeedLimit":[10,11],"SpeedLimitForSize":false,"UnderSpeedMargin":[12,13],"VoiceBroadcastEnable":true,
            "YellowSpeedLimit":[14,15]})"},
      {264, R"({"ControlMoreAlerts":1,"DectRegionNumber":2,"Delay":3,"DetectRegion":[[1,2]],"LaneNumber":4294967295,
            "ParkingAllowedTime":4,"ParkingNumThreshold":5,"ReduceUnderreporting":6,"ReportTimes":7,"Sensitivity":8,
            "ShadeSnap":9,"SnapMotorcycle":true,"ZoomEnable":true})"},
      {1051, R"({"AlarmInterval":1,"DetectRegion":null,"MinDuration":2,"Sensitivity":3})"},
      {1054, R"({"AlarmInterval":1,"AnomalySecond":30,"DetectRegion":null,"MinDuration":2,"Sensitivity":3})"},
      {1221, R"({"AlarmInterval":1,"AnomalySecond":2,"MinDuration":3,"SizeFilter":null})"},
  });
}

// The records for "TrafficBacking" (293) and "TrafficCrossLane" (266) differ only in the type of their flags.
TEST(TaskTrafficRules, Backing) {
  const std::string config = R"({"ZoomEnable":2,"SizeFilter":{"BySize":true}})";
  EXPECT_TRUE(Has(Tree(Echo(266, config)), R"({"ZoomEnable":true,"SizeFilter":{"BySize":true}})"));
  EXPECT_TRUE(Has(Tree(Echo(293, config)), R"({"ZoomEnable":2,"SizeFilter":{"BySize":true}})"));
  EXPECT_TRUE(Has(Tree(Echo(266, "{}")), R"({"SizeFilter":null})"));
  EXPECT_TRUE(Has(Tree(Echo(293, "{}")), R"({"SizeFilter":{"CalibrateBoxs":null}})"));
}
