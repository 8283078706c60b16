#include "zqprotocolstack/things/locks_and_sockets.h"

#include "zqprotocolstack/check_request.h"

TEST(LocksAndSockets, Users) {
  const std::string call = "SmartLock.setUserIDtoName ";
  EXPECT_EQ(Call<CReqSetSmartLockUserName>({.Type = 2, .SN = "s", .UserID = "u", .Name = "n"}),
            call + Line(R"({"SN":"s","Type":2,"UserID":"u","Name":"n"})"));
  EXPECT_EQ(Call<CReqSetSmartLockUserName>({.Type = 4}), call + Line(R"({"SN":"","UserID":"","Name":""})"));
  const auto get = std::make_unique<CReqGetSmartLockRegisterInfo>();
  get->m_stuIn = {.SN = "s", .offset = 5};
  EXPECT_EQ(Call(*get), "SmartLock.getUserIDRegisterInfo " + Line(R"({"SN":"s","offset":5,"count":32})"));
  EXPECT_FALSE(Accepts(*get, "{}"));
  EXPECT_TRUE(
      Accepts(*get, R"({"params":{"total":9,"RegisterInfo":[{"Type":3,"UserID":"u","Name":"n"},{"Type":7}]}})"));
  const NET_SMARTLOCK_USER_INFO* r = get->m_stuOut.RegisterInfo;
  EXPECT_EQ(Values(get->m_stuOut.total, get->m_stuOut.RegisterInfoNum, r->Type, r->UserID, r->Name, r[1].Type),
            "9 2 3 u n 0");
}

TEST(LocksAndSockets, States) {
  EXPECT_EQ(Written(NET_POWER_SOCKET_QUERY{0, "s"}), Line(R"({"SN":"s"})"));
  EXPECT_EQ(Written(NET_POWER_SOCKET_CONTROL{0, "s", {0}, 30}), Line(R"({"SN":"s","Cmd":"Off","Delay":30})"));
  NET_POWER_SOCKET_STATE_INFO r = {.EQMonth = {1, 2, 3}};
  Read(Tree(R"({"info":{"OnOrOff":true,"Power":12.5,"EQTotal":3.5,"EQToday":4.5,"EQMonth":[1.5,2.5]}})"), r);
  EXPECT_EQ(Values(r.OnOrOff, r.Power, r.EQTotal, r.EQToday, r.EQMonth[0], r.EQMonth[1], r.EQMonth[2]),
            "1 12.5 3.5 4.5 1.5 2.5 0");
}

TEST(LocksAndSockets, Status) {
  const auto online = ReadNew<OnlineStatusInfo>(R"({"status":"FakeLocked","onLineStatus":"online"})");
  EXPECT_EQ(Values(online->Status, online->OnLineStatus), "4 0");
}
