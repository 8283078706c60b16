#include "zqprotocolstack/search/place_files.h"

#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/safety_files.h"
#include "zqprotocolstack/search/water_files.h"

TEST(SafetyFiles, Conditions) {
  SmokeFireCondition fire = {.Types = 2, .EventsNum = {1}, .Rule = "r", .TimeMode = 2};
  fire.Events[0] = 1;
  for (const auto& [kind, filter] : {std::pair{0x50015, "SmokeFire"}, {0x50016, "FireControlMonitor"}})
    EXPECT_EQ(Json::Write(Sought(uint32_t(kind), fire)), Line(R"({"Channel":0,"Types":["dav"],"Events":["*"],"DB":{")" +
                                                              std::string(filter) + R"(":{"Rule":"r"}}})"));
  FireLaneCondition lane = {.TimeMode = 2};
  EXPECT_EQ(Json::Write(Sought(0x50017, lane)), Line(R"({"Channel":0,"DB":{"FireLaneDetectionFilter":null}})"));
  lane.ObjectTypeNum = 3;
  lane.ObjectType[1] = 2, lane.ObjectType[2] = 9;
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
  const std::string value = R"("SummaryNew":{"Value":{"GlobalSceneFilePath":"g","GlobalScenePicLength":1,"Rule":"r",
      "BoundingBox":[1,2,3,4],"ImageInfo":{"Length":5,"FilePath":"i"},"ObjectType":"NonMotor"}}}])";
  CReqSearch search;
  const auto& fire = Found<MEDIAFILE_FIRE_CONTROL_MONITOR_INFO>(
      search, 0x50016, R"([{"Type":"DAV","StartTime":"2024-01-02 03:04:05","EventUUIDStr":"e",)" + value);
  EXPECT_EQ(Values(fire.Type, fire.StartTime.Hour, fire.EventUUIDStr, fire.GlobalSceneFilePath,
                   fire.GlobalScenePicLength, fire.Rule, fire.BoundingBox.bottom, fire.ImageLength, fire.ImagePath),
            "2 3 e g 1 r 4 5 i");
  EXPECT_STREQ(Found<MEDIAFILE_SMOKE_FIRE_INFO>(search, 0x50015, "[{" + value).Rule, "r");
  const auto& lane = Found<MEDIAFILE_FIRE_LANE_DETECTION_INFO>(search, 0x50017, "[{" + value);
  EXPECT_EQ(Values(lane.Type, lane.ObjectType), "1 4");
  EXPECT_EQ(Found<MEDIAFILE_NONMOTOR_ENTRYING_INFO>(search, 0x50018, "[{" + value).ObjectType, 2);
  const auto& clothes = Found<MEDIAFILE_WORK_CLOTHES_DETECTION_INFO>(search, 0x50019, R"([{"SummaryNew":{"Value":{
      "Helmet":{"HelmetColor":"Silver","HasHelmet":1},"Clothes":{"HasClothes":2},"HumanPath":"h",
      "HumanImageLength":3}}}])");
  EXPECT_EQ(Values(clothes.Helmet.Color, clothes.Helmet.Has, clothes.Clothes.Has, clothes.HumanPath,
                   clothes.HumanImageLength),
            "14 1 2 h 3");
}

TEST(WaterFiles, Conditions) {
  EXPECT_EQ(Json::Write(Sought(0x5001e, WaterConservancyCondition{.EventType = 9, .WaterColor = 5, .TimeMode = 2})),
            Line(R"({"Channel":0,"DB":{"WaterConservancySearch":{"EventType":"","WaterColor":"*"}}})"));
  EXPECT_EQ(Json::Write(Sought(0x5001f, BreakRuleBuildingCondition{.TimeMode = 2})),
            Line(R"({"Channel":0,"DB":{"BreakRuleBuildingSearch":null}})"));
  BoatSearchCondition boat = {.RuleNum = 6, .Rule = {1, 2, 3, 4}, .Action = 3, .Direction = 2, .TimeMode = 2};
  EXPECT_EQ(Json::Write(Sought(0x50020, boat)), Line(R"({"Channel":0,"DB":{"BoatSearch":{"Rule":["CrossLineDetection",
      "CrossRegionDetection","ParkingDetection","FishingDetection"],"Action":"Inside","Direction":"RightToLeft"}}})"));
  EXPECT_EQ(Json::Write(Sought(0x50021, RadarRegionCondition{})), Line(R"({"Channel":0,
      "StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00","DB":{"RadarRegionDetectionFilter":null}})"));
}

