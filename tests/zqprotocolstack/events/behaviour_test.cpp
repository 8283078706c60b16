#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/classrooms.h"
#include "zqprotocolstack/events/people/crowds.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/places/stations.h"

TEST(BehaviourEvents, Scenes) {
  EventContext event = Notification();
  const auto call = Structure<DEV_EVENT_PHONECALL_DETECT_INFO>(
      602, event, R"({"Object":{"SerialUUID":"u1"},"DetectRegion":[[1,2],[3,4],[5],[6,7]],"SceneImage":{"Length":3}})");
  EXPECT_EQ(
      Values(call->SerialsNum, call->Serials[0].SerialUUID, call->DetectRegion.Num, call->DetectRegion.Points[2].x,
             call->HasSceneImage, call->SceneImage.Length, call->SceneImage.IndexInData),
      "1 u1 3 6 1 3 -1");
  const auto calls = Structure<DEV_EVENT_PHONECALL_DETECT_INFO>(
      602, event, R"({"Object":{},"Objects":)" + ListOf(200, R"({"SerialUUID":"u2"})") + "}");
  EXPECT_EQ(Values(calls->ObjectsNum, calls->SerialsNum, calls->Serials[127].SerialUUID), "128 128 u2");
  const auto smoking = Structure<DEV_EVENT_SMOKING_DETECT_INFO>(603, event, R"({"UserName":"op","GroupID":4})");
  EXPECT_EQ(Values(smoking->SceneImage.IndexInData, smoking->UserName, smoking->GroupID, smoking->PicturesNum),
            "-1 op 4 2");
  const auto lift = Structure<DEV_EVENT_ELEVATORABNORMAL_INFO>(573, event, R"({"Direction":[[1,2],[3,4]]})");
  EXPECT_EQ(Values(lift->Direction[1].x, lift->Action), "3 2");
  const auto banner = Structure<DEV_EVENT_BANNER_INFO>(
      571, event, R"({"Class":7,"GroupID":300,"CountInGroup":5,"Objects":)" + ListOf(40, "{}") + "}");
  EXPECT_EQ(Values(banner->Class, banner->ObjectsNum, banner->FileInfo.GroupID, banner->FileInfo.CountInGroup,
                   banner->HasSceneImage, banner->SceneImage->IndexInData),
            "0 32 300 5 0 -1");
}

TEST(BehaviourEvents, Queues) {
  EventContext event = Notification();
  const auto stay = Structure<DEV_EVENT_QUEUESTAY_INFO>(610, event, R"({"DetectRegion":[[1,2],[7],[5,6]],"Count":9})");
  EXPECT_EQ(Values(stay->DetectRegionNum, stay->DetectRegion[1].At[0], stay->DetectRegion[2].At[1], stay->Count),
            "3 7 6 9");
  const auto number = Structure<DEV_EVENT_QUEUENUM_INFO>(
      611, event, R"({"UTCMS":250,"ManList":)" + ListOf(70, R"({"BoudingBox":[1,2,3,4],"Stature":170})") + "}");
  EXPECT_EQ(Values(number->Common.UTC.Millisecond, number->PeopleNum, number->People[63].BoundingBox.bottom,
                   number->People[63].Stature),
            "250 64 4 170");
  const auto walk = Structure<DEV_EVENT_WALK_INFO>(666, event, R"({"Class":"Traffic","PresetID":3})");
  EXPECT_EQ(Values(walk->Class, walk->PresetID, walk->Channel), "6 3 3");
}
