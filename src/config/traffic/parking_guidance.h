// The screens and the spaces that guide drivers to a free place.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_PARKING_SPACE_SCREEN_INFO {
  char szIpAddr[260];
  int32_t nPort;
  char szAuthorization[260], szDeviceNo[260];
  Bool bEnable;
};
static_assert(sizeof(CFG_PARKING_SPACE_SCREEN_INFO) == 788);

struct CFG_PARKING_SPACE_CELL_STATUS_INFO {
  int32_t nCellNumber, nCellType;
};
static_assert(sizeof(CFG_PARKING_SPACE_CELL_STATUS_INFO) == 8);

}  // namespace Quorin
