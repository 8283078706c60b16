// The capabilities of a channel for privacy masking (hiding parts of its picture), scalable video coding (SVC) and
// custom GOPs.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct ColorMaskingCaps {
  Bool Support;
  uint32_t MaxNum;
  int32_t SupportTypeNum, SupportType[8];  // 1 rectangles, 2 polygons
  uint32_t MaxPolygonPoints;
  Bool SetColorSupport, SetColorIndependent;
};
static_assert(sizeof(ColorMaskingCaps) == 56);
struct MosaicMaskingCaps {
  Bool Support;
  uint32_t MaxNum;
  int32_t SupportTypeNum, SupportType[8];  // 1 rectangles, 2 polygons
  uint32_t MaxPolygonPoints;
  int32_t SupportMosaicTypeNum, SupportMosaicType[8];
};
static_assert(sizeof(MosaicMaskingCaps) == 84);
struct ShieldZoomCaps {
  Bool Support;
  int32_t ShieldZoomMin, ShieldZoomMax;
};

struct EncodeMaskingCaps {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t SvcEncodeTypesNum;
  char SvcEncodeTypes[32][32];
  int32_t GOPCustomEncodesNum;
  char GOPCustomEncodes[32][32];
  int32_t MaxSVCTLevel;
  Bool Support;     // whether the channel supports privacy masking
  int32_t Version;  // 1 "V1", 2 "V2", 3 "V3"
  int32_t SupportMaskingNum;
  uint32_t MaxChipMaskingNum;
  ColorMaskingCaps Color;
  uint8_t Reserved1[128];
  MosaicMaskingCaps Mosaic;
  uint8_t Reserved2[128];
  ShieldZoomCaps ShieldZoom;
};
void Map(Fields f, EncodeMaskingCaps& r);

}  // namespace Quorin
