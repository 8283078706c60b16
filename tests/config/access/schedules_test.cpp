#include "config/access/schedules.h"

#include "config/check_command.h"

TEST(Schedules, AccessTimeSchedule) {
  TimeSection list[80] = {};
  Buffer<CFG_ACCESS_TIME_SCHEDULE_INFO> r("AccessTimeSchedule", 1, 0);
  r->pstuTimeList = list;
  r->nMaxTimeList = 100;
  const std::string day = R"(["1 01:00:00-02:00:00","1 03:00:00-04:00:00","1 05:00:00-06:00:00"])";
  EXPECT_TRUE(
      r.parse(Reply(R"({"TimeSchedule":)" + ListOf(8, day) + R"(,"TimeScheduleConsumptionTimes":[[1,2,3,4,5,6]]})")));
  EXPECT_EQ(Values(r.length, r->nRetTimeList, list[10].BeginHour, r->stuTime[6][2].EndHour, r->stuTimeEx[6][2].EndHour),
            "4664 80 1 6 6");
  EXPECT_EQ(Values(r->nConsumptionTimes[0][3], r->nConsumptionTimesEx[0][5]), "4 6");

  const struct {
    bool ex, list, timesEx;
    uint32_t days, sections, times;
  } forms[] = {{false, false, false, 7, 6, 8}, {true, true, true, 7, 6, 8}, {false, true, false, 8, 10, 8}};
  for (const auto& c : forms) {
    r->bUseTimeEx = c.ex;
    r->bUseTimeList = c.list;
    r->bUseConsumptionTimesEx = c.timesEx;
    const Json::Value text = Tree(r.pack());
    EXPECT_EQ(Values(text["TimeSchedule"].size(), text["TimeSchedule"][0].size(),
                     text["TimeScheduleConsumptionTimes"].size()),
              Values(c.days, c.sections, c.times));
  }

  r->bUseTimeList = false;
  r->stuTime[0][0].BeginHour = 9;  // change only stuTime, as callers do that don't use stuTimeEx
  EXPECT_STREQ(Tree(r.pack())["TimeSchedule"][0][0].asText(), "1 09:00:00-02:00:00");

  EXPECT_TRUE(r.parse(R"({"result":true})"));
  EXPECT_EQ(Values(r.length, r->nConsumptionTimes[0][3], r->nRetTimeList, r->stuTime[6][2].EndHour), "4664 0 0 0");
}

TEST(Schedules, StatusAndWorkMode) {
  EXPECT_EQ(Json::Write(Echo("AccessDoorStatus", R"({"DoorStatus":[[1,4294967295]]})")["DoorStatus"][0]),
            Line("[1,4294967295,0,0]"));
  Buffer<CFG_ACCESS_WORK_MODE_INFO> r("AccessWorkMode", 3);
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":"Clean"},{"Mode":"clean"}])")));
  EXPECT_EQ(Values(r.length, r[0].emMode, r[1].emMode), "8 2 0");
  r[2].emMode = 7;
  EXPECT_EQ(r.pack(), Line(R"([{"Mode":"Clean"},{"Mode":""},{"Mode":""}])"));
}
