#include "zqprotocolstack/events/scenes/picture_and_sound.h"

#include "zqprotocolstack/events/check_event.h"

TEST(PictureAndSoundEvents, AbnormalVideo) {
  const struct {
    const char* data;
    int type;
  } cases[] = {{"{}", 255},
               {R"({"Type":"Cover"})", 2},
               {R"({"Type":"Frozen"})", 1},
               {R"({"Type":"Smoke"})", 0},
               {R"({"Type":"NoVideoData"})", 18}};
  for (const auto& c : cases)
    EXPECT_EQ(Structure<DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO>(19, c.data)->Type, c.type) << c.data;
}

TEST(PictureAndSoundEvents, Motion) {
  const struct {
    const char *data, *values;
  } cases[] = {
      {"{}", "0 0 0"},
      {R"({"SenseMethod":"DoorMagnetism","DefenceAreaType":"Fire","ExAlarmIn":true})", "0 7 1"},
      {R"({"SenseMethod":"Nose","DefenceAreaType":"fire"})", "-1 0 0"},
  };
  for (const uint32_t type : {284, 285})
    for (const auto& c : cases) {
      const auto motion = Structure<DEV_EVENT_VIDEOMOTION_INFO>(type, c.data);
      EXPECT_EQ(Values(motion->SenseMethod, motion->DefenceAreaType, motion->ExAlarmIn), c.values) << c.data;
      EXPECT_EQ(Values(motion->CommInfo.FTPPath, motion->Pictures[0].Path, motion->PicturesNum), "/ftp/1 a.jpg 2");
    }
}

TEST(PictureAndSoundEvents, Kinds) {
  EventContext event = Notification();
  event.FileInfo.Time.Year = 2024;
  event.VideoPath = "v.avi";
  const auto blind = Structure<DEV_EVENT_VIDEOBLIND_INFO>(
      339, event, R"({"DriverID":"d","ImageInfo":)" + ListOf(8, R"({"Type":2,"Length":5})") + "}");
  EXPECT_EQ(Values(blind->Time.Year, blind->DriverID, blind->ImageInfoNum, blind->ImageInfo[5].IndexInData,
                   blind->ImageInfo[5].Type, blind->ImageInfo[5].Length, blind->VideoPath, blind->RelatingVideoInfoNum),
            "2024 d 6 -1 -1 5 v.avi 0");
  EXPECT_EQ(Structure<DEV_EVENT_VIDEOSTATIC_INFO>(349, event, R"({"Mode":"OUTDOOR"})")->Mode, 2);
  EXPECT_EQ(Structure<DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO>(869, event, R"({"Type":"Filckering"})")->Type, 13);
  const auto audio = Structure<DEV_EVENT_AUDIOABNORMAL_INFO>(294, event, R"({"Decibel":-3,"GroupID":9})");
  EXPECT_EQ(Values(audio->Decibel, audio->FileInfo.GroupID, audio->Resolution.Width), "-3 9 1920");
}

TEST(PictureAndSoundEvents, SmartMotion) {
  const auto people = Structure<DEV_EVENT_SMARTMOTIONHUMAN_INFO>(
      633, R"({"WindowId":[1,2,3,4,5],"RegionName":["a","b","c"],"object":[{"HumanID":6,"Rect":[1,2,3,4,5]}]})");
  EXPECT_EQ(
      Values(people->RegionsNum, people->Regions[2].WindowId, people->Regions[2].RegionName,
             people->Regions[3].WindowId, people->ObjectsNum, people->Objects[0].HumanID, people->Objects[0].Rect.left),
      "3 3 c 0 1 6 1");
}

TEST(PictureAndSoundEvents, Talk) {
  const struct {
    const char* data;
    const char* expected;
  } cases[] = {{R"({"CallSrcMask":6,"Action":"Hangup","HangupReason":"HangupByVTO"})", "2 2 3"},
               {R"({"CallSrcMask":8,"Action":"Invite"})", "0 1 0"},
               {R"({"CallSrcMask":5})", "1 0 0"}};
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_DO_TALK_ACTION_INFO>(803, c.data);
    EXPECT_EQ(Values(r->CallSrcMask, r->TalkAction, r->HangupReason), c.expected);
  }
  const auto loud =
      Structure<DEV_EVENT_AUDIO_INTENSITY_INFO>(662, R"({"BelmoreAudioIntensity":{"Type":"t","Msg":"m"}})");
  EXPECT_EQ(Values(loud->Type, loud->Msg, loud->PTS), "t m 5e+09");
}
