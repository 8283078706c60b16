// Events of thermal cameras: fires, hot and cold spots, temperatures, and differences between temperatures.
#pragma once
#include "config/media/thermometry.h"
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct NET_FIREWARNING_INFO {
  int32_t PresetId;
  Rect BoundingBox;
  int32_t TemperatureUnit;  // code of TemperatureUnitNames
  float Temperature;
  uint32_t Distance, Longitude, Latitude;
  int32_t Postion[3];
  uint8_t Reserved1[32];
  float Altitude;
  uint32_t ThermoHFOV, ThermoVFOV, FSID;
  uint8_t Reserved2[4];
  struct {
    uint32_t Longitude, Latitude;
    double Altitude;
  } FiringGPS;
  uint8_t Reserved3[32];
  int32_t FireType;   // the number in the JSON (0 to 2), otherwise -1
  double AltitudeEx;  // Altitude as a double
  uint8_t Reserved4[136];
};
static_assert(sizeof(NET_FIREWARNING_INFO) == 304);
void Map(Fields f, NET_FIREWARNING_INFO& r);

struct DEV_EVENT_FIREWARNING_INFO {
  int32_t Channel;
  char Name[128];
  EventFileInfo FileInfo;
  int32_t Action;
  uint32_t FSID;
  int32_t PicType;  // 1 none, 2 overview, 3 detail
  Bool IsLeaveFireDetect;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  int32_t InfoNum;
  NET_FIREWARNING_INFO* Info;
  uint8_t Reserved[992];
};
static_assert(sizeof(DEV_EVENT_FIREWARNING_INFO) == 1208);

struct DEV_EVENT_HOTSPOTWARNING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  Point16 Point;
  float HotSpotValue;
  int32_t TemperatureUnit;  // code of TemperatureUnitNames
  float Threshold;
  uint8_t Reserved[252];
};
static_assert(sizeof(DEV_EVENT_HOTSPOTWARNING_INFO) == 496);

// Reads points from an array of numbers: x, y, x, y and so on.
void MapFlatPoints(Fields f, Point16 (&points)[20], int32_t& count);

// Reads the alarm of a temperature rule: its condition, and what the camera measured.
template <class T> void MapTemperatureAlarm(Fields f, T& r) {
  f("AlarmId", r.AlarmId);
  f("Result", r.Result, RadiometryResultNames);
  f("AlarmCondition", r.AlarmCondition, AlarmConditionNames);
  f("Value", r.Value);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Threshold", r.Threshold);
  f("SequenceNum", r.SequenceNum);
  f("MaxValue", r.MaxValue);
  f("MinValue", r.MinValue);
  f("HotPoint", r.HotPoint);
  f("ColdPoint", r.ColdPoint);
  f("LocaleTime", r.LocaleTime);
}

struct DEV_EVENT_HEAT_IMAGING_TEMPER_INFO {
  char Name[64];
  int32_t AlarmId;
  int32_t Result;          // code of RadiometryResultNames
  int32_t AlarmCondition;  // 1 below the threshold, 2 equal to it, 3 above it
  float Value;
  int32_t TemperatureUnit;  // code of TemperatureUnitNames
  Point16 FirstCoordinate;
  uint32_t PresetID;
  int32_t DataChannel;  // "Channel" of the event's data; the member Channel is that of the notification
  int32_t Action, CoordinateNum;
  Point16 Coordinate[20];
  int32_t Kind;  // always 1
  uint8_t Reserved1[4];
  char LongName[128];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  float Threshold;
  int32_t SlopePeriod;
  float SlopeMutation;
  int32_t Channel;
  char PresetName[64];
  int32_t SequenceNum;
  uint8_t Reserved4[4];
  float MaxValue, MinValue;
  RegionPoint HotPoint, ColdPoint;
  DateTime LocaleTime;
  int32_t Index;
  uint8_t Reserved5[744];
};
static_assert(sizeof(DEV_EVENT_HEAT_IMAGING_TEMPER_INFO) == 2268);

struct DEV_EVENT_COLD_SPOT_WARNING_INFO : EventHeaderBlock {
  PointU16 Point;
  float ColdSpotValue;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  float Threshold;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_COLD_SPOT_WARNING_INFO) == 2144);

struct DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO : EventHeaderBlock {  // for "HeatImagingTemperInfo"
  int32_t SequenceNum, AlarmId;
  char Name[128];
  int32_t Result;           // code of RadiometryResultNames
  int32_t AlarmCondition;   // code of AlarmConditionNames
  int32_t TemperatureUnit;  // code of TemperatureUnitNames
  uint32_t PresetID;
  int32_t DataChannel;  // "Channel" of the event's data; the member Channel is that of the notification
  int32_t CoordinateNum;
  Point16 Coordinate[20];
  float Value, Threshold;
  int32_t SlopePeriod;
  float SlopeMutation, MaxValue, MinValue;
  RegionPoint HotPoint, ColdPoint;
  DateTime LocaleTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO) == 2436);

struct DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO : EventHeaderBlock {
  int32_t EventID;
  int32_t DataChannel;  // "Channel" of the event's data; the member Channel is that of the notification
  uint32_t PresetID;
  char PresetName[64], Name[128];
  int32_t AlarmId;
  float Value;
  int32_t TemperatureUnit, CoordinateNum;  // TemperatureUnit: code of TemperatureUnitNames
  PointU16 Coordinate[20];
  int32_t AlarmCondition;  // code of AlarmConditionNames
  int32_t Result;          // code of RadiometryResultNames
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO) == 2440);

struct DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO : EventHeaderBlock {
  int32_t Index;
  int32_t DataChannel;     // "Channel" of the event's data; the member Channel is that of the notification
  int32_t AlarmCondition;  // code of AlarmConditionNames
  char TemperatureUnit[16];
  int32_t RuleId1, RuleId2;
  float DiffValue;
  uint32_t PresetID;
  char PresetName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO) == 2240);

struct DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  int32_t EventID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO) == 2296);

}  // namespace Quorin
