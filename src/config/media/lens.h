// The zoom and the focus of a camera, and its lamps.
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

}  // namespace Quorin
