#include "config/rules/abnormality.h"
#include "config/rules/check_rule.h"
#include "config/rules/junctions.h"

struct Settings {
  uint32_t type;
  std::string sent, written;
};

TEST(Rules, FacesAndFaults) {
  const Settings cases[] = {
      {19, R"({"DetectType":["loss",null,"NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})",
       R"({"DetectRegion":null,"DetectType":["Loss","NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})"},
      {294, R"({"Decibel":1,"Frequency":2,"MinDuration":3})", ""},
      {573, R"({"AbnormalAction":["stop","Reverse","Stop"],"Direction":[[1,2]],"DetectRegion":[[1,2]]})",
       R"({"AbnormalAction":[null,"Reverse"],"DetectRegion":[[1,2]],"Direction":[[1,2],[0,0]],"MinDuration":0,
           "ReportInterval":0,"Sensitivity":0})"},
      {279, R"({"Accuracy":1,"Areas":["Eyebrow","Mouth"],"Important":3,"MaxCandidate":4,"Mode":"Auto","Similarity":5})",
       ""},
      {26, R"({"HumanFaceTypes":["a",null,"b"],"FeatureList":["Age","age","Mask"],"FaceBeautification":{"EeLevel":1}})",
       R"({"HumanFaceTypes":["a","b"],"FeatureList":["Age","","Mask"],"FeatureEnable":false,"FaceBeautification":{
           "BeautyLevel":0,"BlackEdge":0,"Brightness":0,"EeLevel":1,"Enable":false,"ModelType":0,"Saturation":0,
           "WhiteEdge":0},"MinDuration":0,"ReportInterval":0,"Sensitivity":0})"},
      {579, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5,"TriggerTargets":6})", ""},
      {533, R"({"FeatureFilter":true,"HumanFaceTypes":["HideEye","?"],"MinQuality":1})",
       R"({"FeatureEnable":false,"FeatureFilter":false,"HumanFaceTypes":["HideEye",""],"MinDuration":0,"MinQuality":1,
           "Sensitivity":0,"SizeFilter":null,"TriggerTargets":0})"},
  };
  for (const auto& [type, sent, written] : cases)
    EXPECT_EQ(EchoConfig(type, sent), Line(written.empty() ? sent : written)) << type;
}

TEST(Rules, Traffic) {
  const Settings cases[] = {
      {22, R"({"DetectRegion":[[1,2]],"LaneNumber":-3,"MaxDelayTime":4,"MinDuration":3000000000,"PersonDelayTime":6,
           "VehicleDelayTime":7,"VehicleNumberThreshold":8,"ZoomEnable":true,"ZoomStayTime":9})",
       ""},
      {303, R"({"Delay":1,"DetectRegion":null,"DiscontinuousTimeThreshold":2,"Interval":3,"JamLineMargin":4,
           "LaneNumber":5,"ReportTimes":6,"Sensitivity":7})",
       ""},
      {539, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":4})", ""},
      {23, R"({"Direction":1,"FlowLimit":2,"Lane":3,"MiddleLine":[[4,5]],"PostLine":[[6,7]],"PreLine":[[8,9]],
           "SpeedLimit":[30,80],"TriggerMode":["a","b"]})",
       ""},
      {24, R"({"SpeedLimit":[30],"DetectLine1":[7,[1,2]],"MetricDistance":0.5,"TriggerMode":["a",null,"b"]})",
       R"({"DetectLine1":[[1,2]],"Direction":0,"Lane":0,"MetricDistance":0.5,"SpeedLimit":[0,0],"SpeedWeight":0,
           "TriggerMode":["a","b"]})"},
      {288, R"({"DetectLine":[[1,2]],"Direction":["Obverse","Reverse"],"LaneNumber":3})", ""},
      {315, R"({"Direction":1,"LaneNumber":2,"MiddleLine":null,"PostLine":[[3,4]],"PreLine":[[5,6]]})", ""},
      {316, R"({"FollowTime":1,"LaneNumber":2})", ""},
      {263, R"({"BigCarOverSpeedMargin":1,"BigCarSpeedLimit":[2,3],"BigCarUnderSpeedMargin":4,"LaneNumber":5,
           "MinDuration":6,"OverSpeedMargin":7,"SmallCarSpeedLimit":[8,9],"SnapMotorcycle":true,"SnapNoPlateMotor":1,
           "SpeedLimit":[60,120],"SpeedLimitForSize":true,"UnderSpeedMargin":10,"YellowSpeedLimit":[11,12]})",
       ""},
  };
  for (const auto& [type, sent, written] : cases)
    EXPECT_EQ(EchoConfig(type, sent), Line(written.empty() ? sent : written)) << type;
}

TEST(Rules, TrafficControl) {
  const Json::Value config = Tree(EchoConfig(21, R"({"PlateNumber":"even","VehicleSizes":["a","b","c","d","e"],
      "TimeSchedule":[[],["?",5,"1 08:00:00-18:30:00"]]})"));
  EXPECT_TRUE(Has(config, R"({"PlateNumber":"Even","VehicleSizes":["a","b","c","d"],"PlateTypes":"absent"})"));
  EXPECT_STREQ(config["TimeSchedule"][1][2].asText(), "1 08:00:00-18:30:00");
  EXPECT_STREQ(config["TimeSchedule"][6][5].asText(), "0 00:00:00-00:00:00");
}

TEST(Rules, SpeedsAreKeptTheOtherWayRound) {
  auto r = std::make_unique<TrafficOverSpeedRule>();
  ReadRule(262, *r, R"({"Config":{"SpeedLimit":[60,120],"SmallCarSpeedLimit":[50]}})");
  EXPECT_EQ(Values(r->SpeedLimit[0], r->SpeedLimit[1], r->SmallCarSpeedLimit[1]), "120 60 0");
}

TEST(Rules, SoundsHaveNoNumberAndNoObjects) {
  auto r = std::make_unique<AudioAbnormalDetectionRule>();
  RuleContext context(false);
  context.Type = 294;
  EXPECT_TRUE(Has(WriteRule(context, *r), R"({"Type":"AudioAbnormalDetection","Class":"","Name":"","Enable":false,
      "Id":"absent","ObjectTypes":"absent","PtzPresetId":"absent"})"));
}
