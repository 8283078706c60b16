/*
 * Checks the conditions and records for body temperature, marked snapshots and motion recordings.
 * Conditions go through Sought and are compared as JSON; records come from Found, with later ones
 * reached by stepping on from the first. In a temperature record SubType decides whether the
 * details go to the Face or the Recognition part, so one face text is used in both places.
 */
#include "zqprotocolstack/search/temperature_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(TemperatureFiles, Temperatures) {
  AnatomyTempCondition r = {.Channel = 1, .TempType = -1, .TimeMode = 2};
  r.Temperature = 37.5;
  // The event name is sent although the condition names none. A TempType of -1 is left out of the
  // filter, while Person is written as null.
  EXPECT_EQ(Json::Write(Sought(0x50013, r)), Line(R"({"Channel":1,"Events":["AnatomyTempDetect"],
      "DB":{"AnatomyTempDetectFilter":{"Person":null,"Temperature":37.5}}})"));
  CReqSearch search;
  // The same members stand directly in the Value of the first record and inside Object in the
  // second.
  const std::string face = R"("Sex":"Man","Age":5,"Glasses":4,"Eye":1)";
  const auto& file = Found<MEDIAFILE_ANATOMY_TEMP_INFO>(search, 0x50013,
                                                        R"([{"Channel":1,"PicIndex":2,
      "EventTime":"2024-01-02 03:04:05","ObjectUrl":["a","b","c"],"SummaryNew":[{"Value":{"TempType":2,
      "Temperature":38.5,"SubType":"FaceDetection",)" + face +
                                                            R"(}}]},{"SummaryNew":[{"Value":{"TempType":4,
      "SubType":"FaceRecognition","IsGlobalScene":true,"ImageInfo":{"Length":3},
      "Candidates":[{"Similarity":80,"Person":{"Name":"n"}}],"Object":{"Image":{"Height":6},)" +
                                                            face + "}}}]}]");
  // SecondObjectUrl repeats entry 1 of the list, "b". Eye is stored one higher than sent, 1
  // becoming 2, which leaves 0 for a missing member such as Mouth.
  EXPECT_EQ(Values(file.Channel, file.PicIndex, file.EventTime.Hour, file.ObjectUrlNum, file.ObjectUrl[2],
                   file.SecondObjectUrl, file.TempType, file.Temperature, file.SubType, file.Face.Sex, file.Face.Age,
                   file.Face.Glasses, file.Face.Eye, file.Face.Mouth),
            "1 2 3 3 c b 2 38.5 26 1 5 4 2 0");
  const TempFaceRecognitionInfo& other = (&file)[1].Recognition;
  // TempType 4 is not known and gives 0. The recognised face is read differently from the detected
  // one: the same Glasses value of 4 gives 0 here, and a missing Attractive is -1.
  EXPECT_EQ(Values((&file)[1].TempType, other.IsGlobalScene, other.ImageInfo.Length, other.CandidatesNum,
                   other.Candidates[0].Similarity, other.Candidates[0].Person.szPersonName, other.Object.Height,
                   other.Object.Sex, other.Object.Glasses, other.Object.Attractive),
            "0 1 3 1 80 n 6 1 0 -1");
}

TEST(TemperatureFiles, MarksAndMotion) {
  // With nothing to filter by, this kind sends an empty object where others send null, and no
  // Channel.
  EXPECT_EQ(Json::Write(Sought(0x50012, SnapshotWithMarkCondition{.TimeMode = 2})),
            Line(R"({"DB":{"SnapshotWithMarkFilter":{}}})"));
  CReqSearch search;
  const auto& mark = Found<MEDIAFILE_SNAPSHORT_WITH_MARK_INFO>(
      search, 0x50012,
      R"([{"FilePath":"p","SummaryNew":{"Key":"SnapshotWithMarkFilter","Value":{"Position":[1,2]}}}])");
  EXPECT_EQ(Values(mark.FilePath, mark.Position.x, mark.Position.y), "p 1 2");

  // VideoStream is written even when empty. Type 4 has no name and keeps its place as an empty
  // string.
  EXPECT_EQ(
      Json::Write(Sought(0x5001b, SMDRecordCondition{.SmdType = {3, 4}, .SmdTypeNum = 2, .TimeMode = 2})),
      Line(R"({"Channel":0,"VideoStream":"","DB":{"SMDRecordFilter":{"SmdType":["smdTypeHumanAndVehicle",""]}}})"));
  const auto& file = Found<MEDIAFILE_SMD_RECORD_FILE_INFO>(
      search, 0x5001b,
      R"([{"Disk":3,"VideoStream":"Extra4","Summary":{"SMDRecordFilter":{"SmdType":"smdTypeVehicle"}}}])");
  // This kind reads its filter from Summary rather than SummaryNew. Extra4 is stream 5, and the
  // missing Type gives 1.
  EXPECT_EQ(Values(file.Type, file.Disk, file.VideoStream, file.SmdType), "1 3 5 2");
}
