/*
 * Checks the records of doors, sensors, heat cameras, tills and other devices. As elsewhere,
 * Structure merges a notification with a JSON text and Values prints the chosen members. Many
 * tests first set a member of the notification, such as a time or an index, to show whether the
 * record falls back on it or uses the JSON. Changes to the notification last until the end of the
 * test, so the order of the calls matters.
 */
#include "zqprotocolstack/events/access/doors.h"
#include "zqprotocolstack/events/access/visitors.h"
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/alarm_inputs.h"
#include "zqprotocolstack/events/devices/cameras.h"
#include "zqprotocolstack/events/devices/heat.h"
#include "zqprotocolstack/events/devices/sensors.h"
#include "zqprotocolstack/events/people/wards.h"
#include "zqprotocolstack/events/places/shops.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"

TEST(NoticeEvents, Notices) {
  EventContext event = Notification();
  const auto pass = Structure<DEV_EVENT_PASSCHANGE_INFO>(562, event, R"({"PictureType":"Real","IndexInGroup":4})");
  EXPECT_EQ(Values(pass->PictureType, pass->IndexInGroup), "2 4");
  const auto till = Structure<DEV_EVENT_POSEXCHANGE_INFO>(
      566, event,
      R"({"DealNum":"d","Rect":[1,2,3,4],"FrontColor":[5,6,7,8],"ItemList":)" + ListOf(300, R"({"Price":1.5})") + "}");
  // The items aren't cut at 300: the count is complete and the last one, at index 299, can be
  // read.
  EXPECT_EQ(
      Values(till->DealNum, till->Rect.bottom, till->FrontColor.alpha, till->ItemListNum, till->ItemList[299].Price),
      "d 4 8 300 1.5");
  // An empty list gives a null pointer, so callers must check ItemList before they use it.
  EXPECT_FALSE(Structure<DEV_EVENT_POSEXCHANGE_INFO>(566, event, R"({"ItemList":[]})")->ItemList);
  const auto shot = Structure<DEV_EVENT_PANORAMASHOT_INFO>(
      632, event, R"({"Time":"2024-05-06 07:08:09","TriggerSource":"FireWarning","Heading":90})");
  // The time text has no fraction of a second, so Millisecond is 0.
  EXPECT_EQ(Values(shot->Time.Second, shot->Time.Millisecond, shot->TriggerSource, shot->Heading), "9 0 2 90");
  EXPECT_EQ(Structure<DEV_EVENT_DOORSTATUS_INFO>(773, event, R"({"Status":"OpenAlways"})")->Status, 4);
  const auto approval = Structure<DEV_EVENT_REMOTE_APPROVAL_INFO>(
      1080, event, R"({"ApprovalNo":6,"ReviewerID":"r","CabinList":)" + ListOf(40, "8") + "}");
  // 40 cabins are cut to 32. Type was not sent and is -1, not 0.
  EXPECT_EQ(Values(approval->ApprovalNo, approval->Type, approval->CabinListNum, approval->CabinList[31],
                   approval->ReviewerID, approval->PicturesNum),
            "6 -1 32 8 r 2");
}

TEST(NoticeEvents, Sensors) {
  EventContext event = Notification();
  event.Common.UTC.Hour = 5;
  const auto heat = Structure<DEV_EVENT_TEMPERATURE_ALARM_INFO>(1066, event, R"({"Current":36.5,"Range":[5]})");
  // A short list is accepted here: the 5 goes to Range[0] and Range[1] stays 0. Without a UTC in
  // the JSON, the hour comes from the notification.
  EXPECT_EQ(Values(heat->Current, heat->Range[0], heat->Range[1], heat->UTC.Hour), "36.5 5 0 5");
  const auto power = Structure<DEV_EVENT_POWER_SWITCHER_ALARM_INFO>(
      1068, event, R"({"SwitchOn":0,"InterfaceType":"C","AlarmType":["HighPower","Other","LowCurrent"]})");
  // SwitchOn is converted, not copied: 0 is stored as 1. The unknown alarm name is kept as 0
  // between its neighbours, so the count is 3. Only the hour was set on the notification, hence
  // year 0.
  EXPECT_EQ(Values(power->UTC.Year, power->SwitchOn, power->InterfaceType, power->AlarmTypeNum, power->AlarmType[0],
                   power->AlarmType[1], power->AlarmType[2]),
            "0 1 3 3 6 0 1");
  const auto gas = Structure<DEV_EVENT_METHANE_ALARM_INFO>(1073, event, R"({"UTC":99,"ReportType":"Alarm"})");
  // The 99 from the JSON goes only to the inner UTC member; the hour is still the notification's
  // 5.
  EXPECT_EQ(Values(gas->UTC.Hour, gas->UTC.UTC, gas->ReportType), "5 99 2");
}

