#include "config/device/network.h"

#include <cstring>

#include "config/command.h"

namespace Quorin {

// Maps an array of strings without a count. Writing stops at the first empty string.
template <size_t N, size_t Size> static void MapTexts(Fields f, const char* key, char (&texts)[N][Size]) {
  uint32_t used = 0;
  while (f.writing() && used < N && texts[used][0]) ++used;
  f(key, texts, used);
}

static void MapBonding(Fields f, int32_t& bonding) {
  if (f.reading()) bonding = f.isNull() ? -1 : f.asBool();
  else if (bonding != -1) f.store(bonding != 0);
}

template <class Interface> static void MapInterface(Fields f, Interface& r) {
  f("IPAddress", r.szIPAddress);
  f("SubnetMask", r.szSubnetMask);
  f("DefaultGateway", r.szDefaultGateway);
  f("DhcpEnable", r.bDhcpEnable);
  f("MTU", r.nMTU);
  MapTexts(f, "DnsServers", r.szDnsServers);
}

static void Map(Fields f, CFG_NETWORK_INTERFACE_INFO& r) {
  MapInterface(f, r);
  f("DnsAutoGet", r.bDnsAutoGet);
  f("PhysicalAddress", r.szPhysicalAddress);
  f("Enable", r.bEnable);
  f("EnableDhcpReservedIP", r.bEnableDhcpReservedIP);
  f("NetMode", r.emNetMode, "adapt,half10M,full10M,half100M,full100M");
  f("Type", r.emType, ",Standard,Manager,Extend");
  MapBonding(f["Bonding"], r.nBonding);
}

static void Map(Fields f, CFG_NETWORK_BOND_INFO& r) {
  MapInterface(f, r);
  MapBonding(f["Bonding"], r.nBonding);
  f("Mode", r.emMode, ",BalanceRR,BalanceXOR,BalanceTLB,BalanceALB,ActiveBackup,Broadcast,802.3ad,Bridge");
  f["Params"]("LACP", r.emLACP, ",MAC,IPPort,IPMAC,IP,Port");
  MapTexts(f, "Members", r.szMembers);
  f("Name", r.szName);
  f("PhysicalAddress", r.szPhysicalAddress);
}

static void Map(Fields f, CFG_NETWORK_BRIDGE_INFO& r) {
  MapInterface(f, r);
  f("Enable", r.bEnable);
  f("EnableDhcpReservedIP", r.bEnableDhcpReservedIP);
  f("DnsAutoGet", r.bDnsAutoGet);
  MapTexts(f, "Members", r.szMembers);
}

template <class Interface> static void Write(Fields f, Interface (&all)[32], int32_t count) {
  for (int i = 0; i < 32 && i < count; ++i) Map(f.memberAt(i, all[i].szInterfaceName), all[i]);
}
template <class Interface> static void Read(Fields f, int index, Interface (&all)[32], int32_t& count) {
  if (count == 32) return;
  Interface& next = all[count++];
  Map(f.memberAt(index, next.szInterfaceName), next);
}

static void Map(Fields f, CFG_NETWORK_INFO& r) {
  f("Hostname", r.szHostName);
  f("Domain", r.szDomain);
  f("DefaultInterface", r.szDefaultInterface);
  if (f.writing()) {
    Write(f, r.stuInterfaces, r.nInterfaceNum);
    Write(f, r.stuBonds, r.nBondNum);
    Write(f, r.stuBridges, r.nBridgeNum);
    return;
  }
  for (int i = 0; f.isObject() && i < int(f.size()); ++i) {  // bonds have "bond" in their names, bridges "br"
    const char* name = f.keyAt(i);
    if (!f[name].isObject() || !f[name].size()) continue;
    if (std::strstr(name, "bond")) Read(f, i, r.stuBonds, r.nBondNum);
    else if (std::strstr(name, "br")) Read(f, i, r.stuBridges, r.nBridgeNum);
    else Read(f, i, r.stuInterfaces, r.nInterfaceNum);
  }
}

static void Map(Fields f, AroudWifiSearchInfo& r) {
  f("Enable", r.Enable);
  f("Period", r.Period);
  f("OptimizNotification", r.OptimizNotification);
}

static void Map(Fields f, CFG_STP_INFO& r) { f.ifPresent("Enable", r.bEnable); }

extern const Rows<Command> NetworkCommands = {
    Row<CFG_NETWORK_INFO>("Network", OneOrEmpty, NullForShort),
    TableRow<AroudWifiSearchInfo>("AroudWifiSearch", Holds::Many),
    Row<CFG_STP_INFO>("STP", OneOrEmpty.withoutClearing(), WholeText),
};

}  // namespace Quorin
