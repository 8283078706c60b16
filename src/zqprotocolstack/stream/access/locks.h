// Alarms about locks and cabinets, for example about their state, broken locks, and dynamic passwords.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct LockStatus : SizedIndexTimeHead {
  int32_t Status;  // 1 open, 2 closed, 3 abnormal, 4 only looks locked
};
static_assert(sizeof(LockStatus) == 36);

struct LockBreak {
  int32_t Index;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LockBreak) == 1068);

struct ReverseLock : ActionTimeHead {
  Bool Status;
  uint32_t LockType;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReverseLock) == 1104);

struct Cabinet : ActionTimeHead {
  int32_t Type;  // 1 open, 2 closed
  char SerialNo[32];
  int32_t LinkChannelNum, LinkChannel[272];
};
static_assert(sizeof(Cabinet) == 1168);

struct LockMode : EventTimePtsHead {
  char SN[32];
  int32_t Mode;  // the number in the JSON (0 or 1); 0 if missing, otherwise 2
  uint8_t Reserved[1020];
};
static_assert(sizeof(LockMode) == 1104);

struct LockRoomNumBind : EventTimePtsHead {
  char SN[32], Name[64];
  uint32_t TaskID;
  char RoomNo[64];
  uint8_t Reserved[956];
};
static_assert(sizeof(LockRoomNumBind) == 1168);

struct DynamicPwdHead : IndexActionTimeHead {
  uint32_t UTCMS;
  char ID[32];
};
struct DynamicPwdLockForInit : DynamicPwdHead {
  uint8_t Reserved[1024];
};
using DynamicPwdLockForOpen = DynamicPwdLockForInit;
static_assert(sizeof(DynamicPwdLockForInit) == 1104);

struct DynamicPwdLockUploadRandomCode : DynamicPwdHead {
  char RandCode[512], OpenKeyVer[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DynamicPwdLockUploadRandomCode) == 1680);

struct DynamicPwdLockClose : DynamicPwdHead {
  char CloseCode[512];
  uint8_t Reserved[576];
};
static_assert(sizeof(DynamicPwdLockClose) == 1168);

}  // namespace Quorin::Stream
