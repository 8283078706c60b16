// Alarms about the device itself, such as faults, overload, restarts, upgrades, changes of the clock, and parts that
// are plugged in or removed. Also "BurningWarning".
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct FanSpeedAlarm {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  char Name[64];
  DateTime UTC;
  uint32_t Current;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(FanSpeedAlarm) == 1168);

struct HotPlug {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Change;   // 1 add, 2 remove
  char Device[128], Media[32], BUS[32], MountOn[128];
  int32_t PhysicNo, LogicNo;
  uint8_t Reserved[256];
};
static_assert(sizeof(HotPlug) == 592);

struct BurningWarning : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t PositionNum, Position[3];
  uint8_t Reserved3[1020];
};
static_assert(sizeof(BurningWarning) == 2144);

struct DevAdjustTimeFrequent : EventHeaderBlock {
  DateTime ModifiedTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DevAdjustTimeFrequent) == 2152);

struct DoubleDevVersionAbnormal {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Master[64], Slave[64];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DoubleDevVersionAbnormal) == 2220);

struct DCSSwtich {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Master[32], Slave[32];
  DateTimeEx StartTime;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DCSSwtich) == 2192);

struct AIOAppConfigEvent {
  uint8_t Reserved1[36];
  char Address[16];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AIOAppConfigEvent) == 1076);

struct SwitchScreen {
  int32_t Index;
  uint8_t Reserved[512];
};
static_assert(sizeof(SwitchScreen) == 516);

struct Upgrade {
  int32_t State;  // 1 none, 2 invalid, 3 not enough memory, 4 downloading, 5 download failed, 6 downloaded,
                  // 7 preparing, 8 upgrading, 9 failed, 10 succeeded, 11 cancelled, 12 file mismatch,
                  // 13 feature engine mismatch, 14 feature function mismatch, 15 feature partition mismatch,
                  // 16 network error, 17 remote file check failed, 18 partly upgraded, 19 feature API mismatch,
                  // 20 feature SDK mismatch, 21 "SetUrl", 22 OEM mismatch, 23 version mismatch,
                  // 24 license language error, 25 license language mismatch, 26 same version, 27 same as old app,
                  // 28 pausing
  int32_t Progress;
  char File[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(Upgrade) == 1096);

struct NTPChange {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  char User[128];
  uint8_t Reserved[1028];
};
static_assert(sizeof(NTPChange) == 1208);

struct DevBoardHotPlug {
  DateTimeEx UTC;
  int32_t Action;  // 1 add, 2 remove
  int32_t BoardSlot;
  uint8_t Reserved[512];
};
static_assert(sizeof(DevBoardHotPlug) == 556);

inline constexpr Names AppUpgradeStateNames =
    ",Preparing,Downloading,Upgrading,Invalid,Failed,Succeeded,Cancelled,NotEnoughMemory,FileUnmatch,"
    "OEMNotCompare,UnmatchVersion,PartUpgraded,SetUrl";

struct AppCmdState : ActionTimeHead {
  char Uuid[64];
  int32_t Type, State, Progress;  // Type: 1 "UpgradeCustom"; State: code of AppUpgradeStateNames
  uint8_t Reserved[508];
};
static_assert(sizeof(AppCmdState) == 624);

struct ScreenSaver {
  int32_t Action;
  int32_t Status;  // 1 open, 2 closed
  Bool ScreenOff, ClosePage;
  uint8_t Reserved[128];
};
static_assert(sizeof(ScreenSaver) == 144);

struct AbnormalRestart {
  int32_t Index, Action;
  uint32_t AbnormalCode;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(AbnormalRestart) == 1072);

struct ScreenDisplayAlarm {
  int32_t Action;
  Bool HdmiStatus;
  DateTimeEx UTC;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ScreenDisplayAlarm) == 1064);

struct MemoryOverLoad : IndexActionTimeHead {
  uint8_t Reserved1[4];
  double Total, Free;
  uint32_t Usage;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(MemoryOverLoad) == 1096);

struct CPUOverLoad : IndexActionTimeHead {
  uint32_t Usage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(CPUOverLoad) == 1072);

struct RequestIdleMode {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  Bool ForceDestroySublink;
  uint8_t Reserved[1020];
};
static_assert(sizeof(RequestIdleMode) == 1196);

struct ForceIntoIdleMode {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ForceIntoIdleMode) == 1196);

struct IntelliModuleHighTemp : IndexActionTimeHead {
  char Chip[16];
  int32_t CPUTemperature, GPUTemperature;
  uint8_t Reserved[1024];
};
static_assert(sizeof(IntelliModuleHighTemp) == 1092);

struct IntelliModuleOffline : IndexActionTimeHead {
  char Chip[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(IntelliModuleOffline) == 1084);

struct NTPAdjustTime : EventHeaderBlock {
  Bool result;
  DateTime Before, LocaleTime;
  char Address[40];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NTPAdjustTime) == 2224);

struct DigitalSpeakerState : EventHeaderBlock {
  uint32_t State;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DigitalSpeakerState) == 2136);

struct DoubleControlSwitch : EventHeaderBlock {
  uint8_t Reserved1[4];
  char Slot[8], VirtualIP[32];
  DateTime StartTime, EndTime;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DoubleControlSwitch) == 2224);

struct DevFactoryReset : EventHeaderBlock {
  int32_t Type;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[1024];
};
static_assert(sizeof(DevFactoryReset) == 2136);

inline constexpr Names DeviceFaultNames =
    ",Image,Buffer,NetTransPicture,ThreadOverTime,LicenseAuth,Reboot,Temperature,"
    "MemoryUsagePercent,CPUUsagePercent,ExtLight,Gyro,GPS,SD,Mac,Radar,AudioOut";

struct DevStatusInfo : EventHeaderBlock {
  int32_t StatusListNum, StatusList[64];  // StatusList: codes of DeviceFaultNames
  // From Image to AudioOut: the number in the JSON plus 1; 0 if missing.
  int32_t Image, Buffer, NetTransPicture, ThreadOverTime, LicenseAuth, Reboot, Gyro, GPS, SD, Mac, Radar, AudioOut;
  float Temperature[2], MemoryUsagePercent[2];
  uint32_t CPUUsagePercent[2];
  uint8_t Reserved[1280];
};
static_assert(sizeof(DevStatusInfo) == 2720);

struct NTPAdjustTimeAlarm : EventHeaderBlock {
  uint8_t Reserved1[4];
  char Address[40], Before[40], LocaleTime[40];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NTPAdjustTimeAlarm) == 2256);

struct PerfMonUpload : EventHeaderBlock {
  uint32_t CpuUsed, MemoryOccupancy, TimeZone;
  double Temperature;
  struct Interface {
    char Name[128];
    double BandwidthUsage;
    uint32_t BroadbandRate, SendSpeed, RecvSpeed;
    uint8_t Reserved[252];
  } NetworkInterfaceController[8];
  uint32_t NetworkInterfaceControllerNum, DSTTune;
  uint8_t Reserved[1024];
};
static_assert(sizeof(PerfMonUpload) == 5360);

}  // namespace Quorin::Stream
