// Wireless interfaces, the web server's certificates and the ports that a router opens.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_WLAN_INFO {
  char Name[32];
  Bool Enable;
  char SSID[36];
  Bool ConnectEnable, LinkEnable;
  int32_t LinkMode, Encryption, Authentication, DataEncryption, KeyType, KeyID;
  char Keys[4][128];
  Bool KeyFlag;
  struct {
    int32_t Method, AuthType;
    char Identity[64], AnonymousID[64], Password[64], CaCert[512], UserCert[512];
  } EAP;
  struct {
    char IPAddress[40], SubnetMask[40], DefaultGateway[40];
    Bool DhcpEnable;
    char DnsServers[2][40];
  } Network;
};
struct CFG_NETAPP_WLAN {  // "WLan"
  uint32_t Count;
  CFG_WLAN_INFO Interfaces[8];
};
static_assert(sizeof(CFG_NETAPP_WLAN) == 16388);

struct CFG_HTTPS_INFO {  // "Https"
  Bool Enable;
  int32_t Port;
  char RootPath[128];
  char Country[8], State[64], Locality[64], Organization[64], OrganizationUnit[64];
  char CommonName[128], Email[128], Name[128], Path[128];
  int32_t UsefulLife;
};
static_assert(sizeof(CFG_HTTPS_INFO) == 916);

struct CFG_UPNP_MAP_ENTRY {
  Bool Enable;
  char ServiceName[64];
  int32_t ServiceType, Protocol;
  uint32_t InnerPort, OuterPort;
};
static_assert(sizeof(CFG_UPNP_MAP_ENTRY) == 84);
struct CFG_UPNP_INFO {  // "UPnP"
  Bool Enable, StartDeviceDiscover;
  int32_t Mode;
  int32_t Capacity;  // of the caller's entries
  int32_t Count;
  CFG_UPNP_MAP_ENTRY* Entries;
};
static_assert(sizeof(CFG_UPNP_INFO) == 32);

struct CFG_NET_APP_GET_CAPS_INFO {  // "netApp.getCaps"
  int32_t nNetCardCount, nNetTypesNum;
  char szNetTypes[8][64];  // the preferred first
};
static_assert(sizeof(CFG_NET_APP_GET_CAPS_INFO) == 520);

struct CFG_LOWRATEWPAN_CAPS_INFO {  // "LowRateWPAN.getCaps"
  uint32_t nMaxPageSize, n433GatewayCount;
};
static_assert(sizeof(CFG_LOWRATEWPAN_CAPS_INFO) == 8);

}  // namespace Quorin
