/*
 * Checks the searches for faces seen together with bodies: two conditions, for detection and for
 * analysis, are written as filters, and an analysis reply is read into a record. Has compares just
 * the keys named in its pattern, with "absent" for a key that must not be sent.
 */
#include "zqprotocolstack/search/face_body_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(FaceBodyFiles, WithBodies) {
  const auto r = std::make_unique<MEDIAFILE_FACEBODY_DETECT_CONDITION>();
  r->dwSize = sizeof *r;
  r->VideoStream = 5;
  r->AgeRange[1] = 9;
  // Emotion 3 goes out as the number 2, while CoatColor 4 goes out by name as "Black".
  r->FaceAttributes.Emotion = 3;
  r->HumanAttributes.CoatColor = 4;
  r->HumanAttributes.Bag = 2;
  const std::string noTime = R"("SnapTime":"0000-00-00 00:00:00.000")";
  // Unset fields differ: Age 0 is sent, but Beard and HatColor are left out.
  EXPECT_TRUE(Has(Sought(0x5000f, *r), R"({"VideoStream":"ExtraX","Flags":["*"],"Card":"absent","Order":"absent","DB":
      {"FaceBodyDetectRecordFilter":{"AgeRange":[0,9],"FaceAttributes":{"Age":0,"Beard":"absent","Emotion":2},
      "HumanAttributes":{"CoatColor":"Black","Bag":2,"HatColor":"absent"}}}})"));
  const auto a = std::make_unique<MEDIAFILE_FACEBODY_ANALYSE_CONDITION>();
  a->dwSize = sizeof *a;
  a->Sex = 2;
  a->CertificateType = 3;
  std::strcpy(a->City, "c");
  // Here empty texts are sent, so Country, Province and ID appear as "".
  EXPECT_TRUE(Has(Sought(0x50010, *a), R"({"DB":{"FaceBodyAnalyseRecordFilter":{"AgeRange":[0,0],"Sex":"Female",
      "Country":"","Province":"","City":"c","ID":"","CertificateType":"Military"}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_FACEBODY_ANALYSE_INFO>(search, 0x50010, R"([{"Channel":1,"Length":2,
      "Type":"jpg","Flags":["Event"],"SummaryNew":{"Value":{"FaceAttributes":{"Age":3},"HumanAttributes":{"Bag":4},
      "FaceImage":{"Length":5},"BodyImage":{"Length":6},"SceneImage":{"FilePath":"s"},
      "Candidates":[{"Similarity":80}]}}}])");
  // Face, body and scene images each land in their own field, and the flag "Event" reads as 3.
  EXPECT_EQ(Values(file.Channel, file.Length, file.Type, file.Flags[0], file.FaceAttributes.Age,
                   file.HumanAttributes.Bag, file.FaceImage.Length, file.BodyImage.Length, file.SceneImage.FilePath,
                   file.CandidatesNum, file.Candidates[0].bySimilarity),
            "1 2 1 3 3 4 5 6 s 1 80");
}
