// Parking guidance: the screens and lights at parking spaces, the types of the spaces, and a trust list.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_PARKING_SPACE_SCREEN_INFO {  // "ParkingSpaceScreen"
  char szIpAddr[260];
  int32_t nPort;
  char szAuthorization[260], szDeviceNo[260];
  Bool bEnable;
};
static_assert(sizeof(CFG_PARKING_SPACE_SCREEN_INFO) == 788);

struct CFG_PARKING_SPACE_CELL_STATUS_INFO {  // "ParkingSpaceCellStatus"
  int32_t nCellNumber, nCellType;
};
static_assert(sizeof(CFG_PARKING_SPACE_CELL_STATUS_INFO) == 8);

struct ParkingSpaceAccessFilterConfig {
  Bool Enable;
  CountOrNone TrustNum;
  char TrustList[1024][96];
};
static_assert(sizeof(ParkingSpaceAccessFilterConfig) == 98312);

struct ParkingSpaceLightEntry {
  Bool Enable;
  int32_t Lanes[64];  // 0 or 1; -1 any other, written as 0
  int32_t LaneNum;
  Bool AcceptNetCtrl;
};
static_assert(sizeof(ParkingSpaceLightEntry) == 268);

struct ParkingSpaceLightGroupConfig {  // reading fills Groups and MoreGroups
  int32_t GroupNum;
  ParkingSpaceLightEntry Groups[8];
  ParkingSpaceLightEntry MoreGroups[16];
  int32_t MoreGroupNum;
  // The caller must set this after changing MoreGroups. Otherwise writing may ignore the change.
  Bool UseMoreGroups;
  uint8_t Reserved[508];
};
static_assert(sizeof(ParkingSpaceLightGroupConfig) == 6952);

struct LightColorStates {
  uint8_t States[8];  // of the red, yellow, blue, green, purple, white and pink light; the last element is not used
};
struct ParkingSpaceLightStateConfig {
  LightColorStates SpaceFree, SpaceFull, SpaceOverLine, SpaceOrder;
  CountOrNone NetPortAbortNum;
  LightColorStates NetPortAbort[4];
  LightColorStates SpaceSpecial;
};
static_assert(sizeof(ParkingSpaceLightStateConfig) == 76);

}  // namespace Quorin
