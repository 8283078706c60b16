// Alarms and readings of sensors, flow meters, radars, RFID readers and SCADA devices. Also the alarms "LabelInfoAlarm"
// and "RegulatorAbnormal".
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TemperatureAlarm {
  uint32_t dwSize;
  char Name[64];
  uint8_t Reserved1[4];
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  float Current;
  DateTime UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  DateTimeEx UTCEx;  // UTC with milliseconds
  uint32_t TimeZone, DSTTune;
  uint8_t Reserved4[4];
};
static_assert(sizeof(TemperatureAlarm) == 1992);

struct ALARM_ANALOG_ALARM_INFO : SizedStopTimeHead {
  int32_t SensorType;  // code of SensorTypeNames, -1 any other or missing
  char Name[128];
  int32_t IsValid;  // -1 if missing
  int32_t Status;   // code of MeasureStateNames, -1 any other or missing
  float Value;
  DateTime Time;  // in UTC
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Unit;  // 1 centigrade, 2 Fahrenheit
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(ALARM_ANALOG_ALARM_INFO) == 2056);

struct ALARM_ANALOG_PULSE_INFO : SizedIndexTimeHead {
  int32_t SensorType;  // code of SensorTypeNames, -1 any other or missing
  char Name[128];
  int32_t Status;  // code of MeasureStateNames, -1 any other or missing
  float Value;
  DateTime Time;  // in UTC
  uint8_t Reserved[4];
  GpsInfo GPS;
  float Tempture, Humidity, Voltage, Current, ActivePower, EImp, EExp, ComEp, ComEq;
};
static_assert(sizeof(ALARM_ANALOG_PULSE_INFO) == 1016);

struct SCADADevAlarm : SizedIndexTimeHead {
  char DevName[64], Desc[256];
  int32_t Action;  // 0 pulse, 1 start, 2 stop, -1 state
  char ID[32], DeviceId[32], FSUID[32], PointName[64];
  int32_t AlarmFlag;
  int32_t DevType;  // code of ScadaDeviceTypeNames
  uint32_t DevStatus;
};
static_assert(sizeof(SCADADevAlarm) == 528);

struct FlowMeterInfo {
  uint32_t dwSize;
  float InstantRate, InstantFlow, TotalFlow, CurDayFlow;
  uint32_t CurDayWorkingTime, TotalWorktingTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  float CurTemp;
  uint8_t Reserved2[4];
};
static_assert(sizeof(FlowMeterInfo) == 816);

struct RFIDInfo {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  DateTimeEx UTC;
  int32_t RFIDNum;
  char RFID[10][12];
};
static_assert(sizeof(RFIDInfo) == 168);

struct SensorAbnormal {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  DateTimeEx UTC;
  int32_t Status;       // 1 short circuit, 2 broken wire, 3 intruded, 4 masked, 5 normal, 6 offline, 7 alarm, 8 fault
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other or missing
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1144];
};
static_assert(sizeof(SensorAbnormal) == 1240);

struct LabelInfoAlarm {
  int32_t Index;
  char IndexIs[8];
  int32_t VideoIndex;
  uint32_t ACK;
  char ReceiverID[16], LabelID[16];
  DateTimeEx Time;  // in UTC
  int32_t State;    // 0 enter, 1 leave
  uint8_t Reserved[1024];
};
static_assert(sizeof(LabelInfoAlarm) == 1116);

struct RegulatorAbnormal : IndexedEventHead {
  char Types[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(RegulatorAbnormal) == 2304);

struct CoaxialHighTemperatureAlarm : IndexActionPtsHead {
  int32_t alarmChannel;
  char Name[128];
  float Value;
  uint8_t Reserved[1024];
};
using CoaxialLowTemperatureAlarm = CoaxialHighTemperatureAlarm;
static_assert(sizeof(CoaxialHighTemperatureAlarm) == 1216);

struct HumidityAlarm : PtsNameHead {
  float CurrentValue, LimitValue;
  GpsInfo GPS;
  uint32_t TimeZone, DSTTune;
  DateTimeEx RealUTC;
  Bool HasRealUTC;
  uint8_t Reserved[976];
};
static_assert(sizeof(HumidityAlarm) == 1992);

using RadarEarlyWarning = PlainAlarm;

struct RadarStatusUpload : EventHeaderBlock {
  uint32_t RadarStatus;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RadarStatusUpload) == 2136);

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

}  // namespace Quorin::Stream
