#include "zqprotocolstack/network/switch_ports.h"

#include "zqprotocolstack/check_request.h"

TEST(SwitchPorts, Notifications) {
  CReqNMPPortStatusInfo status;
  status.SetRequestInfo({1, 9, 0});
  EXPECT_EQ(Call(status), "NMPManager.attachPortStatus " + Line(R"({"proc":9})"));
  EXPECT_TRUE(Accepts(status, R"({"method":"client.notifyNMPManagerPortStatus","params":{"Address":"a","Mac":"m",
      "PortList":[{"LocalPortId":1,"Status":1},{"LocalPortId":2,"Status":2}]}})"));
  const NET_NMP_PORT_STATUS_NOTIFY& r = status.m_stuNotice;
  EXPECT_EQ(Values(r.Address, r.Mac, r.PortNum, r.Ports[0].Status, r.Ports[1].LocalPortId, r.Ports[1].Status),
            "a m 2 1 2 -1");

  CReqNMPPortCongestionInfo congestion;
  EXPECT_TRUE(Accepts(congestion, R"({"method":"client.notifyNMPManagerPortCongestion","params":{"Mac":"m","PortList":[
      {"InRate":5000000000,"OutRate":2},{"CongestionStatus":2},{"CongestionStatus":9}]}})"));
  const NET_NMP_PORT_CONGESTION_NOTIFY& c = *congestion.m_stuNotice.record;
  EXPECT_EQ(Values(c.Mac, c.PortNum, c.Ports[0].CongestionStatus, c.Ports[0].InRate, c.Ports[0].OutRate,
                   c.Ports[1].CongestionStatus, c.Ports[2].CongestionStatus),
            "m 3 0 5000000000 2 3 0");

  CReqNMPDevAlarmInfo alarms;
  EXPECT_TRUE(Accepts(alarms, R"({"method":"client.notifyNMPManagerAlarmInfo","params":{"Mac":"m","Alarm":{
      "LoopDetect":[{"LoopGroup":[1,2]}],"IPConflict":[{"Address":"a","Mac":["b","c"],"Vlan":3,"IP":"i"}]}}})"));
  const NET_NMP_ALARM_INFO& a = *alarms.m_stuNotice.record;
  EXPECT_EQ(Values(a.Mac, a.LoopDetectNum, a.LoopDetect[0].LoopGroup[1], a.IPConflictNum, a.IPConflict[0].Address,
                   a.IPConflict[0].Mac[1], a.IPConflict[0].Vlan, a.IPConflict[0].IP),
            "m 1 2 1 a c 3 i");
}

TEST(SwitchPorts, Settings) {
  NET_PORT_CFG_INFO ports[] = {{"d", 1, -1, -1, -1, -1, 2, 0, -1, -1, {}}, {"", 3, 4, 5, 6, 7, 8, 2, 9, 10, {}}};
  EXPECT_EQ(Call<CReqPortManagerSetPortInfo>({0, 2, ports}), "PortManager.setPortInfo " + Line(R"({"Info":[
      {"PortID":1,"PortCfgInfo":{"PortDescribe":"d","SpeedCfg":2}},
      {"PortID":3,"PortCfgInfo":{"PortDescribe":"","SpeedCfg":8,"DuplexState":4,"FlowCfg":5,"PoEStatus":6,
       "EnableCfg":7,"LongDistanceCfg":9,"PDAliveCfg":10,"DuplexModeCfg":"HalfDuplex"}}]})"));
  EXPECT_EQ(Call<CReqClearPortStatisticsInfo>({0, 4}),
            "PortManager.clearPortStatisticsInfo " + Line(R"({"Info":{"PortID":4}})"));
}

TEST(SwitchPorts, Power) {
  CReqGetSwitchPoEPortPower get;
  get.SetRequest({}, {0, "s"});
  EXPECT_EQ(Call(get), "SwitchPoE.getPortPower " + Line(R"({"name":"s"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"list":[1.5,2]}})"));
  EXPECT_EQ(Values(get.m_stuOut.PortNum, get.m_stuOut.Power[0]), "2 1.5");
}
