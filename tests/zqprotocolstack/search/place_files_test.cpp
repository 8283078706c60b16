/*
 * Checks the searches tied to a place: kitchens, exams, classrooms, animals and banks. The first
 * test writes each condition to JSON and shows how the kinds differ over unset fields, some sent
 * empty and some left out. The second reads one reply of each kind through a single CReqSearch, so
 * each record is compared before the next reply is read.
 */
#include "zqprotocolstack/search/place_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(PlaceFiles, Conditions) {
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  const auto kitchen = std::make_unique<KitchenClothesCondition>();
  kitchen->TimeMode = 2;
  kitchen->HasClothes = true;
  kitchen->HasChefClothes[0] = 1;
  kitchen->ChefClothesColor[1] = 7;
  kitchen->ChefClothesColor[2] = 3;
  // Both lists have a fixed length of three and are sent whole. Colours 0 and 7 have no name and
  // become "", so "White" stays in the third place.
  EXPECT_EQ(Json::Write(Sought(0x5001d, *kitchen)), Line(R"({"Channel":0,"DB":{"SmartKitchenClothesDetection":
      {"ChefClothes":{"HasChefClothes":[1,0,0],"ChefClothesColor":["","","White"]}}}})"));
  EXPECT_EQ(Json::Write(Sought(0x50022, ExamInfoCondition{.Number = "n"})),
            Line(R"({"Channel":0,"ExamInfo":{"Number":"n"},)" + times + "}"));
  // Action 255 stands for all of them and is sent as "*"; 9 has no name and is sent as "". There
  // is no channel in this request.
  EXPECT_EQ(Json::Write(Sought(0x50024, ClassroomBehaviorCondition{.ActionNum = 3, .Action = {255, 2, 9}})),
            Line(R"({"DB":{"ClassroomBehavior":{"Action":["*","HandsUp",""]}},)" + times + "}"));
  // The unset scene type is still sent, as an empty text.
  EXPECT_EQ(
      Json::Write(Sought(0x50026, AnimalDetectionCondition{.TypesNum = 1, .Types = {2}, .TimeMode = 2})),
      Line(R"({"Channel":0,"Types":["dav"],"Flags":["*"],"DB":{"AnimalDetectionFilter":{"DetectionSceneType":""}}})"));
  const auto finance = std::make_unique<FinanceRegulationCondition>();
  finance->TimeMode = 2;
  finance->HasFilter = true;
  // HasFilter alone is not enough: with nothing to put in the filter, the whole DB part is left
  // out.
  EXPECT_EQ(Json::Write(Sought(0x50027, *finance)), Line(R"({"Channel":0,"Flags":["*"]})"));
  // One counted id, even an empty one, brings the filter back. The empty EventType is still left
  // out.
  finance->EventUUIDsNum = 1;
  EXPECT_TRUE(Has(Sought(0x50027, *finance),
                  R"({"DB":{"FinanceRegulationRecordFilter":{"EventUUIDs":[""],"EventType":"absent"}}})"));
}

TEST(PlaceFiles, Found) {
  CReqSearch search;
  const auto& kitchen = Found<MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO>(
      search, 0x5001d, R"([{"SummaryNew":{"Key":"SmartKitchenClothesDetection","Value":{"HasMask":3,"HasChefHat":2,
      "ChefClothesColor":"White","HumanImagePath":"h","SceneImageLength":4}}}])");
  // HasMask 3 is out of range and reads as 0, while HasChefHat 2 is kept as it is.
  EXPECT_EQ(Values(kitchen.HasMask, kitchen.HasChefHat, kitchen.ChefClothesColor, kitchen.HumanImagePath,
                   kitchen.SceneImageLength),
            "0 2 3 h 4");
  // Exam data stands directly in the file's own object and not in a summary.
  const auto& exam = Found<NET_MEDIAFILE_EXAM_INFO>(search, 0x50022, R"([{"ExamInfo":{"Name":"n","CameraIP":"c"}}])");
  EXPECT_EQ(Values(exam.Name, exam.CameraIP), "n c");
  const auto& pupil = Found<NET_MEDIA_CLASSROOM_BEHAVIOR_INFO>(search, 0x50024, R"([{"SummaryNew":
      {"Key":"ClassroomBehavior","Value":{"Action":"HandsUp","PresetID":1,"FaceAttributes":{"Sex":"Woman","Eye":0,
      "Glasses":1,"Emotion":"Smile","Angle":[10],"Center":[3,4]},"ObjectBoundingBox":[1,2,3,4],"FacePath":"f",
      "Candidate":{"Similarity":80,"Name":"n"}}}}])");
  // The list of angles has one number, so Angle[1] stays 0. Eye 0 reads as 1, while the missing
  // Mouth reads as 0.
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
  // Local and real UTC start times are both filled here, with hours 5 and 3. The file's own path
  // "p" and the summary's "s" go to separate fields.
  EXPECT_EQ(Values(bank.PicIndex, bank.FilePath, bank.StartTime.Hour, bank.StartTimeRealUTC.Hour, bank.EventUUIDStr,
                   bank.EventType, bank.SummaryPath, bank.AttitudeType),
            "3 p 5 3 e t s a");
}
