// Small settings, mostly of devices in vehicles: flash light, scales, speed limits, spoken alerts, 4G flow,
// acceleration, idling, plate number, filters for the CAN bus, and fuel.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct FlashLightConfig {
  ExactIntBool Enable;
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

struct CanFilterInfo {
  int32_t ResponseTimeout, RequestTimeout;
  int32_t MaxPIDNum;  // capacity of PIDs, set by the caller; this many are written
  int32_t RetPIDNum;  // how many PIDs the device sent, even if this exceeds MaxPIDNum
  int32_t* PIDs;      // the caller's array, with `MaxPIDNum` elements; not null in the first `MaxFilterNum` filters
  int32_t Policy;     // 1 none, 2 white list, 3 black list; 0 any other
  uint8_t Reserved[4];
};
static_assert(sizeof(CanFilterInfo) == 32);

struct CanFilterTable {  // "CANFilter"
  int32_t MaxFilterNum;  // set by the caller: how many filters to read at most, or to write
  int32_t RetFilterNum;  // how many filters the device sent, even if this exceeds MaxFilterNum
  CanFilterInfo Filters[16];
};
static_assert(sizeof(CanFilterTable) == 520);

struct CFG_OIL_MASS_INFO {  // "OilMassInfo"
  int32_t nTankVolume, nNotifyInterval, nLowOil, nAlarmInterval;
};

}  // namespace Quorin
