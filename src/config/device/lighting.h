// The lights of a camera.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_LIGHT_INFO {
  Bool bEnable;
  int32_t nLight, nAngle;
};
struct CFG_LIGHTING_DETAIL_INFO {
  int32_t nCorrection, nSensitive;
  int32_t emMode;  // 1 manual, 2 ZoomPrio, 3 timed, 4 automatic, 5 off, 6 smart, 7 manual for one, 8 forced on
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
