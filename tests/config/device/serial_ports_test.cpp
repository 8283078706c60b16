#include "config/device/serial_ports.h"

#include "config/check_command.h"

TEST(SerialPorts, Comm) {
  Buffer<CommPortTable> r("Comm");
  EXPECT_TRUE(r.parse(Reply(ListOf(20, R"({"ProtocolName":"P","Attribute":[9600,8,"even"]})"))));
  EXPECT_EQ(Values(r.length, r->PortNum, r->Ports[15].Attribute.baudRateIndex, r->Ports[15].Attribute.parityIndex),
            "644 16 5 0");
  r->PortNum = 1;
  r->Ports[0].Attribute = {3, 0, 1, 12};
  EXPECT_EQ(r.pack(), Line(R"([{"Address":0,"Attribute":[null,8,"Odd","1"],"ProtocolName":"P"}])"));
  r->Ports[0].Attribute = {3, 9, 9, 5};
  EXPECT_EQ(Json::Write(Tree(r.pack())[0]["Attribute"]), Line("[9600,8]"));
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_TRUE(Has(Echo("Comm", "[{}]")[0], R"({"Address":0,"Attribute":"absent"})"));
}

TEST(SerialPorts, Subscriptions) {
  Buffer<CFG_COMM_SUBSCRIBE_INFO> ports("CommSubscribe");
  EXPECT_TRUE(ports.parse(Reply(R"([{"ReadCycle":5},{}])")));
  EXPECT_EQ(Values(uint32_t(ports->nReadCycleNum), ports->nReadCycle[0], ports->nReadCycle[1]), "2 5 0");
  ports->nReadCycleNum = 20;
  EXPECT_EQ(Tree(ports.pack()).size(), 16u);
}
