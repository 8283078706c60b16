#include "config/alarm/alarm_input.h"

#include "config/check_command.h"

TEST(AlarmInput, ReadAndWritten) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"Alarm", "{}", R"({"SensorType":"NC","SenseMethod":"absent","DefenceAreaType":"absent","Slot":"absent",
          "Level1":"absent","Level2":"absent","DoorNotClosedTimeout":0,"ID":"","EnableControl":"Normal"})"},
      {"Alarm", R"({"SensorType":1,"SenseMethod":"oil","DefenceAreaType":"fire","Level2":0,"Slot":0})",
       R"({"SensorType":"NO","SenseMethod":"Oil","DefenceAreaType":"Fire","Level2":0,"Slot":0})"},
      {"Alarm", R"({"DefenceAreaType":"panic"})", R"({"DefenceAreaType":"absent"})"},
      {"Alarm", R"({"DefenceAreaType":"Panic","SensorType":"nc"})", R"({"DefenceAreaType":"Panic","SensorType":"NC"})"},
      {"ExAlarm", R"({"Slot":3})", R"({"SenseMethod":"DoorMagnetism","DefenceAreaType":"","Slot":"absent"})"},
      {"ExAlarm", R"({"DefenceAreaType":"Robbery"})", R"({"DefenceAreaType":""})"},
      {"ExAlarm", R"({"DefenceAreaType":"Panic"})", R"({"DefenceAreaType":"Panic"})"},
      {"NetAlarm", R"({"Enable":true,"SensorType":"x"})", R"({"Enable":true,"SensorType":"NO"})"},
      {"LocalExtAlarm", R"([{"SensorType":"NO"}])", R"([{"SensorType":"NO"}])"},
  };
  for (const auto& c : cases) {
    const Json::Value back = Echo(c.command, c.sent), like = Tree(c.back);
    EXPECT_TRUE(back.isObject() ? Has(back, c.back) : Has(back[0], Json::Write(like[0]))) << c.command << c.sent;
  }
}

TEST(AlarmInput, ChannelAndRoom) {
  Buffer<AlarmInConfig> two("ExAlarm", 2);
  EXPECT_TRUE(two.parse(R"({"params":{"channel":3,"table":[{},{},{}]}})"));
  EXPECT_EQ(Values(two.length, two[0].Channel, two[1].Channel, two[0].IDPresent), "677160 3 3 0");
  EXPECT_EQ(Tree(two.pack()).size(), 2u);
  EXPECT_FALSE(two.parse(R"({"result":true})"));
  EXPECT_EQ(Values(two.length, two[0].Channel), "-1 3");
}

TEST(AlarmInput, EventsOfOtherDevices) {
  Buffer<CFG_REMOTE_EVENT_INFO> r("RemoteEvent", 2, 0);
  SetSizes(*r.command.layout, r.records.data());
  SetSizes(*r.command.layout, &r.records[1]);
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_EQ(r.length, 0);
  EXPECT_TRUE(r.parse(Reply(R"([{"Enable":true,"SensorType":"NO","EventHandler":{"BeepEnable":true}},{},{}])")));
  EXPECT_EQ(Values(r.length, r[0].bEnable, r[0].emSensorType, r[1].bSensorType), "1160880 1 1 0");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[0], R"({"Enable":true,"SensorType":"NO"})"));
  EXPECT_TRUE(Has(text[1], R"({"SensorType":"absent"})"));
}
