// The self-check of a device, such as the items that it can check, the progress and the results.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_FAULT_CHECK_FAULT {
  int32_t nFaultCode, nFaultChannel;
  uint8_t Reserved[24];
};
static_assert(sizeof(NET_FAULT_CHECK_FAULT) == 32);
struct NET_FAULT_CHECK_ITEM {
  char szName[64];
  int32_t emCheckResult;  // 1 normal, 2 warning, 3 abnormal
  int32_t nProgress;
  int32_t emCheckState;  // 1 not checked, 2 checking, 3 checked, 4 waiting, 5 ignored
  char szClass[128];
  int32_t nFaultNum;
  NET_FAULT_CHECK_FAULT stuFault[128];
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_FAULT_CHECK_ITEM) == 4368);
struct NET_FAULT_CHECK_PROGRESS {
  int32_t emCheckResult;  // 1 excellent, 2 good
  DateTime stuCheckTime;
  int32_t nProgress;
  int32_t emCheckState;  // 1 not checked, 2 checking, 3 checked, 4 waiting, 5 ignored
  int32_t nWarningNum, nAbnormalNum, nItemNum;
  NET_FAULT_CHECK_ITEM stuItem[128];
  uint8_t Reserved[2560];
};
static_assert(sizeof(NET_FAULT_CHECK_PROGRESS) == 561712);
void Map(Fields f, NET_FAULT_CHECK_PROGRESS& r);

struct CAttachFaultCheckProgress : Attach<"FaultCheck.attachProgress", "client.notifyFaultCheckProgress",
                                          LargeRecord<One<"progress", NET_FAULT_CHECK_PROGRESS>>> {};
struct CDetachFaultCheckProgress : Detach<"FaultCheck.detachProgress"> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_FAULT_CHECK_ONE_KEY_ITEM {
  char szClass[64];
  int32_t nItemNum;
  char szItem[1024][64];
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_FAULT_CHECK_ONE_KEY_ITEM) == 65668);
struct NET_OUT_FAULT_CHECK_CAPS {
  uint32_t dwSize;
  Bool bSupportAsyncCheck, bSupportPtzOneCheck;
  int32_t nDetectItemNum;
  char szDetectItem[1024][64];
  Bool bSupportConfigImportAndExport;
  int32_t nReportModeNum, emReportMode[16];  // 1 on completion, 2 continuous
  int32_t nOneKeyItemNum, nMaxOneKeyItemNum;
  NET_FAULT_CHECK_ONE_KEY_ITEM* pstuOneKeyItem;  // the caller's array, with `nMaxOneKeyItemNum` elements; may be null
};
void Map(Fields f, NET_OUT_FAULT_CHECK_CAPS& r);

struct NET_IN_FAULT_CHECK_START {
  uint32_t dwSize;
  Bool bCheckAll;
  int32_t nItemNum;
  char szItem[1024][64];
  Bool bOnekeyDiagnosis;
};
void Map(Fields f, NET_IN_FAULT_CHECK_START& r);

struct NET_FAULT_CHECK_ITEMS {
  uint32_t dwSize;
  int32_t nCheckItemNum;
  char szCheckItem[128][128];
};
void Map(Fields f, NET_FAULT_CHECK_ITEMS& r);

struct NET_OUT_FAULT_CHECK_STATE {
  uint32_t dwSize;
  Bool bState;
};
void Map(Fields f, NET_OUT_FAULT_CHECK_STATE& r);

struct NET_OUT_FAULT_CHECK_PROGRESS {
  uint32_t dwSize;
  NET_FAULT_CHECK_PROGRESS stuProgress;
};
void Map(Fields f, NET_OUT_FAULT_CHECK_PROGRESS& r);

struct NET_OUT_FAULT_CHECK_LAST_RESULT {
  uint32_t dwSize;
  NET_FAULT_CHECK_PROGRESS stuLastResult;
};
void Map(Fields f, NET_OUT_FAULT_CHECK_LAST_RESULT& r);

}  // namespace Quorin
