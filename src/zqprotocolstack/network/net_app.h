// The network of a device: its features, interfaces and links, Wi-Fi, the mobile signal, pings, and the use of its
// resources.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_CONNECT_BY_WPS_INFO {
  uint32_t Reserved[2];
  int32_t Type;
  char SSID[36], ApPin[16], WLanPin[20];
  char RetWLanPin[16];  // set from the device's reply
};
static_assert(sizeof(NET_CONNECT_BY_WPS_INFO) == 100);
struct WpsConnection {
  NET_CONNECT_BY_WPS_INFO* info;  // the caller's record; may be null
};
void Map(Fields f, WpsConnection& r);

struct NET_NETAPP_INTERFACE_INFO {
  uint32_t dwSize;
  Bool Valid, Virtual;
  int32_t Speed;
  int32_t DHCP;  // 0 disabled or missing, 1 working, 2 success; -1 any other
  char Name[260], Type[260], PhysicalAddress[40], ApSSID[36], ConnStatus[260];
  int32_t SupportedModesNum;
  char SupportedModes[64][64];
  Bool SupportLongPoE;
  char NetCardName[8], ModuleName[32], IMEI[16], ICCID[24], IMSI[16];
};
static_assert(sizeof(NET_NETAPP_INTERFACE_INFO) == 5076);
void Map(Fields f, NET_NETAPP_INTERFACE_INFO& r);
struct NetInterfaces {
  NET_NETAPP_INTERFACE_INFO* interfaces;  // the caller's array, with 64 elements
  int32_t count;
};
void Map(Fields f, NetInterfaces& r);
struct NET_OUT_NETAPP_NET_INTERFACES {
  uint32_t dwSize;
  int32_t netInterfaceNum;
  NET_NETAPP_INTERFACE_INFO netInterface[64];
};
void Map(Fields f, NET_OUT_NETAPP_NET_INTERFACES& r);

struct NET_IN_GET_PING_STATUS {
  uint32_t dwSize;
  char Address[640];
};
static_assert(sizeof(NET_IN_GET_PING_STATUS) == 644);
void Map(Fields f, NET_IN_GET_PING_STATUS& r);

struct NET_OUT_GET_PING_STATUS {
  uint32_t dwSize;
  float AveDelay, LossRate;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_OUT_GET_PING_STATUS) == 524);
void Map(Fields f, NET_OUT_GET_PING_STATUS& r);

// Devices send each statistic as an integer or as a string. The elements of the arrays are, in this order, IPChanneIn,
// NetRemain, NetCapability, RemotePreview, RemotePlayAndDownload, RemoteSendRemain and RemoteSendCapability. If the
// reply's "params" is missing or null, all elements are 0 or empty.
struct NET_OUT_NETAPP_NET_RESOURCE_STAT {
  uint32_t dwSize;
  int32_t Values[7];
  char Texts[7][16];
  int32_t Forms[7];  // 0 an integer, stored in Values; 1 a string, stored in Texts, or a missing member
};
static_assert(sizeof(NET_OUT_NETAPP_NET_RESOURCE_STAT) == 172);
void Map(Fields f, NET_OUT_NETAPP_NET_RESOURCE_STAT& r);

struct NET_IN_GET_MOBILE_RSSI {
  uint32_t dwSize;
  int32_t name;  // 1 "3G", 2 "3G1", 3 "3G2", 4 "3G3"
};
static_assert(sizeof(NET_IN_GET_MOBILE_RSSI) == 8);
void Map(Fields f, NET_IN_GET_MOBILE_RSSI& r);

inline constexpr Names EM_MOBILE_WORK_MODE =
    ",CDMA1x,EVDO,TD-SCDMA,WCDMA,EDGE,TDD-LTE,FDD-LTE,GPRS,NR,NOService,AMPS,CDMA2000,GSM,LTE,TD-LTE,Auto";

struct NET_OUT_GET_MOBILE_RSSI {
  uint32_t dwSize;
  int32_t WorkMode;  // code of EM_MOBILE_WORK_MODE
  uint32_t TD_SCDMA, WCDMA, CDMA1x, EDGE, EVDO, TD_LTE, FDD_LTE, NR;
  int32_t RSSI, SINR, SignalLevel;
  char BAND[6];
  int32_t ARFCN, BandWidth, PCI, V2X_SINR, V2X_RSRP;
  char CELLID[15];
  int32_t PLMN;
  char TAC[10];
  int32_t RSRP;
  uint32_t CSQ_RSSI;  // 99 if missing
};
static_assert(sizeof(NET_OUT_GET_MOBILE_RSSI) == 120);
void Map(Fields f, NET_OUT_GET_MOBILE_RSSI& r);

struct NET_NETAPP_WLAN_DEVICE {
  char SSID[36];
  int32_t Strength, AuthMode, EncrAlgr;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_NETAPP_WLAN_DEVICE) == 1064);
