#include "config/device/clients.h"

#include "config/check_command.h"

TEST(Clients, AccessFilter) {
  Buffer<CFG_ACCESS_FILTER_INFO> r("AccessFilter", 1, 0);
  r->dwSize = sizeof(CFG_ACCESS_FILTER_INFO);
  EXPECT_TRUE(
      r.parse(Reply("{\"Type\":\"TrustList\",\"TrustEnable\":[true],\"TrustList\":" + ListOf(1500, "\"a\"") + "}")));
  EXPECT_EQ(Values(r->emType, r->nTrustListNum, r->szTrustList[1023], r->bTrustEnable[0], r->bTrustEnable[1]),
            "1 1024 a 1 0");
  r->emType = 2;
  r->nTrustListNum = 1;
  EXPECT_EQ(r.pack(),
            Line(R"({"BannedList":[],"Enable":false,"TrustEnable":[true],"TrustList":["a"],"Type":"TrustList"})"));
}

TEST(Clients, SwitchesThatAnOlderCallerDoesNotKnow) {
  Buffer<CFG_ACCESS_FILTER_INFO> r("AccessFilter", 1, 0);
  r->dwSize = offsetof(CFG_ACCESS_FILTER_INFO, bTrustEnable);
  EXPECT_TRUE(r.parse(Reply(R"({"BannedList":["a"],"BannedEnable":[true]})")));
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"BannedList":["a"],"BannedEnable":"absent"})"));
}

TEST(Clients, CustomData) {
  Buffer<CFG_CLIENT_CUSTOM_DATA_INFO> r("ClientCustomData", 1, 0);
  char data[4];
  r->pData = data;
  r->nDataLen = sizeof data;
  EXPECT_TRUE(r.parse(Reply(R"({"Data":"abcdef","Binary":[1,2]})")));
  EXPECT_EQ(Values(data, r->bBinary, r->nBinaryNum), "abc 1 2");
  EXPECT_EQ(r.pack(), Line(R"({"Binary":[1,2],"Data":"abc","Description":""})"));
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, data, data[2], r->bBinary), "800  0 0");
}

TEST(Clients, KeepAlive) {
  Buffer<CFG_DEVICE_KEEP_ALIVE_INFO> alive("DeviceKeepAlive", 1, 0);
  EXPECT_TRUE(alive.parse(Reply(R"({"Interval":9})")));
  EXPECT_EQ(alive.pack(), "failed");
  alive->nInterval = 10;
  EXPECT_TRUE(Has(Tree(alive.pack()), R"({"Interval":10})"));
}

TEST(Clients, LoggedIn) {
  Buffer<CFG_ACTIVE_USER_LIST_INFO> users("userManager.getActiveUserInfoAll", 1, 0);
  EXPECT_TRUE(
      users.parse("{\"params\":{\"users\":" + ListOf(70, R"({"Name":"u","LoginTime":"2024-01-02 03:04:05"})") + "}}"));
  EXPECT_EQ(Values(users.length, users->nUserNum, users->stuUsers[63].szName, users->stuUsers[63].stuLoginTime.nDay),
            "31240 64 u 2");
}
