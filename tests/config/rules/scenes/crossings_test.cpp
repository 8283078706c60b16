/*
 * Checks rules about crossing a line, a region or a fence, from JSON to record and back. Besides
 * whole-text comparisons, the tests look into the record and change it by hand, since some stored
 * values can't come from valid text. They also cover the event handlers, which WriteRule writes
 * outside Config.
 */
#include "config/rules/scenes/crossings.h"

#include "config/rules/check_rule.h"

TEST(CrossingRules, Settings) {
  CheckSettings({
      {660, R"({"DetectLine":[[1,2]],"Direction":"Both","ObjectFilter":{"MoveSpeedFilter":{"Enable":true,
          "SpeedLimitType":"SpeedAbove","SpeedValue":60},"Type":["Vehicle"]},"SizeFilter":null})"},
      {661, R"({"Action":["Cross",""],"AlarmType":"Shield","DetectRegion":[[1,2]],"Direction":"Leave",
          "ObjectFilter":{"MoveSpeedFilter":{"Enable":false,"SpeedLimitType":"","SpeedValue":0}},
          "SizeFilter":null})"},
  });
}

TEST(CrossingRules, Line) {
  auto r = std::make_unique<CrossLineDetectionRule>();
  // A fresh record writes null for some empty lists, such as TriggerPosition, but leaves out
  // DetectLine, ObjectFilter and VehicleType.
  EXPECT_EQ(WriteConfig(2, *r), Line(R"({"AbsoluteTime":null,"Direction":"LeftToRight","FeatureEnable":false,
      "SizeFilter":null,"TrackDuration":0,"TriggerPosition":null})"));

  ReadRule(2, *r, R"({"TrackEnable":true,"EventHandler":{"TimeSection":[["1 01:02:03-04:05:06"]]},
      "RemoteEventHandler":{"Delay":3,"TimeSection":[[],["1 07:00:00-08:00:00"]]},
      "Config":{"Direction":"both","DetectLine":[[1,2],null,[3],[5,6]],
      "TriggerPosition":["centER",null,"ForeGround","BottomCenter"],"ObjectFilter":{"Type":["Human","human","Vehicle"]},
      "VehicleType":["Bus","?"],"AbsoluteTime":[{"StartTime":"2024-01-02 03:04:05","Enable":true}]}})");
  // The null and the one-number point are dropped and the rest move up, so [5,6] becomes point 1.
  // Likewise BottomCenter, code 4, moves to index 2.
  EXPECT_EQ(Values(r->DetectLineNum, r->DetectLine[1].x, r->TriggerPositionNum, r->TriggerPosition[2]), "2 5 3 4");
  EXPECT_EQ(Values(r->ObjectFilter.TypeNum, r->VehicleTypeNum, r->RemoteTimeSection[1][0].BeginHour), "3 2 7");
  // Unknown names, unlike nulls, keep their place and are written as "": here "human", which
  // differs in case, and "?". The missing StopTime is written as zeros.
  const std::string config = R"({"AbsoluteTime":[{"Enable":true,"StartTime":"2024-01-02 03:04:05",
      "StopTime":"0000-00-00 00:00:00"}],"DetectLine":[[1,2],[5,6]],"Direction":"Both","FeatureEnable":false,
      "ObjectFilter":{"Type":["Human","","Vehicle"]},"SizeFilter":null,"TrackDuration":0,
      "TriggerPosition":["Center","ForeGround","BottomCenter"],"VehicleType":["Bus",""]})";
  EXPECT_EQ(WriteConfig(2, *r), Line(config));

  RuleContext context(false);
  // WriteRule gets only the context and the record, so the type number must be set here.
  context.Type = 2;
  // The flag turns just this handler's TimeSection into null; the remote one keeps its times.
  r->TimeSectionNull = true;
  const Json::Value back = WriteRule(context, *r);
  EXPECT_TRUE(
      Has(back, R"({"TrackEnable":true,"EventHandler":{"TimeSection":null},"RemoteEventHandler":{"Delay":3}})"));
  EXPECT_STREQ(back["RemoteEventHandler"]["TimeSection"][1][0].asText(), "1 07:00:00-08:00:00");
  context.withHandler = false;
  EXPECT_TRUE(Has(WriteRule(context, *r), R"({"EventHandler":"absent","RemoteEventHandler":"absent"})"));
}

TEST(CrossingRules, Region) {
  auto r = std::make_unique<CrossRegionDetectionRule>();
  ReadRule(3, *r, R"({"Config":{"Action":["appear",null,"Cross","Exit"],"AlarmType":"Warning","Direction":"LEAVE",
      "DetectRegion":[[1,2]],"Sensitivity":4294967295,"SizeFilter":{}}})");
  // The null Action is dropped, but the unknown "Exit" is stored like Appear and comes back under
  // that name.
  const std::string config = R"({"AbsoluteTime":null,"Action":["Appear","Cross","Appear"],"AlarmType":"Warning",
      "DetectRegion":[[1,2]],"Direction":"Leave","FeatureEnable":false,"MaxTargets":0,"MinDuration":0,"MinTargets":0,
      "ReportInterval":0,"Sensitivity":4294967295,"TrackDuration":0,
      "SizeFilter":{"AreaCalibrateBoxs":null,"CalibrateBoxs":null,"RatioCalibrateBoxs":null}})";
  EXPECT_EQ(WriteConfig(3, *r), Line(config));
  r->Action[0] = 7;  // has no name
  // A count of nine is cut to the four entries that the array holds. The fourth was never sent,
  // and its zero is written as Appear.
  r->ActionNum = 9;
  r->Direction = 5;
  EXPECT_TRUE(Has(Tree(WriteConfig(3, *r)), R"({"Action":[null,"Cross","Appear","Appear"],"Direction":"absent"})"));
  // Reading an empty rule must clear the values left in the record, including the excessive count.
  ReadRule(3, *r, "{}");
  EXPECT_TRUE(Has(Tree(WriteConfig(3, *r)), R"({"Action":[],"AlarmType":""})"));
}

TEST(CrossingRules, Fence) {
  auto r = std::make_unique<CrossFenceDetectionRule>();
  const std::string bare = R"({"Direction":"LeftToRight","DownstairsLine":null,"SizeFilter":null,"TrackDuration":0,
      "TriggerPosition":null,"UpstairsLine":null})";
  EXPECT_EQ(WriteConfig(287, *r), Line(bare));
  ReadRule(287, *r, R"({"Config":{"UpstairsLine":[[0,0],null,[5,6]],"Direction":"RightToLeft"}})");
  // [0,0] is a real point and stays, while the null is dropped, so [5,6] is point 1.
  EXPECT_EQ(Values(r->UpstairsLineNum, r->UpstairsLine[1].y, r->Direction), "2 6 1");
}

TEST(CrossingRules, RadarLeavesOutUnknownObjects) {
  const std::string sent = R"({"Direction":"both","ObjectFilter":{"Type":["Human","Car","Vehicle"]}})";
  // Type 660 drops the unknown "Car", where type 2 would write "". It also matches Direction by
  // case, so "both" isn't recognised and the key is left out.
  EXPECT_TRUE(
      Has(Tree(EchoConfig(660, sent)), R"({"Direction":"absent","ObjectFilter":{"Type":["Human","Vehicle"]}})"));
}
