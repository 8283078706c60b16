// Alarms about alarm inputs and outputs, keypads, sirens, wireless devices and other parts of alarm systems. Also other
// alarms, for example about residents, users, uploaded pictures and audio.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/devices/alarm_hosts.h"
#include "zqprotocolstack/stream/event_handler.h"

namespace Quorin::Stream {

struct AlarmInputSourceSignal : SizedStopTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(AlarmInputSourceSignal) == 1100);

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

struct AlarmLocalInfo : SizedStopTimeHead {
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other or missing
  EventHandlerInfo EventHandler;
  int32_t DefenceAreaType;  // code of DefenceAreaTypeNames
  uint8_t Reserved1[4];
  char Name[32];
  int32_t AlarmCount;
  GpsInfo GPS;
  char UserID[32], UserName[128], SN[32];
  Bool ExAlarmIn;
  int32_t AreasNum, Areas[64];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  char DelayUploadSeq[128];
  int32_t VideoCount, PictureCount;
  int32_t AreaInfoNum;
  AlarmAreaInfo* AreaInfo;
  uint8_t Reserved4[424];
};
static_assert(sizeof(AlarmLocalInfo) == 3912);

struct AlarmIPC {
  uint32_t dwSize;
  int32_t Index, Action;
  DateTimeEx UTC;
  char Name[64];
  int32_t alarmChannel;
};
static_assert(sizeof(AlarmIPC) == 116);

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
  int32_t Format;  // the number in the JSON (1 or 2), otherwise 0
  char MessageData[32], URL[512], AreaName[128], UserID[32], UserName[128];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(SIAEvent) == 2968);

struct ResidentAlarm : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t Time;
  int32_t TriggerType;  // -1 if missing
  char Mac[32];
  uint8_t Reserved3[988];
};
static_assert(sizeof(ResidentAlarm) == 2136);

struct AlarmBoxAlarm : StreamEventHead {
  char Name[64];
  uint32_t AlarmBoxIndex, AlarmIndex;
  uint8_t Reserved[1016];
};
static_assert(sizeof(AlarmBoxAlarm) == 1144);

struct AlarmOutput : ActionTimeHead {
  int32_t Index;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(AlarmOutput) == 84);

struct AlarmExtended : SizedStopTimeHead {};
static_assert(sizeof(AlarmExtended) == 36);

struct AlarmClear : SizedIndexTimeHead {
  int32_t Action;
  int32_t Type;  // 1 all, 2 alarm area, 3 local alarm
  int32_t AreasNum;
  uint32_t Areas[64];
  int32_t ZonesNum;
  uint32_t Zones[256];
};
static_assert(sizeof(AlarmClear) == 1328);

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

struct ProfileAlarmTransmit : SizedStopTimeHead {
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  char UserID[128];
  int32_t DevSrcType;  // 1 digital, 2 analog, 3 smart lock
  int32_t AlarmType;   // code of TransmittedAlarmNames
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char SN[32], SnapURL[128];
  Bool HasRealUTCEx;  // HasRealUTCEx and RealUTCEx are copies of HasRealUTC and RealUTC
  uint8_t Reserved1[4];
  DateTimeEx RealUTCEx;
  uint8_t Reserved2[1020];
  int32_t Percent;
  uint8_t Reserved3[128];
  int32_t AlarmInChannel;
  uint8_t Reserved4[128];
  double Value;
  char Unit[32];
  uint8_t Reserved5[128];
  int32_t VideoLinkChannel;
  uint8_t Reserved6[1148];
};
static_assert(sizeof(ProfileAlarmTransmit) == 3024);

struct RemoteControlStatus {
  DateTimeEx UTC;
  uint32_t ID;
  char Name[32], User[32];
  int32_t Mode;  // 1 normal, 2 polling
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteControlStatus) == 1132);

struct WireLessDevLowPower {
  int32_t LowPower;  // 0 no or missing, 1 yes, 2 any other
  DateTime UTC;
  uint32_t ID;
  int32_t Type;  // 1 remote control, 2 zone, 3 keyboard, 4 "Magnetomer", 5 alarm bell, 6 smart lock
  char SN[32];
  float Percent;
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2004];
};
static_assert(sizeof(WireLessDevLowPower) == 2124);

struct PollingAlarm {
  DateTimeEx Time;  // in UTC
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char PollingID[64], SN[64];
  int32_t SupplyLight, Keyboard, Card, Screen, Voice, Camera;  // the number in the JSON (0 to 2), otherwise -1
  uint8_t Reserved[824];
};
static_assert(sizeof(PollingAlarm) == 1052);

// The alarm with the code 12793. Texts/dictionary_names.h has no name for this code, so ParseEvent never returns this
// record.
struct UserNotice {
  char User[128], Group[128], IP[40];
  uint8_t Reserved[512];
};
static_assert(sizeof(UserNotice) == 808);

struct AlarmBox {
  int32_t Action;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID, AlarmBoxIndex, AlarmIndex;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AlarmBox) == 1088);

struct WireLessDevFactoryReset {
  DateTimeEx UTC;
  char SN[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(WireLessDevFactoryReset) == 612);

struct WireLessNotConnected : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(WireLessNotConnected) == 1064);

struct ALARM_COAXIAL_ALARM_LOCAL_INFO : ActionTimeHead {
  int32_t alarmChannel;
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  char Name[64];
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(ALARM_COAXIAL_ALARM_LOCAL_INFO) == 2200);

struct AlarmAudioState {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID, Channel;
  int32_t State;
  uint8_t Reserved[2048];
};
static_assert(sizeof(AlarmAudioState) == 2232);

struct WireLessDevPowerLoss : ActionIndexTimeHead {
  char Model[32], Name[32], SN[32], AreaName[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1148];
};
static_assert(sizeof(WireLessDevPowerLoss) == 1364);

}  // namespace Quorin::Stream