TEST(WaterFiles, Found) {
  CReqSearch search;
  const auto& water = Found<MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO>(
      search, 0x5001e, R"([{"SummaryNew":{"Key":"WaterConservancySearch","Value":{"EventType":"SewageDetection",
      "CurrentRatio":1,"WaterStatus":7,"WaterValue":1.5,"WaterColor":"Red","ImageInfo":{"Length":2}}}},
      {"Channel":3,"SummaryNew":{"Key":"BoatSearch","Value":{"CurrentRatio":1}}}])");
  EXPECT_EQ(Values(water.EventType, water.CurrentRatio, water.WaterStatus, water.WaterValue, water.WaterColor,
                   water.ImageLength, (&water)[1].Channel, (&water)[1].CurrentRatio),
            "3 1 0 1.5 2 2 3 0");
  const auto& building = Found<MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO>(
      search, 0x5001f, R"([{"SummaryNew":{"Key":"BreakRuleBuildingSearch","Value":{"GlobalSceneFilePath":"g"}}}])");
  EXPECT_STREQ(building.GlobalSceneFilePath, "g");
  const auto& boat = Found<MEDIAFILE_BOAT_SEARCH_INFO>(search, 0x50020, R"([{"SummaryNew":{"Key":"BoatSearch",
      "Value":{"Rule":"FishingDetection","Action":"cross","Direction":"LeftToRight","GlobalScenePicLength":2}}}])");
  EXPECT_EQ(Values(boat.Rule, boat.Action, boat.Direction, boat.GlobalScenePicLength), "4 4 1 2");
  const std::string key = R"({"Key":"RadarRegionDetectionFilter","Value":{"SceneImageEx":)";
  const auto& radar = Found<MEDIAFILE_RADAR_REGION_DETECTION_INFO>(
      search, 0x50021, R"([{"SummaryNew":[)" + key + R"([{},{}]}},{"Key":"?"},)" + key + R"([{"ImageID":"i"}]}}]}])");
  EXPECT_EQ(Values(radar.SceneImageExNum, radar.SceneImageEx[0].ImageID, radar.SceneImageEx[0].IndexInData), "1 i -1");
}

TEST(PlaceFiles, Conditions) {
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  const auto kitchen = std::make_unique<KitchenClothesCondition>();
  kitchen->TimeMode = 2;
  kitchen->HasClothes = true;
  kitchen->HasChefClothes[0] = 1;
  kitchen->ChefClothesColor[1] = 7, kitchen->ChefClothesColor[2] = 3;
  EXPECT_EQ(Json::Write(Sought(0x5001d, *kitchen)), Line(R"({"Channel":0,"DB":{"SmartKitchenClothesDetection":
      {"ChefClothes":{"HasChefClothes":[1,0,0],"ChefClothesColor":["","","White"]}}}})"));
  EXPECT_EQ(Json::Write(Sought(0x50022, ExamInfoCondition{.Number = "n"})),
            Line(R"({"Channel":0,"ExamInfo":{"Number":"n"},)" + times + "}"));
  EXPECT_EQ(Json::Write(Sought(0x50024, ClassroomBehaviorCondition{.ActionNum = 3, .Action = {255, 2, 9}})),
            Line(R"({"DB":{"ClassroomBehavior":{"Action":["*","HandsUp",""]}},)" + times + "}"));
  EXPECT_EQ(
      Json::Write(Sought(0x50026, AnimalDetectionCondition{.TypesNum = 1, .Types = {2}, .TimeMode = 2})),
      Line(R"({"Channel":0,"Types":["dav"],"Flags":["*"],"DB":{"AnimalDetectionFilter":{"DetectionSceneType":""}}})"));
  const auto finance = std::make_unique<FinanceRegulationCondition>();
  finance->TimeMode = 2;
  finance->HasFilter = true;
  EXPECT_EQ(Json::Write(Sought(0x50027, *finance)), Line(R"({"Channel":0,"Flags":["*"]})"));
  finance->EventUUIDsNum = 1;
  EXPECT_TRUE(Has(Sought(0x50027, *finance),
                  R"({"DB":{"FinanceRegulationRecordFilter":{"EventUUIDs":[""],"EventType":"absent"}}})"));
}

