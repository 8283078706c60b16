#include "zqprotocolstack/network/switch_info.h"

#include "Json/value.h"

namespace Quorin {

static void Map(Fields f, NET_NMP_NEIGHBOR_INFO& r) {
  f("RemotePortId", r.RemotePortId);
  f("RemoteDevice", r.RemoteDevice);
  const Fields device = f["DeviceInfo"];
  device("Address", r.Address);
  device("ProtocolType", r.ProtocolType);
  device("DeviceType", r.DeviceType);
  device("Mac", r.Mac);
  device("Name", r.Name);
  device("Vendor", r.Vendor);
}
static void Map(Fields f, NET_NMP_SPEED_DUPLEX_CAP& r) {
  f("SpeedCap", r.SpeedCap);
  f("DuplexModeCapList", r.DuplexMode, r.DuplexModeNum, PortDuplexModeNames);
}

void Map(Fields f, NET_NMP_PORT_INFO& r) {
  f("LocalPortId", r.LocalPortId);
  f.inRange("PoEStatus", r.PoEStatus, 0, 2, -1);
  f("LocalPortDescr", r.LocalPortDescr);
  f("ChassisId", r.ChassisId);
  f("SlotId", r.SlotId);
  f("AliasName", r.AliasName);
  f("AggregationId", r.AggregationId);
  f("Speed", r.Speed);
  f.inRange("Status", r.Status, 0, 1, -1);
  f("Media", r.Media, "UnKnown,Copper,Fiber");
  f("DuplexMode", r.DuplexMode, ",HalfDuplex,FullDuplex");
  f("PoEPower", r.PoEPower);
  f("InUcastPkts", r.InUcastPkts);
  f("OutUcastPkts", r.OutUcastPkts);
  f("InBroadcastPkts", r.InBroadcastPkts);
  f("OutBroadcastPkts", r.OutBroadcastPkts);
  f("InMulticastPkts", r.InMulticastPkts);
  f("OutMulticastPkts", r.OutMulticastPkts);
  f("InDiscardPkts", r.InDiscardPkts);
  f("OutDiscardPkts", r.OutDiscardPkts);
  f("InPausePkts", r.InPausePkts);
  f("OutPausePkts", r.OutPausePkts);
  f("InFilterPkts", r.InFilterPkts);
  f("InOctets", r.InOctets);
  f("OutOctets", r.OutOctets);
  f("InRate", r.InRate);
  f("OutRate", r.OutRate);
  f.inRange("FlowStatus", r.FlowStatus, 0, 1, -1);
  f("Neighbors", r.Neighbors, r.NeighborNum);
  f.inRange("EnableCfg", r.EnableCfg, 0, 1, -1);
  f("SpeedCfg", r.SpeedCfg);
  f("DuplexModeCfg", r.DuplexModeCfg, PortDuplexModeNames);
  f.inRange("LongDistanceCfg", r.LongDistanceCfg, 0, 2, -1);
  f.inRange("FlowState", r.FlowState, 0, 1, -1);
  f.inRange("FlowCfg", r.FlowCfg, 0, 1, -1);
  f.inRange("PDAliveCfg", r.PDAliveCfg, 0, 1, -1);
  f("InPortUsage", r.InPortUsage);
  f("OutPortUsage", r.OutPortUsage);
  f("InThresholdCfg", r.InThresholdCfg);
  f("OutThresholdCfg", r.OutThresholdCfg);
  f("SpeedDuplexCapability", r.SpeedDuplexCapability, r.SpeedDuplexCapabilityNum);
  f("InTopRate", r.InTopRate);
  f("OutTopRate", r.OutTopRate);
  f("MediaCap", r.MediaCap);
}

static void Map(Fields f, NET_NMP_DEVICE_INFO& r) {
  f("Address", r.Address);
  f("DeviceClass", r.DeviceClass);
  f("DeviceType", r.DeviceType);
  f("Mac", r.Mac);
  f("ProtocolType", r.ProtocolType);
  f("Version", r.Version);
  f("SerialNo", r.SerialNo);
  f("Name", r.Name);
  f("PortNumber", r.PortNumber);
  f.callersArray("PortList", r.Ports, r.MaxPortNum, r.PortNum);
  f("PoESupport", r.PoESupport);
  f("PoETotalPower", r.PoETotalPower);
  f("PoERemainPower", r.PoERemainPower);
  f("Uptime", r.Uptime);
  f("CPUUsage", r.CPUUsage);
  f("SubnetMask", r.SubnetMask);
  f("Parent", r.Parent);
  f.inRange("Status", r.Status, 0, 1, -1);
  f("Vendor", r.Vendor);
  f("PoETopPower", r.PoETopPower);
  f("MemUsage", r.MemUsage);
}
void Map(Fields f, NET_OUT_NMPMANAGER_GET_DEVICE_INFO& r) { f("Device", r.Device); }
void Map(Fields f, NET_OUT_NMPMANAGER_GET_CAPS& r) { f["caps"]("SupportPage", r.SupportPage); }

void Map(Fields f, NET_IN_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  const Fields condition = f.in("Condition", r.HasCondition);
  condition("LocalPortId", r.LocalPortId);
  condition("ProtocolType", r.ProtocolType);
}
static void Map(Fields f, NET_NMP_PORT_NEIGHBOR_INFO& r) {
  f("LocalPortId", r.LocalPortId);
  f("LocalPortDescr", r.LocalPortDescr);
  f("NeighborList", r.Neighbors, r.NeighborNum);
}
void Map(Fields f, NET_OUT_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE& r) {
  f("TotalSize", r.TotalSize);
  f("MatchSize", r.MatchSize);
  f.callersArray("PortList", r.Ports, r.MaxPortNum, r.PortNum);
}

void Map(Fields f, NET_IN_NMPMANAGER_GET_PORT_INFO_BY_PAGE& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
}
void Map(Fields f, NET_OUT_NMPMANAGER_GET_PORT_INFO_BY_PAGE& r) {
  f("TotalSize", r.TotalSize);
  f.callersArray("PortList", r.Ports, r.MaxPortNum, r.PortNum);
}

}  // namespace Quorin
