// Settings for burning discs and for the judicial cases on them, and capabilities of a recorder's burner, file manager
// and log.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_BURN_RECORD_FORMAT_INFO {  // "BurnRecordFormat"
  char szRecordPack[260];
};

struct CFG_MULTI_BURN_INFO {  // "MultiBurn"
  Bool bEnable, bDataCheck;
  char szDataCheckSpeed[260];
};
static_assert(sizeof(CFG_MULTI_BURN_INFO) == 268);

struct CFG_BURN_MANAGER_GET_CAPS_INFO {  // "BurnManager.getCaps"
  Bool bSupportMultiBurn;
  int32_t nMultiBurnGroups;
};

struct CFG_BURN_PLAN_ITEM_INFO {
  int32_t nSessionId;
  CountOrNone nDeviceNum;
  int32_t nDevices[32];
  CountOrNone nChannelNum;
  int32_t nChannels[32];
  int32_t emRecordPack;  // 1 VODE, 2 PS, 3 ASF, 4 MP4, 5 TS
  int32_t emMode;        // 1 simultaneous, 2 in turn, 3 cyclic
  DateTimeSized stuStartTime;
};
static_assert(sizeof(CFG_BURN_PLAN_ITEM_INFO) == 304);

struct CFG_BURN_PLAN_INFO {  // "BurnPlan"
  CountOrNone nPlanNum;
  CFG_BURN_PLAN_ITEM_INFO stuPlans[32];
};
static_assert(sizeof(CFG_BURN_PLAN_INFO) == 9732);

struct CFG_FILE_MANAGER_GET_CAPS_INFO {  // "FileManager.getCaps"
  int32_t nMaxUploadFileSize;
};

struct CFG_LOG_GET_CAPS_INFO {  // "log.getCaps"
  int32_t nMaxSize, nMaxPageSize;
  Bool bSupportStartNo, bSupportTypeFilter, bSupportTimeFilter, bSupportRealUTC;
};
static_assert(sizeof(CFG_LOG_GET_CAPS_INFO) == 24);

struct CFG_JUDICATURE_TEXT_INFO {
  char szText[256];
  ExactIntBool bOsdEnable;
};
struct CFG_JUDICATURE_CUSTOM_CASE_INFO {
  char szTitle[128], szText[256];
  ExactIntBool bOsdEnable;
};
struct CFG_JUDICATURE_INFO {  // "Judicature"
  char szDiskPassword[64];
  CFG_JUDICATURE_TEXT_INFO stuCaseNo, stuTitle, stuOfficialMan, stuPosition, stuRelatedMan, stuDiskNo;
  // If true, and if there are custom cases, these are written in place of the members from stuCaseNo to stuDiskNo.
  Given32 bCustomCase;
  CountOrNone nCustomCaseNum;
  CFG_JUDICATURE_CUSTOM_CASE_INFO stuCustomCase[16];
  ExactIntBool bDataCheckOsdEnable, bAttachFileEn;
  char szPassword[64];
  int32_t nPasswordLen;
  DateTimeSized stuStartTime;
  int32_t nPeriod;
};
static_assert(sizeof(CFG_JUDICATURE_INFO) == 7948);

}  // namespace Quorin