TEST(PlaceFiles, Found) {
  CReqSearch search;
  const auto& kitchen = Found<MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO>(
      search, 0x5001d, R"([{"SummaryNew":{"Key":"SmartKitchenClothesDetection","Value":{"HasMask":3,"HasChefHat":2,
      "ChefClothesColor":"White","HumanImagePath":"h","SceneImageLength":4}}}])");
  EXPECT_EQ(Values(kitchen.HasMask, kitchen.HasChefHat, kitchen.ChefClothesColor, kitchen.HumanImagePath,
                   kitchen.SceneImageLength),
            "0 2 3 h 4");
  const auto& exam = Found<NET_MEDIAFILE_EXAM_INFO>(search, 0x50022, R"([{"ExamInfo":{"Name":"n","CameraIP":"c"}}])");
  EXPECT_EQ(Values(exam.Name, exam.CameraIP), "n c");
  const auto& pupil = Found<NET_MEDIA_CLASSROOM_BEHAVIOR_INFO>(search, 0x50024, R"([{"SummaryNew":
      {"Key":"ClassroomBehavior","Value":{"Action":"HandsUp","PresetID":1,"FaceAttributes":{"Sex":"Woman","Eye":0,
      "Glasses":1,"Emotion":"Smile","Angle":[10],"Center":[3,4]},"ObjectBoundingBox":[1,2,3,4],"FacePath":"f",
      "Candidate":{"Similarity":80,"Name":"n"}}}}])");
  EXPECT_EQ(Values(pupil.Action, pupil.PresetID, pupil.FaceAttributes.Sex, pupil.FaceAttributes.Eye,
                   pupil.FaceAttributes.Mouth, pupil.FaceAttributes.Glass, pupil.FaceAttributes.Emotion,
                   pupil.FaceAttributes.Angle[0], pupil.FaceAttributes.Angle[1], pupil.FaceAttributes.Center.y,
                   pupil.ObjectBoundingBox.bottom, pupil.FacePath, pupil.Similarity, pupil.Name),
            "2 1 2 1 0 1 2 10 0 4 4 f 80 n");
  const auto& animal = Found<MEDIAFILE_ANIMAL_DETECTION_INFO>(search, 0x50026, R"([{"Repeat":2,"PicIndex":3,
      "Partition":4,"Length":5,"SummaryNew":{"Key":"AnimalDetectionFilter","Value":{"DetectionSceneType":"BirdScene",
      "ImageInfo":{"FilePath":"i"}}}}])");
  EXPECT_EQ(Values(animal.Repeat, animal.PicIndex, animal.Partition, animal.FileLength, animal.DetectionSceneType,
                   animal.ImagePath),
            "2 0 4 5 2 i");
  const auto& bank = Found<MEDIAFILE_FINANCE_REGULATION_INFO>(search, 0x50027, R"([{"PicIndex":3,"FilePath":"p",
      "StartTime":"2024-01-02 05:04:05","StartTimeRealUTC":"2024-01-02T03:04:05Z",
      "EndTimeRealUTC":"2024-01-02T03:04:06Z","EventUUIDStr":"e","SummaryNew":{"Key":"FinanceRegulationRecordFilter",
      "Value":{"EventType":"t","FilePath":"s","AttitudeType":"a"}}}])");
  EXPECT_EQ(Values(bank.PicIndex, bank.FilePath, bank.StartTime.Hour, bank.StartTimeRealUTC.Hour, bank.EventUUIDStr,
                   bank.EventType, bank.SummaryPath, bank.AttitudeType),
            "3 p 5 3 e t s a");
}
