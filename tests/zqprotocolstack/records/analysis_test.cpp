#include "zqprotocolstack/records/check_record.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/records/traffic_flow.h"

TEST(Face, Attributes) {
  Parsed<FaceAttributes> r(R"({"Sex":"Female","Eye":0,"Angle":[10,null],"Emotion":"Happy","BoundingBox":[1,2,3,4]})");
  EXPECT_EQ(Values(r->Sex, r->Eye, r->Mouth, r->Angle[0], r->Angle[1], r->Emotion, int64_t(r->BoundingBox.bottom)),
            "2 1 0 10 180 10 4");

  Parsed<FaceAttributesEx> ex(R"({"Sex":"Woman","Age":30.0,"Eye":3,"Mask":1,"Attractive":101,"Glass":2,"AgeSeg":61,
      "Feature":["Smile","SunGlasses"],"Angle":[5,6],"AngleStatus":[1,2]})");
  EXPECT_EQ(Values(ex->Sex, ex->Age, ex->Eye, ex->Mask, ex->Attractive, ex->Glass, ex->AgeSeg, ex->FeatureNum,
                   ex->Feature[1], ex->Angle[1], ex->Angle[2], ex->AngleStatus[0], ex->FaceClarity),
            "2 -1 0 2 0 1 0 2 14 6 0 0 -1");
  Parsed<FaceFeatureBrief> brief(R"({"Sex":"Unknown","SnapTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(brief->Sex, brief->Beard, brief->Emotion, brief->SnapTime.Millisecond), "0 0 1 120");
  Parsed<HumanFeatureBrief> human(R"({"CoatColor":"Brown","HairColor":"brown","Bag":2})");
  EXPECT_EQ(Values(human->CoatColor, human->HairColor, human->Bag), "11 0 2");

  EXPECT_EQ(Values(ParseFeatureVersionCode("1003001001001"), ParseFeatureVersionCode("2006001001003"),
                   ParseFeatureVersionCode("1003001001001 "), ParseFeatureVersionCode("")),
            "1 99 0 0");
}

TEST(Human, InACrowd) {
  Parsed<CrowdHumanObject> r(R"({"ObjectID":4,"QueueDuration":5000000000,"HumanAttributes":{"CoatType":5,
      "CoatColor":"Darkorange","Center":[70000,20],"AgeSeg":35,"IsRelatedFace":true}})");
  EXPECT_EQ(Values(r->ObjectID, r->QueueDuration, r->FaceAttributes != nullptr), "4 5000000000 0");
  EXPECT_EQ(Values(r->HumanAttributes->CoatType, r->HumanAttributes->RawCoatType, r->HumanAttributes->CoatColor,
                   r->HumanAttributes->Center.x, r->HumanAttributes->IsErrorDetect, r->HumanAttributes->HasBadge),
            "0 5 12 4464 -1 0");
  EXPECT_EQ(Values(r->HumanAttributesEx->AgeSeg, r->HumanAttributesEx->IsRelatedFace, r->HumanAttributesEx->Mask),
            "35 1 -1");
}

TEST(NonMotor, Riders) {
  const auto riders = [](const std::string& count, const std::string& more) {
    Parsed<NonMotorObject> r("{\"NumOfCycling\":" + count + more + "}");
    return r->NumOfCycling;
  };
  const std::string list = ",\"RiderList\":";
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
  EXPECT_EQ(Values(r->Category, r->Color, r->Basket, r->FeatureVersion, r->FeatureVersionText,
                   int64_t(r->BoundingBox.bottom), r->SceneImage.IndexInData, r->HumanImage.IndexInData, r->HasImage,
                   r->Plate.Text, r->Plate.PlateColor, r->Plate.PlateImage.IndexInData, r->RainShedType),
            "4 36 0 31 1003001001002 -4 2 -1 0 A1 3 -1 -1");
  const NonMotorRider& rider = r->RiderList[0];
  EXPECT_EQ(Values(rider.Sex, rider.HasFaceAttributes, rider.FaceAttributes.Sex, rider.HasNewUpClothes,
                   rider.HasNewDownClothes, rider.FaceFeatureVector.Offset, rider.FaceFeatureVector.FeatureEnc,
                   rider.HumanRect.bottom, rider.FaceImage.IndexInData),
            "1 1 1 1 0 9 1 4 -1");
}

TEST(VideoObject, Fields) {
  Parsed<VideoObjectFull> r(R"({"Action":"merge","BoundingBox":[1,2,3,-4,5],"Center":[6,7,8],"MainColor":[1,2,3],
      "LowerBodyColor":[255,0,0,255],"StartTimeStamp":{"UTC":0,"UTCMS":250},"TimeType":"relative","CategoryType":0,
      "Person":{"Direction":"lefttoright"},"SynopsisExtra":{"Direction":[[1,2],[3,4]]}})");
  EXPECT_EQ(Values(r->Action, int64_t(r->BoundingBox.bottom), r->Center.y, r->MainColor, r->HasMainColor,
                   r->LowerBodyColor, r->StartTimeStamp.Year, r->StartTimeStamp.Millisecond, r->CurrentTimeStamp.Year,
                   r->TimeType, r->CategoryType, r->PersonDirection, r->SynopsisEnd.y, r->Image.IndexInData),
            "7 -4 7 4278123520 0 4278190335 1970 250 0 1 1 0 4 -1");
}

TEST(SmallObjects, All) {
  Parsed<ObjectTrackFrame> frame(R"({"Action":"Merge","MainColor":[1,2],"Image":{"Width":640}})");
  EXPECT_EQ(Values(frame->Action, frame->HasMainColor, frame->MainColor[1], frame->MainColor[2], frame->Width,
                   frame->CurrentTimeStamp.Year),
            "7 1 2 0 640 0");
  Parsed<AnimalObject> animal(R"({"Category":"Dog"})");
  EXPECT_EQ(Values(animal->Category, animal->ImageData.IndexInData), "3 -1");
  Parsed<ObjectCenterType> center(R"({"ObjectType":"HumanFace","Center":[-1,5]})");
  EXPECT_EQ(Values(center->ObjectType, center->Center.x), "6 -1");
  Parsed<BelongBoxInfo> box("{\"BelongBox\":" + ListOf(6, "[7,8]") + ",\"BoxInfo\":\"b\",\"Point\":[1,2]}");
  EXPECT_EQ(Values(box->BelongBox[3].y, box->BoxInfo, box->Point.y), "8 b 2");
  Parsed<TrackObjectAction> track(R"({"Action":"merge","BoundingBox":[1,2,3,4]})");
  EXPECT_EQ(Values(track->Action, track->BoundingBox.right), "0 3");
}

TEST(TrafficFlow, Lane) {
  Parsed<TrafficQueueState> r(R"({"DrivingDirection":["N"],"UTC":86400,"UTCMS":250,"Rank":"SubTrunk","Density":0.5,
      "VehicleTypeFlow":{"LargeTruckVehicles":4}})");
  EXPECT_EQ(Values(r->Flow.DrivingDirection[0], r->Flow.UTC.Day, r->Flow.UTC.Millisecond, r->Flow.State, r->State,
                   r->Rank, r->Flow.Density, r->Flow.LargeTruckVehicles),
            "N 2 250 -1 0 3 0.5 4");
}
