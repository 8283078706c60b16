#include "config/access/intercom.h"

#include "config/access/display.h"
#include "config/access/phone.h"
#include "config/access/stations.h"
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
}

TEST(Intercom, DevList) {
  CFG_DEV_LIST_DEVICE_INFO devices[10] = {};
  Buffer<CFG_DEV_LIST_INFO> r("DevList", 1, 0);
  EXPECT_FALSE(r.parse(Reply("[]")));  // nowhere to put them
  r->pstuDevs = devices;
  r->nMaxDevNum = 10;
  EXPECT_TRUE(r.parse(Reply(ListOf(12, R"({"DevName":"Gate","Port":5060})"))));
  EXPECT_EQ(Values(r.length, r->nRetDevNum, devices[9].nPort), "16 12 5060");
  EXPECT_EQ(Tree(r.pack()).size(), 10u);
  EXPECT_TRUE(r.parse(Reply(R"({"Port":1})")));
  EXPECT_EQ(Values(r->nRetDevNum, devices[0].nPort), "1 1");
}

TEST(Intercom, VideoTalkPhone) {
  Buffer<CFG_VIDEO_TALK_PHONE_GENERAL_INFO> general("VideoTalkPhoneGeneral", 1, 0);
  EXPECT_TRUE(
      general.parse(Reply(R"({"DisableRingStartTime":"2024-03-05 07:08:09","TimeLimit":[{"MaxRingingTime":3}]})")));
  general->stuDisableRingEndTime.dwSize = 0;
  EXPECT_TRUE(Has(Tree(general.pack()), R"({"DisableRingStartTime":"2024-03-05 07:08:09","DisableRingEndTime":null,
      "TimeLimit":[{"MaxRingingTime":3,"MaxConnectingTime":0,"MaxLeaveWordTime":0},
                   {"MaxRingingTime":0,"MaxConnectingTime":0,"MaxLeaveWordTime":0},
                   {"MaxRingingTime":0,"MaxConnectingTime":0,"MaxLeaveWordTime":0}]})"));

  Buffer<CFG_VIDEO_TALK_PHONE_BASIC_INFO> basic("VideoTalkPhoneBasic");
  EXPECT_TRUE(basic.parse(Reply(R"({"EachCallEnable ":false,"EachCallEnable":true,"NoAnswerTransferPlatformEnable":true,
      "AlarmOutputEnable":true,"AutoAnswer":{"Enable":true}})")));
  EXPECT_EQ(Values(basic->bEachCallEnable, basic->bNoAnswerTransferPlatformEnable, basic->bAlarmOutputEnable,
                   basic->stuAutoAnswer.bEnable),
            "0 1 0 1");
  EXPECT_TRUE(
      Has(Tree(basic.pack()), R"({"AlarmOutputEnable ":false,"EachCallEnable":false,"AutoAnswer":{"Enable":true}})"));
}

TEST(Intercom, Display) {
  Buffer<CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO> r("AccessControlTextDisplay", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"OpenDoorTipType":0})")));
  EXPECT_EQ(Values(r.length, r->emOpenDoorTipType), "1088 1");
  EXPECT_EQ(r.pack(), Line(R"({"OpenDoorTipType":0,"OpenFailed":"","OpenSucceed":""})"));

  Buffer<CFG_SMART_HOME_SCENE_LIST_INFO> scenes("SmartHomeSceneList", 2);
  EXPECT_TRUE(scenes.parse(Reply(ListOf(3, R"({"Name":"Night","SceneID":"4"})"))));
  EXPECT_EQ(scenes.length, 328);
  EXPECT_EQ(scenes.pack(), Line(ListOf(2, R"({"Name":"Night","SceneID":"4"})")));

  Buffer<CFG_ACCESS_OEM_SETTINGS_INFO> oem("AccessOEMSettings");
  EXPECT_TRUE(
      oem.parse(Reply(R"({"OEMData":{"zoneno":"12345678","eGuardArea":"16","eGuardType":"3","goldService":-1}})")));
  EXPECT_EQ(Values(oem->stuOEMData.szZoneNo, oem->stuOEMData.emGuardArea, oem->stuOEMData.emGuardType), "12345 16 0");
  EXPECT_TRUE(Has(Tree(oem.pack())["OEMData"], R"({"goldService":"absent","eGuardArea":"16"})"));
}

TEST(Intercom, Stations) {
  Buffer<VTOInfo> r("VTOInfo");
  EXPECT_TRUE(r.parse(Reply(R"({"B":{"Type":"Vto","Username":"admin"},"A":null})")));
  EXPECT_EQ(Values(r.length, r->EntryNum.value, r->Entries[0].Name, r->Entries[1].Name, r->Entries[1].Type),
            "113668 2  B 1");
  std::strcpy(r->Entries[1].ShortUsername, "old");
  r->Entries[1].HasLongNames = false;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"B":{"Type":"Vto","Username":"old"}})"));
}
