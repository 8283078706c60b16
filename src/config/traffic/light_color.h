// How a traffic camera adjusts the colour of lights in its videos and pictures.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct LightColorLevel {
  int32_t Type;  // 1 video, 2 pictures
  int32_t Time;  // 1 day, 2 night
  int32_t Level;
};
struct CFG_ADJUST_LIGHT_COLOR {
  int32_t nMode;
  Bool bEnable;
  int32_t nLevel;
  Bool bVideoEnable;
  LightColorLevel stLevelSep[4];
};
static_assert(sizeof(CFG_ADJUST_LIGHT_COLOR) == 64);
void Map(Fields f, CFG_ADJUST_LIGHT_COLOR& r);

}  // namespace Quorin
