// The rules, parameters and statistics with which thermal cameras measure temperatures.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

inline constexpr Names MeterTypeNames = ",Spot,Line,Area", TemperatureUnitNames = ",Centigrade,Fahrenheit",
                       AlarmConditionNames = ",Below,Match,Above",
                       RadiometryResultNames = ",Value,Max,Min,Aver,Std,Mid,ISO,Diff,Slope";

struct RadiometryAlarmSetting {
  int32_t Id;
  Bool Enable;
  int32_t Result;  // 1 value, 2 highest, 3 lowest, 4 average, 5 deviation, 6 median, 7 "ISO", 8 difference, 9 slope
  int32_t AlarmCondition;  // 1 below, 2 equal, 3 above
  float Threshold, Hysteresis;
  int32_t Duration;
};

struct RadiometryRule {
  Bool Enable;
  int32_t PresetId, RuleId;
  char Name[128];
  int32_t Type;  // 1 a spot, 2 a line, 3 an area
  PointU32 Coordinates[64];
  int32_t CoordinatesNum, T;
  RadiometryAlarmSetting AlarmSetting[64];
  int32_t AlarmSettingNum;
  struct {
    Bool Enable;
    float ObjectEmissivity;
    int32_t ObjectDistance, ReflectedTemp;
  } LocalParameters;
  int32_t AreaSubType;  // 1 a rectangle, 2 an ellipse, 3 a polygon
};
static_assert(sizeof(RadiometryRule) == 2480);

// More members of the RadiometryAlarmSetting that has the same index.
struct RadiometryAlarmSettingExtra {
  float PreThreshold;
  uint32_t PreDuration;
  ExactGiven HasPreThreshold;
  uint8_t Reserved[252];
};
// More members of the RadiometryRule that has the same index.
struct RadiometryRuleExtra {
  int32_t BlackBodyTemp;
  // The rule's LocalParameters have ReflectedTemp as an integer, and this record has it as a float. Writing takes the
  // float if the caller sets WritesRealReflectedTemp, or if the two numbers are the same apart from the fraction.
  Bool WritesRealReflectedTemp;
  float ReflectedTemp;
  RadiometryAlarmSettingExtra AlarmSetting[64];
  float DistanceDecimalPart;
  uint8_t Reserved[240];
};
static_assert(sizeof(RadiometryRuleExtra) == 17152);

struct RadiometryRuleTable {  // "ThermometryRule"
  int32_t Count;
  RadiometryRule Rules[512];
  RadiometryRuleExtra Extras[512];
};
static_assert(sizeof(RadiometryRuleTable) == 10051588);

struct TemperatureStatisticsItem {
  Bool Enable;
  char Name[128];
  int32_t Type;  // 1 a spot, 2 a line, 3 an area
  int32_t Period;
};
struct TemperatureStatisticsTable {
  int32_t Count;
  TemperatureStatisticsItem Items[64];
};
static_assert(sizeof(TemperatureStatisticsTable) == 8964);

struct HeatImagingThermometryConfig {
  int32_t RelativeHumidity;
  float AtmosphericTemperature, ObjectEmissivity;
  int32_t ObjectDistance;
  float ReflectedTemperature;
  int32_t TemperatureUnit;  // 1 Celsius, 2 Fahrenheit
  struct {
    Bool Enable;
    int32_t MinLimitTemp, MediumTemp, MaxLimitTemp, SaturationTemp, Rect[4];
    Bool ColorBarDisplay;
  } Isotherm;
  Bool HotSpotFollow, TemperEnable;
  int32_t HighCTMakerColor[4], LowCTMakerColor[4];
  Bool ColdSpotFollow;
  float DistanceDecimalPart;
  uint8_t Reserved[1016];
};
static_assert(sizeof(HeatImagingThermometryConfig) == 1128);

}  // namespace Quorin
