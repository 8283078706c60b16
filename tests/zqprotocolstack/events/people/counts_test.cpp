#include "zqprotocolstack/events/people/counts.h"

#include "zqprotocolstack/events/check_event.h"

TEST(CountEvents, Limit) {
  const auto number = Structure<DEV_EVENT_NUMBERSTAT_INFO>(16, R"({"Type":"PassOver","IsCompliant":true})");
  EXPECT_EQ(Values(number->Type, number->IsCompliant, number->Pictures[0].Offset), "4 1 10");
}

TEST(CountEvents, People) {
  const auto count = Structure<DEV_EVENT_MANNUM_DETECTION_INFO>(
      526, R"({"ManList":[{"BoudingBox":[1,2,3,4]},{"BoudingBox":[1,2,3,4],"BoundingBox":[5,6,7,8]}],
                      "DetectType":9,"PrevNumber":4,"RuleName":"r","RelatedChannels":)" +
               ListOf(300, "7") + "}");
  EXPECT_EQ(Values(int64_t(count->ManList[0].BoundingBox.bottom), int64_t(count->ManList[1].BoundingBox.bottom),
                   count->DetectType, count->PrevNumber, count->RuleName, count->Extension->RelatedChannelsNum,
                   count->Extension->RelatedChannels[255]),
            "4 8 -1 4 r 256 7");
}

TEST(CountEvents, Alone) {
  const auto alone = Structure<DEV_EVENT_STAY_ALONE_DETECTION_INFO>(
      624, R"({"Human":{"ObjectID":5,"SerialUUID":"u"},"HumanAttributes":{"CoatType":1,"MaskColor":"Red"},
                      "FaceAttributes":{"Age":30},"FaceImage":{"Length":7}})");
  EXPECT_EQ(Values(alone->Human.ObjectID, alone->Human.SerialUUID, alone->HumanAttributes.CoatType,
                   alone->HumanAttributesEx->MaskColor, alone->FaceAttributes.Age, alone->FaceImage.Length,
                   alone->FaceSceneImage.IndexInData),
            "5 u 1 5 30 7 -1");
}

TEST(CountEvents, Postures) {
  const auto r =
      Structure<DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO>(1154, R"({"PostureType":["Lying","?","SitChair"]})");
  EXPECT_EQ(Values(r->PostureTypeNum, r->PostureType[0], r->PostureType[1], r->PostureType[2]), "3 1 0 5");
  const auto regions = Structure<DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO>(
      1087, R"({"Info":[{},{"DetectRegion":)" + ListOf(25, "[1,2]") + "}]}");
  EXPECT_EQ(Values(regions->InfoNum, regions->Info[1].DetectRegionNum, regions->Info[1].DetectRegion[19].y), "2 20 2");
}
