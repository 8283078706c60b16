// Events about alarms of cameras, accessories and wireless devices, about transmitted alarms, and about lost modules.
// The record of "AlarmLocal" is in scenes/picture_and_sound.h.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

inline constexpr Names TransmittedAlarmNames =
    ",PreventRemove,LowerPower,Key,Duress,BatteryLost,PSTNBreakLine,EmergencyHelp,AlarmIn";

struct DEV_EVENT_PROFILEALARMTRANSMIT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  int32_t Action;
  DateTimeEx UTC;
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  int32_t DevSrcType;   // 1 digital, 2 analogue, 3 a smart lock
  char UserID[32];
  int32_t AlarmType;  // code of TransmittedAlarmNames
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved1[4];
  int32_t Percent;  // from "LowerPower" in the JSON
  uint8_t Reserved2[128];
  int32_t AlarmInChannel;
  uint8_t Reserved3[128];
  double Value;  // the value that the sensor measured
  char Unit[32];
  uint8_t Reserved4[256];
  char SN[32], SnapURL[128];
  uint32_t AlarmLevel;
  uint8_t Reserved5[252];
};
static_assert(sizeof(DEV_EVENT_PROFILEALARMTRANSMIT_INFO) == 1248);

struct DEV_EVENT_ALARM_IPC_INFO {
  EventCommonInfo Common;
  uint32_t Stopped;  // 0 when the event starts, otherwise 1
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ALARM_IPC_INFO) == 1216);

struct DEV_EVENT_ALARM_ACCESSORY_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  int32_t Status;       // where the alarm comes from: 1 the device's self-test, 2 an external alarm input
  char SN[32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ALARM_ACCESSORY_INFO) == 1264);

struct DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  Bool LowPower;
  int32_t Type;         // 1 remote control, 2 zone, 3 keyboard, 4 lock, 5 bell, 6 sensor
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  float Percent;
  char SN[32];
  int32_t Status;  // 1 faulty battery
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO) == 1272);

inline constexpr Names LowPowerDeviceNames =
    ",SmartLock,Defence,KeyBoard,RemoteControl,Magnetomer,AlarmBell,AccessSubController,GPS,WIFI,MobileDevice,"
    "LiftController,Printer";

struct DEV_EVENT_MODULE_LOST_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t ACK;
  int32_t Type;         // type of the bus: 1 M-BUS, 2 RS-485, 3 CAN, 4 network
  int32_t DevType;      // code of LowPowerDeviceNames
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  int32_t Addr[32], AddrNum;
  Bool Online;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_MODULE_LOST_INFO) == 1408);

}  // namespace Quorin
