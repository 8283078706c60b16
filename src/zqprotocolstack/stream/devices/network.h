// Alarms about networks, Bluetooth and security, such as broken links, address conflicts, failed logins, and devices
// that wireless probes find. Also "DGSErrorReport".
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct NetMonitorAbort {
  uint8_t Reserved1[4];
  int32_t Index;    // the number in the JSON plus 1; 1 if missing
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  DateTime UTC;
  char Address[260];
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NetMonitorAbort) == 2136);

struct APConnect : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char MAC[32], IPAddress[32];
  uint8_t Reserved3[992];
};
static_assert(sizeof(APConnect) == 2164);

struct DGSErrorReport : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t ErrorCode;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DGSErrorReport) == 2136);

struct NetAbort {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  DateTime UTC;
  char Interface[64];
};
static_assert(sizeof(NetAbort) == 100);

struct IPConflict {
  uint8_t Reserved[4];
  int32_t Action;
  DateTime UTC;
  char Interface[8];
  int32_t MacNum;
  char Mac[8][18];
};
static_assert(sizeof(IPConflict) == 188);

struct MacConflict {
  uint8_t Reserved[4];
  int32_t Action;
  DateTime UTC;
  char Interface[8];
};
static_assert(sizeof(MacConflict) == 40);

// ParseEvent never returns this record: it reads the alarm "LoginFailure" into the struct LoginFailure.
struct FailedLogin {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint8_t Reserved1[4];
  char Name[128], Type[128], Address[128];
  int32_t Error;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(FailedLogin) == 1464);

struct RegisterReOnline {
  uint32_t dwSize;
};
static_assert(sizeof(RegisterReOnline) == 4);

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
    int32_t Authentication;  // 1 open, 2 shared, 3 WPA, 4 WPA-PSK, 5 WPA2, 6 WPA2-PSK, 7 WPA-NONE,
                             // 8 WPA-PSK or WPA2-PSK, 9 WPA or WPA2, 10 WPA or WPA-PSK, 11 WPA2 or WPA2-PSK,
                             // 12 any of 3 to 6
    int32_t DataEncryption;  // 1 none, 2 WEP, 3 TKIP, 4 AES, 5 TKIP and AES
    char APMac[40];
    int32_t APChannel;
    char APSSID[24];
    int32_t APEncryption;  // 1 none, 2 WEP, 3 TKIP, 4 AES, 5 TKIP and AES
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
  // The number in the JSON (0 or 1) plus 1; 1 if missing in "GPS", 0 if invalid or if "GPS" itself is missing.
  int32_t PositioningResult;
  // Longitude, Latitude and Speed are 0 unless PositioningResult is 2.
  uint32_t Longitude, Latitude;
  int32_t Speed;
  uint8_t Reserved2[488];
};
static_assert(sizeof(AroudWifiSearch) == 709636);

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

struct FibreOpticAbort : IndexActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(FibreOpticAbort) == 1068);

struct Aroud4GProbeSearch {
  int32_t Index, Action;
  char IMSI[20], IMEI[20];
  int32_t APN;  // 1 telecom, 2 mobile, 3 unicom, 0 any other, -1 if missing
  int32_t Strength;
  DateTime Time;
  uint8_t Reserved[1020];
};
static_assert(sizeof(Aroud4GProbeSearch) == 1100);

inline constexpr Names ExceptionTypeNames =
    ",NotAllowedIPLogin,NotAllowedTimeLogin,URLErrorOverLimit,SessionNumOverLimit,SessionIDErrorOverLimit,FDExhaustion,"
    "ExceptionProgramRun,AccountOrPwdErrorOverLimit,RootKitDetection,HideProcessDetection";

struct SafetyAbnormal : IndexActionTimeHead {
  int32_t ExceptionType;  // code of ExceptionTypeNames
  char Address[64];
  DateTime AbnormalTime;
  char User[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SafetyAbnormal) == 1288);

struct Abnormallogin : IndexActionTimeHead {
  uint32_t UTCMS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(Abnormallogin) == 1072);

struct BlueToothEvent : EventHeaderBlock {
  int32_t Status;  // -1 if missing
  int32_t Power;
  int32_t Result;  // -1 if missing
  uint8_t Reserved[1024];
};
static_assert(sizeof(BlueToothEvent) == 2144);

struct LoginFailure : EventHeaderBlock {
  int32_t Error;
  char Name[128], Type[32], Address[40], MACInfo[64];
  int32_t AlarmType;  // 1 unauthorized access, 2 security breaches
  uint32_t TimeZone, DSTTune;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LoginFailure) == 2412);

}  // namespace Quorin::Stream
