#include "zqprotocolstack/events/people/gestures.h"

#include "zqprotocolstack/events/check_event.h"

TEST(GestureEvents, Scenes) {
  const auto call = Structure<DEV_EVENT_PHONECALL_DETECT_INFO>(
      602, R"({"Object":{"SerialUUID":"u1"},"DetectRegion":[[1,2],[3,4],[5],[6,7]],"SceneImage":{"Length":3}})");
  EXPECT_EQ(
      Values(call->SerialsNum, call->Serials[0].SerialUUID, call->DetectRegion.Num, call->DetectRegion.Points[2].x,
             call->HasSceneImage, call->SceneImage.Length, call->SceneImage.IndexInData),
      "1 u1 3 6 1 3 -1");
  const auto calls = Structure<DEV_EVENT_PHONECALL_DETECT_INFO>(
      602, R"({"Object":{},"Objects":)" + ListOf(200, R"({"SerialUUID":"u2"})") + "}");
  EXPECT_EQ(Values(calls->ObjectsNum, calls->SerialsNum, calls->Serials[127].SerialUUID), "128 128 u2");
  const auto smoking = Structure<DEV_EVENT_SMOKING_DETECT_INFO>(603, R"({"UserName":"op","GroupID":4})");
  EXPECT_EQ(Values(smoking->SceneImage.IndexInData, smoking->UserName, smoking->GroupID, smoking->PicturesNum),
            "-1 op 4 2");
  const auto banner = Structure<DEV_EVENT_BANNER_INFO>(
      571, R"({"Class":7,"GroupID":300,"CountInGroup":5,"Objects":)" + ListOf(40, "{}") + "}");
  EXPECT_EQ(Values(banner->Class, banner->ObjectsNum, banner->FileInfo.GroupID, banner->FileInfo.CountInGroup,
                   banner->HasSceneImage, banner->SceneImage->IndexInData),
            "0 32 300 5 0 -1");
}

TEST(GestureEvents, Distress) {
  const auto help = Structure<DEV_EVENT_DISTRESS_DETECTION_INFO>(844, R"({"Sequence":3,"PresetID":4})");
  EXPECT_EQ(Values(help->Sequence, help->PresetID, help->FileInfo.CountInGroup), "3 4 2");
}

TEST(GestureEvents, Attitude) {
  const auto r = Structure<DEV_EVENT_GENEAL_ATTITUDE_INFO>(
      908, R"({"AttitudeType":"WaveHand","Class":"GenealAttitude","PersonAction":2,"RealUTC":0})");
  EXPECT_EQ(Values(r->AttitudeType, r->Class, r->PersonAction, r->SceneImage.IndexInData, r->HasRealUTC,
                   r->Pictures[0].Length, r->Pictures[0].Width),
            "19 GenealAttitude 2 -1 1 20 0");
}
