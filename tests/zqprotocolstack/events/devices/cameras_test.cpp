#include "zqprotocolstack/events/devices/cameras.h"

#include "zqprotocolstack/events/check_event.h"

TEST(CameraEvents, PicturesAndPresets) {
  EventContext event = Notification();
  event.Common.PTS = 7.5;
  const auto picture = Structure<DEV_EVENT_PIC_INFO_INFO>(
      353, event, R"({"Type":"CrossLineDetection","Cluster":4,"Plate":"A1","Time":"2024-05-06 07:08:09.120"})");
  EXPECT_EQ(Values(picture->Type, picture->Cluster, picture->Plate, picture->Time.Millisecond, picture->PTS),
            "2 4 A1 120 7");
  const struct { const char *position, *values; } cases[] = {{"[1.5,2,3]", "1.5 3 6"}, {"[1.5,2]", "0 0 6"}};
  for (const auto& c : cases) {
    const auto preset = Structure<DEV_EVENT_PTZ_PRESET_INFO>(
        357, event, R"({"PresetID":6,"Position":)" + std::string(c.position) + "}");
    EXPECT_EQ(Values(preset->Position[0], preset->Position[2], preset->PresetID), c.values) << c.position;
  }
}

TEST(CameraEvents, LinkedCard) {
  EventContext event = Notification();
  event.Common.PTS = 1234.9;
  const auto link = Structure<DEV_EVENT_LINK_SD_INFO>(
      513, event, R"({"SrcInfo":{"SrcEvent":"Motion","SrcChannel":2},"EndTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(link->PTS, link->Source->SrcEvent, link->Source->SrcChannel, link->EndTime.Minute),
            "1234 Motion 2 4");
  EXPECT_FALSE(Structure<DEV_EVENT_LINK_SD_INFO>(513, event, "{}")->Source);
}

TEST(CameraEvents, PanoramaShots) {
  const auto pass = Structure<DEV_EVENT_PASSCHANGE_INFO>(562, R"({"PictureType":"Real","IndexInGroup":4})");
  EXPECT_EQ(Values(pass->PictureType, pass->IndexInGroup), "2 4");
  const auto shot = Structure<DEV_EVENT_PANORAMASHOT_INFO>(
      632, R"({"Time":"2024-05-06 07:08:09","TriggerSource":"FireWarning","Heading":90})");
  EXPECT_EQ(Values(shot->Time.Second, shot->Time.Millisecond, shot->TriggerSource, shot->Heading), "9 0 2 90");
}

TEST(CameraEvents, InfraredFilter) {
  const auto filter = Structure<DEV_EVENT_IRCUT_MODE_SWITCH_INFO>(1078, R"({"Mode":"Night","State":"Night"})");
  EXPECT_EQ(Values(filter->Mode, filter->State, filter->PTS), "3 2 5e+09");
}

TEST(CameraEvents, SnapshotAndClock) {
  const auto snap = Structure<DEV_EVENT_VIDEO_OUT_SNAP_INFO>(1153, R"({"Height":-1,"Width":5})");
  EXPECT_EQ(Values(snap->Height, snap->Width), "0 5");
  const auto time =
      Structure<DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO>(1103, R"({"BeforeModifyTime":"2024-03-05 07:08:09","SN":"a"})");
  EXPECT_EQ(Values(time->BeforeModifyTime.Second, time->ModifiedTime.Year, time->SN), "9 0 a");
}