TEST(NoticeEvents, ThermalCameras) {
  EventContext event = Notification();
  const auto fire = Structure<DEV_EVENT_FIREWARNING_INFO>(
      581, event,
      R"({"PicType":"Detail","Info":[{"FireType":3,"GPS":{"Altitude":2.5},"FiringGPS":{"Latitude":7},
          "Postion":[1,2,3],"TemperatureUnit":"Fahrenheit"}]})");
  // FireType 3 is not accepted and gives -1. The altitude moves from GPS to AltitudeEx, and the
  // position is read under the key Postion.
  EXPECT_EQ(
      Values(fire->PicType, fire->InfoNum, fire->Info->FireType, fire->Info->AltitudeEx, fire->Info->FiringGPS.Latitude,
             fire->Info->Postion[2], fire->Info->TemperatureUnit, fire->PicturesNum),
      "3 1 -1 2.5 7 3 2 2");
  // Info must be a list. A single object is not taken as a list of one, and the pointer stays
  // null.
  EXPECT_FALSE(Structure<DEV_EVENT_FIREWARNING_INFO>(581, event, R"({"Info":{"FSID":1}})")->Info);
  const auto spot = Structure<DEV_EVENT_HOTSPOTWARNING_INFO>(616, event, R"({"Point":[1,2,3],"HotSpotValue":80.5})");
  // A point may have more than two numbers; the third is ignored.
  EXPECT_EQ(Values(spot->Point.x, spot->HotSpotValue), "1 80.5");
  const auto person = Structure<DEV_EVENT_ANATOMYTEMPDETECT_INFO>(
      771, event, R"({"ManTempInfo":{"HighTemp":38.5,"IsMask":3,"Sex":"Woman"},"ThermalSceneImage":{"Length":5}})");
  // IsMask 3 is out of range and becomes 0, and the person's missing picture has index -1.
  EXPECT_EQ(Values(person->ManTempInfo.HighTemp, person->ManTempInfo.IsMask, person->ManTempInfo.Sex,
                   person->ManTempInfo.IndexInData, person->ThermalSceneImage.Length),
            "38.5 0 2 -1 5");
}

TEST(NoticeEvents, SmartMotion) {
  EventContext event = Notification();
  const auto people = Structure<DEV_EVENT_SMARTMOTIONHUMAN_INFO>(
      633, event, R"({"WindowId":[1,2,3,4,5],"RegionName":["a","b","c"],"object":[{"HumanID":6,"Rect":[1,2,3,4,5]}]})");
  // Window ids and region names are separate lists that are paired by index, and the shorter one
  // sets the count: five ids and three names give three regions. Region 3 therefore stays 0
  // although a fourth id was sent. A Rect with a fifth number is still read.
  EXPECT_EQ(
      Values(people->RegionsNum, people->Regions[2].WindowId, people->Regions[2].RegionName,
             people->Regions[3].WindowId, people->ObjectsNum, people->Objects[0].HumanID, people->Objects[0].Rect.left),
      "3 3 c 0 1 6 1");
}

