// The texts on the pictures of a traffic camera.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct OSDSortElement {
  int32_t NameType;
  char Name[256], Prefix[32], Postfix[32];
  int32_t SeperaterCount;
};
struct OSDSortGroup {
  OSDSortElement Element[8];
  CountOrNone ElementNum;
};
static_assert(sizeof(OSDSortGroup) == 2628);

struct TrafficSnapshotOSD {
  struct {
    int32_t Height;
    int32_t OSDPosition;  // 1 top, 2 bottom
  } BlackRegion;
  int32_t AttrScheme;  // what has attributes: 1 the whole text (see WholeAttr), 2 each item
  struct {
    ExactBool PositionAsBlackRegion;
    Rect Position;
    Bool NewLine, LoneVehicle;
  } WholeAttr;
  OSDSortGroup CustomizeSort[8];
  CountOrNone CustomizeSortNum;
  int32_t RedLightTimeDisplay;  // 1 the last, 2 all
  char Seperater;
  uint8_t Reserved[3];
  char Order[256];
  int32_t ContentScheme;  // 1 by mask, 2 by CustomizeSort
  Bool General[8];
  CountOrNone GeneralNum;
};
static_assert(sizeof(TrafficSnapshotOSD) == 21372);
void Map(Fields f, TrafficSnapshotOSD& r);

}  // namespace Quorin
