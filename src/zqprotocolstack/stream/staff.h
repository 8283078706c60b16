// Staff: leave, hours worked and tasks.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RequestingLeave : EventHeaderBlock {
  int32_t Type;
  char UserID[32], UserName[128];
  DateTime StartTime, EndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RequestingLeave) == 2344);
void Map(Fields f, RequestingLeave& r);

struct ReqWorkTimeCalc : EventHeaderBlock {
  char UserID[32], UserName[128];
  int32_t Type;
  float OverTime;
  DateTime CurrentTime, WorkStartTime;
  uint8_t Reserved[976];
};
static_assert(sizeof(ReqWorkTimeCalc) == 2300);
void Map(Fields f, ReqWorkTimeCalc& r);

struct UWOperateInfo : EventHeaderBlock {
  int32_t ResultCode;
  char Message[128], AdminID[64], StaffID[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UWOperateInfo) == 2392);
void Map(Fields f, UWOperateInfo& r);

}  // namespace Quorin::Stream
