// Lamps and fans beside a camera.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct LightMode {  // "AirFan", "Floodlight"
  int32_t Mode;     // 1 off, 2 on, 3 with alarms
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

}  // namespace Quorin
