// Temperatures that thermal cameras measure at points, lines and areas.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_HEAT_IMAGING_TEMPER_INFO {
  char Name[64];
  int32_t AlarmId;
  int32_t Result;          // 1 the value itself, 2 to 9 what was made of it, here and below
  int32_t AlarmCondition;  // 1 below, 2 at, 3 above the threshold
  float Value;
  int32_t TemperatureUnit;  // of TemperatureUnitNames
  Point16 FirstCoordinate;  // when there is just one
  uint32_t PresetID;
  int32_t DataChannel;  // as the event's own data tell it, here and below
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

struct DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t SequenceNum, AlarmId;
  char Name[128];
  int32_t Result, AlarmCondition, TemperatureUnit;
  uint32_t PresetID;
  int32_t DataChannel, CoordinateNum;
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
  DateTimeEx UTC;
  int32_t EventID, DataChannel;
  uint32_t PresetID;
  char PresetName[64], Name[128];
  int32_t AlarmId;
  float Value;
  int32_t TemperatureUnit, CoordinateNum;
  PointU16 Coordinate[20];
  int32_t AlarmCondition, Result;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO) == 2440);

struct DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t Index, DataChannel, AlarmCondition;
  char TemperatureUnit[16];
  int32_t RuleId1, RuleId2;
  float DiffValue;
  uint32_t PresetID;
  char PresetName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO) == 2240);

struct DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  int32_t EventID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO) == 2296);

}  // namespace Quorin
