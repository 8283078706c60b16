/*
 * Reads a candidate with a non-motor vehicle and a plain face candidate from JSON, then checks
 * their fields and parts of the JSON written back.
 */
#include "zqprotocolstack/records/candidate.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Candidate, All) {
  Parsed<NonMotorCandidate> r(R"({"Similarity":300,"IsHit":"yes","TimeRealUTC":"2024-01-02 03:04:05","TaskID":7,
      "SceneImage":{"FilePath":")" +
                              std::string(100, 'p') + R"("},"Human":{"CoatColor":"Red","CoatType":3},
      "Person":{"Name":"Ada"},"NonMotor":{"Color":"Red"},"TrafficCar":{"SafeBelt":"WithoutSafeBelt","CardCount":-1}})");
  // Similarity wraps at 256, so 300 becomes 44, and the text "yes" counts as true. One TaskID
  // fills both nTaskID and TaskID.
  EXPECT_EQ(Values(r->Face.bySimilarity, r->Face.bIsHit, r->Face.bRealUTC, r->Face.stuTimeRealUTC.Hour, r->Face.nTaskID,
                   r->TaskID, r->Face.stPersonInfo.szPersonName, r->NonMotor.Color, r->TrafficCar.SafeBelt),
            "44 1 1 0 7 7 Ada Red 2");
  // One path goes to two buffers: FilePath keeps 63 of the 100 characters, szSceneImagePath all of
  // them.
  EXPECT_EQ(Values(std::strlen(r->Face.stuSceneImage.FilePath), std::strlen(r->Face.szSceneImagePath),
                   r->Face.stuHumanAttributes.CoatColor, r->Face.stuHumanAttributes.CoatType),
            "63 100 5 0");
  // CardCount is unsigned, so -1 comes back as 2^32 - 1.
  EXPECT_TRUE(Has(TreeOf(r->TrafficCar), R"({"CardCount":4294967295,"SafeBelt":"WithoutSafeBelt","SunShade":""})"));
  r->Face.stuHumanAttributes.CoatColor = 31;  // a colour that is written as ""
  EXPECT_TRUE(Has(TreeOf(r->Face.stuHumanAttributes), R"({"CoatColor":"","UID":"absent"})"));

  Parsed<FaceCandidate> basic(R"({"Person":{"Name":"Ada"},"Range":87.6})");
  EXPECT_EQ(Values(basic->stPersonInfo.szPersonNameEx, basic->byRange), "Ada 87");
}
