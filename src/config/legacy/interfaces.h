// The interfaces of a device to its networks, and who may reach it there.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

struct LegacyInterface {
  char IPAddress[16], SubnetMask[16], DefaultGateway[16];
  char Reserved1[2];
  uint8_t Flags;  // 1 enabled, 2 with an address by DHCP
  uint8_t IsDefault;
  char Reserved2[40];
  uint8_t Bonding;      // 0 unknown, 1 for load, 2 none, 3 for safety
  uint8_t BondingMode;  // as the device has it; it is kept while Bonding stays
  char Reserved3[30];
  char Name[64];  // reading looks for it
};
static_assert(sizeof(LegacyInterface) == 188);

struct LegacyInterfaceConfig {  // "Network"; so many interfaces follow
  char Reserved1[4];
  char HostName[16];
  char Reserved2[12];
  uint32_t Count;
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
  int32_t Type;  // 0 only the trusted may come, 1 all but the banned; -1 another, not written
  uint32_t BannedCount;
  char Banned[512][16];
  char Reserved2[32];
  uint32_t TrustedCount;
  char Trusted[512][16];
};
static_assert(offsetof(LegacyAccessFilterConfig, Trusted) == 8244);

}  // namespace Quorin
