#include "config/storage/record.h"

#include "config/check_command.h"

TEST(Record, Holidays) {
  Buffer<CFG_HOLIDAY_SCHEDULE_INFO> r("HolidaySchedule", 2);
  EXPECT_TRUE(r.parse(R"({"HolidaySchedule":[null,{"En":true,"MonthSchedule":[4294967295,2],
                        "TimeSectionGroup":["1 08:00:00-17:30:00"]},{}]})"));
  EXPECT_EQ(Values(r.length, r->nChannel, r[1].nChannel), "448 -1 -1");
  EXPECT_EQ(Values(r[1].nMonthSchedule[1], r[1].nMonthSchedule[2], r[1].stuTimeSection[0].EndMinute), "2 0 30");
  EXPECT_TRUE(r.parse(R"({"HolidaySchedule":"none"})"));
  EXPECT_EQ(r.length, 0);
  EXPECT_TRUE(r.parse(R"({"HolidaySchedule":{"Chn":2}})"));
  EXPECT_EQ(Values(r.length, r->nChannel), "224 1");

  Buffer<CFG_HOLIDAY_SCHEDULE_INFO> w("HolidaySchedule", 1, 0);
  w->bEnable = 2;
  const Json::Value written = Tree(w.pack())["HolidaySchedule"];
  EXPECT_TRUE(Has(written[0], R"({"Chn":1,"En":true,"MonthSchedule":[0,0,0,0,0,0,0,0,0,0,0,0]})"));
  w.size = 100;
  EXPECT_EQ(w.pack(), "null\n");
}

TEST(Record, Schedule) {
  Buffer<CFG_RECORD_INFO> r("Record", 3);
  const std::string day = R"(["3 08:00:00-18:00:00","8 1:2:3-4:5:6"])";
  EXPECT_TRUE(
      r.parse(Reply(ListOf(16, "{\"TimeSection\":" + ListOf(8, day) + R"(,"HolidayEnable":true,"Enable":true})"))));
  EXPECT_EQ(Values(r.length, r[2].nChannel, r[0].stuTimeSection[6][0].Enable, r[0].stuTimeSection[0][1].Enable,
                   r[0].stuHolidayTimeSection[0].Enable, r[0].stuHolidayTimeSection[1].Enable, r[0].bHolidayEnable),
            "8112 2 5 16 5 16 1");
  const Json::Value text = Tree(r.pack())[0];
  EXPECT_EQ(text["TimeSection"].size(), 8u);
  EXPECT_STREQ(text["TimeSection"][0][1].asText(), "8 01:02:03-04:05:06");
  EXPECT_STREQ(text["TimeSection"][7][0].asText(), "3 08:00:00-18:00:00");

  EXPECT_TRUE(r.parse(R"({"result":true,"channel":2,"params":{"table":{"Stream":1}}})"));
  EXPECT_EQ(Values(r.length, r->nChannel, r->nStream, r->nVersion, r->bHolidaySchedule), "2704 2 1 3 0");
  r->nStream = -1;
  r->bEnable.value = r->bSaveVideo.value = 2;
  EXPECT_TRUE(
      Has(Tree(r.pack())[0], R"({"Stream":"absent","Enable":false,"SaveVideo":true,"HolidayEnable":"absent"})"));

  Buffer<CFG_RECORD_MANAGER_CAPS_INFO> caps("recordManager.getCaps");
  EXPECT_TRUE(caps.parse(R"({"result":"TRUE","params":{"caps":{"MaxStreams":3}}})"));
  EXPECT_EQ(Values(caps.length, caps->nMaxStreams, caps->nMaxPreRecordTime), "28 3 0");
  EXPECT_FALSE(caps.parse(R"({"result":"false","params":{"caps":{}}})"));
}

TEST(Record, Mode) {
  Buffer<RecordModeConfig> r("RecordMode");
  r->dwSize = 12;
  EXPECT_TRUE(r.parse(Reply(R"({"Mode":1,"ModeExtra1":2,"ModeExtra2":3})")));
  EXPECT_EQ(Values(r.length, r->Mode, r->ModeExtra1, r->ModeExtra2), Values(12, 1, 2, 0x55555555));
}

TEST(Record, Emergency) {
  Buffer<CFG_EMERGENCY_RECORD_FOR_PULL_INFO> r("EmergencyRecordForPull");
  const std::string table = R"({"a":{"MaxTime":30},"b":{"Enable":true,"MaxTime":60}})";
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(Values(r->nCount, r->stuEntries[0].szName, r->stuEntries[1].bEnable), "2 a 1");
  EXPECT_EQ(r.pack(), Line(R"({"a":{"Enable":false,"MaxTime":30},"b":{"Enable":true,"MaxTime":60}})"));
  r->stuEntries[1].szName[0] = 0;
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_FALSE(r.parse(R"({"result":false})"));
}
