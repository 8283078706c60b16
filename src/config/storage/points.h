// Where each kind of recording and snapshot is stored.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_RECORD_STORAGE_POINT_ITEM_INFO {
  uint32_t dwSize;
  // Recordings: 0 timed, 1 manual, 2 video detection, 3 alarm, 4 card, 5 event. Snapshots: 6 timed, 7 manual, 8 video
  // detection, 9 alarm, 10 card, 11 event. 12 timed recording of the first extra stream; -1 any other, not written.
  int32_t emRecordType;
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

struct CFG_RECORD_STORAGE_POINT_LIST_INFO {  // "RecordStoragePoint" of several channels
  uint32_t dwSize;
  int32_t nMaxNum;  // capacity of pstuInfos, set by the caller
  int32_t nRetNum;  // how many were read; writing also takes non-empty elements that the caller has added behind them
  CFG_RECORD_STORAGE_POINT_INFO* pstuInfos;  // the caller's array, with `nMaxNum` elements
};
static_assert(sizeof(CFG_RECORD_STORAGE_POINT_LIST_INFO) == 24);

}  // namespace Quorin
