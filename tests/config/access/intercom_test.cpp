#include "config/access/intercom.h"

#include "config/check_command.h"

TEST(Intercom, Building) {
  Buffer<CFG_BUILDING_INFO> r("Building");
  EXPECT_TRUE(r.parse(Reply(R"({"SystemType":3})")));
  EXPECT_EQ(Values(r->emSystemType, r->bEnableSection.value, r->bCreateRoom.value), "0 0 1431655765");
  EXPECT_FALSE(Tree(r.pack()).isMember("SystemType"));

  Buffer<CFG_BUILDING_EXTERNAL_INFO> more("BuildingExternal");
  EXPECT_TRUE(more.parse(Reply(R"({"FloorCount":"12","RoomCount":"4b","TotalBuildingNumber":12,"BeginNumber":)" +
                               ListOf(130, R"("12345678901234567890")") + "}")));
  EXPECT_EQ(Values(more->nFloorCount, more->nRoomCount, more->nTotalBuildingNumber, more->nBeginNumberNum.value,
                   more->szBeginNumber[127]),
            "12 4 12 128 123456789012345");
  EXPECT_TRUE(Has(Tree(more.pack()), R"({"FloorCount":"12","RoomCount":"4"})"));
}

TEST(Intercom, VTNoAnswerForward) {
  Buffer<CFG_VT_NO_ANSWER_FORWARD_INFO> r("VTNoAnswerForward");
  const std::string group = R"({"RoomNumber":"101","ForwardNumbers":)" + ListOf(10, R"("5")") + "}";
  EXPECT_TRUE(r.parse(Reply(R"({"Groups":)" + ListOf(40, group) + "}")));
  EXPECT_EQ(Values(r->nGroupsNum.value, r->stuGroups[31].nForwardNumbersNum.value), "40 10");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(Values(text["Groups"].size(), text["Groups"][0]["ForwardNumbers"].size()), "32 10");
}

TEST(Intercom, DialRuleAndCalledTime) {
  Buffer<CFG_DIAL_RULE_INFO> r("DialRule", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"Seperator":"#*"})")));
  EXPECT_EQ(r->cSeperator, '#');
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Seperator":"#","UnitModeEnable":false})"));

  Buffer<CFG_VTS_CALL_INFO> called("VTSCallInfo", 1, 0);
  EXPECT_TRUE(called.parse(Reply(R"({"CalledEnable":"1 08:00:00-18:00:00"})")));
  EXPECT_EQ(called.pack(), Line(R"({"CalledEnable":"1 08:00:00-18:00:00"})"));
  called.size = 27;
  EXPECT_EQ(called.pack(), "failed");
}

TEST(Intercom, ShortcutCall) {
  CFG_SHORTCUT_CALL_ITEM_INFO calls[3] = {};
  Buffer<CFG_SHORTCUT_CALL_INFO> r("ShortcutCall", 1, 0);
  r->pstuShortcutCalls = calls;
  r->nMaxCount = 3;
  EXPECT_TRUE(r.parse(Reply(ListOf(5, R"({"CallNumber":"8001","PositionType":"Hospital"})"))));
  EXPECT_EQ(Values(r->nRetCount, calls[2].szCallNumber, calls[2].emPositionType), "3 8001 3");
  EXPECT_EQ(r.pack(), Line(ListOf(3, R"({"CallNumber":"8001","PositionType":"Hospital"})")));
  r->nRetCount = 4;
  EXPECT_EQ(r.pack(), "null\n");
  r->nRetCount = 0;
  EXPECT_EQ(r.pack(), Line("[]"));
  r->nMaxCount = 0;  // an array without elements is written as null, not as []
  EXPECT_EQ(r.pack(), "null\n");
}
