// Alarms of sensors for temperature, humidity, power and methane.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DEV_EVENT_TEMPERATURE_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  char Name[128];
  float Current;
  int32_t Range[2];
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_TEMPERATURE_ALARM_INFO) == 1984);

struct DEV_EVENT_HUMIDITY_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  float CurrentValue, LimitValue;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Range[2];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved2[984];
};
static_assert(sizeof(DEV_EVENT_HUMIDITY_ALARM_INFO) == 1864);

struct DEV_EVENT_POWER_SWITCHER_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  char Name[128];
  int32_t PowerVoltage, PowerCurrent, PowerValue;
  int32_t SwitchOn;  // one more than the number sent; 0 when there was none
  int32_t PowerState;
  int32_t InterfaceType;  // 1 A, 2 B, 3 C
  int32_t AlarmTypeNum;
  int32_t AlarmType[8];  // too low or too high: current 1, 2, voltage 3, 4, power 5, 6
  int32_t CurrentCT, VoltagePT;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_POWER_SWITCHER_ALARM_INFO) == 1264);

struct DEV_EVENT_METHANE_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  uint32_t Concentration, ConcentrationThreshold;
  int32_t ReportType;  // 1 regular, 2 alarm
  uint32_t PresetID;
  char PresetName[64];
  uint8_t Reserved1[4];
  double ConcentrationLEL;
  uint8_t Reserved2[936];
};
static_assert(sizeof(DEV_EVENT_METHANE_ALARM_INFO) == 1072);

}  // namespace Quorin
