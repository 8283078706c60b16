#include "config/access/groups.h"

#include "config/check_command.h"

TEST(DoorGroups, OpenDoorGroup) {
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
  r->nRetGroupEx.value = 100;  // more than the capacity
  EXPECT_EQ(Tree(r.pack())["Group"].size(), 8u);
  r.size = 100;
  EXPECT_EQ(r.pack(), "null\n");
}

TEST(DoorGroups, OpenDoorRoute) {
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
  EXPECT_EQ(Tree(r.pack()).size(), 1u);  // an array with one element
  r->bClearAll = true;
  EXPECT_EQ(r.pack(), Line("[]"));
  EXPECT_FALSE(r.parse(R"({"result":true,"params":{}})"));
}
