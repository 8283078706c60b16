// Alarms about power supplies and batteries.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct BatteryLowPower {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Percent;
  DateTime UTC;
  int32_t Index;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(BatteryLowPower) == 1880);

struct NET_UPS_INFO {
  uint32_t dwSize;
  float InputVoltage, InputAbnormalVoltage, OutputVoltage, OutputCurrent, InputFrequency, Voltage, Temp;
  uint8_t Status[8];  // the first 8 digits of "Status" in the JSON, in reverse order: the first one is Status[7]
  uint8_t Reserved[56];
  char Version[64];
};
struct ALARM_UPS_REPORT_INFO {  // the alarm "UPSInfoReport"
  uint32_t dwSize;
  int32_t Action;
  NET_UPS_INFO UPSInfo;
};
static_assert(sizeof(ALARM_UPS_REPORT_INFO) == 168);

inline constexpr Names PowerFaultNames =
    "Lost,LostAdapter,LowBattery,LowAdapter,LowAdapterLostBattery,LessAdapterLowBattery,LessAdapterLostBattery,"
    "LostAdapterLostBattery,LowAdapterLowBattery,LessAdapter,LostAdapterLowBattery";

struct PowerFaultInfo {
  uint32_t dwSize;
  int32_t PowerType;  // 0 main, 1 backup
  int32_t Fault;      // code of PowerFaultNames, -1 any other or missing
  DateTime UTC;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(PowerFaultInfo) == 1104);

struct BatteryPower {
  uint32_t dwSize;
  uint8_t Reserved[4];
  DateTime UTC;
  int32_t Percent;
  float Voltage;
  Bool Charging;
};
static_assert(sizeof(BatteryPower) == 44);

struct PowerSwitcherAlarm {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  int32_t PowerVoltage, PowerCurrent, PowerValue, SwitchOn, PowerState;
  int32_t InterfaceType;  // 1 A, 2 B, 3 C
  uint8_t Reserved[1020];
};
static_assert(sizeof(PowerSwitcherAlarm) == 1216);

struct UnderVoltage : StreamEventHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1532];
};
static_assert(sizeof(UnderVoltage) == 1632);

struct OverVoltage : StreamEventHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(OverVoltage) == 568);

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
  int32_t WarningMessage[32], WarningMessageNum;  // WarningMessage: the numbers in the JSON (1 to 15), otherwise 0
  char MachineName[256];
  uint8_t Reserved[764];
};
static_assert(sizeof(SolarcellSystemInfo) == 2000);

}  // namespace Quorin::Stream
