// Small settings of devices in vehicles: lamp, scales, speed limits, spoken alerts, fuel flow.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct FlashLightConfig {
  NumberBool Enable;
  int32_t Brightness;
  Quorin::TimeSection TimeSection[7][6];
};
static_assert(sizeof(FlashLightConfig) == 1184);

struct JVDTSetConfig {
  uint32_t MaxGoodsWeight, MinGoodsWeight, SelfWeight, StandardWeight, AlarmWeight;
  int32_t CheckTime;
};
static_assert(sizeof(JVDTSetConfig) == 24);

struct TimeSpeedLimitEntry {
  Bool Enable;
  int32_t BeginMonth, BeginDay, EndMonth, EndDay;
  int32_t DaySpeedLimit, NightSpeedLimit;
  TimeSection DayTime;
};
static_assert(sizeof(TimeSpeedLimitEntry) == 56);

struct TimeSpeedLimitConfig {
  CountOrNone Count;
  TimeSpeedLimitEntry Entries[16];
};
static_assert(sizeof(TimeSpeedLimitConfig) == 900);

struct VoiceAlertEntry {
  int32_t Hour, Minute, Interval;
  char Text[256];
};
static_assert(sizeof(VoiceAlertEntry) == 268);

struct VoiceAlertConfig {
  CountOrNone Count;
  VoiceAlertEntry Entries[64];
};
static_assert(sizeof(VoiceAlertConfig) == 17156);

struct Oil4GFlowConfig {
  int32_t FlowRateMode, FlowRateMax;
};
static_assert(sizeof(Oil4GFlowConfig) == 8);

struct VideoWidget4GFlowConfig {
  Bool EncodeBlend;
  int32_t Rect[4];
};
static_assert(sizeof(VideoWidget4GFlowConfig) == 20);

struct CarDiverStateConfig {
  int32_t AccelerationThreshold, DecelerationThreshold;
};
static_assert(sizeof(CarDiverStateConfig) == 8);

struct IdlingThresholdInfo {  // "IdlingTime"
  int32_t IdlingTimeThreshold, SpeedThreshold;
};
static_assert(sizeof(IdlingThresholdInfo) == 8);

struct PlateNumberConfig {  // "Vehicle"
  char PlateNumber[32];
};
static_assert(sizeof(PlateNumberConfig) == 32);

}  // namespace Quorin
