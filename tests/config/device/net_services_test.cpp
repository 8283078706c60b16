#include "config/device/net_services.h"

#include "config/check_command.h"

TEST(NetServices, Capabilities) {
  Buffer<CFG_NET_APP_GET_CAPS_INFO> net("netApp.getCaps");
  EXPECT_TRUE(net.parse(R"({"result":true,"params":{"caps":{"NetAccessPriority":{"NetTypes":["a",null,"b"]}}}})"));
  EXPECT_EQ(Values(net.length, net->nNetTypesNum, net->szNetTypes[1], net->nNetCardCount), "520 2 b 0");
}

TEST(NetServices, PortsGoToTheCallersEntries) {
  CFG_UPNP_MAP_ENTRY entries[3] = {{.ServiceName = "old"}};
  Buffer<CFG_UPNP_INFO> r("UPnP", 1, 0);
  r->Capacity = 2;
  r->Entries = entries;
  EXPECT_TRUE(r.parse(Reply(R"({"Mode":"Auto","MapTable":[{"InnerPort":80},{"Protocol":"UDP"},{"InnerPort":9}]})")));
  EXPECT_EQ(Values(r->Mode, r->Count, entries[0].InnerPort, entries[0].ServiceName, entries[1].Protocol,
                   entries[2].InnerPort),
            "1 2 80  1 0");
  const Json::Value ports = Tree(r.pack())["MapTable"];
  EXPECT_EQ(ports.size(), 2u);
  EXPECT_TRUE(Has(ports[0], R"({"InnerPort":80,"ServiceName":""})"));
  EXPECT_TRUE(Has(ports[1], R"({"Protocol":"UDP"})"));
  r->Entries = nullptr;
  EXPECT_TRUE(r.parse(Reply(R"({"MapTable":[{},{},{}]})")));
  EXPECT_EQ(Values(r->Mode, r->Count), "-1 2");
}
