// Network settings of a device, such as its host name, interfaces and bridges, the switch "STP", and its search for
// Wi-Fi around it.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_NETWORK_INTERFACE_INFO {
  char szInterfaceName[128];  // name of the JSON member that contains this interface
  char szIPAddress[256], szSubnetMask[256], szDefaultGateway[256];
  Bool bDhcpEnable, bDnsAutoGet;
  char szDnsServers[2][256];
  int32_t nMTU;
  char szPhysicalAddress[256];
  Bool bEnable, bEnableDhcpReservedIP;
  int32_t emNetMode;  // 0 automatic; 10 Mbit/s: 1 half duplex, 2 full duplex; 100 Mbit/s: 3 half duplex, 4 full duplex
  int32_t emType;     // 1 standard, 2 for management, 3 extension
  int32_t nBonding;   // 0 no, 1 yes, -1 if missing
};
static_assert(sizeof(CFG_NETWORK_INTERFACE_INFO) == 1696);

struct CFG_NETWORK_BOND_INFO {
  int32_t nBonding;  // 0 no, 1 yes, -1 if missing
  int32_t emMode;  // 1 BalanceRR, 2 BalanceXOR, 3 BalanceTLB, 4 BalanceALB, 5 backup, 6 broadcast, 7 802.3ad, 8 bridge
  int32_t emLACP;  // 1 MAC, 2 IP and port, 3 IP and MAC, 4 IP, 5 port
  int32_t nMTU;
  char szMembers[16][16], szIPAddress[256];
  char szInterfaceName[128];  // name of the JSON member that contains this bond
  char szName[128], szDnsServers[2][256];
  char szPhysicalAddress[256], szSubnetMask[256], szDefaultGateway[256];
  Bool bDhcpEnable;
};
static_assert(sizeof(CFG_NETWORK_BOND_INFO) == 2068);

struct CFG_NETWORK_BRIDGE_INFO {
  char szInterfaceName[128];  // name of the JSON member that contains this bridge
  Bool bEnable;
  int32_t nMTU;
  char szMembers[16][16], szIPAddress[256], szSubnetMask[256], szDefaultGateway[256], szDnsServers[2][256];
  Bool bDhcpEnable, bEnableDhcpReservedIP, bDnsAutoGet;
};
static_assert(sizeof(CFG_NETWORK_BRIDGE_INFO) == 1684);

struct CFG_NETWORK_INFO {  // "Network"
  char szHostName[128], szDomain[128], szDefaultInterface[128];
  int32_t nInterfaceNum;
  CFG_NETWORK_INTERFACE_INFO stuInterfaces[32];
  int32_t nBondNum;
  CFG_NETWORK_BOND_INFO stuBonds[32];
  int32_t nBridgeNum;
  CFG_NETWORK_BRIDGE_INFO stuBridges[32];
};
static_assert(sizeof(CFG_NETWORK_INFO) == 174732);

struct AroudWifiSearchInfo {
  ExactBool Enable;
  int32_t Period;
  ExactBool OptimizNotification;
};
static_assert(sizeof(AroudWifiSearchInfo) == 12);

struct CFG_STP_INFO {  // "STP"
  Bool bEnable;
};

}  // namespace Quorin
