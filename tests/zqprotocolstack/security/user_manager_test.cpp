#include "zqprotocolstack/security/user_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(UserManager, ActiveUsers) {
  CUserManagerAttachActiveUserState attach;
  attach.SetRequestInfo({5, 3, 0});
  EXPECT_EQ(Call(attach), "userManager.attachActiveUserState " + Line(R"({"proc":6})"));
  EXPECT_EQ(Call<CUserManagerDetachActiveUserState>({attach.GetProc()}),
            "userManager.detachActiveUserState " + Line(R"({"proc":6})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyActiveUserStateChange","params":{"ChangeType":"KickOut","Id":1,
      "Name":"n","Group":"g","ClientType":"t","ClientAddress":"a","LoginTime":"l","TimeSinceLogin":2,"ClientMac":"m",
      "LinkType":"others","Memo":"o"}})"));
  const NET_ACTIVE_USER_STATE_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.dwSize, r.ChangeType, r.Id, r.Name, r.Group, r.ClientType, r.ClientAddress, r.LoginTime,
                   r.TimeSinceLogin, r.ClientMac, r.LinkType, r.Memo),
            "628 3 1 n g t a l 2 m 5 o");
}

TEST(UserManager, Tokens) {
  CReqGetTemporaryToken token;
  token.SetRequest({}, {.KeepAliveTime = 60, .Channel = 4});
  EXPECT_EQ(Call(token), "userManager.getTemporaryToken " + Line(R"({"clientIP":"","keepAliveTime":60})"));
  EXPECT_TRUE(Accepts(token, R"({"result":true,"params":{"TempUserInfo":{"Username":"u","Token":"t"}}})"));
  EXPECT_EQ(Values(token.m_stuOut.UserName, token.m_stuOut.Token), "u t");
  CReqGetRemoteTemporaryToken remote;
  remote.SetRequest({}, {{.KeepAliveTime = 60, .Channel = 4}});
  EXPECT_EQ(Call(remote), "RemoteUserManager.getTemporaryToken " + Line(R"({"KeepAliveTime":60,"Channel":4})"));
  EXPECT_TRUE(Accepts(remote, R"({"result":true,"params":{"TempUserInfo":{"UserName":"u","Token":"t"}}})"));
  EXPECT_EQ(Values(remote.m_stuOut.UserName, remote.m_stuOut.Token), "u t");
}

TEST(UserManager, Users) {
  CUserManagerGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SupportTokenLoginType":true}}})"));
  EXPECT_TRUE(caps.m_stuOut.SupportTokenLoginType);
  CUserManagerGetPwdValidPeriod period;
  period.SetRequest({}, {0, {}, "n"});
  EXPECT_EQ(Call(period), "userManager.getPwdValidPeriod " + Line(R"({"name":"n"})"));
  EXPECT_TRUE(Accepts(period, R"({"result":true,"params":{"RemainDays":-1,"TotalDays":90}})"));
  EXPECT_EQ(Values(period.m_stuOut.RemainDays, period.m_stuOut.TotalDays), "-1 90");

  NET_USER_INFO_ENTRY users[3] = {};
  CUserManagerGetUserInfoAll all;
  all.SetRequest({}, {}, {.nMaxNum = 2, .pstuUsers = users});
  EXPECT_TRUE(Accepts(all, R"({"result":true,"params":{"users":)" + ListOf(3, R"({"Id":1,"Name":"n","Password":"p",
      "Type":"t","Memo":"m","Group":"g","AuthorityList":["AuthShutdown","Other"],"Reserved":true,"Sharable":true,
      "Level":2,"MaxMonitorChannels":3,"Anonymous":true})") +
                               "}}"));
  const NET_USER_INFO_ENTRY& r = users[1];
  EXPECT_EQ(Values(all.m_stuOut.nRetNum, r.Id, r.Name, r.Password, r.Type, r.Memo, r.Group, r.AuthorityListNum,
                   r.AuthorityList[0], r.AuthorityList[1], r.Reserved, r.Sharable, r.Level, r.MaxMonitorChannels,
                   r.Anonymous, users[2].Id),
            "2 1 n p t m g 2 15 0 1 1 2 3 1 0");
  EXPECT_EQ(Call<CUserManagerDeleteUser>({0, "n"}), "userManager.deleteUser " + Line(R"({"name":"n"})"));
}

TEST(UserManager, Groups) {
  const auto group = std::make_unique<CUserManagerGetGroupInfo>();
  group->SetRequest({}, {0, "n"});
  EXPECT_EQ(Call(*group), "userManager.getGroupInfo " + Line(R"({"name":"n"})"));
  EXPECT_TRUE(
      Accepts(*group, R"({"result":true,"params":{"group":{"Id":1,"Name":"n","Memo":"m","AuthorityList":["a","b"],
      "AuthorityDetail":{"Bypass":[4],"AccessControl":[5,6,7]},"Mail":"x","Alias":"y"}}})"));
  const NET_OUT_GET_GROUP_INFO& r = group->m_stuOut;
  EXPECT_EQ(Values(r.Id, r.Name, r.Memo, r.AuthorityListNum, r.AuthorityList[1], r.BypassNum, r.Bypass[0],
                   r.AccessControlNum, r.AccessControl[2], r.Mail, r.Alias),
            "1 n m 2 b 1 4 3 7 x y");
  Json::Value user;
  Write(user, ModifyUserParams{0, "n", "new", "g", 30, {}, "own"});
  EXPECT_EQ(Json::Write(user), Line(R"({"name":"n","user":{"Name":"new","Group":"g","PwdValidPeriod":30}})"));
  Write(user, ModifyUserParams{0, "n", "new", "g", 30, {1}, "own"});
  EXPECT_TRUE(Has(user, R"({"user":{"Group":"own"}})"));
}