TEST(NoticeEvents, Pictures) {
  EventContext event = Notification();
  event.FileInfo.Time.Year = 2024;
  event.Common.PTS = 7.5;
  const auto picture = Structure<DEV_EVENT_PIC_INFO_INFO>(
      353, event, R"({"Type":"CrossLineDetection","Cluster":4,"Plate":"A1","Time":"2024-05-06 07:08:09.120"})");
  // PTS is the notification's 7.5 cut to a whole number, and the time is the one in the JSON, not
  // the file's year 2024 set above.
  EXPECT_EQ(Values(picture->Type, picture->Cluster, picture->Plate, picture->Time.Millisecond, picture->PTS),
            "2 4 A1 120 7");
  const auto bar = Structure<DEV_EVENT_NET_PLAY_CHECK_INFO>(354, event, R"({"NetBarID":"b","Address":"a"})");
  // This JSON has no Time, so the year is taken from the notification's FileInfo.
  EXPECT_EQ(Values(bar->Time.Year, bar->NetBarID, bar->Address), "2024 b a");
  // A position is read whole or not at all: with two numbers even the first, 1.5, is not stored.
  // PresetID is read either way.
  const struct { const char *position, *values; } cases[] = {{"[1.5,2,3]", "1.5 3 6"}, {"[1.5,2]", "0 0 6"}};
  for (const auto& c : cases) {
    const auto preset = Structure<DEV_EVENT_PTZ_PRESET_INFO>(
        357, event, R"({"PresetID":6,"Position":)" + std::string(c.position) + "}");
    EXPECT_EQ(Values(preset->Position[0], preset->Position[2], preset->PresetID), c.values) << c.position;
  }
  const auto tags =
      Structure<DEV_EVENT_RFID_INFO_INFO>(358, event, R"({"RFID":)" + ListOf(12, R"("12345678901234")") + "}");
  // Twelve tags are cut to ten, and each text of 14 characters to 11. Stopped is 1 because the
  // notification's Action is 2.
  EXPECT_EQ(Values(tags->RFIDNum, tags->RFID[9], tags->Stopped), "10 12345678901 1");
  // With Action 1 instead of 2 the same member must be 0.
  event.Action = 1;
  EXPECT_EQ(Structure<DEV_EVENT_ALARM_IPC_INFO>(370, event, "{}")->Stopped, 0u);
}

TEST(NoticeEvents, Readings) {
  EventContext event = Notification();
  event.Index = 4;
  // A missing name and an unknown one can differ: SenseMethod is 0 if missing but -1 for "Nose".
  // Status is -1 in both cases. 3600 seconds after the epoch is still in 1970; without a time the
  // year stays 0.
  const struct {
    const char *data, *values;
  } cases[] = {
      {"{}", "0 -1 0 0"},
      {R"({"SenseMethod":"PassiveInfrared","status":"UPPER2","unit":"Fahrenheit","time":3600})", "1 3 2 1970"},
      {R"({"SenseMethod":"Nose","status":"upper5","unit":"centigrade"})", "-1 -1 0 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_ANALOG_ALARM_INFO>(336, event, c.data);
    EXPECT_EQ(Values(r->SenseMethod, r->Status, r->Unit, r->Time.Year), c.values) << c.data;
    EXPECT_EQ(r->Index, 4);
  }
  const auto snap = Structure<DEV_EVENT_SNAP_BY_TIME_INFO>(
      356, event,
      R"({"Humidity":-2,"Channel":8,"EventTime":"2024-05-06 07:08:09","DataArray":)" +
          ListOf(25, R"({"WaterFlow":5,"Temperature":-3})") + "}");
  // The sensor's channel in the JSON goes to SensorChannel. Of 25 entries 20 are kept, and index
  // 19 is the last.
  EXPECT_EQ(Values(snap->Humidity, snap->SensorChannel, snap->EventTime.Second, snap->DataArrayNum,
                   snap->DataArray[19].WaterFlow, snap->DataArray[19].Temperature, snap->PicturesNum),
            "-2 8 9 20 5 -3 2");
}
