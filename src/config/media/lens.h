// The zoom and the focus of a camera, and the laser that measures distances.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct ZoomProfile {
  int32_t Speed;  // -1 if missing; not written if negative
  ExactBool DigitalZoom;
  int32_t ZoomLimit;  // -1 if missing; not written if negative
  int32_t Name;       // 1 day, 2 night, 3 normal, 4 front light, 5 back light, 6 strong light, 7 low light, 8 custom
};
static_assert(sizeof(ZoomProfile) == 16);

struct VideoInZoomInfo {
  int32_t channel;  // the channel in the reply; not written
  CountOrNone ProfileNum;
  ZoomProfile Profiles[32];
};
static_assert(sizeof(VideoInZoomInfo) == 520);

struct FocusProfile {
  int32_t Mode, Sensitivity, IRCorrection;
  int32_t FocusLimitSelectMode;  // 0 manual or missing, 1 automatic; 2 any other, not written
  int32_t FocusLimit;
};
static_assert(sizeof(FocusProfile) == 20);

struct VideoInFocusInfo {
  int32_t channel;  // the channel in the reply; not written
  CountOrNone ProfileNum;
  FocusProfile Profiles[32];
};
static_assert(sizeof(VideoInFocusInfo) == 648);

struct LaserDistMeasureElement {
  Bool EncodeBlend, Enable;
};

}  // namespace Quorin
