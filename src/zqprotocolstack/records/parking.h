// The spaces of a car park: how many are taken, and what has become of one.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct ParkingArea {
  char Name[32];
  uint32_t Count;
  int32_t SpaceType;  // from 0 to 5; -1 for any other
  int32_t RemainCnt;
  uint8_t Reserved[252];
};

struct ParkingLotStatus {
  char Name[32];
  int32_t ID;
  uint32_t ParkedNumber;
  int32_t ChangeStatus;  // from 0 to 2; -1 for any other
  uint8_t Reserved[252];
};

struct ParkingSpaceUpdate {
  int32_t Type;  // from 0 to 2; -1 for any other
  char Name[32];
  int32_t BeforeUpdateType, AfterUpdateType;  // as the type of an area; -1 when not sent
  uint8_t Reserved[256];
};

// These only read.
void Map(Fields f, ParkingArea& r);
void Map(Fields f, ParkingLotStatus& r);
void Map(Fields f, ParkingSpaceUpdate& r);

}  // namespace Quorin
