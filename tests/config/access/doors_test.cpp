#include "config/access/door.h"
#include "config/access/general.h"
#include "config/access/groups.h"
#include "config/access/schedules.h"
#include "config/check_command.h"

TEST(Doors, GeneralSettingsThatWereNotSent) {
  Buffer<CFG_ACCESS_CONTROL_GENERAL_INFO> r("AccessControlGeneral");
  r->pstuABLockInfoEx = nullptr;
  EXPECT_TRUE(
      r.parse(Reply(R"({"PublicFloor":[300],"UnlockRecordType":["Face","Iris"],"AccessControlASG":{"PassMode":9},
                                "AccessProtocol":"local","AccessProperty":"BiDirect"})")));
  EXPECT_EQ(Values(r.length, r->nRemoteAuthTimeOut, r->emSensorType, r->nMethod, bool(r->bHasABLock)),
            "25024 5 -1 -1 0");
  EXPECT_EQ(Values(r->emAccessProperty, r->nPublicFloorCount, r->byPublicFloor[0], r->stuAccessControlASG.emPassMode),
            "1 1 44 -1");
  EXPECT_EQ(Values(r->emAccessProtocol, r->emUnlockRecordType[0], r->emUnlockRecordType[1], r->szICKey[0][0]),
            "0 8 0 85");
  EXPECT_EQ(Values(r->bDuressEnable.value, r->szDuressPassword), "1431655765 ");  // what is secret doesn't stay
}

TEST(Doors, GeneralSettingsAreWrittenAsTheyStand) {
  Buffer<CFG_ACCESS_CONTROL_GENERAL_INFO> r("AccessControlGeneral", 1, 0);
  r->bCustomPasswordEnable = r->bHasABLock = true;
  r->stuABLock = {.bEnable = {1}, .nDoorGroupCount = 2, .stuDoorGroups = {{2, {1, 2}}, {1, {3}}}};
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(
      Has(text, R"({"ABLock":{"Doors":[[1,2],[3]],"Enable":true},"UnlockRecordType":null,"ICKey":{"Enable":false,
                            "Value":null},"CommonPassword":"absent","PublicFloor":"absent","AccessVoice":"absent"})"));
  r->bABLockInfoEx = true;  // but there is none
  EXPECT_EQ(r.pack(), "failed");

  CFG_AB_LOCK_INFO_EX more = {};
  r->pstuABLockInfoEx = &more;
  EXPECT_TRUE(r.parse(Reply(R"({"ABLock":{"Enable":true,"Doors":[[1,2,3,4,5,6,7,8,9]]}})")));
  EXPECT_EQ(Values(r->stuABLock.stuDoorGroups[0].nDoorCount, more.stuDoorGroups[0].nDoorCount), "8 9");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"ABLock":{"Doors":[[1,2,3,4,5,6,7,8,9]],"Enable":true}})"));
}

TEST(Doors, AccessControl) {
  Buffer<CFG_ACCESS_CONTROL_INFO> r("AccessControl", 2);
  const std::string door = R"({"State":"normal","Mode":"saferoom","Method":0,"ProtocolType":4,"Enable":1,
      "FirstEnter":{"Status":"keepopen","Enable":true},"RemoteDetail":{"TimeOutDoorStatus":"OPEN"},
      "TimeSchedule":[[{"TimeSection":"08:00:00-18:30:00","Method":5}]]})";
  EXPECT_TRUE(r.parse(Reply(ListOf(3, door))));
  EXPECT_EQ(Values(r.length, r->emState, r->emMode, r->emMethod, r->emProtocolType, r->bEnable.value),
            "7344 5 1 1 -1 1431655765");
  EXPECT_EQ(Values(r->emFirstEnterStatus, r->emRemoteDetailTimeOutDoorStatus), "1431655765 1");
  const CFG_DOOR_TIME_SECTION_INFO& section = r->stuTimeSchedule[0][0];
  EXPECT_EQ(Values(section.nBeginHour, section.nEndHour, section.nEndMinute, section.emMethod), "8 18 30 6");

  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[1], R"({"State":"","Mode":"SafeRoom","Method":0,"ProtocolType":"absent"})"));
  EXPECT_EQ(text[0]["TimeSchedule"].size(), 7u);
}

