#include "config/alarm/alarm_caps.h"

#include "config/check_command.h"

TEST(AlarmCaps, Lists) {
  Buffer<AlarmCaps> r("alarm.getAlarmCaps");
  EXPECT_TRUE(r.parse(
      R"({"result":"TRUE","params":{"caps":{"DefenceAreaTypes":["Intime","Fire","Panic"],"SupportSenseMethod":)" +
      ListOf(40, R"(["Oil"])") + "}}}"));
  EXPECT_EQ(Values(r.length, r->DefenceAreaTypeCount, r->DefenceAreaTypes[1], r->DefenceAreaTypes[2],
                   r->SenseMethodListCount, r->SenseMethodLists[31].Codes[0]),
            "3272 3 0 6 32 18");

  Buffer<ExAlarmCaps> box("alarm.getExAlarmCaps");
  EXPECT_TRUE(box.parse(R"({"params":{"caps":{"ProtocolList":["ZQ_AlarmBox","zq_alarmbox"]}}})"));
  EXPECT_EQ(Values(box->ProtocolCount, box->Protocols[0], box->Protocols[1]), "2 1 0");
}

TEST(AlarmCaps, Result) {
  Buffer<ExAlarmBoxCaps> r("alarm.getExAlarmBoxCaps");
  const std::pair<const char*, bool> cases[] = {
      {"{}", true}, {R"({"result":true})", true}, {R"({"result":1})", false}, {R"({"result":false})", false}};
  for (const auto& [reply, good] : cases) EXPECT_EQ(r.parse(reply), good) << reply;
}
