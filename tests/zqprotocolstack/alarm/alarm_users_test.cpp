#include "zqprotocolstack/alarm/alarm_users.h"

#include "zqprotocolstack/check_request.h"

TEST(AlarmUsers, Users) {
  const std::string user = R"({"Id":"i","Status":"Activated","Name":"n","Password":"p","Group":"Operator",
      "Reserved":true,"UserType":"Key","Interval":2,"AccessAllowTime":["2024-01-02 03:04:05","2025-01-02 03:04:06"],
      "Memo":"m","OneClickArming":{"Enable":true,"Function":3,"TriggerOption":"Bistable","ArmProfile":"Sleeping",
      "ArmMode":"t"},"AuthorityList":["Upgrade"],"SubSystems":[4],"Zones":[5,6],"DuressPassword":"d",
      "Card":["a","b"]})";
  const auto added = std::make_unique<NET_ALARM_USER>();
  NET_ALARM_USER_CREDENTIALS credentials = {};
  added->stuUserInfo.pstuCredentials = &credentials;
  CGetAlarmUserInfo get;
  get.SetRequest({}, {0, "u"}, {added.get()});
  EXPECT_EQ(Call(get), "AlarmUserManager.getUserInfo " + Line(R"({"UserId":"u"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"UserInfo":)" + user + "}}"));
  EXPECT_EQ(Values(credentials.szDuressPassword, credentials.nCardNum, added->stuUserInfo.nZone[1]), "d 2 6");

  CReqAddAlarmUser add;
  int length = 0;
  EXPECT_FALSE(add.Serialize(&length));
  add.SetRequest({}, {added.get()});
  EXPECT_TRUE(Has(Tree(Sent(add)), R"({"method":"AlarmUserManager.addUser","params":{"UserInfo":)" + user + "}}"));
  added->stuUserInfo.pstuCredentials = nullptr;
  added->stuUserInfo.nAuthorityNum = 0;
  added->stuUserInfo.emStatus = 4;
  EXPECT_TRUE(
      Has(Tree(Sent(add)), R"({"params":{"UserInfo":{"Status":"absent","AuthorityList":"absent","Card":"absent"}}})"));

  const auto list = std::make_unique<NET_ALARM_USER_LIST>();
  CGetAlarmUserInfoAll all;
  all.SetRequest({}, {}, {list.get()});
  EXPECT_EQ(Call(all), "AlarmUserManager.getUserInfoAll null\n");
  EXPECT_EQ(
      all.Deserialize((R"({"result":true,"params":{"UserInfos":)" + ListOf(600, R"({"Id":"x"})") + "}}").c_str(), 0),
      0);
  EXPECT_EQ(Values(list->nUserNum, list->stuUser[511].szId), "512 x");
}

TEST(AlarmUsers, Requests) {
  EXPECT_EQ(Call<ReqGetAlarmUserInfoByCondition>({0, 2, 0}),
            "AlarmUserManager.getUserInfoByCondition " + Line(R"({"Condition":{"UserType":"ICCard","Status":""}})"));
  EXPECT_EQ(Call<CReqModifyAlarmUserPassword>({0, "u", "o", "n"}),
            "AlarmUserManager.modifyPassword " + Line(R"({"UserId":"u","OldPassword":"o","NewPassword":"n"})"));

  int32_t message[2] = {7, 8}, answer[4] = {};
  NET_OUT_TRANSMIT_CMD out = {0, 0, 0, 0, 4, answer};
  CReqTransmitCmd command;
  command.SetRequest({}, {0, 1, 2, {1}, {2}, nullptr}, {&out});
  int length = 0;
  EXPECT_FALSE(command.Serialize(&length));
  command.m_stuIn.pMessage = message;
  EXPECT_EQ(Call(command), "RPCTest.TransmitCmd " + Line(R"({"channel":1,"hannel":2,"reply":true,"message":[7,8]})"));
  EXPECT_TRUE(Accepts(command, R"({"result":true,"params":{"channel":3,"hannel":4,"message":[1,2,3,4,5]}})"));
  EXPECT_EQ(Values(out.channel, out.hannel, out.nRetMessageNum, answer[3]), "3 4 4 4");

  CReqManualTest test;
  test.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(test), "SIA.manualTest " + Line(R"({"Info":{"TestID":1,"Channel":2}})"));
  EXPECT_TRUE(Accepts(test, R"({"result":true,"params":{"Info":{"TestResult":3}}})"));
  EXPECT_EQ(test.m_stuOut.nTestResult, 3);
}
