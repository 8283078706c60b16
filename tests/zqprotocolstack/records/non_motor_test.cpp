/*
 * Reads a non-motor vehicle with its plate, images and riders, and checks how the number of riders
 * is settled when the count and the list disagree.
 */
#include "zqprotocolstack/records/non_motor.h"

#include "zqprotocolstack/records/check_record.h"

TEST(NonMotor, Riders) {
  const auto riders = [](const std::string& count, const std::string& more) {
    Parsed<NonMotorObject> r("{\"NumOfCycling\":" + count + more + "}");
    return r->NumOfCycling;
  };
  const std::string list = ",\"RiderList\":";
  // NumOfCycling decides, not the length of the list: 3 of 5 riders count, and without a list 4
  // stays 4. The result is held between 0 and 16.
  EXPECT_EQ(riders("3", list + ListOf(5, "{}")), 3);
  EXPECT_EQ(riders("20", list + ListOf(20, "{}")), 16);
  EXPECT_EQ(riders("4", ""), 4);
  EXPECT_EQ(riders("1000", ""), 16);
  EXPECT_EQ(riders("-1", list + "[{}]"), 0);
}

TEST(NonMotor, Fields) {
  Parsed<NonMotorObject> r(R"({"Category":"Bicycle","Color":"Orangered","Basket":3,"FeatureVersion":"1003001001002",
      "BoundingBox":[1,2,3,-4],"SceneImage":{"IndexInData":2},"Plate":{"Text":"A1","PlateColor":"Yellow"},
      "NumOfCycling":1,"RiderList":[{"Sex":"Male","FaceAttributes":{"Sex":"Male"},"NewUpClothes":0,
      "FaceFeatureVector":{"Offset":9,"FeatureEnc":true},"HumanRect":{"BoundingBox":[1,2,3,4]}}]})");
  // Images that the input lacks have index -1, so that they differ from an image at index 0. The
  // feature version is kept as a code and as text.
  EXPECT_EQ(Values(r->Category, r->Color, r->Basket, r->FeatureVersion, r->FeatureVersionText,
                   int64_t(r->BoundingBox.bottom), r->SceneImage.IndexInData, r->HumanImage.IndexInData, r->HasImage,
                   r->Plate.Text, r->Plate.PlateColor, r->Plate.PlateImage.IndexInData, r->RainShedType),
            "4 36 0 31 1003001001002 -4 2 -1 0 A1 3 -1 -1");
  const NonMotorRider& rider = r->RiderList[0];
  // The Has fields tell whether a key was there: HasNewUpClothes is 1 although its value is 0.
  EXPECT_EQ(Values(rider.Sex, rider.HasFaceAttributes, rider.FaceAttributes.Sex, rider.HasNewUpClothes,
                   rider.HasNewDownClothes, rider.FaceFeatureVector.Offset, rider.FaceFeatureVector.FeatureEnc,
                   rider.HumanRect.bottom, rider.FaceImage.IndexInData),
            "1 1 1 1 0 9 1 4 -1");
}
