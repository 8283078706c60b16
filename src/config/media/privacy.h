// The parts of its picture that a camera makes unrecognisable.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct VideoMosaicConfig {
  Bool Enable;
  int32_t Mosaic;
  int32_t RegionNum, Regions[4][4];
};
static_assert(sizeof(VideoMosaicConfig) == 76);

struct PrivacyMask {
  Bool Enable;
  float Postion[3];
  uint8_t Reserved1[32];
  int32_t ShapeType;  // 1 rectangle, 2 polygon
  uint8_t Reserved2[4];
  Rect64 Rect;
  CountOrNone PolygonCount;
  RegionPoint Polygon[20];
  ColorEx Color;
  int32_t Mosaic;  // 1 to 5 stand for the grades 0, 8, 16, 24 and 32 in the JSON; 0 any other or missing, not written
  uint8_t Reserved3[12];
};
static_assert(sizeof(PrivacyMask) == 288);

struct PrivacyMaskingConfig {  // of one channel
  int32_t Count;
  uint8_t Reserved[4];
  PrivacyMask Masks[64];
};
static_assert(sizeof(PrivacyMaskingConfig) == 18440);

}  // namespace Quorin
