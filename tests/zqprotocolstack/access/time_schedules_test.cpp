#include "zqprotocolstack/access/time_schedules.h"

#include "zqprotocolstack/check_request.h"

TEST(AccessTimeSchedules, Batches) {
  NET_ACCESS_TIME_SCHEDULE_INFO schedule = {3, {{{1, 8, 0, 0, 18, 30, 5}}}, "n", {}};
  const std::string none = R"("0 00:00:00-00:00:00")", row = ListOf(6, none);
  CReqMultiInsertAccessTimeSchedule insert;
  insert.SetRequest({}, {0, {1}, &schedule});
  EXPECT_EQ(Call(insert), "AccessTimeSchedule.insertMulti " +
                              Line(R"({"TimeScheduleInfoList":[{"ID":3,"Name":"n","TimeSchedule":[
                                   ["1 08:00:00-18:30:05",)" +
                                   ListOf(5, none).substr(1) + "," + ListOf(7, row).substr(1) + "}]}"));
  int length = 0;
  insert.SetRequest({}, {});
  EXPECT_FALSE(insert.Serialize(&length));

  int32_t codes[2] = {};
  uint32_t ids[] = {4, 5};
  CReqMultiRemoveAccessTimeSchedule remove;
  remove.SetRequest({}, {0, {2}, ids}, {.nMaxRetNum = 2, .pFailCodes = codes});
  EXPECT_EQ(Call(remove), "AccessTimeSchedule.removeMulti " + Line(R"({"IDList":[4,5]})"));
  EXPECT_NE(remove.Deserialize(R"({"result":false,"error":{"code":5,"message":"m",
      "detail":{"FailCount":4,"FailCodes":[17,3]}}})",
                               0),
            0);
  const NET_OUT_TIME_SCHEDULE_WRITE& r = remove.m_stuOut;
  EXPECT_EQ(Values(r.nErrorCode, r.szMessage, r.nFailCount, r.nRetFailCodes, codes[0], codes[1]), "5 m 4 2 17 3");
}

TEST(AccessTimeSchedules, List) {
  NET_ACCESS_TIME_SCHEDULE_INFO schedule = {};
  schedule.stuTimeSchedule[1][0].Enable = 9;
  uint32_t id = 4;
  CReqListAccessTimeSchedule list;
  list.SetRequest({}, {0, {1}, &id}, {.nMaxNum = 1, .pstuTimeScheduleInfoList = &schedule});
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"TimeScheduleInfoList":[
      {"ID":3,"Name":"n","TimeSchedule":[["1 8:0:0-18:30:5","1 08:00-18:00"]]},{}]}})"));
  const TimeSection& r = schedule.stuTimeSchedule[0][0];
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, schedule.nID, schedule.szName, r.Enable, r.BeginHour, r.EndHour, r.EndMinute,
                   r.EndSecond),
            "1 3 n 1 8 18 30 5");

  EXPECT_EQ(Call<CReqStartFindAccessTimeSchedule>({0, R"({"ID":3})"}),
            "AccessTimeSchedule.startFind " + Line(R"({"Condition":"{\"ID\":3}"})"));
  CReqDoFindAccessTimeSchedule find;
  find.SetRequest({}, {{0, 20, 2}, 5}, {0, 1, &schedule, 0});
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Info":[{"ID":6},{"ID":7}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, schedule.nID), "1 6");
  EXPECT_NE(find.Deserialize(R"({"result":true})", 0), 0);
}
