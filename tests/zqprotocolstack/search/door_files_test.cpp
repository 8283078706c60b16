/*
 * Checks a door search in both directions: a condition struct becomes the request's JSON, and a
 * reply's JSON becomes a record whose fields are compared as one line of text. The two halves
 * share only the kind 0x5000e.
 */
#include "zqprotocolstack/search/door_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(DoorFiles, Doors) {
  // Types 1, 7 and 9 give "jpg", "audio" and "": a code without a name keeps its place as an empty
  // string. State -1 is left out, and TimeMode 2 drops the times.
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
  // State is missing from the reply and reads as 0.
  EXPECT_EQ(Values(file.Partition, file.Method, file.State, file.ImageWidth, file.SnapTime.Hour,
                   file.BoundingBox.bottom, file.ObjectPath, file.CandidatesNum, file.Candidates[0].Similarity),
            "3 -1 0 4 3 4 o 1 80");
  EXPECT_EQ(Values(person.UID, person.GroupAttribute, person.Sex, person.Birthday.Year, person.Birthday.Day,
                   person.Country, person.CertificateType, person.ImageNum, person.Image[0].FilePath),
            "u 4 1 1990 3 CN 1 1 i");
}
