#include "zqprotocolstack/network/switch_info.h"

#include "zqprotocolstack/check_request.h"

TEST(SwitchInfo, Port) {
  const auto r = std::make_unique<NET_NMP_PORT_INFO>();
  const std::string neighbour = R"({"RemotePortId":"p","RemoteDevice":"r","DeviceInfo":{"Address":"a",
      "ProtocolType":"t","DeviceType":"d","Mac":"m","Name":"n","Vendor":"v"}})";
  Read(Tree(R"({"LocalPortId":1,"PoEStatus":2,"LocalPortDescr":"l","ChassisId":3,"SlotId":4,"AliasName":"a",
      "AggregationId":5,"Speed":6,"Status":2,"Media":"Copper","DuplexMode":"Auto","PoEPower":1.5,"InUcastPkts":7,
      "OutUcastPkts":8,"InBroadcastPkts":9,"OutBroadcastPkts":10,"InMulticastPkts":11,"OutMulticastPkts":12,
      "InDiscardPkts":13,"OutDiscardPkts":14,"InPausePkts":-5,"OutPausePkts":15,"InFilterPkts":16,"InOctets":-5,
      "OutOctets":17,"InRate":18,"OutRate":19,"FlowStatus":1,"Neighbors":)" +
            ListOf(300, neighbour) + R"(,"EnableCfg":1,"SpeedCfg":20,"DuplexModeCfg":"Auto","LongDistanceCfg":3,
      "FlowState":0,"FlowCfg":1,"PDAliveCfg":"1","InPortUsage":21,"OutPortUsage":22,"InThresholdCfg":23,
      "OutThresholdCfg":24,"SpeedDuplexCapability":[{"SpeedCap":25,"DuplexModeCapList":["FullDuplex","x"]}],
      "InTopRate":26,"OutTopRate":27,"MediaCap":28})"),
       *r);
  EXPECT_EQ(Values(r->LocalPortId, r->PoEStatus, r->LocalPortDescr, r->ChassisId, r->SlotId, r->AliasName,
                   r->AggregationId, r->Speed, r->Status, r->Media, r->DuplexMode, r->PoEPower, r->InUcastPkts,
                   r->OutUcastPkts, r->InBroadcastPkts, r->OutBroadcastPkts, r->InMulticastPkts, r->OutMulticastPkts,
                   r->InDiscardPkts, r->OutDiscardPkts, r->InPausePkts, r->OutPausePkts, r->InFilterPkts, r->InOctets,
                   r->OutOctets, r->InRate, r->OutRate),
            "1 2 l 3 4 a 5 6 -1 1 0 1.5 7 8 9 10 11 12 13 14 -5 15 16 0 17 18 19");
  const NET_NMP_NEIGHBOR_INFO& last = r->Neighbors[254];
  EXPECT_EQ(Values(r->NeighborNum, last.RemotePortId, last.RemoteDevice, last.Address, last.ProtocolType,
                   last.DeviceType, last.Mac, last.Name, last.Vendor),
            "255 p r a t d m n v");
  EXPECT_EQ(Values(r->EnableCfg, r->SpeedCfg, r->DuplexModeCfg, r->LongDistanceCfg, r->FlowState, r->FlowCfg,
                   r->PDAliveCfg, r->InPortUsage, r->OutPortUsage, r->InThresholdCfg, r->OutThresholdCfg,
                   r->SpeedDuplexCapability[0].SpeedCap, r->SpeedDuplexCapability[0].DuplexModeNum,
                   r->SpeedDuplexCapability[0].DuplexMode[0], r->InTopRate, r->OutTopRate, r->MediaCap),
            "1 20 1 -1 0 1 -1 21 22 23 24 25 2 3 26 27 28");
}

TEST(SwitchInfo, Pages) {
  std::vector<NET_NMP_PORT_INFO> ports(2);
  NET_OUT_NMPMANAGER_GET_DEVICE_INFO out = {};
  out.Device.Ports = ports.data();
  out.Device.MaxPortNum = 2;
  CReqGetNMPDeviceInfo device;
  device.SetRequest({}, {}, {&out});
  EXPECT_EQ(Call(device), "NMPManager.getDeviceInfo null\n");
  EXPECT_TRUE(Accepts(device, R"({"result":true,"params":{"Device":{"Address":"a","PortList":[{},{"LocalPortId":1},
      {}],"Status":1,"MemUsage":2}}})"));
  EXPECT_EQ(
      Values(out.Device.Address, out.Device.PortNum, ports[1].LocalPortId, out.Device.Status, out.Device.MemUsage),
      "a 2 1 1 2");

  CReqGetNMPNeighborInfoByPage neighbours;
  NET_OUT_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE page = {};
  neighbours.SetRequest({}, {0, 1, 2, {0}, 3, 4, {}}, {&page});
  EXPECT_EQ(Call(neighbours), "NMPManager.getNeighborInfoByPage " + Line(R"({"Offset":1,"Length":2})"));
  neighbours.m_stuIn.HasCondition = true;
  EXPECT_EQ(Call(neighbours), "NMPManager.getNeighborInfoByPage " +
                                  Line(R"({"Offset":1,"Length":2,"Condition":{"LocalPortId":3,"ProtocolType":4}})"));
  const std::string reply = R"({"result":true,"params":{"TotalSize":5,"MatchSize":6,"PortList":[{"LocalPortId":7,
      "NeighborList":[{}]}]}})";
  EXPECT_TRUE(Accepts(neighbours, reply));
  std::vector<NET_NMP_PORT_NEIGHBOR_INFO> found(1);
  EXPECT_EQ(Values(page.TotalSize, page.MatchSize, page.PortNum), "5 6 0");
  page.Ports = found.data();
  page.MaxPortNum = 1;
  EXPECT_TRUE(Accepts(neighbours, reply));
  EXPECT_EQ(Values(page.PortNum, found[0].LocalPortId, found[0].NeighborNum), "1 7 1");

  CReqGetNMPPortInfoByPage portPage;
  NET_OUT_NMPMANAGER_GET_PORT_INFO_BY_PAGE some = {0, 0, 1, 0, ports.data()};
  portPage.SetRequest({}, {}, {&some});
  EXPECT_TRUE(Accepts(portPage, R"({"result":true,"params":{"TotalSize":25,"PortList":[{"Speed":3},{}]}})"));
  EXPECT_EQ(Values(some.TotalSize, some.PortNum, ports[0].Speed), "25 1 3");
  EXPECT_FALSE(Accepts(portPage, R"({"result":true})"));
  CReqGetNMPDevCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SupportPage":true}}})"));
  EXPECT_TRUE(caps.m_stuOut.SupportPage);
}
