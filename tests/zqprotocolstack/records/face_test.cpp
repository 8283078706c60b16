/*
 * Reads full, extended and brief face attributes and brief human features, and turns feature
 * version texts into codes. Parsed zeroes a record before reading it, so an expected -1 was set by
 * the reader.
 */
#include "zqprotocolstack/records/face.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Face, Attributes) {
  Parsed<FaceAttributes> r(R"({"Sex":"Female","Eye":0,"Angle":[10,null],"Emotion":"Happy","BoundingBox":[1,2,3,4]})");
  // Eye 0 is stored as 1, which keeps it apart from the 0 of the missing Mouth.
  EXPECT_EQ(Values(r->Sex, r->Eye, r->Mouth, r->Angle[0], r->Angle[1], r->Emotion, int64_t(r->BoundingBox.bottom)),
            "2 1 0 10 180 10 4");

  Parsed<FaceAttributesEx> ex(R"({"Sex":"Woman","Age":30.0,"Eye":3,"Mask":1,"Attractive":101,"Glass":2,"AgeSeg":61,
      "Feature":["Smile","SunGlasses"],"Angle":[5,6],"AngleStatus":[1,2]})");
  // Even 30.0 is not taken as an Age and gives -1; Attractive 101 and AgeSeg 61 give 0.
  EXPECT_EQ(Values(ex->Sex, ex->Age, ex->Eye, ex->Mask, ex->Attractive, ex->Glass, ex->AgeSeg, ex->FeatureNum,
                   ex->Feature[1], ex->Angle[1], ex->Angle[2], ex->AngleStatus[0], ex->FaceClarity),
            "2 -1 0 2 0 1 0 2 14 6 0 0 -1");
  Parsed<FaceFeatureBrief> brief(R"({"Sex":"Unknown","SnapTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(brief->Sex, brief->Beard, brief->Emotion, brief->SnapTime.Millisecond), "0 0 1 120");
  Parsed<HumanFeatureBrief> human(R"({"CoatColor":"Brown","HairColor":"brown","Bag":2})");
  EXPECT_EQ(Values(human->CoatColor, human->HairColor, human->Bag), "11 0 2");

  // The whole text has to match: a trailing space turns 1 into 0.
  EXPECT_EQ(Values(ParseFeatureVersionCode("1003001001001"), ParseFeatureVersionCode("2006001001003"),
                   ParseFeatureVersionCode("1003001001001 "), ParseFeatureVersionCode("")),
            "1 99 0 0");
}
