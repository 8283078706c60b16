// Areas that a channel hides in its picture. The library has no request classes for these records; applications define
// their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct NET_PRIVACY_MASKING_INFO {
  int32_t Index;
  int32_t Enable;  // written as a number
  char Name[64];
  int32_t ShapeType;  // 1 rectangle, 2 polygon
  uint8_t Reserved1[4];
  Rect64 Rect;
  PointU32 Polygon[64];
  CountOrNone PolygonNum;
  Quorin::Color Color;
  int32_t Mosaic, ShieldZoom;
  uint8_t Reserved2[516];
};

struct NET_IN_PRIVACY_MASKING_PAGE {
  uint32_t dwSize;
  int32_t channel, offset, limit;
};
void Map(Fields f, NET_IN_PRIVACY_MASKING_PAGE& r);
struct NET_OUT_PRIVACY_MASKING_PAGE {
  uint32_t dwSize;
  int32_t total;
  NET_PRIVACY_MASKING_INFO PrivacyMasking[24];
  int32_t PrivacyMaskingNum;
};
void Map(Fields f, NET_OUT_PRIVACY_MASKING_PAGE& r);

struct NET_IN_SET_PRIVACY_MASKING {
  uint32_t dwSize;
  int32_t channel;
  NET_PRIVACY_MASKING_INFO PrivacyMasking;
};
void Map(Fields f, NET_IN_SET_PRIVACY_MASKING& r);

struct NET_IN_PRIVACY_MASKING_ENABLE {
  uint32_t dwSize;
  int32_t channel;
  Bool Enable;
};
void Map(Fields f, NET_IN_PRIVACY_MASKING_ENABLE& r);
struct NET_OUT_PRIVACY_MASKING_ENABLE {
  uint32_t dwSize;
  Bool Enable;
};
void Map(Fields f, NET_OUT_PRIVACY_MASKING_ENABLE& r);

struct NET_PRIVACY_MASKING_INDEX {
  uint32_t dwSize;
  int32_t channel, index;
};
void Map(Fields f, NET_PRIVACY_MASKING_INDEX& r);

}  // namespace Quorin
