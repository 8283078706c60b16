// Thermal cameras.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_THERM_DENOISE_ENTRY_INFO {
  Bool bEnable;
  uint32_t nDenoiseValue;
  uint8_t byReserved[128];
};
static_assert(sizeof(CFG_THERM_DENOISE_ENTRY_INFO) == 136);

struct CFG_THERM_DENOISE_INFO {  // of one channel
  CFG_THERM_DENOISE_ENTRY_INFO stuDenoise[3];
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_THERM_DENOISE_INFO) == 1432);

}  // namespace Quorin
