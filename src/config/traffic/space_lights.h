// The lamps at parking spaces: their colours tell whether a space is free, full or reserved.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_PARK_SPACE_LIGHT_COLOR {
  int32_t Red, Yellow, Blue, Green, Purple, White;
  uint8_t Reserved[8];
};
struct SpaceLights {
  CFG_PARK_SPACE_LIGHT_COLOR SpaceFree, SpaceFull, SpaceOrder;
};
struct CFG_PARK_SPACE_OUT_LIGHT_INFO {  // "ParkSpaceOutLight"
  SpaceLights NormalSpace, SpecialSpace;
};
static_assert(sizeof(CFG_PARK_SPACE_OUT_LIGHT_INFO) == 192);

}  // namespace Quorin
