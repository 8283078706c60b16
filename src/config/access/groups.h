// Who opens a door together, and in which order doors may be passed.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_OPEN_DOOR_DETAIL_INFO {
  char szUserID[32];
  int32_t emMethod;  // 1 card, 2 password, 3 fingerprint, 4 any of them, 5 face; as emMethodEx
  int32_t nMethodExNum, emMethodEx[4];
  int32_t emCombineMethod;  // one more than the number sent; 0 when there was none
  uint8_t byReserved[1020];
};
static_assert(sizeof(CFG_OPEN_DOOR_DETAIL_INFO) == 1080);

struct CFG_OPEN_DOOR_GROUP_ENTRY_INFO {
  int32_t nCount;
  CountOrNone nDetailNum;
  CFG_OPEN_DOOR_DETAIL_INFO stuDetail[64];
  int32_t bUseDetailEx;  // 1: the users are in pstuDetailEx, which the caller keeps
  int32_t nMaxDetailEx;
  CFG_OPEN_DOOR_DETAIL_INFO* pstuDetailEx;
};
static_assert(sizeof(CFG_OPEN_DOOR_GROUP_ENTRY_INFO) == 69144);

struct CFG_OPEN_DOOR_GROUP_INFO {  // "OpenDoorGroup"
  CountOrNone nGroupNum;
  CFG_OPEN_DOOR_GROUP_ENTRY_INFO stuGroup[4];
  int32_t nMaxGroupEx;  // the room of pstuGroupEx, which the caller keeps: all groups, and the only ones written then
  CountOrNone nRetGroupEx;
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
  Bool bClearAll;  // set by the caller, for writing: in the first route, no route is left
  Bool bOmitHolidayScheduleID;
  uint8_t byReserved[1012];
};
static_assert(sizeof(CFG_OPEN_DOOR_ROUTE_INFO) == 5260);

}  // namespace Quorin
