#include "config/alarm/alarm_output.h"

#include "config/check_command.h"

TEST(AlarmOutput, ReadAndWritten) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"AlarmOut", R"({"Pole":"High","TimeSchedule":{"Enable":true}})",
       R"({"Pole":"High","TimeSchedule":{"Enable":true},"Slot":-1,"Level2":"absent"})"},
      {"AlarmOut", R"({"Pole":"high"})", R"({"Pole":"","TimeSchedule":{"Enable":false}})"},
      {"AlarmSubSystem", R"({"Zone":[1,2],"PublicSubSystem":[3],"EventHandler":{"AlarmOutChannels":[4]}})",
       R"({"Zone":[1,2],"ExZone":"absent","PublicSubSystem":"absent","EventHandler":{"AlarmOutChannels":[4]}})"},
      {"AlarmSubSystem", R"({"IsPublic":true,"PublicSubSystem":[3]})", R"({"PublicSubSystem":[3]})"},
      {"AlarmShieldRule", "{}", R"({"HighFrequency":{"Period":0,"MaxCount":0}})"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command << c.sent;
}

TEST(AlarmOutput, WhatTheBufferKeeps) {
  Buffer<AlarmOutConfig> outputs("AlarmOut", 2);
  EXPECT_TRUE(outputs.parse(Reply(R"([{"Mode":1},{},{}])")));
  EXPECT_EQ(Values(outputs.length, outputs->Name, outputs->Mode, outputs->TimeScheduleEnable.value),
            "4544  1 1431655765");
  EXPECT_FALSE(outputs.parse(Reply("null")));

  Buffer<ExAlarmOutConfig> boxes("ExAlarmOut");
  EXPECT_TRUE(boxes.parse(Reply(R"({"Mode":1})")));
  EXPECT_EQ(Values(boxes.length, boxes->Name[0], boxes->Mode), "68 85 1");
  EXPECT_TRUE(boxes.parse(Reply("null")));
  EXPECT_EQ(boxes.length, 0);

  Buffer<DefenceAreaDelayConfig> delays("DefenceAreaDelay");
  EXPECT_TRUE(delays.parse(R"({"params":{"table":{"EnterDelay2":5}}})"));
  EXPECT_EQ(Values(delays.length, delays->EnterDelay1, delays->EnterDelay2), "-1 0 5");
}

TEST(AlarmOutput, Bells) {
  Buffer<CFG_ALARM_BELL_INFO> bells("AlarmBell", 2);
  EXPECT_TRUE(bells.parse(Reply(ListOf(5, R"({"Delay":3,"Enable":true})"))));
  EXPECT_EQ(Values(bells.length, bells[1].nDelay), "16 3");
  bells.size = 12;
  EXPECT_EQ(bells.pack(), Line(R"({"Delay":3,"Enable":true})"));
  EXPECT_TRUE(bells.parse(Reply("\"?\"")));
  EXPECT_EQ(bells.length, -1);
}
