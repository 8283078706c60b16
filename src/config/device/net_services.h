// Wireless interfaces, HTTPS, Telnet, the ports that a router opens by UPnP, and capabilities of a device's networks.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_WLAN_INFO {
  char Name[32];  // name of the JSON member that contains this interface
  Bool Enable;
  char SSID[36];
  Bool ConnectEnable, LinkEnable;
  int32_t LinkMode;        // 0 automatic, 1 ad hoc, 2 infrastructure, 3 any other or missing
  int32_t Encryption;      // code of WlanEncryptionNames; 13 any other or missing
  int32_t Authentication;  // code of WlanAuthenticationNames; 0 if missing, -1 any other
  int32_t DataEncryption;  // 1 none, 2 WEP, 3 TKIP, 4 AES, 5 TKIP and AES; 0 if missing, -1 any other
  int32_t KeyType;         // 0 hexadecimal, 1 ASCII, 2 any other or missing
  int32_t KeyID;
  char Keys[4][128];
  Bool KeyFlag;
  struct {
    int32_t Method;    // 1 PEAP, 2 TLS, 3 TTLS; 0 if missing, -1 any other
    int32_t AuthType;  // 1 none, 2 PAP, 3 MSCHAP, 4 MSCHAPv2, 5 GTC; 0 if missing, -1 any other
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
inline constexpr Names WlanEncryptionNames =
    "Off,On,WEP-OPEN,WEP-SHARED,WPA-TKIP,WPA-PSK-TKIP,WPA2-TKIP,WPA2-PSK-TKIP,WPA-AES,WPA-PSK-AES,WPA2-AES,"
    "WPA2-PSK-AES,AUTO";
inline constexpr Names WlanAuthenticationNames =
    ",OPEN,SHARED,WPA,WPA-PSK,WPA2,WPA2-PSK,WPA-NONE,WPA-PSK/WPA2-PSK,WPA/WPA2,WPA/WPA-PSK,WPA2/WPA2-PSK,"
    "WPA/WPA-PSK/WPA2/WPA2-PSK";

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
  int32_t ServiceType;  // 0 web, 1 private, 2 RTSP, 3 HTTPS, 4 SNMP, -1 any other or missing
  int32_t Protocol;     // 0 TCP, 1 UDP, -1 any other or missing
  uint32_t InnerPort, OuterPort;
};
static_assert(sizeof(CFG_UPNP_MAP_ENTRY) == 84);
struct CFG_UPNP_INFO {  // "UPnP"
  Bool Enable, StartDeviceDiscover;
  int32_t Mode;      // 0 manual, 1 automatic, -1 any other or missing
  int32_t Capacity;  // capacity of Entries, set by the caller
  int32_t Count;
  CFG_UPNP_MAP_ENTRY* Entries;  // the caller's array, with `Capacity` elements
};
static_assert(sizeof(CFG_UPNP_INFO) == 32);

struct CFG_NET_APP_GET_CAPS_INFO {  // "netApp.getCaps"
  int32_t nNetCardCount, nNetTypesNum;
  char szNetTypes[8][64];  // in order of preference
};
static_assert(sizeof(CFG_NET_APP_GET_CAPS_INFO) == 520);

struct CFG_LOWRATEWPAN_CAPS_INFO {  // "LowRateWPAN.getCaps"
  uint32_t nMaxPageSize, n433GatewayCount;
};
static_assert(sizeof(CFG_LOWRATEWPAN_CAPS_INFO) == 8);

struct CFG_TELNET_INFO {  // "Telnet"
  Bool bEnable;
};

}  // namespace Quorin
