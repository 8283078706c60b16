#include "zqprotocolstack/events/devices/sensors.h"

#include "zqprotocolstack/events/check_event.h"

TEST(SensorEvents, Readings) {
  EventContext event = Notification();
  event.Index = 4;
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
  EXPECT_EQ(Values(snap->Humidity, snap->SensorChannel, snap->EventTime.Second, snap->DataArrayNum,
                   snap->DataArray[19].WaterFlow, snap->DataArray[19].Temperature, snap->PicturesNum),
            "-2 8 9 20 5 -3 2");
}

TEST(SensorEvents, RadioTags) {
  const auto tags = Structure<DEV_EVENT_RFID_INFO_INFO>(358, R"({"RFID":)" + ListOf(12, R"("12345678901234")") + "}");
  EXPECT_EQ(Values(tags->RFIDNum, tags->RFID[9], tags->Stopped), "10 12345678901 1");
}

TEST(SensorEvents, Alarms) {
  EXPECT_EQ(Structure<DEV_EVENT_SENSOR_ABNORMAL_INFO>(915, "{}")->SenseMethod, -1);
  EventContext event = Notification();
  event.Common.UTC.Hour = 5;
  const auto heat = Structure<DEV_EVENT_TEMPERATURE_ALARM_INFO>(1066, event, R"({"Current":36.5,"Range":[5]})");
  EXPECT_EQ(Values(heat->Current, heat->Range[0], heat->Range[1], heat->UTC.Hour), "36.5 5 0 5");
  const auto power = Structure<DEV_EVENT_POWER_SWITCHER_ALARM_INFO>(
      1068, event, R"({"SwitchOn":0,"InterfaceType":"C","AlarmType":["HighPower","Other","LowCurrent"]})");
  EXPECT_EQ(Values(power->UTC.Year, power->SwitchOn, power->InterfaceType, power->AlarmTypeNum, power->AlarmType[0],
                   power->AlarmType[1], power->AlarmType[2]),
            "0 1 3 3 6 0 1");
  const auto gas = Structure<DEV_EVENT_METHANE_ALARM_INFO>(1073, event, R"({"UTC":99,"ReportType":"Alarm"})");
  EXPECT_EQ(Values(gas->UTC.Hour, gas->UTC.UTC, gas->ReportType), "5 99 2");
}

TEST(SensorEvents, CarbonMonoxide) {
  EventContext event = Notification();
  event.Common.UTC.Hour = 4;
  const auto gas = Structure<DEV_EVENT_CO_HIGH_ALARM_INFO>(1102, event, R"({"COConcentration":-5,"RealUTC":7200})");
  EXPECT_EQ(Values(gas->Channel, gas->Action, gas->HasRealUTC, gas->RealUTC.Hour, gas->UTC.Hour, gas->COConcentration),
            "3 2 1 2 4 -5");
}

TEST(SensorEvents, Radar) {
  const auto radar = Structure<DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO>(
      1191, R"({"LocaleTime":"2024-05-06 07:08:09","LinkInfo":{"LinkObjectID":7,"LinkTargetUUID":"u"}})");
  EXPECT_EQ(Values(radar->LocaleTime.Second, radar->LinkInfo.LinkObjectID, radar->LinkInfo.LinkTargetUUID), "9 7 u");
}
