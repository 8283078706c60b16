#include "zqprotocolstack/devices/cluster.h"

#include "zqprotocolstack/check_request.h"

TEST(Cluster, States) {
  CReqClusterGetState cluster;
  EXPECT_TRUE(Accepts(cluster, R"({"result":true,"params":{"states":{"Current":"slave"}}})"));
  EXPECT_EQ(cluster.m_stuOut.emState, 3);
}

TEST(Cluster, Boards) {
  const auto states = ReadNew<MasterSlaveStateList>(R"({"statelist":[{"state":"Slave","BoardSlot":4},{},{}]})");
  EXPECT_EQ(Values(states->Count, states->List[0].State, states->List[0].BoardSlot), "2 2 4");
}
