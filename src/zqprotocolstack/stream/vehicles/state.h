// Alarms about the state of a vehicle and its parts, such as ignition, fuel, tyres, load and engine, and about its
// maintenance.
#pragma once
#include "zqprotocolstack/bus/bus_events.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct NET_TYRE_INFO {
  uint8_t Reserved[4];
  int32_t SensorIDCount, SensorIDs[20];
  uint32_t TyreNum, TyrePlace;
  int32_t AlarmFlag;  // 0 none or missing, 1 normal, 2 high pressure, 3 low pressure, 4 hot, 5 hot and high pressure,
                      // 6 hot and low pressure, 7 any other
  int32_t Temp, TempLimit;
  float Pressure, UpperLimit, LowerLimit, Voltage;
};
static_assert(sizeof(NET_TYRE_INFO) == 124);
struct ALARM_TYRE_INFO {  // the alarm "TyreInfoEvent"
  uint32_t dwSize;
  int32_t Action;
  int32_t TyreCount;  // at most 128
  NET_TYRE_INFO* Tyres;
};
static_assert(sizeof(ALARM_TYRE_INFO) == 24);

struct Oil4GFlowRate {
  int32_t Action, Index;
  uint32_t FlowRate;
  uint8_t Reserved[512];
};
static_assert(sizeof(Oil4GFlowRate) == 524);

struct VehicleACC {
  uint32_t dwSize;
  int32_t Status;   // ignition: 1 on, 2 any other; 0 if missing
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint8_t Reserved[4];
  GpsInfo GPS;
  int32_t ConstantElectricStatus;  // 1 on, 2 any other; 0 if missing
  DateTimeEx UTC;
  uint32_t TotalMileage;
  DateTimeEx StartTime;
  GpsInfo StartGPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(VehicleACC) == 1688);

struct Oil4GOverFlow {
  int32_t Index;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t FlowRateCur, FlowRateMax;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(Oil4GOverFlow) == 1088);

struct BatteryTemperature {
  int32_t Index;
  DateTimeEx UTC;
  float Temperature;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BatteryTemperature) == 1068);

struct TirePressureAlarm {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  uint32_t AlarmType;
  float HighLimit, LowLimit, CurValue;
  uint8_t Reserved[512];
};
static_assert(sizeof(TirePressureAlarm) == 584);

struct VehicleOilLevel : IndexActionTimeHead {
  float OilLevel;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleOilLevel) == 1072);

struct VehicleLoad : IndexActionTimeHead {
  uint32_t ADValue;
  float Load;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleLoad) == 1076);

struct VehicleState : IndexActionTimeHead {
  int32_t Status;  // 1 parked, 2 in motion, 3 "VehicleSport"
  uint32_t OilTankage, CurrentFuel, ConsumptionOil, TotalUsedFuel, TotalDistance;
  int32_t ServiceDistance;
  int32_t CurrentGear;  // -1 if missing
  uint32_t Speed;
  char TaskID[64];
  GpsInfo GPS;
  uint32_t AlarmFlag;
  int32_t CoverStatus, LiftStatus, LoadStatus;  // the number in the JSON (1 or 2), otherwise 0
  uint8_t Reserved[1008];
};
static_assert(sizeof(VehicleState) == 1944);

struct VehicleMaintaince : IndexActionTimeHead {
  char Maintainer[32], MaintainerID[32], Info[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleMaintaince) == 1388);

struct EngineFailureStatus : IndexActionTimeHead {
  int32_t Status;  // the number in the JSON (0 to 4), otherwise 0
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(EngineFailureStatus) == 1848);

struct TimeToPowerOff : ActionIndexTimeHead {
  uint32_t Countdown;
};
static_assert(sizeof(TimeToPowerOff) == 48);

struct VehiclePeripheralAlarm {
  int32_t Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t PeripheralType;  // 1 CAN
  int32_t AlarmType;
  double Speed, Distance;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(VehiclePeripheralAlarm) == 2008);

struct RefrigeShutDown {
  int32_t Index, Action;
  uint32_t LeftTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(RefrigeShutDown) == 1032);

struct CurOil : EventHeaderBlock {
  Bool EventConfirm;
  char CarNo[12];
  int32_t DataType;  // 1 current data, 2 earlier data
  GpsInfo GPS;
  uint32_t StartUTC, CurOil;
  GpsInfo StartGPS;
  uint32_t OilTankage;
  int32_t OilChange;
  uint32_t TimeZone, DSTTune;
  uint64_t Mileage;
  OilSubTankEntry SubOilList[10];
  int32_t SubOilListNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(CurOil) == 5864);

}  // namespace Quorin::Stream
