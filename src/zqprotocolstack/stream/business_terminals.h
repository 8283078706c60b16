// Terminals of shops, banks and the police.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct POSManage {
  int32_t Action;
  int32_t Type;  // 0 add, 1 remove, 2 modify
  uint32_t PosID;
  char Name[64];
  int32_t LinkChannel[32], LinkChannelNum;
  int32_t Protocol;  // 1 NONE, 2 POS
  uint8_t Reserved[1024];
};
static_assert(sizeof(POSManage) == 1236);

struct FinaceScheme {
  uint32_t dwSize;
  int32_t Index;
  char BusinessSeverID[64];
  int32_t BusinessSeverType;  // 1 to 5, 0 another
  DateTime FinaceSchemeTime, SchemeStartTime, SchemeEndTime;
  char ProductName[128], CardNo[64], PersonID[64], PersonName[64], OrgNo[64], StuffID[64];
  DateTime RecStartTime, RecEndTime;
};
static_assert(sizeof(FinaceScheme) == 644);

struct PoliceCheck : SizedEventHead {
  int32_t Action;
  char ID[32], Name[32];
  int32_t Type;  // 1 signin, 2 signout
  GpsInfo GPS;
  char Comment[1024];
};
static_assert(sizeof(PoliceCheck) == 1928);

struct PolicePlugin {
  int32_t Action, Index;
  uint32_t State;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(PolicePlugin) == 1068);

struct PoliceRecordProgress {
  int32_t Action, Index;
  uint32_t TotalSize, Transfer;
  uint8_t Reserved[1024];
};
static_assert(sizeof(PoliceRecordProgress) == 1040);

}  // namespace Quorin::Stream
