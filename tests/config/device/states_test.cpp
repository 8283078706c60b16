#include "config/device/states.h"

#include "check.h"

TEST(DeviceStates, Traffic) {
  auto r = ReadNew<FluxInfo>(R"({"info":{"TotalFlux":9,"Time":"2024-01-05 03:04:05","Record":[)"
                             R"({"Date":"2024-01-04","DaySendFlux":1},{},{},{},{},{},{},{}]}})");
  EXPECT_EQ(Values(r->TotalFlux, r->Time.Minute, r->RecordNum, r->Record[0].Date.Day, r->Record[0].DaySendFlux),
            "9 4 8 4 1");
  const Context context{true};
  EXPECT_FALSE(Map(Fields(Tree(R"({"info":{"Time":"2024-01-05 03:04"}})"), context), *r));
}

TEST(DeviceStates, SmallRecords) {
  EXPECT_EQ(
      Written(DisplayControlInfo{.CmdType = 3, .DisplayEnable = {1}, .DisplayBlack = {2}}),
      Line(R"({"info":{"CmdType":3,"DisplayEnable":true,"DisplayBlack":false,"DisplayLock":false,"ImageControl":0}})"));
  EXPECT_EQ(Written(FluxCard{.Card = 2}) + Written(FluxCard{.Card = 4}),
            Line(R"({"card":"3G2"})") + Line(R"({"card":""})"));
  const auto online = ReadNew<OnlineStatusInfo>(R"({"status":"FakeLocked","onLineStatus":"online"})");
  EXPECT_EQ(Values(online->Status, online->OnLineStatus), "4 0");
  const auto states = ReadNew<MasterSlaveStateList>(R"({"statelist":[{"state":"Slave","BoardSlot":4},{},{}]})");
  EXPECT_EQ(Values(states->Count, states->List[0].State, states->List[0].BoardSlot), "2 2 4");
  EXPECT_EQ(Values(ReadNew<StateCode>(R"({"state":1})")->State, ReadNew<StateCode>("{}")->State,
                   ReadNew<StateCode>(R"({"state":-1})")->State),
            "0 1 2");
}
