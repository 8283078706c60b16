// Events with readings and alarms of sensors, radars, sonars, RFID readers and power switches.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

// The record has both its own measured Time and a separate RealUTC, which is of the larger
// DateTimeEx type.
struct DEV_EVENT_ANALOG_ALARM_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Index;
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other, 0 if missing
  int32_t Status;       // code of MeasureStateNames, -1 any other or missing
  float Value;
  DateTime Time;  // in UTC
  uint32_t Flags;
  uint8_t Action;
  // Three hidden bytes lie before Unit, since Action ends at offset 273 and an int32_t has to
  // start at 276.
  int32_t Unit;  // 1 centigrade, 2 Fahrenheit
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DEV_EVENT_ANALOG_ALARM_INFO) == 2368);

struct DEV_EVENT_SNAP_BY_TIME_INFO {
  EventCommonInfo Common;
  DateTimeEx Time;  // the notification's "Time"
  // These four values are a reading of the event itself, besides those in DataArray; neither is
  // derived from the other.
  uint32_t LiquidLevel, DistMeasure;
  int32_t Temperature, Humidity;
  // Tells how many entries of DataArray are filled, at most 20; entries after that hold no
  // reading.
  int32_t DataArrayNum;
  // A Reading has 24 bytes of values and 40 reserved, 64 in all. The 20 entries take 1280 bytes,
  // which puts the Pictures pointer at offset 1520, a multiple of 8, without padding. Changing the
  // size of Reading moves everything after it.
  struct Reading {
    uint32_t LiquidLevel, DistMeasure;
    int32_t Temperature, Humidity;
    uint32_t WaterFlow;
    Bool AlarmFlag;
    uint8_t Reserved[40];
  } DataArray[20];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  int32_t SensorChannel;
  char SerialNumber[64], SubDeviceID[64], EventType[64];
  DateTime EventTime;
  uint8_t Reserved[520];
};
static_assert(sizeof(DEV_EVENT_SNAP_BY_TIME_INFO) == 2272);

struct DEV_EVENT_RFID_INFO_INFO {
  EventCommonInfo Common;
  int32_t Stopped;  // 0 when the event starts, otherwise 1
  int32_t RFIDNum;
  // Room for ten tags of 12 bytes each; only the first RFIDNum of them are filled.
  char RFID[10][12];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_RFID_INFO_INFO) == 1336);

struct DEV_EVENT_SENSOR_ABNORMAL_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  char SN[32];
  int32_t Status;       // 1 short circuit, 2 broken wire, 3 intruded, 4 masked, 5 normal, 6 offline, 7 alarm, 8 fault
  int32_t SenseMethod;  // code of SensorTypeNames, -1 any other or missing
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_SENSOR_ABNORMAL_INFO) == 1264);

struct DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  // Fills the gap that the double needs: UTCMS ends at offset 156 and PTS starts at 160.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, AlarmFlag;
  int32_t UpDownGoing;  // -1 if missing
  // There is one track for each event and not a list, so no count goes with it.
  struct Track {
    int32_t TrackID, Speed, Longitude, Latitude;
    char TargetUUID[32];
  } TrackObject;
  uint8_t Reserved2[224];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2044];
};
static_assert(sizeof(DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO) == 2576);

struct DEV_EVENT_TEMPERATURE_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  char Name[128];
  float Current;
  // The limits are whole numbers while Current is a float, so a comparison of the two mixes types.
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
  // Brings GPS to offset 56, a multiple of 8. This record has no Name and orders its fields
  // differently from the temperature alarm, so the two can't be read through one layout.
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
  int32_t SwitchOn;  // the number in the JSON plus 1; 0 if missing
  int32_t PowerState;
  int32_t InterfaceType;  // 1 A, 2 B, 3 C
  // Only the first AlarmTypeNum codes of AlarmType count. High voltage together with high power,
  // for example, is a count of 2 with the codes 4 and 6.
  int32_t AlarmTypeNum;
  int32_t AlarmType[8];  // 1 low current, 2 high current, 3 low voltage, 4 high voltage, 5 low power, 6 high power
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
  // PresetName ends at offset 124, and these 4 bytes bring the double after it to 128.
  uint8_t Reserved1[4];
  double ConcentrationLEL;
  uint8_t Reserved2[936];
};
static_assert(sizeof(DEV_EVENT_METHANE_ALARM_INFO) == 1072);

struct DEV_EVENT_CO_LOW_ALARM_INFO : EventHeaderBlock {
  int32_t COConcentration;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CO_LOW_ALARM_INFO) == 2136);
// Has the same layout as the low alarm, so it shares the size checked above, and a field added
// there appears here too. Being a type of its own, it can have its own row in the event table.
struct DEV_EVENT_CO_HIGH_ALARM_INFO : DEV_EVENT_CO_LOW_ALARM_INFO {};

// By far the largest record in this header, with room for 32 full video objects, so copies of it
// and local variables of this type are costly.
struct DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  DateTime LocaleTime, RadarStartTime;
  struct Link : EventLinkInfo {
    uint32_t LinkDayNightState;
    char RadarLinkState[32];
  } LinkInfo;
  uint8_t Reserved1[108];
  VideoObjectFull Objects[32];
  int32_t ObjectsNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO) == 92680);

struct DEV_EVENT_SONAR_ALARM_INFO : EventHeaderBlock {
  int32_t AlarmType;
  // The date is kept as the text that the device sent, not as a DateTime, so it must be parsed
  // before it can be compared with other times.
  char DeviceCode[128], DeviceName[128], AlarmDate[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SONAR_ALARM_INFO) == 2520);

}  // namespace Quorin
