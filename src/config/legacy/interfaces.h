// Legacy records: network interfaces, name servers and RTSP port of a device, and the addresses that it trusts or bans.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

struct LegacyInterface {
  char IPAddress[16], SubnetMask[16], DefaultGateway[16];
  char Reserved1[2];
  uint8_t Flags;  // bit mask: 1 enabled, 2 gets its address by DHCP
  uint8_t IsDefault;
  char Reserved2[40];
  // Bonding and BondingMode describe the interface "bond0", whatever Name is. To change them on the device, set them
  // in the element whose Name is "bond0".
  uint8_t Bonding;  // 0 unknown, 1 load balancing, 2 none, 3 fault tolerance
  // Load balancing: 1 BalanceRR, 2 BalanceXOR, 3 BalanceTLB, 4 BalanceALB. Fault tolerance: 5 Broadcast, 6
  // ActiveBackup. Any other mode is 0. If the mode is 0 or belongs to the other kind of bonding, writing uses 1 for
  // load balancing and 6 for fault tolerance.
  uint8_t BondingMode;
  char Reserved3[30];
  char Name[64];  // set by the caller; reading looks for the interface with this name
};
static_assert(sizeof(LegacyInterface) == 188);

// "Network". Behind this record, the caller's memory has an array of `Count` elements of type LegacyInterface.
struct LegacyInterfaceConfig {
  char Reserved1[4];
  char HostName[16];
  char Reserved2[12];
  uint32_t Count;  // set by the caller
};
static_assert(sizeof(LegacyInterfaceConfig) == 36);

struct LegacyDnsConfig {  // "Network_DNS"
  char Servers[2][16];
};

struct LegacyRtspConfig {
  uint16_t Port;
};

struct LegacyAccessFilterConfig {
  char Reserved1[4];
  ExactBool Enable;
  int32_t Type;  // 0 only trusted addresses may connect, 1 all but banned ones; -1 any other, not written
  uint32_t BannedCount;
  char Banned[512][16];
  char Reserved2[32];
  uint32_t TrustedCount;
  char Trusted[512][16];
};
static_assert(offsetof(LegacyAccessFilterConfig, Trusted) == 8244);

}  // namespace Quorin
