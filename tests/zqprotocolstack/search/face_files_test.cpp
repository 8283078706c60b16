#include "zqprotocolstack/search/face_files.h"

#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/face_body_files.h"
#include "zqprotocolstack/search/temperature_files.h"

TEST(FaceFiles, Recognised) {
  const auto r = std::make_unique<MEDIAFILE_FACE_RECOGNITION_CONDITION>();
  *r = {.MachineAddress = "m", .AlarmType = 2, .Channel = 3, .GroupIDNum = {1}, .GroupID = {"g"}, .Types = 1};
  r->HasSimilaryRange = true;
  r->SimilaryRange[1] = 90;
  Json::Value sought = Sought(0x50006, *r);
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  EXPECT_EQ(Json::Write(sought), Line(R"({"Channel":3,"Types":["jpg"],)" + times + R"(,"DB":
      {"FaceRecognitionRecordFilter":{"MachineAddress":"m","AlarmType":"BlackList","GroupID":["g"],
      "SimilaryRange":[0,90],)" + times +
                                      "}}}"));
  r->ChannelsNum = 300;
  r->HasPerson = true;
  r->Person.byType = 3;
  CReqSearch search;
  search.SetCondition({}, 0x50006, r.get(), 1);
  sought = Tree(Sent(search))["params"]["condition"];
  EXPECT_EQ(Values(sought["Channels"].size(), sought["DB"]["FaceRecognitionRecordFilter"]["Person"]["Type"].asText()),
            "256 ArgXT");

  const auto& file = Found<MEDIAFILE_FACE_RECOGNITION_RECORD>(
      search, 0x50006,
      R"([{"Channel":1,"StartTime":"2024-01-02 03:04:05","FilePath":"p","ObjectUrl":["u"],
      "SummaryNew":[{"Key":"FaceRecognitionRecord","RecNo":2,"Value":{"MachineAddress":"m","IsGlobalScene":true,
      "ImageInfo":{"Length":3,"FilePath":"i"},"Center":[4,5],"Object":{"ObjectID":6,"Image":{"Length":7,"Width":8},
      "Sex":"Woman","Age":9,"Emotion":"Smile","Glasses":2,"Mask":0,"Angle":[1,2,3],"MaxTemp":36.5,"TempUnit":3},
      "Candidates":)" +
          ListOf(60, R"({"Similarity":80,"Person":{"Comment":"c","Image":[{"Length":5}]}})") + "}}]}]");
  EXPECT_EQ(Values(file.Channel, file.StartTime.Hour, file.Paths.FilePath, file.Paths.ObjectUrls[0], file.RecNo,
                   file.MachineAddress, file.IsGlobalScene, file.ImageInfo.dwSize, file.ImageInfo.FilePath,
                   file.Center.y, file.Object.ObjectID, file.ObjectImage.Length, file.Length, file.Width),
            "1 3 p u 2 m 1 268 i 5 6 7 7 8");
  EXPECT_EQ(Values(file.Sex, file.Age, file.Emotion, file.Glasses, file.Mask, file.Eye, file.Angle[2], file.MaxTemp,
                   file.TempUnit, file.CandidatesNum, file.CandidatesExNum, file.Candidates[49].bySimilarity,
                   file.Candidates[49].stPersonInfo.pszComment, file.CandidatesEx[49].bySimilarity,
                   file.CandidatesImages[49].ImageNum, file.CandidatesImages[49].Image[0].Length),
            "2 9 2 1 1 0 3 36.5 0 50 50 80 c 80 1 5");
}

TEST(FaceFiles, Detected) {
  const MEDIAFILE_FACE_DETECTION_CONDITION r = {.Channel = 1,
                                                .ImageType = 2,
                                                .HasObject = {1},
                                                .Object = {48, 3, 4, {2024, 1, 2, 3, 4, 5, 6, 0, 0}},
                                                .Sex = 1,
                                                .HasAge = {1},
                                                .Age = {20, 30},
                                                .EmotionNum = 2,
                                                .Emotion = {0, 2},
                                                .Glasses = 1,
                                                .Beard = 2,
                                                .TimeMode = 2};
  EXPECT_TRUE(Has(Sought(0x50007, r), R"({"Channel":1,"StartTime":"absent","StartTimeRealUTC":"absent","Types":["jpg"],
      "Events":["FaceDetection"],"DB":{"FaceDetectionRecord Filter":{"ImageType":"Small","ObjectID":3,"Sequence":4,
      "TimeStamp":{"UTCMS":6},"Sex":"Man","Age":[20,30],"Emotion":["*","Smile"],"Glasses":2,"Mask":"absent","Beard":1,
      "IsStranger":0}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_FACE_DETECTION_RECORD>(search, 0x50007, R"([{"Channel":1,"Type":"jpg",
      "FilePath":"p","CutLength":5,"Length":6,"PictureType":7,"Flags":["cutout"],"Repeat":8,"PicIndex":9,
      "ObjectUrl":["u"],"Center":[1,2],"SummaryNew":[{"Key":"facedetectionrecord","Value":{"ImageType":"small",
      "ImageInfo":{"Length":3,"FilePath":"i"},"ObjectID":4,"Sequence":[1,2,3],"TimeStamp":[{"UTC":1,"UTCMS":2}],
      "Age":30,"Glasses":1,"Eye":1,"IsStranger":1,"FaceQuality":5}}]}])");
  EXPECT_EQ(Values(file.Channel, file.Type, file.FilePath, file.Length, file.PictureType, file.Repeat, file.PicIndex,
                   file.ObjectUrl, file.Center.y),
            "1 1 p 5 2 8 9 u 2");
  EXPECT_EQ(Values(file.ImageType, file.ImageLength, file.ImagePath, file.ObjectID, file.SequenceNum, file.Sequence[1],
                   file.TimeStampNum, file.TimeStamp[0].Second, file.TimeStamp[0].Millisecond, file.Age, file.Glasses,
                   file.Eye, file.Mouth, file.IsStranger, file.Angle[0], file.FaceQuality),
            "2 3 i 4 2 2 1 1 2 30 2 2 1 1 999 5");
}

TEST(FaceFiles, WithBodies) {
  const auto r = std::make_unique<MEDIAFILE_FACEBODY_DETECT_CONDITION>();
  r->dwSize = sizeof *r;
  r->VideoStream = 5;
  r->AgeRange[1] = 9;
  r->FaceAttributes.Emotion = 3;
  r->HumanAttributes.CoatColor = 4;
  r->HumanAttributes.Bag = 2;
  const std::string noTime = R"("SnapTime":"0000-00-00 00:00:00.000")";
  EXPECT_TRUE(Has(Sought(0x5000f, *r), R"({"VideoStream":"ExtraX","Flags":["*"],"Card":"absent","Order":"absent","DB":
      {"FaceBodyDetectRecordFilter":{"AgeRange":[0,9],"FaceAttributes":{"Age":0,"Beard":"absent","Emotion":2},
      "HumanAttributes":{"CoatColor":"Black","Bag":2,"HatColor":"absent"}}}})"));
  const auto a = std::make_unique<MEDIAFILE_FACEBODY_ANALYSE_CONDITION>();
  a->dwSize = sizeof *a;
  a->Sex = 2;
  a->CertificateType = 3;
  std::strcpy(a->City, "c");
  EXPECT_TRUE(Has(Sought(0x50010, *a), R"({"DB":{"FaceBodyAnalyseRecordFilter":{"AgeRange":[0,0],"Sex":"Female",
      "Country":"","Province":"","City":"c","ID":"","CertificateType":"Military"}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_FACEBODY_ANALYSE_INFO>(search, 0x50010, R"([{"Channel":1,"Length":2,
      "Type":"jpg","Flags":["Event"],"SummaryNew":{"Value":{"FaceAttributes":{"Age":3},"HumanAttributes":{"Bag":4},
      "FaceImage":{"Length":5},"BodyImage":{"Length":6},"SceneImage":{"FilePath":"s"},
      "Candidates":[{"Similarity":80}]}}}])");
  EXPECT_EQ(Values(file.Channel, file.Length, file.Type, file.Flags[0], file.FaceAttributes.Age,
                   file.HumanAttributes.Bag, file.FaceImage.Length, file.BodyImage.Length, file.SceneImage.FilePath,
                   file.CandidatesNum, file.Candidates[0].bySimilarity),
            "1 2 1 3 3 4 5 6 s 1 80");
}

TEST(FaceFiles, Temperatures) {
  AnatomyTempCondition r = {.Channel = 1, .TempType = -1, .TimeMode = 2};
  r.Temperature = 37.5;
  EXPECT_EQ(Json::Write(Sought(0x50013, r)), Line(R"({"Channel":1,"Events":["AnatomyTempDetect"],
      "DB":{"AnatomyTempDetectFilter":{"Person":null,"Temperature":37.5}}})"));
  CReqSearch search;
  const std::string face = R"("Sex":"Man","Age":5,"Glasses":4,"Eye":1)";
  const auto& file = Found<MEDIAFILE_ANATOMY_TEMP_INFO>(search, 0x50013,
                                                        R"([{"Channel":1,"PicIndex":2,
      "EventTime":"2024-01-02 03:04:05","ObjectUrl":["a","b","c"],"SummaryNew":[{"Value":{"TempType":2,
      "Temperature":38.5,"SubType":"FaceDetection",)" + face +
                                                            R"(}}]},{"SummaryNew":[{"Value":{"TempType":4,
      "SubType":"FaceRecognition","IsGlobalScene":true,"ImageInfo":{"Length":3},
      "Candidates":[{"Similarity":80,"Person":{"Name":"n"}}],"Object":{"Image":{"Height":6},)" +
                                                            face + "}}}]}]");
  EXPECT_EQ(Values(file.Channel, file.PicIndex, file.EventTime.Hour, file.ObjectUrlNum, file.ObjectUrl[2],
                   file.SecondObjectUrl, file.TempType, file.Temperature, file.SubType, file.Face.Sex, file.Face.Age,
                   file.Face.Glasses, file.Face.Eye, file.Face.Mouth),
            "1 2 3 3 c b 2 38.5 26 1 5 4 2 0");
  const TempFaceRecognitionInfo& other = (&file)[1].Recognition;
  EXPECT_EQ(Values((&file)[1].TempType, other.IsGlobalScene, other.ImageInfo.Length, other.CandidatesNum,
                   other.Candidates[0].Similarity, other.Candidates[0].Person.szPersonName, other.Object.Height,
                   other.Object.Sex, other.Object.Glasses, other.Object.Attractive),
            "0 1 3 1 80 n 6 1 0 -1");
}

TEST(FaceFiles, MarksAndMotion) {
  EXPECT_EQ(Json::Write(Sought(0x50012, SnapshotWithMarkCondition{.TimeMode = 2})),
            Line(R"({"DB":{"SnapshotWithMarkFilter":{}}})"));
  CReqSearch search;
  const auto& mark = Found<MEDIAFILE_SNAPSHORT_WITH_MARK_INFO>(
      search, 0x50012,
      R"([{"FilePath":"p","SummaryNew":{"Key":"SnapshotWithMarkFilter","Value":{"Position":[1,2]}}}])");
  EXPECT_EQ(Values(mark.FilePath, mark.Position.x, mark.Position.y), "p 1 2");

  EXPECT_EQ(
      Json::Write(Sought(0x5001b, SMDRecordCondition{.SmdType = {3, 4}, .SmdTypeNum = 2, .TimeMode = 2})),
      Line(R"({"Channel":0,"VideoStream":"","DB":{"SMDRecordFilter":{"SmdType":["smdTypeHumanAndVehicle",""]}}})"));
  const auto& file = Found<MEDIAFILE_SMD_RECORD_FILE_INFO>(
      search, 0x5001b,
      R"([{"Disk":3,"VideoStream":"Extra4","Summary":{"SMDRecordFilter":{"SmdType":"smdTypeVehicle"}}}])");
  EXPECT_EQ(Values(file.Type, file.Disk, file.VideoStream, file.SmdType), "1 3 5 2");
}
