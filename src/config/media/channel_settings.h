// Small settings: infrared light, adaptive encoding, screen points, a custom sound, an overlay, and the laser
// that measures distances.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_INFRARED_SET_INFO {  // "InfraredSet"
  int32_t emMode;               // 1 on, 2 off, 3 automatic
  int32_t emLight;              // 1 high, 2 medium, 3 low
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_INFRARED_SET_INFO) == 1032);

struct CFG_EXTRA_FORMAT_ADAPT {
  int32_t nIPSmooth, bAdaptEnable;
};
struct CFG_NET_AUTO_ADAPT_ENCODE {  // "NetAutoAdaptEncode"
  int32_t nMainIPSmooth;
  uint8_t byReserved[28];
  CFG_EXTRA_FORMAT_ADAPT stuExtraFormat[4];
};
static_assert(sizeof(CFG_NET_AUTO_ADAPT_ENCODE) == 64);

struct CFG_TS_POINT_INFO {  // "TSPoint": three points in each array, as x, y, x, y, x, y
  uint32_t stuDisplay[6], stuScreen[6];
};
static_assert(sizeof(CFG_TS_POINT_INFO) == 48);

struct CFG_CUSTOM_AUDIO {  // "CustomAudio"
  char szPlateNotInDB[260];
};

struct AtmosphereOverlay {  // "AtmosphereOSD"
  int32_t EncodeBlend;      // 0 or 1
  uint32_t Mask;
};

struct LaserDistMeasureElement {
  Bool EncodeBlend, Enable;
};

}  // namespace Quorin
