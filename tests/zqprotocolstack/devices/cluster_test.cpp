#include "zqprotocolstack/devices/cluster.h"

#include "zqprotocolstack/check_request.h"

TEST(Cluster, States) {
  CReqClusterGetState cluster;
  EXPECT_TRUE(Accepts(cluster, R"({"result":true,"params":{"states":{"Current":"slave"}}})"));
  EXPECT_EQ(cluster.m_stuOut.emState, 3);

  EXPECT_EQ(Call<CReqDevRegServer>({0, "r"}), "DevRegServer.queryNet " + Line(R"({"RegID":"r"})"));
  CReqDevRegServer server;
  const struct {
    const char* info;
    int32_t state;
  } cases[] = {{R"({"Celluar":1})", 1}, {R"({"Celluar":2})", -1}, {R"({"Cellular":1})", -1}, {R"({"Celluar":0})", 0}};
  for (const auto& c : cases) {
    EXPECT_TRUE(Accepts(server, std::string(R"({"result":true,"params":{"info":)") + c.info + "}}"));
    EXPECT_EQ(server.m_stuOut.nCellular, c.state) << c.info;
  }
  EXPECT_FALSE(Accepts(server, R"({"result":true})"));
}
