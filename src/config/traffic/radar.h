// Speed radars.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct RadarSpeeds {
  int32_t Trigger[2], Limit[2];  // each has the lower speed first, then the upper one
};
struct RadarSpeedConfig {  // "TarvoRadar"
  int32_t Angle;
  Bool LowSpeedTrigger, SpeedLimitForSize;
  RadarSpeeds SmallCar, MediumCar, BigCar;  // only SmallCar is written if SpeedLimitForSize is false
  char Name[256];
  int32_t Sensitivity;
  int32_t DetectMode;  // -1 if missing; -1 is not written
};
static_assert(sizeof(RadarSpeedConfig) == 324);

struct RadarSpeedMeasureConfig {
  float SpeedMeasureLimit, SpeedUpperLimit;
};
static_assert(sizeof(RadarSpeedMeasureConfig) == 8);

}  // namespace Quorin