TEST(Doors, AccessTimeSchedule) {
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
    r->bUseTimeEx = c.ex, r->bUseTimeList = c.list, r->bUseConsumptionTimesEx = c.timesEx;
    const Json::Value text = Tree(r.pack());
    EXPECT_EQ(Values(text["TimeSchedule"].size(), text["TimeSchedule"][0].size(),
                     text["TimeScheduleConsumptionTimes"].size()),
              Values(c.days, c.sections, c.times));
  }

  r->bUseTimeList = false;
  r->stuTime[0][0].BeginHour = 9;  // by a caller who knows no more than four sections
  EXPECT_STREQ(Tree(r.pack())["TimeSchedule"][0][0].asText(), "1 09:00:00-02:00:00");

  EXPECT_TRUE(r.parse(R"({"result":true})"));
  EXPECT_EQ(Values(r.length, r->nConsumptionTimes[0][3], r->nRetTimeList, r->stuTime[6][2].EndHour), "4664 0 0 0");
}

TEST(Doors, StatusAndWorkMode) {
  EXPECT_EQ(Json::Write(Echo("AccessDoorStatus", R"({"DoorStatus":[[1,4294967295]]})")["DoorStatus"][0]),
            Line("[1,4294967295,0,0]"));
  Buffer<CFG_ACCESS_WORK_MODE_INFO> r("AccessWorkMode", 3);
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":"Clean"},{"Mode":"clean"}])")));
  EXPECT_EQ(Values(r.length, r[0].emMode, r[1].emMode), "8 2 0");
  r[2].emMode = 7;
  EXPECT_EQ(r.pack(), Line(R"([{"Mode":"Clean"},{"Mode":""},{"Mode":""}])"));
}

TEST(Doors, OpenDoorGroup) {
  Buffer<CFG_OPEN_DOOR_GROUP_INFO> r("OpenDoorGroup", 1, 0);
  std::vector<CFG_OPEN_DOOR_GROUP_ENTRY_INFO> all(8);
  std::vector<CFG_OPEN_DOOR_DETAIL_INFO> users(100);
  all[5].bUseDetailEx = 1;
  all[5].nMaxDetailEx = 100;
  all[5].pstuDetailEx = users.data();
  r->pstuGroupEx = all.data();
  r->nMaxGroupEx = 8;
  const std::string user = R"({"UserID":"7","Method":"C|P|F","MethodEx":["Card","card"],"CombineMethod":0})";
  const std::string group = R"({"Count":2,"Detail":)" + ListOf(70, user) + "}";
  EXPECT_TRUE(r.parse(Reply(R"({"Group":)" + ListOf(6, group) + "}")));
  EXPECT_EQ(Values(r.length, r->nGroupNum.value, r->nRetGroupEx.value, r->stuGroup[3].nDetailNum.value,
                   all[5].nDetailNum.value),
            "278648 4 6 64 70");
  EXPECT_EQ(Values(users[69].emMethod, users[69].nMethodExNum, users[69].emMethodEx[0], users[69].emCombineMethod),
            "4 2 1 1");

  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(Values(text["Group"].size(), text["Group"][5]["Detail"].size()), "6 70");
  EXPECT_TRUE(Has(text["Group"][5]["Detail"][69], R"({"Method":"C|P|F","MethodEx":["Card",""],"CombineMethod":0})"));
  r->nRetGroupEx.value = 100;  // more than there is room for
  EXPECT_EQ(Tree(r.pack())["Group"].size(), 8u);
  r.size = 100;
  EXPECT_EQ(r.pack(), "null\n");
}

TEST(Doors, OpenDoorRoute) {
  Buffer<CFG_OPEN_DOOR_ROUTE_INFO> r("OpenDoorRoute", 1, 0);
  EXPECT_TRUE(r.parse(
      Reply(R"([{"DoorList":[{"Doors":[{"ReaderID":"1"},{}],"ResetTime":5}],"TimeSections":"3","ResetTime":30}])")));
  EXPECT_EQ(Values(r.length, r->stuDoorList[0].nDoorNum.value, r->nTimeSections, r->nResetTime), "5260 2 0 30");
  r->bOmitHolidayScheduleID = true;
  EXPECT_EQ(
      r.pack(),
      Line(
          R"({"DoorList":[{"Doors":[{"ReaderID":"1"},{"ReaderID":""}],"ResetTime":5}],"ResetTime":30,"TimeSections":0})"));
  r.size += 1;
  EXPECT_EQ(Tree(r.pack()).size(), 1u);  // a list
  r->bClearAll = true;
  EXPECT_EQ(r.pack(), Line("[]"));
  EXPECT_FALSE(r.parse(R"({"result":true,"params":{}})"));
}
