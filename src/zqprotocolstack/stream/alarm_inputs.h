// What alarm hosts report of their inputs, lines and peripherals: keypads, sirens, modules, wireless devices.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AlarmClear : SizedIndexTimeHead {
  int32_t Action;
  int32_t Type;  // 1 all, 2 alarm area, 3 alarm local
  int32_t AreasNum;
  uint32_t Areas[64];
  int32_t ZonesNum;
  uint32_t Zones[256];
};
static_assert(sizeof(AlarmClear) == 1328);

struct AlarmInputSourceSignal : SizedStopTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(AlarmInputSourceSignal) == 1100);
using PSTNBreakLine = AlarmInputSourceSignal;

struct AlarmExtended : SizedStopTimeHead {};
static_assert(sizeof(AlarmExtended) == 36);

struct AlarmIPC {
  uint32_t dwSize;
  int32_t Index, Action;
  DateTimeEx UTC;
  char Name[64];
  int32_t alarmChannel;
};
static_assert(sizeof(AlarmIPC) == 116);

struct AlarmBoxAlarm : StreamEventHead {
  char Name[64];
  uint32_t AlarmBoxIndex, AlarmIndex;
  uint8_t Reserved[1016];
};
static_assert(sizeof(AlarmBoxAlarm) == 1144);

struct AlarmPeriodicTest : EventHeaderBlock {
  uint8_t Reserved[1020];
};
static_assert(sizeof(AlarmPeriodicTest) == 2128);
using DelayUploadKeepLive = AlarmPeriodicTest;

struct ResidentAlarm : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t Time;
  int32_t TriggerType;  // -1 unknown
  char Mac[32];
  uint8_t Reserved3[988];
};
static_assert(sizeof(ResidentAlarm) == 2136);

struct PicUploadAlarm : ActionIndexTimeHead {
  uint8_t Reserved1[4];
  char Protocol[16], PicDirectory[128];
  uint32_t AlarmType;
  int32_t LinkChanNum, LinkChan[256];
  char ZoneInfo[128];
  uint8_t Reserved2[632];
};
static_assert(sizeof(PicUploadAlarm) == 1984);

struct SIAEvent : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Format;  // 1, 2, or 0 for unknown
  char MessageData[32], URL[512], AreaName[128], UserID[32], UserName[128];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(SIAEvent) == 2968);

// The older structure of a failed login.
struct FailedLogin {
  uint32_t dwSize;
  int32_t Stopped;  // 0 only when it starts, here and below
  uint8_t Reserved1[4];
  char Name[128], Type[128], Address[128];
  int32_t Error;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(FailedLogin) == 1464);

struct ModuleLost {
  uint32_t dwSize;
  DateTime UTC;
  int32_t Index;
  int32_t Type;  // 1 M-BUS, 2 RS-485, 3 CAN, 4 network
  int32_t AddrNum, Addr[256];
  char DevType[64];
  Bool Online;
  char SN[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(ModuleLost) == 2228);

struct PSTNReportFailure {
  DateTimeEx UTC;
};
static_assert(sizeof(PSTNReportFailure) == 36);

struct NoGSMField : ActionTimeHead {
  int32_t FaultType;  // 1 GSM module, 2 SIM card
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(NoGSMField) == 1108);

struct BatteryLowPower {
  uint32_t dwSize;
  int32_t Stopped, Percent;
  DateTime UTC;
  int32_t Index;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(BatteryLowPower) == 1880);

struct KeypadTamper : ActionIndexTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(KeypadTamper) == 2132);
using KeypadFailure = KeypadTamper;
using SirenTamper = KeypadTamper;
using KeypadLock = KeypadTamper;

struct WireLessDevBatteryLoss : ActionIndexTimeHead {
  char AreaName[32], Model[32], Name[32], SN[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(WireLessDevBatteryLoss) == 2260);

struct AlarmNet : ActionIndexTimeHead {
  uint8_t Reserved1[4];
  char Name[128], Trigger[32], Desc[128];
  uint8_t Reserved2[2088];
};
static_assert(sizeof(AlarmNet) == 2424);

}  // namespace Quorin::Stream
