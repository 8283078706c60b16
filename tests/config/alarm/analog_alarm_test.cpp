#include "config/alarm/analog_alarm.h"

#include "config/check_command.h"

TEST(AnalogAlarm, LimitsAndTheirFlags) {
  Buffer<AnalogAlarmConfig> r("AnalogAlarm", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"AlarmLimit":[1,2,3],"Mode":101,"Level2":4})")));
  EXPECT_EQ(Values(r->AlarmLimitCount, r->AlarmLimitFirst[2], r->AlarmLimitFirst[3], r->LimitFlags, r->Slot),
            "3 3 0 5 -1");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"AlarmLimit":[1.0,2.0,3.0],"Mode":101,"Slot":-1,"Level2":4})"));
  EXPECT_TRUE(r.parse(Reply(R"({"AlarmLimit":[1,2,3,4,5,6,7,8,9],"Mode":11111111})")));
  EXPECT_EQ(Values(r->AlarmLimitCount, r->LimitFlags), "8 255");
}

TEST(AnalogAlarm, UsesThePreviousNumberOfLimitsForTheirFlags) {
  Buffer<AnalogAlarmConfig> r("AnalogAlarm");
  r->AlarmLimitCount = 3;
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":101},{}])")));
  EXPECT_EQ(Values(r.length, r->LimitFlags, r->NotifyInterval, r->EventHandler.Linkage.HasDelay), "338560 5 0 0");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"AlarmLimit":"absent","Mode":"absent"})"));
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, -1);
}

TEST(AnalogAlarmCaps, ResultMayBeAbsent) {
  Buffer<AnalogAlarmCaps> r("AnalogAlarm.getCaps");
  EXPECT_TRUE(r.parse(R"({"params":{"caps":{"ExAnalogs":2,"SupportSenseMethod":[["Oil","x"],5]}}})"));
  EXPECT_EQ(Values(r.length, r->ExAnalogs, r->SenseMethodListCount, r->SenseMethodLists[0].Codes[0]), "17420 2 2 18");
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"caps":{"ExAnalogs":2}}})"));
}

TEST(SnapLinkage, RefusesElementsWithoutAList) {
  Buffer<SnapLinkageConfig> r("SnapLinkage", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"AnalogAlarm":[7]},{"AnalogAlarm":[]},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Count, r[0].Channels[0], r[1].Count), "2056 1 7 0");
  EXPECT_EQ(r.pack(), Line(R"([{"AnalogAlarm":[7]},null])"));
  EXPECT_FALSE(r.parse(Reply(R"([{"AnalogAlarm":[8]},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Channels[0]), "-1 8");
}
