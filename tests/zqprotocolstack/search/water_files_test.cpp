/*
 * Checks the conditions and records for water monitoring, illegal building, boats and radar
 * regions. Conditions are written through Sought and records read through Found. In these replies
 * SummaryNew pairs a Key with a Value, and the Value is used only if the Key is the filter name of
 * the kind searched for.
 */
#include "zqprotocolstack/search/water_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(WaterFiles, Conditions) {
  // An event type without a name is sent as an empty string, while colour 5 is the wildcard.
  EXPECT_EQ(Json::Write(Sought(0x5001e, WaterConservancyCondition{.EventType = 9, .WaterColor = 5, .TimeMode = 2})),
            Line(R"({"Channel":0,"DB":{"WaterConservancySearch":{"EventType":"","WaterColor":"*"}}})"));
  EXPECT_EQ(Json::Write(Sought(0x5001f, BreakRuleBuildingCondition{.TimeMode = 2})),
            Line(R"({"Channel":0,"DB":{"BreakRuleBuildingSearch":null}})"));
  BoatSearchCondition boat = {.RuleNum = 6, .Rule = {1, 2, 3, 4}, .Action = 3, .Direction = 2, .TimeMode = 2};
  // RuleNum claims 6, but only the four rules that are set go out.
  EXPECT_EQ(Json::Write(Sought(0x50020, boat)), Line(R"({"Channel":0,"DB":{"BoatSearch":{"Rule":["CrossLineDetection",
      "CrossRegionDetection","ParkingDetection","FishingDetection"],"Action":"Inside","Direction":"RightToLeft"}}})"));
  // TimeMode is left at 0 here, so the times are written even though they are all zero.
  EXPECT_EQ(Json::Write(Sought(0x50021, RadarRegionCondition{})), Line(R"({"Channel":0,
      "StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00","DB":{"RadarRegionDetectionFilter":null}})"));
}

TEST(WaterFiles, Found) {
  CReqSearch search;
  const auto& water = Found<MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO>(
      search, 0x5001e, R"([{"SummaryNew":{"Key":"WaterConservancySearch","Value":{"EventType":"SewageDetection",
      "CurrentRatio":1,"WaterStatus":7,"WaterValue":1.5,"WaterColor":"Red","ImageInfo":{"Length":2}}}},
      {"Channel":3,"SummaryNew":{"Key":"BoatSearch","Value":{"CurrentRatio":1}}}])");
  // The second entry carries another kind's key, so its Value is skipped and CurrentRatio stays 0,
  // yet its Channel is still read. A WaterStatus of 7 gives 0.
  EXPECT_EQ(Values(water.EventType, water.CurrentRatio, water.WaterStatus, water.WaterValue, water.WaterColor,
                   water.ImageLength, (&water)[1].Channel, (&water)[1].CurrentRatio),
            "3 1 0 1.5 2 2 3 0");
  const auto& building = Found<MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO>(
      search, 0x5001f, R"([{"SummaryNew":{"Key":"BreakRuleBuildingSearch","Value":{"GlobalSceneFilePath":"g"}}}])");
  EXPECT_STREQ(building.GlobalSceneFilePath, "g");
  const auto& boat = Found<MEDIAFILE_BOAT_SEARCH_INFO>(search, 0x50020, R"([{"SummaryNew":{"Key":"BoatSearch",
      "Value":{"Rule":"FishingDetection","Action":"cross","Direction":"LeftToRight","GlobalScenePicLength":2}}}])");
  // The action is matched without regard to case: "cross" gives 4.
  EXPECT_EQ(Values(boat.Rule, boat.Action, boat.Direction, boat.GlobalScenePicLength), "4 4 1 2");
  const std::string key = R"({"Key":"RadarRegionDetectionFilter","Value":{"SceneImageEx":)";
  const auto& radar = Found<MEDIAFILE_RADAR_REGION_DETECTION_INFO>(
      search, 0x50021, R"([{"SummaryNew":[)" + key + R"([{},{}]}},{"Key":"?"},)" + key + R"([{"ImageID":"i"}]}}]}])");
  // SummaryNew may also be a list. The unknown key is passed over and the later of two equal keys
  // wins, so one image remains and not two or three. A missing index gives -1.
  EXPECT_EQ(Values(radar.SceneImageExNum, radar.SceneImageEx[0].ImageID, radar.SceneImageEx[0].IndexInData), "1 i -1");
}
