#include "zqprotocolstack/search/people_files.h"

#include "zqprotocolstack/search/analysed_files.h"
#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/door_files.h"

TEST(PeopleFiles, Traits) {
  MEDIAFILE_HUMAN_TRAIT_CONDITION r = {.CoatColor = {0, 4, 0, 5},
                                       .CoatType = {3, 1},
                                       .CoatColorNum = 4,
                                       .CoatTypeNum = 2,
                                       .HasHat = 2,
                                       .Sex = 2,
                                       .Age = {20, 30},
                                       .TimeMode = 2,
                                       .Cap = 4,
                                       .WithoutHasBag = {1}};
  EXPECT_EQ(Json::Write(Sought(0x5000c, r)), Line(R"({"Channel":0,"Events":["HumanTrait"],"Types":["jpg"],"DB":
      {"HumanTraitRecordFilter":{"HumanAttributes":{"CoatColor":["Black","Red"],"CoatType":[null,1],"HasHat":2,
      "Sex":"Female","Age":[20,30],"HasUmbrella":0}}}})"));
  r.EventsNum = 2;
  r.Events[0] = 1, r.Events[1] = 2;
  EXPECT_TRUE(Has(Sought(0x5000c, r), R"({"Events":["*","CrossLineDetection"]})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_HUMAN_TRAIT_INFO>(search, 0x5000c, R"([{"Channel":1,"Length":2,
      "SummaryNew":{"Key":"HumanTraitRecord","Value":{"HumanAttributes":{"CoatColor":"Red","CoatType":3,"HasBag":2,
      "Sex":"Woman","Age":4},"FaceAttributes":{"Sex":"Man","Mask":0,"Emotion":"Smile"},"FacePath":"f",
      "HumanSceneImage":"s","FaceSceneImageLength":5,"HumanCenter":[6,7]}}}])");
  EXPECT_EQ(
      Values(file.Channel, file.Length, file.HumanAttributes.CoatColor, file.HumanAttributes.CoatType,
             file.HumanAttributes.HasBag, file.HumanAttributes.Sex, file.HumanAttributes.Age, file.FaceAttributes.Sex,
             file.FaceAttributes.Mask, file.FaceAttributes.Beard, file.FaceAttributes.Emotion, file.FacePath,
             file.HumanSceneImage, file.FaceSceneImageLength, file.HumanCenter.y),
      "1 2 5 0 2 2 4 1 1 0 2 f s 5 7");
  const std::string none = R"({"params":{"found":0,"infos":[]}})";
  EXPECT_EQ(ParseFindFileReply(&search, none.c_str(), int(none.size())), 0);
}

TEST(PeopleFiles, Riders) {
  MEDIAFILE_NONMOTOR_CONDITION r = {
      .CyclingRange = {2, 5}, .Color = 1, .Category = 2, .TimeMode = 2, .NumOfCycling = 3, .NumOfCyclingCmp = 3};
  r.UpperBodyColorNum = 1;
  r.UpperBodyColor[0] = 2;
  EXPECT_EQ(Json::Write(Sought(0x5000d, r)), Line(R"({"Channel":0,"Events":["*"],"DB":{"NonMotorRecordFilter":
      {"NumOfCycling":3,"NumOfCyclingCmp":"greater","Color":"Other","Category":"Bicycle","HasHat":0,
      "UpperBodyColor":["White"]}}})"));
  r.WithoutNumOfCycling = true;
  EXPECT_TRUE(Has(Sought(0x5000d, r), R"({"DB":{"NonMotorRecordFilter":{"NumOfCycling":[2,5]}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_NONMOTOR_INFO>(search, 0x5000d, R"([{"SummaryNew":{"Key":"NonMotorRecordFilter",
      "Value":{"NumOfCycling":1,"Color":"White","Category":"Passerby","Helmet":3,"ImageInfo":{"FilePath":"i"}}}},
      {"SummaryNew":{"Key":"Other","Value":{"Helmet":3}}}])");
  EXPECT_EQ(Values(file.NumOfCycling, file.Color, file.Category, file.Helmet, file.ImagePath, (&file)[1].Helmet),
            "1 2 13 3 i 0");
}

TEST(PeopleFiles, Doors) {
  EXPECT_EQ(Json::Write(Sought(0x5000e,
                               MEDIAFILE_DOORCONTROL_CONDITION{
                                   .TypesNum = 3, .Types = {1, 7, 9}, .Method = 1, .State = -1, .TimeMode = 2})),
            Line(R"({"Channel":0,"Types":["jpg","audio",""],"DB":{"DoorControlRecordFilter":{"Method":1}}})"));
  CReqSearch search;
  const auto& file = Found<MEDIAFILE_DOORCONTROL_RECORD_INFO>(search, 0x5000e, R"([{"Repeat":2,"PicIndex":3,
      "SummaryNew":{"Key":"DoorControlRecord","Value":{"Method":2,"ImageInfo":{"Width":4},
      "SnapTime":"2024-01-02 03:04:05","Object":{"BoundingBox":[1,2,3,4],"Image":{"FilePath":"o"}},
      "Candidates":[{"Similarity":80,"Person":{"UID":"u","GroupAttribute":"VIP","Sex":"Man","Birthday":"1990-02-03",
      "Country":"CN","CertificateType":"IC","Image":[{"FilePath":"i"}]}}]}}}])");
  const DoorControlPerson& person = file.Candidates[0].Person;
  EXPECT_EQ(Values(file.Partition, file.Method, file.State, file.ImageWidth, file.SnapTime.Hour,
                   file.BoundingBox.bottom, file.ObjectPath, file.CandidatesNum, file.Candidates[0].Similarity),
            "3 -1 0 4 3 4 o 1 80");
  EXPECT_EQ(Values(person.UID, person.GroupAttribute, person.Sex, person.Birthday.Year, person.Birthday.Day,
                   person.Country, person.CertificateType, person.ImageNum, person.Image[0].FilePath),
            "u 4 1 1990 3 CN 1 1 i");
}

TEST(AnalysedFiles, Events) {
  IVSEventFileCondition r = {.dwSize = sizeof r, .Types = 2, .VideoStream = 5, .EventsNum = {-1}, .FlagsNum = {-3}};
  r.Rule = 1;
  r.TimeMode = 2;
  EXPECT_EQ(Json::Write(Sought(0x50008, r)), Line(R"({"Channel":0,"Types":["dav"],"VideoStream":"Extra4","Flags":["*"],
      "DB":{"IVS":{"Rule":"*"}}})"));
  r.Action = 5;
  r.ObjectTypeNum = 2;
  r.ObjectType[0] = 2, r.ObjectType[1] = 9;
  EXPECT_TRUE(Has(Sought(0x50008, r), R"({"DB":{"IVS":{"Action":"","ObjectType":["Human",""]}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_IVS_EVENT_INFO>(search, 0x50008, R"([{"Type":"jpg","CutLength":4,"Length":9,
      "PicIndex":3,"EventUUIDStr":"e","Events":["CrossLineDetection"],"Summary":{"IVS":{"Rule":"CrossLineDetection",
      "Action":"Leave","ObjectType":"Human","ImageInfo":{"Length":5,"FilePath":"i"},"Center":[6,7]}}}])");
  EXPECT_EQ(Values(file.Type, file.Length, file.Repeat, file.EventUUIDStr, file.Events[0], file.Rule, file.Action,
                   file.ObjectType, file.ImageLength, file.ImagePath, file.Center.x),
            "1 4 3 e 2 2 5 2 5 i 6");
}

TEST(AnalysedFiles, Objects) {
  AnalyseObjectFileCondition r = {.dwSize = sizeof r, .EventsNum = 1, .Type = 6, .TimeMode = 2};
  r.Events[0] = 1;
  EXPECT_EQ(Json::Write(Sought(0x50009, r)),
            Line(R"({"Channel":0,"Flags":["*"],"Events":["*"],"DB":{"AnalyseObject":{"Type":"HumanFace"}}})"));
  r.EventsNum = -1;
  CReqSearch search;
  search.SetCondition({}, 0x50009, &r);
  int length;
  EXPECT_EQ(search.Serialize(&length), nullptr);
  const auto& file = Found<MEDIAFILE_ANALYSE_OBJECT_INFO>(
      search, 0x50009, R"([{"Summary":{"AnalyseObject":{"Type":"HumanFace"}}},{"Channel":2}])");
  EXPECT_EQ(Values(file.ObjectType, (&file)[1].ObjectType), "6 14");
}
