/*
 * Checks the searches for people's traits and for riders. In the conditions, counts, zero values
 * and the Without fields decide which keys are sent; in the replies, the summary's key decides
 * whether its value is read into the record at all.
 */
#include "zqprotocolstack/search/people_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(PeopleFiles, Traits) {
  // Zeros among the coat colours are passed over, so four entries give "Black" and "Red". A coat
  // type that can't be sent keeps its place as null: 3 and 1 give [null,1]. WithoutHasBag drops
  // HasBag, while HasUmbrella, with no such flag set, is sent as 0.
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
  // Without events the request asked for "HumanTrait"; a list of its own replaces that.
  r.EventsNum = 2;
  r.Events[0] = 1;
  r.Events[1] = 2;
  EXPECT_TRUE(Has(Sought(0x5000c, r), R"({"Events":["*","CrossLineDetection"]})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_HUMAN_TRAIT_INFO>(search, 0x5000c, R"([{"Channel":1,"Length":2,
      "SummaryNew":{"Key":"HumanTraitRecord","Value":{"HumanAttributes":{"CoatColor":"Red","CoatType":3,"HasBag":2,
      "Sex":"Woman","Age":4},"FaceAttributes":{"Sex":"Man","Mask":0,"Emotion":"Smile"},"FacePath":"f",
      "HumanSceneImage":"s","FaceSceneImageLength":5,"HumanCenter":[6,7]}}}])");
  // Coat type 3 reads as 0. Mask 0 reads as 1, which sets it apart from Beard, missing from the
  // reply and read as 0. The body's sex and the face's are kept apart, as 2 and 1.
  EXPECT_EQ(
      Values(file.Channel, file.Length, file.HumanAttributes.CoatColor, file.HumanAttributes.CoatType,
             file.HumanAttributes.HasBag, file.HumanAttributes.Sex, file.HumanAttributes.Age, file.FaceAttributes.Sex,
             file.FaceAttributes.Mask, file.FaceAttributes.Beard, file.FaceAttributes.Emotion, file.FacePath,
             file.HumanSceneImage, file.FaceSceneImageLength, file.HumanCenter.y),
      "1 2 5 0 2 2 4 1 1 0 2 f s 5 7");
}

TEST(PeopleFiles, Riders) {
  MEDIAFILE_NONMOTOR_CONDITION r = {
      .CyclingRange = {2, 5}, .Color = 1, .Category = 2, .TimeMode = 2, .NumOfCycling = 3, .NumOfCyclingCmp = 3};
  r.UpperBodyColorNum = 1;
  r.UpperBodyColor[0] = 2;
  // The exact number and its comparison are sent, and CyclingRange is ignored for now.
  EXPECT_EQ(Json::Write(Sought(0x5000d, r)), Line(R"({"Channel":0,"Events":["*"],"DB":{"NonMotorRecordFilter":
      {"NumOfCycling":3,"NumOfCyclingCmp":"greater","Color":"Other","Category":"Bicycle","HasHat":0,
      "UpperBodyColor":["White"]}}})"));
  // Turning the exact number off makes the range count: the same key now holds [2,5].
  r.WithoutNumOfCycling = true;
  EXPECT_TRUE(Has(Sought(0x5000d, r), R"({"DB":{"NonMotorRecordFilter":{"NumOfCycling":[2,5]}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_NONMOTOR_INFO>(search, 0x5000d, R"([{"SummaryNew":{"Key":"NonMotorRecordFilter",
      "Value":{"NumOfCycling":1,"Color":"White","Category":"Passerby","Helmet":3,"ImageInfo":{"FilePath":"i"}}}},
      {"SummaryNew":{"Key":"Other","Value":{"Helmet":3}}}])");
  // Records lie one after another, so the second is reached from the first. Its summary has
  // another key, so its Helmet stays 0 although the value says 3.
  EXPECT_EQ(Values(file.NumOfCycling, file.Color, file.Category, file.Helmet, file.ImagePath, (&file)[1].Helmet),
            "1 2 13 3 i 0");
}
