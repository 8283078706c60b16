// The wiper of a camera.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_RAINBRUSH_MOVE_CONTINUOUSLY {
  uint32_t dwSize;
  int32_t channel;
  uint32_t interval;
};
void Map(Fields f, NET_IN_RAINBRUSH_MOVE_CONTINUOUSLY& r);
struct NET_IN_RAINBRUSH_MOVE_ONCE {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, NET_IN_RAINBRUSH_MOVE_ONCE& r);
using NET_IN_RAINBRUSH_STOP_MOVE = NET_IN_RAINBRUSH_MOVE_ONCE;
using NET_IN_GET_RAINBRUSH_CAPS = NET_IN_RAINBRUSH_MOVE_ONCE;

struct NET_OUT_GET_RAINBRUSH_CAPS {  // each pair of numbers is a range
  uint32_t dwSize;
  Bool Support;
  int32_t BrushNumber;
  int32_t BrushModeNum;
  int32_t BrushMode[16];  // 1 manual, 2 at set times, 3 automatic, 4 on tours, 5 in cycles
  Bool SupportSelfClean;
  int32_t ProtectTimeRange[2];
  int32_t CycleUnitNum;
  char CycleUnit[8][32];
  int32_t DayRange[2], HourRange[2], MinuteRange[2], CycleRunTime[2], CycleInterval[2], IntervalRange[2];
  Bool IsHideProtectTime, IsHideInterval;
};
static_assert(sizeof(NET_OUT_GET_RAINBRUSH_CAPS) == 408);
void Map(Fields f, NET_OUT_GET_RAINBRUSH_CAPS& r);

struct CReqRainBrushMoveContinuously : Order<"rainBrush.moveContinuously", NET_IN_RAINBRUSH_MOVE_CONTINUOUSLY> {};
struct CReqRainBrushMoveOnce : Order<"rainBrush.moveOnce", NET_IN_RAINBRUSH_MOVE_ONCE> {};
struct CReqRainBrushStopMove : Order<"rainBrush.stopMove", NET_IN_RAINBRUSH_STOP_MOVE> {};
struct CReqGetRainBrushCaps
    : NeedsNoResult<"rainBrush.getCaps", NET_IN_GET_RAINBRUSH_CAPS, NET_OUT_GET_RAINBRUSH_CAPS> {};

}  // namespace Quorin
