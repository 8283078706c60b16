// Air conditioners that a device controls.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_AIR_CONDITION_DEVICE_INFO {
  char szDeviceID[48], szName[64], szBrand[64];
  CountOrNone nCommAddressNum;
  int32_t nCommAddress[16];
  int32_t emState;  // 0 off, 1 on
  int32_t nRange;
  int32_t emMode;      // 1 automatic, 2 heating, 3 cooling, 4 "Wet", 5 fan
  int32_t emWindMode;  // 1 off, 2 automatic, 3 high, 4 middle, 5 low
};
static_assert(sizeof(CFG_AIR_CONDITION_DEVICE_INFO) == 260);

struct CFG_AIR_CONDITION_INFO {  // "AirCondition"
  CountOrNone nAirConditionNum;
  CFG_AIR_CONDITION_DEVICE_INFO stuAirConditions[16];
};
static_assert(sizeof(CFG_AIR_CONDITION_INFO) == 4164);

}  // namespace Quorin
