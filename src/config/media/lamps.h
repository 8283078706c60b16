// The lights and the fan of a device.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct LightMode {  // "AirFan", "Floodlight"
  int32_t Mode;     // 1 off, 2 on, 3 switched by alarms
};
static_assert(sizeof(LightMode) == 4);

struct LightSwitch {
  Bool Enable;
};
struct LightGlobal {
  CountOrNone LightNum;
  LightSwitch Lights[16];
};
static_assert(sizeof(LightGlobal) == 68);

struct StroboscopicLampEntry {
  uint8_t Mode, Value, Pole, PreValue, DutyCycle, FrequencyMultiple;
  uint8_t Reserved[122];
  int32_t StroboscopicMode, PreTime, PulseWidth, DelayTime, Frequency;
  int32_t PortNum;
  uint8_t Port[8];
};
static_assert(sizeof(StroboscopicLampEntry) == 160);

struct StroboscopicLampConfig {
  int32_t EntryNum;
  StroboscopicLampEntry Entries[8];
};
static_assert(sizeof(StroboscopicLampConfig) == 1284);

struct CFG_LIGHT_INFO {  // missing members stay unchanged
  Bool bEnable;
  int32_t nLight, nAngle;
};
struct CFG_LIGHTING_DETAIL_INFO {  // missing members and empty arrays change nothing
  int32_t nCorrection, nSensitive;
  int32_t emMode;  // 1 manual, 2 zoom first, 3 timed, 4 automatic, 5 off, 6 smart, 7 exclusive manual, 8 forced on
  CountOrNone nNearLightCount;
  CFG_LIGHT_INFO stuNearLights[16];
  CountOrNone nFarLightCount;
  CFG_LIGHT_INFO stuFarLights[16];
};
static_assert(sizeof(CFG_LIGHTING_DETAIL_INFO) == 404);

struct CFG_LIGHTING_INFO {  // "Lighting" of one channel
  CountOrNone nLightingCount;
  CFG_LIGHTING_DETAIL_INFO stuLightings[16];
};
static_assert(sizeof(CFG_LIGHTING_INFO) == 6468);

struct LightingSchedule {
  WeekTimeSchedule TimeSchedule;
};

}  // namespace Quorin
