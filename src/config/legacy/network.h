// Legacy records: network services of a device, and its settings for IPv6 and wireless networks.
#pragma once
#include <cstddef>

#include "config/device/net_services.h"

namespace Quorin {

struct LegacyRemoteHost {
  uint8_t Enable;
  char Reserved;
  uint16_t Port;
  char Address[16], UserName[64], Password[32];
};
static_assert(sizeof(LegacyRemoteHost) == 116);

struct LegacyNetConfig {  // "DVRIP_NET", "Web", "Multicast" and "PPPoE": each changes only some members
  char Reserved1[20];
  uint16_t MaxConnections, TCPPort, UDPPort, WebPort;
  char Reserved2[2];
  uint16_t SSLPort;
  char Reserved3[1592];
  LegacyRemoteHost Multicast;  // changed by "DVRIP_NET" and "Multicast"
  char Reserved4[116];
  LegacyRemoteHost PPPoE;
};
static_assert(offsetof(LegacyNetConfig, Multicast) == 1624 && offsetof(LegacyNetConfig, PPPoE) == 1856);

struct LegacyRegisterServer {
  char Address[32];
  uint32_t Port;
  char Reserved[3];
  uint8_t ByHostName;  // 1: HostName has the address of the server; else Address has it
  char HostName[60];
};
static_assert(sizeof(LegacyRegisterServer) == 100);

struct LegacyRegisterConfig {  // "DVRIP_REGISTER"
  char Reserved1[4];
  uint8_t ServerCount;
  char Reserved2[3];
  LegacyRegisterServer Servers[10];
  uint8_t Enable;
  char DeviceID[32];
};
static_assert(offsetof(LegacyRegisterConfig, DeviceID) == 1009);

struct LegacyTransferConfig {  // "DVRIP_TRANS"
  char Reserved[4];
  uint32_t Enable;
  uint32_t Policy;  // if Enable isn't 0: 0 quality, 1 fluency, 2 automatic; 3 any other or missing, not written
};

struct LegacyIPv6Config {
  char LinkLocalAddress[44], IPAddress[40];
  uint32_t Prefix;
  char DefaultGateway[40];
  uint32_t DhcpEnable;
  char DnsServers[2][40];
};
static_assert(sizeof(LegacyIPv6Config) == 212);

struct LegacyWLanConfig {
  uint32_t Off;
  char SSID[36];
  int32_t LinkMode;    // 0 automatic, 1 ad hoc, 2 infrastructure; 3 any other or missing, not written
  int32_t Encryption;  // code of WlanEncryptionNames; 13 any other or missing, not written
  int32_t KeyType;     // 0 hexadecimal, 1 ASCII; 2 any other or missing, not written
  int32_t KeyID;
  char Keys[4][32];
  Bool KeyFlag;
};
static_assert(sizeof(LegacyWLanConfig) == 188);

}  // namespace Quorin
