// Where each kind of recording is stored.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_RECORD_STORAGE_POINT_ITEM_INFO {
  uint32_t dwSize;
  int32_t emRecordType;  // its name is that of the member in the table; -1 another, which is not written
  uint8_t byLocal;
  char szRealtimeCompress[256], szRedundant[256], szRemote[256];
  Bool bAutoSync;
  int32_t nAutoSyncRange;
  int32_t bLocalForEmergency;
  int32_t nCompressBefore;
};
static_assert(sizeof(CFG_RECORD_STORAGE_POINT_ITEM_INFO) == 796);

struct CFG_RECORD_STORAGE_POINT_INFO {  // "RecordStoragePoint" of one channel
  int32_t nPointNum;
  CFG_RECORD_STORAGE_POINT_ITEM_INFO stuPoints[32];
};
static_assert(sizeof(CFG_RECORD_STORAGE_POINT_INFO) == 25476);

struct CFG_RECORD_STORAGE_POINT_LIST_INFO {  // "RecordStoragePoint" of several
  uint32_t dwSize;
  int32_t nMaxNum, nRetNum;
  CFG_RECORD_STORAGE_POINT_INFO* pstuInfos;  // the caller's, with room for nMaxNum
};
static_assert(sizeof(CFG_RECORD_STORAGE_POINT_LIST_INFO) == 24);

}  // namespace Quorin
