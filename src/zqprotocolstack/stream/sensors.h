// What sensors measure and how the devices around a terminal are: power supplies, tyres, coils, fences for vehicles.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin::Stream {

struct ALARM_ANALOG_ALARM_INFO {
  uint32_t dwSize;
  int32_t Index;
  int32_t Stopped;  // 0 only when it starts
  DateTime UTC;
  int32_t SensorType;  // of SensorTypeNames, here and below
  char Name[128];
  int32_t IsValid;  // -1 unknown
  int32_t Status;   // of MeasureStateNames, here and below
  float Value;
  DateTime Time;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Unit;  // 1 centigrade, 2 fahrenheit
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(ALARM_ANALOG_ALARM_INFO) == 2056);
void Map(Fields f, ALARM_ANALOG_ALARM_INFO& r);

struct ALARM_ANALOG_PULSE_INFO {
  uint32_t dwSize;
  int32_t Index;
  DateTime UTC;
  int32_t SensorType;
  char Name[128];
  int32_t Status;
  float Value;
  DateTime Time;
  uint8_t Reserved[4];
  GpsInfo GPS;
  float Tempture, Humidity, Voltage, Current, ActivePower, EImp, EExp, ComEp, ComEq;
};
static_assert(sizeof(ALARM_ANALOG_PULSE_INFO) == 1016);
void Map(Fields f, ALARM_ANALOG_PULSE_INFO& r);

struct ALARM_SUBSYSTEM_STATUS_CHANGE_INFO {
  uint32_t dwSize;
  int32_t Index;
  DateTime UTC;
  int32_t Status;  // 1 active, 2 inactive
};
static_assert(sizeof(ALARM_SUBSYSTEM_STATUS_CHANGE_INFO) == 36);
void Map(Fields f, ALARM_SUBSYSTEM_STATUS_CHANGE_INFO& r);

struct NET_UPS_INFO {
  uint32_t dwSize;
  float InputVoltage, InputAbnormalVoltage, OutputVoltage, OutputCurrent, InputFrequency, Voltage, Temp;
  uint8_t Status[8];  // the digits that were sent, the last one first
  uint8_t Reserved[56];
  char Version[64];
};
struct ALARM_UPS_REPORT_INFO {
  uint32_t dwSize;
  int32_t Action;
  NET_UPS_INFO UPSInfo;
};
static_assert(sizeof(ALARM_UPS_REPORT_INFO) == 168);
void Map(Fields f, ALARM_UPS_REPORT_INFO& r);

struct NET_TYRE_INFO {
  uint8_t Reserved[4];
  int32_t SensorIDCount, SensorIDs[20];
  uint32_t TyreNum, TyrePlace;
  int32_t AlarmFlag;  // 1 normal, 2 high, 3 low pressure, 4 hot, 5 hot and high, 6 hot and low, 7 another
  int32_t Temp, TempLimit;
  float Pressure, UpperLimit, LowerLimit, Voltage;
};
static_assert(sizeof(NET_TYRE_INFO) == 124);
struct ALARM_TYRE_INFO {
  uint32_t dwSize;
  int32_t Action;
  int32_t TyreCount;     // up to 128
  NET_TYRE_INFO* Tyres;  // owned
};
static_assert(sizeof(ALARM_TYRE_INFO) == 24);
void Map(Fields f, ALARM_TYRE_INFO& r);

struct ALARM_COIL_FAULT_INFO {
  uint32_t Lane;
  uint32_t DevID;  // the first of those below
  DateTime UTC;
  Bool Started;
  int32_t Index;
  uint8_t Reserved1[28];
  int32_t DevIDCount;
  uint32_t DevIDs[8];
  uint8_t Reserved2[1064];
};
static_assert(sizeof(ALARM_COIL_FAULT_INFO) == 1168);
void Map(Fields f, ALARM_COIL_FAULT_INFO& r);

struct ALARM_ENCLOSURE_ALARM_INFO {
  uint32_t dwSize;
  uint32_t AlarmType;    // a mask: 1 speed limit, 2 allowed, 4 forbidden, 8 loads, 16 unloads goods
  uint32_t AlarmDetail;  // a mask: 1 drives in, 2 out, 4 too fast, 8 no longer
  int32_t State;         // 1 illegal, 2 legal
  int32_t DriverNo, EnclosureID, LimitSpeed, CurrentSpeed;
  DateTime CurrentTime;
  uint8_t Reserved[16];
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(ALARM_ENCLOSURE_ALARM_INFO) == 888);
void Map(Fields f, ALARM_ENCLOSURE_ALARM_INFO& r);

struct ALARM_AUXILIARY_DEV_STATE_INFO {
  uint32_t dwSize;
  int32_t CarDetector;                        // 0 offline, 1 online, 2 its loop is offline, -1 another
  int32_t LED, ICDetectBoard, ICSenderBoard;  // 0 offline, 1 online, -1 another
  int32_t ICCardStatus;                       // 0 normal, 1 no cards, 2 few, 3 full, -1 another
  int32_t WorkMode;                           // 1 offline, 2 online
};
static_assert(sizeof(ALARM_AUXILIARY_DEV_STATE_INFO) == 28);
void Map(Fields f, ALARM_AUXILIARY_DEV_STATE_INFO& r);

}  // namespace Quorin::Stream
