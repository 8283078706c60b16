// What wireless probes find around them: devices, and what these look at.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AroudWifiVirtualInfo {
  int32_t DevInfoNum;
  struct Visitor {
    DateTimeEx EnterTime;
    char SrcMac[40], DstMac[40];
    int32_t Protocol;
    char Url[128], Domain[64], Title[64], UsrName[32], Password[32], PhoneNum[12], Imei[16], Imsi[16], Latitude[16],
        Longitude[16], SrcIp[40], DstIp[40];
    uint32_t SrcPort, DstPort;
    char SiteNum[16], DevNum[32], UsrID[32], IDFA[64];
    uint8_t Reserved[368];
  } DevInfo[1024];
  int32_t Index;
  uint8_t Reserved[512];
};
static_assert(sizeof(AroudWifiVirtualInfo) == 1143304);

struct AroudWifiSearch {
  int32_t DevInfoNum;
  struct Device {
    char Mac[40];
    int32_t LinkQuality;
    DateTimeEx EnterTime, LeaveTime;
    int32_t SearchedCount;
    char SSID[24];
    DateTimeEx UTC;
    int32_t DevType;  // 1 station, 2 access point
    int32_t Channel;
    int32_t Authentication;  // 1 open, 2 shared, 3 WPA, 4 WPA-PSK, 5 WPA2, 6 WPA2-PSK, 7 WPA-NONE, 8 4 or 6, 9 3 or 5,
                             // 10 3 or 4, 11 5 or 6, 12 3 to 6
    int32_t DataEncryption;  // 1 none, 2 WEP, 3 TKIP, 4 AES, 5 TKIP and AES
    char APMac[40];
    int32_t APChannel;
    char APSSID[24];
    int32_t APEncryption;  // the same
    int32_t RSSIQuality;
    char Manufacturer[32], MacHistorySSID[5][24];
    int32_t MacHistorySSIDNum;
    uint8_t Reserved[264];
  } DevInfo[1024];
  int32_t Index;
  uint32_t PeriodUTC;
  int32_t DeviceSum, CurDeviceCount;
  uint8_t Reserved1[500];
  Bool HasGPS;
  int32_t PositioningResult;  // 1 failed, 2 succeeded
  uint32_t Longitude, Latitude;
  int32_t Speed;
  uint8_t Reserved2[488];
};
static_assert(sizeof(AroudWifiSearch) == 709636);

}  // namespace Quorin::Stream
