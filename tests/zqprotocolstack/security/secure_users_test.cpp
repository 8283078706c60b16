#include "zqprotocolstack/security/secure_users.h"

#include "zqprotocolstack/security/check_cipher.h"

TEST(SecureUsers, Add) {
  CReqSecurityAddUserPlain add;
  int length = 0;
  EXPECT_FALSE(add.Serialize(&length));
  SecureUserRecord user = {0,
                           {5, "name", "secret", "type", "memo", "group", {3}, {1, 15, 16}, {1}, {0}, 7, 8, {2}, {}}};
  add.Init({3, 8, 0}, user, N, "10001", 2, 0, SessionKey, "");
  const Json::Value sent = Tree(Sent(add));
  EXPECT_EQ(sent["params"]["salt"].asString(), add.GetSalt());
  EXPECT_EQ(Deciphered(sent["params"]), Line(R"({"user":{"Id":5,"Name":"name","Password":"secret","Type":"type",
      "Memo":"memo","Group":"group","AuthorityList":["AuthUserMag","AuthShutdown",""],"Reserved":true,"Sharable":false,
      "Level":7,"MaxMonitorChannels":8,"Anonymous":true}})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true})"));
  EXPECT_EQ(add.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
}

TEST(SecureUsers, ModifyPassword) {
  CReqSecurityModifyPasswordPlain modify;
  modify.Init({3, 8, 0}, {0, "name", "new", "old"}, N, "10001", 2, 0, SessionKey, "salt");
  EXPECT_EQ(Deciphered(Tree(Sent(modify))["params"]), Line(R"({"name":"name","pwd":"new","pwdOld":"old"})"));
  const ModifyPasswordResult& r = modify.m_stuOut;
  EXPECT_TRUE(Accepts(modify, R"({"result":true,"error":{"message":"m"}})"));
  EXPECT_EQ(modify.Deserialize(R"({"result":false,"error":{"code":268632064,"message":"m",
                                   "detail":{"remainModifyTimes":3,"remainLockSeconds":300}}})",
                               0),
            int(0x8000043e));
  EXPECT_EQ(Values(r.ErrorCode, r.message, r.remainModifyTimes, r.remainLockSeconds), Values(0x8000043e, "m", 3, 300));
}
