#include "zqprotocolstack/access/password_locks.h"

#include "zqprotocolstack/check_request.h"

TEST(PasswordLocks, States) {
  CReqGetDynamicPasswordLockList list;
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"ErrorCode":7,"List":)" + ListOf(40, R"({"ID":"a"})") + "}}"));
  EXPECT_EQ(Values(list.m_stuOut.ErrorCode, list.m_stuOut.ListNum, list.m_stuOut.List[31].ID), "-1 32 a");
  CReqGetDynamicPasswordLockInfo info;
  info.SetRequest({}, {0, 1, {{"a", {}}}});
  EXPECT_EQ(Call(info), "DynamicPasswordLockManager.getInfo " + Line(R"({"IDList":[{"ID":"a"}]})"));
  EXPECT_TRUE(Accepts(info, R"({"result":true,"params":{"ErrorCode":0,"Info":[{"ID":"a","InitState":true,
                                "LockState":false,"OnlineState":2}]}})"));
  const NET_DYNAMIC_PASSWORD_LOCK_STATE& r = info.m_stuOut.Info[0];
  EXPECT_EQ(Values(info.m_stuOut.ErrorCode, info.m_stuOut.InfoNum, r.ID, r.InitState, r.LockState, r.OnlineState),
            "0 1 a 1 0 1");
}

TEST(PasswordLocks, Keys) {
  CReqGetDynamicLockRandomPublicKey random;
  random.SetRequest({}, {0, "a", "b"});
  EXPECT_EQ(Call(random),
            "DynamicPasswordLockManager.getRandomPublicKey " + Line(R"({"ID":"a","CenterPublicKey":"b"})"));
  EXPECT_TRUE(Accepts(random, R"({"result":true,"params":{"ErrorCode":4,"RandomPublicKey":"c"}})"));
  EXPECT_EQ(Values(random.m_stuOut.ErrorCode, random.m_stuOut.RandomPublicKey), "4 c");
  EXPECT_EQ(Call<CReqSetDynamicLockCommunicationKey>({0, "a", "b", "c", "d", "e"}),
            "DynamicPasswordLockManager.setCommuKey " +
                Line(R"({"ID":"a","CommuKey":"b","KeyVerify":"c","OldKeyVerify":"d","PrivateSigniture":"e"})"));
  EXPECT_EQ(
      Call<CReqSetDynamicLockOpenKey>({0, "a", "b", "c", "d"}),
      "DynamicPasswordLockManager.setOpenKey " + Line(R"({"ID":"a","OpenKey":"b","KeyVerify":"c","KeyVersion":"d"})"));
  EXPECT_EQ(Call<CReqSetDynamicLockTempUserID>({0, "a", "b"}),
            "DynamicPasswordLockManager.setTmpUserID " + Line(R"({"ID":"a","TmpUserID":"b"})"));
  CReqSetDynamicLockOpenCode code;
  code.SetRequest({}, {0, "a", "b"});
  EXPECT_EQ(Call(code), "DynamicPasswordLockManager.setOpenCode " + Line(R"({"ID":"a","OpenCode":"b"})"));
  EXPECT_TRUE(Accepts(code, R"({"result":true,"params":{}})"));
  EXPECT_EQ(code.m_stuOut.ErrorCode, -1);
}
