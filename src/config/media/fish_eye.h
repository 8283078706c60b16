// The positions of a fish-eye camera's windows in each display mode, and its calibration mode.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names FishEyeModeNames =
    ",Original,Config,Panorama,DoublePanorama,OriginalPlusThreeEPtzRegion,Single,FourEPtzRegion,Normal";

struct FishEyeWindowPosition {
  uint32_t winId;
  int32_t x, y, horizontalAngle, verticalAngle;
};
static_assert(sizeof(FishEyeWindowPosition) == 20);

struct FishEyeModePositions {
  int32_t mode;  // code of FishEyeModeNames
  uint32_t windowCount;
  FishEyeWindowPosition windows[8];
};
static_assert(sizeof(FishEyeModePositions) == 168);

struct FishEyeInfo {
  uint32_t modeCount;
  FishEyeModePositions modes[8];
  int32_t calibrateMode;  // code of FishEyeModeNames
};
static_assert(sizeof(FishEyeInfo) == 1352);

}  // namespace Quorin
