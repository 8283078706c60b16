// Alarms of thermal cameras: fires, hot and cold spots, temperatures, and differences between temperatures.
#pragma once
#include "zqprotocolstack/events/devices/heat.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct HeatImagingTemperAlarmInfo {
  char Name[64];
  int32_t AlarmId;
  int32_t Result;  // 1 value, 2 highest, 3 lowest, 4 average, 5 deviation, 6 median, 7 ISO, 8 difference, 9 slope
  int32_t AlarmCondition;  // 1 below the limit, 2 equal to it, 3 above it
  float Value;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  Point16 Coordinate;       // the first element of Points
  int32_t PresetID, Channel;
  int32_t Edge;  // 0 when the alarm starts, 1 when it stops, otherwise -1
  int32_t PointsNum;
  Point16 Points[20];  // the points of "Coordinate" in the JSON
  double MaxValue, MinValue;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char PresetName[64];
  int32_t SequenceNum;
  float Threshold;
  DateTime LocaleTime;
  RegionPoint HotPoint, ColdPoint;
  int32_t Index;
  uint8_t Reserved3[28];
};
static_assert(sizeof(HeatImagingTemperAlarmInfo) == 1408);

struct FireWarningInfo {  // the alarm "FireWarning"
  int32_t PresetId;
  int32_t Edge;  // 0 when the alarm starts, 1 when it stops, otherwise -1
  Rect64 BoundingBox;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  float Temperature;
  uint32_t Distance, Longitude, Latitude;
  int32_t Index;
  Bool IsLeaveFireDetect;
  uint8_t Reserved[252];
};
static_assert(sizeof(FireWarningInfo) == 320);

struct BetweenRulesTemperDiffAlarm {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index, Channel;
  int32_t AlarmCondition;  // 1 below the limit, 2 equal to it, 3 above it
  int32_t RuleId1, RuleId2;
  float DiffValue;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  uint32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char PresetName[64];
  uint8_t Reserved3[64];
};
static_assert(sizeof(BetweenRulesTemperDiffAlarm) == 1228);

struct HotSpotWarning {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  Point16 Point;
  float Value;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(HotSpotWarning) == 1084);
struct ColdSpotWarning : HotSpotWarning {};

struct FireWarningDetails {  // the alarm "FireWarningInfo"
  int32_t Index, InfoNum;
  NET_FIREWARNING_INFO Info[4];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1276];
};
static_assert(sizeof(FireWarningDetails) == 2544);

struct InfraredTemperatureDetection : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  uint32_t EventID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(InfraredTemperatureDetection) == 2296);

}  // namespace Quorin::Stream
