#include "zqprotocolstack/network/switch_ports.h"

#include "zqprotocolstack/network/switch_info.h"

namespace Quorin {

static void Map(Fields f, NET_NMP_PORT_STATUS& r) {
  f("LocalPortId", r.LocalPortId);
  f.inRange("Status", r.Status, 0, 1, -1);
}
void Map(Fields f, NET_NMP_PORT_STATUS_NOTIFY& r) {
  f("Address", r.Address);
  f("Mac", r.Mac);
  f("PortList", r.Ports, r.PortNum);
}

static void Map(Fields f, NET_NMP_PORT_CONGESTION& r) {
  f("LocalPortId", r.LocalPortId);
  const uint32_t status = f.has("CongestionStatus") ? f["CongestionStatus"].asUInt() : 4;
  r.CongestionStatus = status < 4 ? int32_t(status) + 1 : 0;
  f("InRate", r.InRate);
  f("OutRate", r.OutRate);
}
void Map(Fields f, NET_NMP_PORT_CONGESTION_NOTIFY& r) {
  f("Mac", r.Mac);
  f("PortList", r.Ports, r.PortNum);
}

static void Map(Fields f, NET_NMP_LOOP_DETECT& r) { f("LoopGroup", r.LoopGroup, r.LoopGroupNum); }
static void Map(Fields f, NET_NMP_IP_CONFLICT& r) {
  f("Address", r.Address);
  f("Mac", r.Mac, r.MacNum);
  f("Vlan", r.Vlan);
  f("IP", r.IP);
}
void Map(Fields f, NET_NMP_ALARM_INFO& r) {
  f("Mac", r.Mac);
  f["Alarm"]("LoopDetect", r.LoopDetect, r.LoopDetectNum);
  f["Alarm"]("IPConflict", r.IPConflict, r.IPConflictNum);
}

static void Map(Fields f, NET_PORT_CFG_INFO& r) {
  f("PortID", r.PortID);
  const Fields cfg = f["PortCfgInfo"];
  const auto set = [&](Json::Name key, int32_t& value) {
    if (value != -1) cfg(key, value);
  };
  cfg("PortDescribe", r.PortDescribe);
  cfg("SpeedCfg", r.SpeedCfg);
  set("DuplexState", r.DuplexState);
  set("FlowCfg", r.FlowCfg);
  set("PoEStatus", r.PoEStatus);
  set("EnableCfg", r.EnableCfg);
  set("LongDistanceCfg", r.LongDistanceCfg);
  set("PDAliveCfg", r.PDAliveCfg);
  if (r.DuplexModeCfg) cfg("DuplexModeCfg", r.DuplexModeCfg, PortDuplexModeNames);
}
void Map(Fields f, NET_IN_PORTMANAGER_SET_PORT_INFO& r) { f("Info", r.Info, r.InfoNum); }

void Map(Fields f, NET_IN_PORTMANAGER_CLEAR_PORT_STATISTICS_INFO& r) { f["Info"]("PortID", r.PortID); }

void Map(Fields f, PoEPortPowerQuery& r) { f("name", r.name); }
void Map(Fields f, PoEPortPower& r) { f("list", r.Power, r.PortNum); }

}  // namespace Quorin
