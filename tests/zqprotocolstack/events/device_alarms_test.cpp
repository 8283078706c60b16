#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/alarm_inputs.h"
#include "zqprotocolstack/events/devices/cameras.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"

TEST(DeviceAlarmEvents, Inputs) {
  EventContext event = Notification();
  event.FileInfo.Time.Year = 2024;
  const struct {
    const char *data, *values;
  } cases[] = {
      {"{}", "0 0 0"},
      {R"({"SenseMethod":"DoorMagnetism","DefenceAreaType":"Fire","ExAlarmIn":true})", "0 7 1"},
      {R"({"SenseMethod":"Nose","DefenceAreaType":"fire"})", "-1 0 0"},
  };
  for (const uint32_t type : {284, 285})
    for (const auto& c : cases) {
      const auto motion = Structure<DEV_EVENT_VIDEOMOTION_INFO>(type, event, c.data);
      EXPECT_EQ(Values(motion->SenseMethod, motion->DefenceAreaType, motion->ExAlarmIn), c.values) << c.data;
      EXPECT_EQ(Values(motion->CommInfo.FTPPath, motion->Pictures[0].Path, motion->PicturesNum), "/ftp/1 a.jpg 2");
    }
  const auto profile = Structure<DEV_EVENT_PROFILEALARMTRANSMIT_INFO>(
      348, event,
      R"({"SenseMethod":5,"DevSrcType":"SmartLock","AlarmType":"Key","SN":"s","AlarmLevel":3,
          "AlarmInfo":{"LowerPower":{"Percent":20},"AlarmIn":{"Channel":7},"SensorValue":{"Value":1.5,"Unit":"V"}}})");
  EXPECT_EQ(Values(profile->SenseMethod, profile->DevSrcType, profile->AlarmType, profile->Percent,
                   profile->AlarmInChannel, profile->Value, profile->Unit, profile->Action),
            "0 3 3 20 7 1.5 V 2");
}

TEST(DeviceAlarmEvents, Picture) {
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
  const auto filter = Structure<DEV_EVENT_IRCUT_MODE_SWITCH_INFO>(1078, event, R"({"Mode":"Night","State":"Night"})");
  EXPECT_EQ(Values(filter->Mode, filter->State, filter->PTS), "3 2 5e+09");
  const auto audio = Structure<DEV_EVENT_AUDIOABNORMAL_INFO>(294, event, R"({"Decibel":-3,"GroupID":9})");
  EXPECT_EQ(Values(audio->Decibel, audio->FileInfo.GroupID, audio->Resolution.Width), "-3 9 1920");
}
