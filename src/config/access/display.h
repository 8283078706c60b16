// The messages that an access device displays, and OEM settings.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO {  // "AccessControlTextDisplay"
  char szOpenSucceed[32], szOpenFailed[32];
  int32_t emOpenDoorTipType;  // the number in the JSON plus 1; 0 if missing
  uint8_t byReserved[1020];
};
static_assert(sizeof(CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO) == 1088);

struct CFG_ACCESS_OEM_DATA_INFO {
  char szZoneNo[8], szBrNo[8];
  int32_t emGuardArea;  // 1 to 16
  uint8_t byReserved1[4];
  int32_t emGuardType;  // 1 or 2
  uint8_t byReserved2[1];
  char szCorpId[12], szDeviceType[8], szLstModTime[20], szLstModUser[15];
  int32_t nGoldService;  // -1 is not written
};
static_assert(sizeof(CFG_ACCESS_OEM_DATA_INFO) == 88);

struct CFG_ACCESS_OEM_SETTINGS_INFO {  // "AccessOEMSettings"
  char szCorporation[32];
  uint32_t nSuiteNumber;
  CFG_ACCESS_OEM_DATA_INFO stuOEMData;
  uint8_t byReserved[1152];
};
static_assert(sizeof(CFG_ACCESS_OEM_SETTINGS_INFO) == 1276);

}  // namespace Quorin
