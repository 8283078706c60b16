#include "zqprotocolstack/events/people/duty.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/pictures.h"

TEST(DutyEvents, LeftPost) {
  const auto left = Structure<DEV_EVENT_LEAVE_DETECTION_INFO>(
      297, R"({"TriggerMode":"Static","State":0,"PresetID":5,"UserName":"u","SceneImage":{"Length":6}})");
  EXPECT_EQ(Values(left->TriggerMode, left->State, left->PresetID, left->UserName, left->HasSceneImage,
                   left->SceneImage.Length, left->Resolution.Height),
            "3 1 5 u 1 6 1080");
}

TEST(DutyEvents, Behaviour) {
  EventContext event = Notification();
  const auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 1;
  std::strcpy(header->RelatingVideoInfo[0].VideoPath, "r.dav");
  event.Header = header.get();
  const auto sleep = Structure<DEV_EVENT_SLEEP_DETECT_INFO>(
      670, event, R"({"RuleType":["lies","sits"],"MisReport":true,"SceneImage":{"Length":4},"Objects":[{"ObjectID":6}],
                      "DetectRegion":[[1,2],[3],[4,5]]})");
  EXPECT_EQ(
      Values(sleep->RuleTypeNum, sleep->RuleType[1], sleep->MisReport, sleep->HasSceneImage, sleep->SceneImage.Length,
             sleep->Objects[0].ObjectID, sleep->DetectRegionNum, sleep->DetectRegion[1].y, sleep->FileInfo.GroupID),
      "2 sits 1 1 4 6 2 5 3");
  const auto walk = Structure<DEV_EVENT_WALK_AROUND_DETECT_INFO>(671, event, "{}");
  EXPECT_EQ(Values(walk->HasSceneImage, walk->SceneImage.IndexInData, walk->Pictures->EncryptKey), "0 -1 key");
  const auto phone = Structure<DEV_EVENT_PLAY_MOBILEPHONE_INFO>(768, event, R"({"Custom":{"GPS":{"Speed":2}}})");
  EXPECT_EQ(Values(double(phone->GPS.Speed), phone->RelatingVideoInfoNum, phone->RelatingVideoInfo[0].VideoPath),
            "2 1 r.dav");
}

TEST(DutyEvents, WorkCheck) {
  const auto check = Structure<DEV_EVENT_WORK_CHECK_INFO>(1132, "null");
  EXPECT_EQ(Values(check->Channel, check->HasRealUTC), "3 0");
}

TEST(DutyEvents, Leaving) {
  const auto left = Structure<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>(
      0x1000005, R"({"ManList":[{"Stature":170,"BoundingBox":[1,2,3]},{"BoundingBox":[1,2,3,4]}]})");
  EXPECT_EQ(Values(left->ManListNum, left->ManList[0].Stature, int64_t(left->ManList[0].BoundingBox.top),
                   int64_t(left->ManList[1].BoundingBox.bottom)),
            "2 170 0 4");
}
