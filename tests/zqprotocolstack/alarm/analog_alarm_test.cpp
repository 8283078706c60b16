#include "zqprotocolstack/alarm/analog_alarm.h"

#include "zqprotocolstack/check_request.h"

TEST(AnalogAlarm, Subscription) {
  static std::string told;
  CReqAnalogAlarmAttach attach;
  attach.SetRequest(
      {3, 5, 0},
      {.nChannel = 2,
       .cbNotify =
           [](uint64_t first, uint64_t second, const NET_ANALOGALARM_SENSOR_INFO* r, uint32_t size, uint64_t user) {
             told = Values(first, second, size, user);
             if (size) told += Values("", r->nIndex, r->nType, r->fValue, r->emStatus, r->emUnit, r->nChannel);
           },
       .dwUser = 9},
      7, 8);
  EXPECT_EQ(Sent(attach),
            Line(R"({"id":5,"method":"AnalogAlarm.attach","object":0,"params":{"index":[2],"proc":6},"session":3})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  const std::string notice = R"({"method":"client.notifyAnalogAlarm","params":{"channel":4,"content":)";
  const struct {
    const char *content, *told;
  } cases[] = {
      {"[]", "7 8 0 9"},
      {R"([{"index":1,"type":"Oil","value":0.5,"status":"Upper2","unit":"Fahrenheit","GPS":{"Speed":3}},{}])",
       "7 8 1664 9 1 19 0.5 3 2 4"},
      {R"([{"status":"x","unit":"fahrenheit"}])", "7 8 832 9 0 -1 0 -1 0 4"},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(attach.Deserialize((notice + c.content + "}}").c_str(), 0), 0);
    EXPECT_EQ(told, c.told);
  }
  EXPECT_TRUE(Accepts(attach, notice + cases[1].content + "}}"));
  EXPECT_EQ(attach.GetResult(), 2);

  CReqAnalogAlarmDetach detach;
  detach.SetRequest({}, {6});
  EXPECT_EQ(Call(detach), "AnalogAlarm.detach " + Line(R"({"proc":6})"));
}

TEST(AnalogAlarm, Values) {
  CReqGetAnalogAlarmData data;
  data.m_stuIn.nIndex = 3;
  EXPECT_EQ(Call(data), "AnalogAlarm.getInfo " + Line(R"({"index":[3]})"));
  const NET_ANALOGALARM_SENSOR_INFO& r = data.m_stuOut.stuInfo;
  EXPECT_EQ(data.Deserialize(R"({"result":true,"params":{"info":5}})", 0), 0);
  EXPECT_EQ(Values(r.dwSize, r.nType, r.emStatus), "832 -1 -1");
  EXPECT_TRUE(Accepts(data, R"({"result":true,"params":{"info":{"index":3,"time":86400}}})"));
  EXPECT_EQ(Values(data.m_stuOut.nIndex, r.nIndex, r.stuTime.Year, r.stuTime.Day, r.emStatus), "3 3 1970 2 -1");
}

TEST(AnalogAlarm, Channels) {
  CReqAnalogAlarmGetSensorList sensors;
  EXPECT_TRUE(Accepts(sensors, R"({"result":true,"params":{"sensorList":["a","b"]}})"));
  EXPECT_EQ(Values(sensors.m_stuOut.nSensorNum, sensors.m_stuOut.szSensor[1]), "2 b");
  EXPECT_NE(sensors.Deserialize(R"({"result":true,"params":{}})", 0), 0);

  CReqAnalogAlarmInChannels channels;
  channels.SetRequest({}, {4});
  EXPECT_EQ(Call(channels), "AnalogAlarm.getAnalogAlarmInChannels " + Line(R"({"videoChannel":4})"));
  EXPECT_TRUE(Accepts(channels, R"({"result":true,"params":{"channels":[{"Level1":0,"Name":"n","IsNull":1}]}})"));
  const NET_ANALOGALARM_IN_CHANNEL& r = *channels.m_stuOut.items;
  EXPECT_EQ(Values(channels.m_stuOut.count, r.nLevel1, r.nLevel2, r.szName, r.bIsNull), "1 0 -1 n 1");
}