struct NET_OUT_NETAPP_WLAN_DEVICES {
  uint32_t dwSize;
  int32_t wlanDeviceNum;
  NET_NETAPP_WLAN_DEVICE wlanDevice[128];
};
void Map(Fields f, NET_OUT_NETAPP_WLAN_DEVICES& r);

inline constexpr Names EM_NETAPP_NETWORK_TYPE =
    ",Normal,Fiber,Wireless,TD-SCDMA,WCDMA,CDMA1x,CDMA2000,GSM,GPRS,EDGE,LTE,TD-LTE,FDD-LTE,EVDO";

struct NET_NETAPP_NETWORK_LINK_INFO {
  uint32_t dwSize;
  char IPAddress[48], SubnetMask[40], DefaultGateway[40], DnsServers[2][40];
  char IPv6Address[48], IPv6DefaultGateway[40];
  uint32_t IPv6Prefix;
  char IPv6DnsServers[2][40], IPv6LinkLocalAddress[48], Vendor[64];
  int32_t Network;  // code of EM_NETAPP_NETWORK_TYPE
  int32_t State;    // 1 success, 2 dialing, 3 failed
};
void Map(Fields f, NET_NETAPP_NETWORK_LINK_INFO& r);

struct NET_NETAPP_RSSI_INFO {
  uint32_t dwSize;
  int32_t rssi;
};
void Map(Fields f, NET_NETAPP_RSSI_INFO& r);

struct NET_NETAPP_NET_CARD {
  uint32_t dwSize;
  int32_t Name;  // 1 "eth0", 2 "eth2", 3 "3G"
};
void Map(Fields f, NET_NETAPP_NET_CARD& r);

struct NET_NETAPP_WLAN_TARGET {
  uint32_t dwSize;
  char SSID[36];
  char Name[32];  // the network card; "eth2" is written if it is empty
};
void Map(Fields f, NET_NETAPP_WLAN_TARGET& r);

struct CReqControlWifiConnectByWps
    : Request<"netApp.connectByWps", WpsConnection, WpsConnection, Envelope::WithObject> {
  void SetRequest(const RequestInfo& info, NET_CONNECT_BY_WPS_INFO* wps) { Request::SetRequest(info, {wps}, {wps}); }
};
struct CReqNetInterfaces : Request<"netApp.getNetInterfaces", NoRecord, NetInterfaces, Envelope::WithObject> {
  void SetRequest(const RequestInfo& info, NET_NETAPP_INTERFACE_INFO* interfaces) {
    SetRequestInfo(info);
    m_stuOut.interfaces = interfaces;
  }
};
struct CReqGetPingStatus : NeedsParams<"netApp.getPingStatus", NET_IN_GET_PING_STATUS, NET_OUT_GET_PING_STATUS> {};
struct CReqNetAppInstance : Instance<"netApp.factory.instance"> {};
struct CReqNetAppDestroy : Order<"netApp.destroy"> {};
struct CReqNetAppGetNetResourceStat : Request<"netApp.getNetResourceStat", NoRecord, NET_OUT_NETAPP_NET_RESOURCE_STAT> {
};
struct CReqNetAppGetMobileRSSI
    : NeedsNoResult<"netApp.getMobileRSSI", NET_IN_GET_MOBILE_RSSI, NET_OUT_GET_MOBILE_RSSI> {};

struct NetAppCapsRequest {
  uint32_t dwSize;
  int32_t Channel;
};
static_assert(sizeof(NetAppCapsRequest) == 8);
void Map(Fields f, NetAppCapsRequest& r);

struct NetAppCaps {
  uint32_t dwSize;
  Bool LLDP;
  int32_t NetTypesNum;
  char NetTypes[32][32];
  uint8_t Reserved1[252];
  Bool _3G, IEEE802_1X, VPN;
  int32_t WifiNum;
  char Wifi[32][32];
  Bool SupportedMobilePush, HTTPS;
  uint32_t ConnectionRange[2];
  Bool SupportAnonymityEmail;
  int32_t SupportDownloadSpeedNum;
  char SupportDownloadSpeed[32][32];
  int32_t SupportNetCardListNum;
  char SupportNetCardList[32][32], BandWidthLimit[32];
  int32_t Bond;  // -1 if missing
  Bool DeviceDiscoveryPrivate, SupportLinkAgg, P2P;
  int32_t eth0Num;
  char eth0[32][32];
  uint8_t Reserved2[252];
  Bool IsSupportSetMtu, SupportEmailPics;
  int32_t NetworkModulesNum;
  char NetworkModules[32][32];
};
static_assert(sizeof(NetAppCaps) == 6768);
void Map(Fields f, NetAppCaps& r);

struct CReqGetRemoteNetAppCaps : Request<"RemoteNetApp.getCaps", NetAppCapsRequest, NetAppCaps> {};

}  // namespace Quorin
