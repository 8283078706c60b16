// What a thermal camera measures with, and its statistics.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct TemperatureStatisticsItem {
  Bool Enable;
  char Name[128];
  int32_t Type, Period;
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
  int32_t TemperatureUnit;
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
