#include "zqprotocolstack/security/platform_users.h"

#include "zqprotocolstack/check_request.h"

TEST(PlatformUsers, Sync) {
  const auto names = std::make_unique<CReqSyncAllUserName>();
  EXPECT_EQ(Call(*names), "PlatformUserManager.syncAllUserName null\n");
  names->m_stuIn.UserListNum = -1;
  EXPECT_EQ(Tree(Sent(*names))["params"]["UserList"].size(), 1024u);

  const auto groups = std::make_unique<CReqSyncGroups>();
  groups->m_stuIn.Strategy = 1;
  groups->m_stuIn.GroupInfosNum = 1;
  NET_PLATFORM_GROUP_INFO& group = groups->m_stuIn.GroupInfos[0];
  std::strcpy(group.Name, "n");
  std::strcpy(group.AuthorityList[0], "a");
  group.AuthorityListNum = 1;
  EXPECT_EQ(Call(*groups), "PlatformUserManager.syncGroups " + Line(R"({"Strategy":1,"GroupInfos":[{"Name":"n",
      "Memo":"","Alias":"","AuthorityList":["a"]}]})"));

  std::vector<NET_PLATFORM_USER_INFO> users(1);
  users[0] = {.PwdScore = 1,
              .Sharable = {1},
              .Anonymous = {2},
              .ModifiedTime = {2024, 1, 2, 3, 4, 5, 6, 0, 0},
              .CreatorMail = "m",
              .Name = "n",
              .Password = "p",
              .Memo = "short",
              .HasLongMemo = {1},
              .LongMemo = "long"};
  EXPECT_EQ(Call<CReqSyncUsers>({0, 2, users.data(), 1}),
            "PlatformUserManager.syncUsers " + Line(R"({"Strategy":2,"UserInfos":[{"Name":"n",
      "Memo":"long","Password":"p","Group":"","WorkGroup":"","Alias":"","Reserved":false,"Sharable":true,
      "Anonymous":false,"PwdScore":1,"ModifiedTime":"2024-01-02 03:04:05.6",
      "PasswordModifiedTime":"0000-00-00 00:00:00.0","CreatorInfo":{"CellPhone":"","Mail":"m","UserName":""}}]})"));
  EXPECT_EQ(Call<CReqSyncUsers>({0, 2, nullptr, 1}), "PlatformUserManager.syncUsers " + Line(R"({"Strategy":2})"));

  NET_PLATFORM_LOGIN_RESTRICTION_INFO restriction = {"u", {5}, {}};
  EXPECT_EQ(Call<CSyncUsersLoginRestriction>({0, {1}, &restriction}),
            "PlatformUserManager.syncUsersLoginRestriction " +
                Line(R"({"LoginRestriction":[{"UserName":"u","ForeverRestriction":true}]})"));
  EXPECT_EQ(Call<CSyncUsersLoginRestriction>({0, {-1}, &restriction}),
            "PlatformUserManager.syncUsersLoginRestriction " + Line(R"({"LoginRestriction":null})"));
}

TEST(PlatformUsers, Refusals) {
  CDeletePlatfromGroups groups;
  EXPECT_EQ(Call(groups), "PlatformUserManager.deleteGroups " + Line(R"({"GroupList":null})"));
  EXPECT_FALSE(Accepts(groups, R"({"result":false,"error":{"code":5,"message":"m","detail":{"FailCount":3,
      "FailCodes":)" + ListOf(70, "6") +
                                   "}}}"));
  EXPECT_EQ(groups.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_NE(groups.Deserialize(R"({"error":{"code":7}})", 0), 0);
  const PlatformDeleteFailure<64>& r = groups.m_stuOut;
  EXPECT_EQ(Values(r.code, r.message, r.FailCount, r.FailCodesNum, r.FailCodes[63]), "5 m 3 64 6");
}
