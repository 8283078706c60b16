// The spaces of a car park: how many are free or occupied, and changes of a single space.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct ParkingArea {
  char Name[32];
  uint32_t Count;
  int32_t SpaceType;  // 0 to 5; -1 any other or missing
  int32_t RemainCnt;
  uint8_t Reserved[252];
};

struct ParkingLotStatus {
  char Name[32];
  int32_t ID;
  uint32_t ParkedNumber;
  int32_t ChangeStatus;  // 0 to 2; -1 any other or missing
  uint8_t Reserved[252];
};

struct ParkingSpaceUpdate {
  int32_t Type;  // 0 to 2; -1 any other or missing
  char Name[32];
  int32_t BeforeUpdateType, AfterUpdateType;  // 0 to 5; -1 any other or missing
  uint8_t Reserved[256];
};

// These functions are for reading only.
void Map(Fields f, ParkingArea& r);
void Map(Fields f, ParkingLotStatus& r);
void Map(Fields f, ParkingSpaceUpdate& r);

}  // namespace Quorin
