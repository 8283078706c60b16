// What a device tells of itself: load, clock, modules, sensors, power, applications and idle times.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
void Map(Fields f, PerfMonUpload& r);

struct SensorInfoUpload : EventHeaderBlock {
  int32_t SensorInfoNum;
  struct Sensor {
    char SensorMethod[32], Unit[32];
    double SensorValue, UpperThreshold, LowerThreshold;
    uint8_t Reserved1[1024];
    int32_t AlarmType;
    uint8_t Reserved2[1020];
  } SensorInfo[10];
  char PresetName[64];
  uint32_t PresetID;
  uint8_t Reserved[2044];
};
static_assert(sizeof(SensorInfoUpload) == 24584);
void Map(Fields f, SensorInfoUpload& r);

struct NTPAdjustTime : EventHeaderBlock {
  Bool result;
  DateTime Before, LocaleTime;
  char Address[40];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NTPAdjustTime) == 2224);
void Map(Fields f, NTPAdjustTime& r);

struct DoubleControlSwitch : EventHeaderBlock {
  uint8_t Reserved1[4];
  char Slot[8], VirtualIP[32];
  DateTime StartTime, EndTime;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DoubleControlSwitch) == 2224);
void Map(Fields f, DoubleControlSwitch& r);

struct RequestIdleMode {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  Bool ForceDestroySublink;
  uint8_t Reserved[1020];
};
static_assert(sizeof(RequestIdleMode) == 1196);
void Map(Fields f, RequestIdleMode& r);

struct DevStatusInfo : EventHeaderBlock {
  int32_t StatusListNum, StatusList[64];
  int32_t Image;  // one more than the number sent, down to AudioOut; 0 when there was none
  int32_t Buffer, NetTransPicture, ThreadOverTime, LicenseAuth, Reboot, Gyro, GPS, SD, Mac, Radar, AudioOut;
  float Temperature[2], MemoryUsagePercent[2];
  uint32_t CPUUsagePercent[2];
  uint8_t Reserved[1280];
};
static_assert(sizeof(DevStatusInfo) == 2720);
void Map(Fields f, DevStatusInfo& r);

struct AppCmdState : ActionTimeHead {
  char Uuid[64];
  int32_t Type, State, Progress;
  uint8_t Reserved[508];
};
static_assert(sizeof(AppCmdState) == 624);
void Map(Fields f, AppCmdState& r);

struct YurnCustom {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t SourceIndex;
  uint8_t Reserved1[4];
  char AppName[128], AppVersion[64];
  uint8_t Reserved2[1024];
  char CustomData[4096];
  double PTS;
  uint8_t Reserved3[2040];
};
static_assert(sizeof(YurnCustom) == 7544);
void Map(Fields f, YurnCustom& r);

struct SolarcellSystemInfo : ActionTimePtsHead {
  struct {
    int32_t Percent;
    float Voltage, Temperature, ControllerTemper;
    uint8_t Reserved[256];
  } BatteryInfo;
  struct {
    float Voltage, Current, Power;
    uint8_t Reserved[252];
  } SolarPanel;
  struct {
    int32_t TotalRunDay, OverDischargeTimes, TotalChargeTimes;
    uint8_t Reserved[252];
  } HistoryInfo;
  int32_t WarningMessage[32], WarningMessageNum;  // 1 to 15, 0 unknown
  char MachineName[256];
  uint8_t Reserved[764];
};
static_assert(sizeof(SolarcellSystemInfo) == 2000);
void Map(Fields f, SolarcellSystemInfo& r);

struct NTPAdjustTimeAlarm : EventHeaderBlock {
  uint8_t Reserved1[4];
  char Address[40], Before[40], LocaleTime[40];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NTPAdjustTimeAlarm) == 2256);
void Map(Fields f, NTPAdjustTimeAlarm& r);

struct ForceIntoIdleMode {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ForceIntoIdleMode) == 1196);
void Map(Fields f, ForceIntoIdleMode& r);

struct MemoryOverLoad : IndexActionTimeHead {
  uint8_t Reserved1[4];
  double Total, Free;
  uint32_t Usage;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(MemoryOverLoad) == 1096);
void Map(Fields f, MemoryOverLoad& r);

struct CPUOverLoad : IndexActionTimeHead {
  uint32_t Usage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(CPUOverLoad) == 1072);
void Map(Fields f, CPUOverLoad& r);

struct AbnormalRestart {
  int32_t Index, Action;
  uint32_t AbnormalCode;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(AbnormalRestart) == 1072);
void Map(Fields f, AbnormalRestart& r);

struct ScreenSaver {
  int32_t Action;
  int32_t Status;  // 1 open, 2 closed
  Bool ScreenOff, ClosePage;
  uint8_t Reserved[128];
};
static_assert(sizeof(ScreenSaver) == 144);
void Map(Fields f, ScreenSaver& r);

struct ScreenDisplayAlarm {
  int32_t Action;
  Bool HdmiStatus;
  DateTimeEx UTC;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ScreenDisplayAlarm) == 1064);
void Map(Fields f, ScreenDisplayAlarm& r);

struct PtzAbnormal : ActionIndexTimeHead {
  int32_t PtzAction;  // 1 none, 2 pattern, 3 scan, 4 tour, 5 pan
  int32_t Reason;     // 1 to 3, 0 unknown
  uint8_t Reserved[1024];
};
static_assert(sizeof(PtzAbnormal) == 1076);
void Map(Fields f, PtzAbnormal& r);

struct RegulatorAbnormal : IndexedEventHead {
  char Types[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(RegulatorAbnormal) == 2304);
void Map(Fields f, RegulatorAbnormal& r);

struct LossFrameAlarm : IndexActionTimeHead {
  char Group[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(LossFrameAlarm) == 1100);
void Map(Fields f, LossFrameAlarm& r);

struct IntelliModuleHighTemp : IndexActionTimeHead {
  char Chip[16];
  int32_t CPUTemperature, GPUTemperature;
  uint8_t Reserved[1024];
};
static_assert(sizeof(IntelliModuleHighTemp) == 1092);
void Map(Fields f, IntelliModuleHighTemp& r);

struct IntelliModuleOffline : IndexActionTimeHead {
  char Chip[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(IntelliModuleOffline) == 1084);
void Map(Fields f, IntelliModuleOffline& r);

struct PatrolTaskFailure : EventHeaderBlock {
  int32_t PresetNo;
  char Name[128], Error[32], TaskID[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(PatrolTaskFailure) == 2360);
void Map(Fields f, PatrolTaskFailure& r);

struct AIPickUpWorkState {
  int32_t Action, Index;
  char Name[128];
  uint32_t EventID;
  DateTimeEx UTC;
  int32_t State;  // 1 working, 2 offline, 3 error
  uint8_t Reserved[1020];
};
static_assert(sizeof(AIPickUpWorkState) == 1200);
void Map(Fields f, AIPickUpWorkState& r);

}  // namespace Quorin::Stream
