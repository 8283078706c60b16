// Groups of users who open doors, and the routes that users take through doors.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_OPEN_DOOR_DETAIL_INFO {
  char szUserID[32];
  int32_t emMethod;  // 1 card, 2 password, 3 fingerprint, 4 any of these three, 5 face
  int32_t nMethodExNum;
  int32_t emMethodEx[4];    // see emMethod
  int32_t emCombineMethod;  // the number in the JSON (0 to 126) plus 1; 0 any other or missing
  uint8_t byReserved[1020];
};
static_assert(sizeof(CFG_OPEN_DOOR_DETAIL_INFO) == 1080);

struct CFG_OPEN_DOOR_GROUP_ENTRY_INFO {
  int32_t nCount;
  CountOrNone nDetailNum;
  CFG_OPEN_DOOR_DETAIL_INFO stuDetail[64];
  int32_t bUseDetailEx;  // set by the caller: 1 uses pstuDetailEx (unless null) in place of stuDetail
  int32_t nMaxDetailEx;  // capacity of pstuDetailEx, set by the caller
  CFG_OPEN_DOOR_DETAIL_INFO* pstuDetailEx;  // the caller's array, with `nMaxDetailEx` elements
};
static_assert(sizeof(CFG_OPEN_DOOR_GROUP_ENTRY_INFO) == 69144);

struct CFG_OPEN_DOOR_GROUP_INFO {  // "OpenDoorGroup"
  CountOrNone nGroupNum;
  CFG_OPEN_DOOR_GROUP_ENTRY_INFO stuGroup[4];
  int32_t nMaxGroupEx;      // capacity of pstuGroupEx, set by the caller
  CountOrNone nRetGroupEx;  // how many groups pstuGroupEx has; for writing, the caller sets it
  // The caller's array for more than four groups, with `nMaxGroupEx` elements. Writing uses it in place of stuGroup,
  // unless it is null or nMaxGroupEx is 0.
  CFG_OPEN_DOOR_GROUP_ENTRY_INFO* pstuGroupEx;
  uint8_t byReserved[2048];
};
static_assert(sizeof(CFG_OPEN_DOOR_GROUP_INFO) == 278648);

struct CFG_OPEN_DOOR_ROUTE_DOOR_LIST_INFO {
  CountOrNone nDoorNum;
  char szReaderID[8][32];
  uint32_t nResetTime;
};
static_assert(sizeof(CFG_OPEN_DOOR_ROUTE_DOOR_LIST_INFO) == 264);

struct CFG_OPEN_DOOR_ROUTE_INFO {  // "OpenDoorRoute"
  CountOrNone nDoorListNum;
  CFG_OPEN_DOOR_ROUTE_DOOR_LIST_INFO stuDoorList[16];
  int32_t nTimeSections;
  uint32_t nResetTime, nHolidayScheduleID;
  Bool bClearAll;  // set by the caller in the first route: true writes an empty array in place of all routes
  Bool bOmitHolidayScheduleID;  // set by the caller: if true, writing leaves out nHolidayScheduleID
  uint8_t byReserved[1012];
};
static_assert(sizeof(CFG_OPEN_DOOR_ROUTE_INFO) == 5260);

}  // namespace Quorin
