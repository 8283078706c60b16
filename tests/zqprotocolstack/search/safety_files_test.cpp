/*
 * Checks the search conditions and found records for smoke and fire, fire lanes, non-motor
 * vehicles and work clothes. Sought turns a condition into the JSON that would be sent for a kind,
 * and Found feeds a list of infos to a search and yields the first record. Several kinds share one
 * condition type or one reply text, so the kind code decides the filter name and the table of
 * object names.
 */
#include "zqprotocolstack/search/safety_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(SafetyFiles, Conditions) {
  SmokeFireCondition fire = {.Types = 2, .EventsNum = {1}, .Rule = "r", .TimeMode = 2};
  fire.Events[0] = 1;
  // Both kinds take the same condition and differ only in the name of the filter under DB.
  for (const auto& [kind, filter] : {std::pair{0x50015, "SmokeFire"}, {0x50016, "FireControlMonitor"}})
    EXPECT_EQ(Json::Write(Sought(uint32_t(kind), fire)), Line(R"({"Channel":0,"Types":["dav"],"Events":["*"],"DB":{")" +
                                                              std::string(filter) + R"(":{"Rule":"r"}}})"));
  FireLaneCondition lane = {.TimeMode = 2};
  // With no object types given the filter is null rather than an empty object. TimeMode 2 leaves
  // the start and end times out.
  EXPECT_EQ(Json::Write(Sought(0x50017, lane)), Line(R"({"Channel":0,"DB":{"FireLaneDetectionFilter":null}})"));
  lane.ObjectTypeNum = 3;
  lane.ObjectType[1] = 2;
  lane.ObjectType[2] = 9;
  // Code 9 has no name and goes out as an empty string, so the list keeps its length. Code 2 is
  // Carton here but NonMotor for the next kind.
  EXPECT_TRUE(
      Has(Sought(0x50017, lane), R"({"DB":{"FireLaneDetectionFilter":{"ObjectType":["Unknown","Carton",""]}}})"));
  EXPECT_TRUE(
      Has(Sought(0x50018, lane), R"({"DB":{"NonMotorEntryingFilter":{"ObjectType":["Unknown","NonMotor",""]}}})"));
  WorkClothesCondition clothes = {.TimeMode = 2};
  clothes.Helmet = {{13, 14}, 2, {1}, 1, {}};
  EXPECT_TRUE(Has(Sought(0x50019, clothes), R"({"DB":{"WorkClothesDetection":{
      "Helmet":{"HelmetColor":["Other",""],"HasHelmet":[1]},"Clothes":null}}})"));
}

TEST(SafetyFiles, Found) {
  // The text lacks the opening of the list and of its first object, so that each use can put its
  // own leading members in front.
  const std::string value = R"("SummaryNew":{"Value":{"GlobalSceneFilePath":"g","GlobalScenePicLength":1,"Rule":"r",
      "BoundingBox":[1,2,3,4],"ImageInfo":{"Length":5,"FilePath":"i"},"ObjectType":"NonMotor"}}}])";
  CReqSearch search;
  const auto& fire = Found<MEDIAFILE_FIRE_CONTROL_MONITOR_INFO>(
      search, 0x50016, R"([{"Type":"DAV","StartTime":"2024-01-02 03:04:05","EventUUIDStr":"e",)" + value);
  // The box is read as left, top, right, bottom, which makes bottom 4. The members of ImageInfo
  // land in the flat ImageLength and ImagePath.
  EXPECT_EQ(Values(fire.Type, fire.StartTime.Hour, fire.EventUUIDStr, fire.GlobalSceneFilePath,
                   fire.GlobalScenePicLength, fire.Rule, fire.BoundingBox.bottom, fire.ImageLength, fire.ImagePath),
            "2 3 e g 1 r 4 5 i");
  EXPECT_STREQ(Found<MEDIAFILE_SMOKE_FIRE_INFO>(search, 0x50015, "[{" + value).Rule, "r");
  const auto& lane = Found<MEDIAFILE_FIRE_LANE_DETECTION_INFO>(search, 0x50017, "[{" + value);
  // A reply without Type gives 1. NonMotor is 4 in this record and 2 in the next kind's.
  EXPECT_EQ(Values(lane.Type, lane.ObjectType), "1 4");
  EXPECT_EQ(Found<MEDIAFILE_NONMOTOR_ENTRYING_INFO>(search, 0x50018, "[{" + value).ObjectType, 2);
  const auto& clothes = Found<MEDIAFILE_WORK_CLOTHES_DETECTION_INFO>(search, 0x50019, R"([{"SummaryNew":{"Value":{
      "Helmet":{"HelmetColor":"Silver","HasHelmet":1},"Clothes":{"HasClothes":2},"HumanPath":"h",
      "HumanImageLength":3}}}])");
  // Silver reads as 14, though 14 in a condition is written as an empty name, so colour codes of
  // records and conditions are not interchangeable.
  EXPECT_EQ(Values(clothes.Helmet.Color, clothes.Helmet.Has, clothes.Clothes.Has, clothes.HumanPath,
                   clothes.HumanImageLength),
            "14 1 2 h 3");
}
