#include "config/device/network.h"

#include "config/check_command.h"

TEST(Network, Interfaces) {
  Buffer<CFG_NETWORK_INFO> r("Network");
  EXPECT_TRUE(
      r.parse(Reply(R"({"Hostname":"h","eth0":{"MTU":1500,"DnsServers":["1","2","3"]},"x":{},"wbr1":{"Enable":true},
      "bond0":{"Mode":"ActiveBackup","Members":["eth1","eth2"]}})")));
  EXPECT_EQ(Values(r.length, r->nInterfaceNum, r->nBondNum, r->nBridgeNum), "174732 1 1 1");
  EXPECT_EQ(Values(r->stuInterfaces[0].szInterfaceName, r->stuInterfaces[0].nMTU, r->stuInterfaces[0].nBonding,
                   r->stuInterfaces[0].szDnsServers[1], r->stuBonds[0].emMode, r->stuBridges[0].bEnable),
            "eth0 1500 -1 2 5 1");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Hostname":"h","bond0":{"Members":["eth1","eth2"],"DnsServers":"absent"},
      "eth0":{"DnsServers":["1","2"],"Bonding":"absent","NetMode":"adapt","Type":""},"wbr1":{"Enable":true}})"));

  std::string many = "{";
  for (int i = 0; i < 40; ++i) many += "\"eth" + std::to_string(i) + "\":{\"MTU\":1},";
  EXPECT_TRUE(r.parse(Reply(many + "\"bond1\":{\"MTU\":2}}")));
  EXPECT_EQ(Values(r->nInterfaceNum, r->nBondNum), "32 1");
  r.size -= 1;
  EXPECT_EQ(r.pack(), "null\n");
}
