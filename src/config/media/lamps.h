// The lights, the fan and the wipers of a device.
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

struct LightBeam {
  int32_t Light, Angle;
};

struct LightingUnit {
  int32_t LightType;  // 1 infrared, 2 white, 3 laser, 4 mixed, 5 pilot
  // 1 manual, 2 zoom first, 3 timed, 4 automatic, 5 off, 6 exclusive manual, 7 smart, 8 linked, 9 from dusk to dawn,
  // 10 forced on
  int32_t Mode;
  int32_t Correction, Sensitive, LightSwitchDelay;
  LightBeam NearLight[4];
  int32_t NearLightNum;
  LightBeam MiddleLight[4];
  int32_t MiddleLightNum;
  LightBeam FarLight[4];
  int32_t FarLightNum;
  uint32_t PercentOfMaxBrightness;
  int32_t AIMixLightSwitchDelay;
  uint8_t Reserved[120];
};
static_assert(sizeof(LightingUnit) == 256);

struct LightingGroup {
  LightingUnit Units[3];
  int32_t UnitNum;
};
static_assert(sizeof(LightingGroup) == 772);

struct LightingV2Info {  // "Lighting_V2"
  int32_t channel;       // index of the channel; not written
  int32_t GroupNum;
  LightingGroup Groups[8];
};
static_assert(sizeof(LightingV2Info) == 6184);

struct LightingSchedule {
  WeekTimeSchedule TimeSchedule;
};

struct CFG_INFRARED_SET_INFO {  // "InfraredSet"
  int32_t emMode;               // 1 on, 2 off, 3 automatic
  int32_t emLight;              // 1 high, 2 medium, 3 low
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_INFRARED_SET_INFO) == 1032);

struct RainBrushInfo {
  Bool8 Enable;
  uint8_t SpeedRate;
  TimeSection TimeSchedule[7][6];
  uint32_t Interval;
  Bool ProtectEnable;
  uint32_t ProtectTime;
  int32_t TourTimes, TourPeriod;
  char CycleUnit[32];
  int32_t CycleLength, CycleRunTime, CycleInterval, CycleSelfCleanTimes;
  uint8_t Reserved1[1024];
  int32_t SelfCleanRunTime;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(RainBrushInfo) == 3300);

struct CFG_RAIN_BRUSH_MODE_INFO {  // "RainBrushMode"
  int32_t emMode;                  // 1 manual, 2 timed, 3 automatic, 4 tour, 5 cycle
  int32_t emEnableMode;            // the number in the JSON (0 or 1) plus 1; 0 any other or missing, not written
  int32_t nPort;                   // port of the rain sensor; -2 if missing; -2 is not written
  int32_t nSensitivity;
};
static_assert(sizeof(CFG_RAIN_BRUSH_MODE_INFO) == 16);

}  // namespace Quorin
