// How the rooms and stations of an intercom are numbered and called, where it forwards unanswered calls, and the basic
// settings of a door station.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_BUILDING_INFO {  // "Building"
  char szIssueNumber[16], szSectionNumber[16], szBuildingNumber[16], szBuildingUnitNumber[16];
  char szSectionUnitNumber[16];
  int32_t nUnitFloorNumber, nFloorPerRoomNumber;
  Bool bCreateRoom;
  int32_t emSystemType;  // 1 or 2
  Bool bEnableSection;
  int32_t nBuildingNumBit, nTotalRoomNumber;
  char szBuildingName[64];
};
static_assert(sizeof(CFG_BUILDING_INFO) == 172);

struct CFG_BUILDING_EXTERNAL_INFO {  // "BuildingExternal"
  int32_t nFloorCount, nRoomCount;
  CountOrNone nBeginNumberNum;
  char szBeginNumber[128][16];
  int32_t nTotalBuildingNumber, nBuildingPerUintNumber;
};
static_assert(sizeof(CFG_BUILDING_EXTERNAL_INFO) == 2068);

struct CFG_VT_NO_ANSWER_FORWARD_GROUP_INFO {
  char szRoomNumber[32];
  CountOrNone nForwardNumbersNum;
  char szForwardNumbers[32][64];
};
static_assert(sizeof(CFG_VT_NO_ANSWER_FORWARD_GROUP_INFO) == 2084);

struct CFG_VT_NO_ANSWER_FORWARD_INFO {  // "VTNoAnswerForward"
  Bool bEnable;
  CountOrNone nGroupsNum;  // how many groups the device has, even if stuGroups is too small for them
  CFG_VT_NO_ANSWER_FORWARD_GROUP_INFO stuGroups[32];
};
static_assert(sizeof(CFG_VT_NO_ANSWER_FORWARD_INFO) == 66696);

struct CFG_VTO_CALL_INFO {  // "VTOCall"
  Bool bAreaEnable;
  char szAreaNumber[32];
  Bool bMiddleNumberCallEnable;
  char szVTHMiddleNumberPrefix[16], szVTHLongNumberPrefix[32], szVTOShortNumber[16], szVTOMiddleNumberPrefix[16];
  char szVTOLongNumbrPrefix[32], szVTSLongNumber[32], szVillaCallVTHNum[32];
};
static_assert(sizeof(CFG_VTO_CALL_INFO) == 216);

struct CFG_DIAL_RULE_INFO {  // "DialRule"
  Bool bBuildingModeEnable, bUnitModeEnable, bExtentionModeEnable;
  char cSeperator;
};
static_assert(sizeof(CFG_DIAL_RULE_INFO) == 16);

struct CFG_VTS_CALL_INFO {  // "VTSCallInfo"
  TimeSection stuCalledEnable;
};
static_assert(sizeof(CFG_VTS_CALL_INFO) == 28);

struct CFG_SHORTCUT_CALL_ITEM_INFO {
  char szCallNumber[64];
  int32_t emPositionType;  // 1 supermarket, 2 restaurant, 3 hospital, 4 manager, 5 custom, 6 fruit store
};
static_assert(sizeof(CFG_SHORTCUT_CALL_ITEM_INFO) == 68);

struct CFG_SHORTCUT_CALL_INFO {                    // "ShortcutCall"
  int32_t nMaxCount;                               // capacity of pstuShortcutCalls, set by the caller
  CFG_SHORTCUT_CALL_ITEM_INFO* pstuShortcutCalls;  // the caller's array, with `nMaxCount` elements
  int32_t nRetCount;  // how many calls were read; for writing, the caller sets it to the number of calls
};
static_assert(sizeof(CFG_SHORTCUT_CALL_INFO) == 24);

struct VTOBasicInfo {
  char Number[32];
  int32_t DeviceType;  // 1 to 7; 0 any other
  int32_t Type;        // 1 or 2; 0 any other
  char AnalogVersion[64];
  Bool FaceDetect;
  int32_t Position;
};
static_assert(sizeof(VTOBasicInfo) == 112);

}  // namespace Quorin
