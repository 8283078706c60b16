// The list of devices in an intercom system: requests that search the list, records for requests that change it, and
// notifications about the state of tasks.
#pragma once
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_TALKDEV_CONDITION {
  char szDevType[32], szMiddleNum[16], szNode[128];
};
static_assert(sizeof(NET_TALKDEV_CONDITION) == 176);

struct NET_TALKDEV_NICKNAME_EX {
  // If set, this szNickName is written, otherwise the shorter one in NET_TALKDEV_CONTACT_INFO. Reading sets the flag.
  Bool bValid;
  char szNickName[256];
};
struct NET_TALKDEV_CONTACT_INFO {
  char szFirstName[32], szFamilyName[32], szVTShortNumber[16], szVTMiddleNumber[16], szVTLongNumber[32];
  char szVTNetAddress[40], szVTOPosition[16], szNickName[32], szNotes[32], szType[32], szRegisterType[32];
  char szVTHPassword[32], szVTOBuilding[32], szVTOUnit[32], szGroupNumber[32];
  uint32_t dwChannel;
  int32_t nFloorNum;
  char szFloors[256][4];
  Bool bLiftControlByVTH;
  NET_TALKDEV_NICKNAME_EX* pstuNickNameEx;  // the caller's record, or null
  uint8_t byReserved[248];
};
static_assert(sizeof(NET_TALKDEV_CONTACT_INFO) == 1736);

struct NET_TALKDEV_FRONT_INFO {
  Bool bEnable;
  char szAddress[40];
  uint32_t dwPort;
  char szType[32], szMiddleNumber[16], szMachineAddress[64], szRingFile[64];
  uint32_t dwRingVolume, dwRtspPort;
  char szUnlockDtmf1[32], szUnlockDtmf2[32], szUsername[32], szPassword[32];
  uint32_t dwLockNumber;
  char szLinkIPC[32], szSN[32];
  // Reading sets this flag if the JSON has "MachineAddress". The caller sets it after changing szMachineAddressEx,
  // and clears it after changing szMachineAddress.
  Bool bMachineAddressExValid;
  char szMachineAddressEx[256];
  uint8_t byReserved[252];
};
static_assert(sizeof(NET_TALKDEV_FRONT_INFO) == 940);

struct NET_TALKDEV_INFO {
  char szNode[32];
  NET_TALKDEV_CONTACT_INFO stuContactInfo;
  int32_t emDevType;  // the number in the JSON plus 1; 0 if missing
  NET_TALKDEV_FRONT_INFO stuFrontDevInfo;
};
static_assert(sizeof(NET_TALKDEV_INFO) == 2712);
struct NET_TALKDEV_RECORD {
  NET_TALKDEV_INFO stuInfo;
  uint32_t nRecNo;
  uint8_t byReserved[60];
};
static_assert(sizeof(NET_TALKDEV_RECORD) == 2776);

struct NET_IN_START_FIND_TALKDEV {
  uint32_t dwSize;
  NET_TALKDEV_CONDITION stuCondition;
};
void Map(Fields f, NET_IN_START_FIND_TALKDEV& r);
struct NET_OUT_START_FIND_TALKDEV {
  uint32_t dwSize;
  uint32_t dwTotal, dwCaps;
};
struct TalkDevSearch {
  NET_OUT_START_FIND_TALKDEV stuOut;
  uint32_t Token;  // identifies the search in the next requests
};
void Map(Fields f, TalkDevSearch& r);

struct NET_IN_DO_FIND_TALKDEV {
  uint32_t dwSize;
  uint32_t dwOffset, dwCount;
};
using TalkDevPage = SearchPage<NET_IN_DO_FIND_TALKDEV, "Token", "Offset", "Count">;
struct NET_OUT_DO_FIND_TALKDEV {
  uint32_t dwSize;
  uint32_t dwMaxCount;
  // The caller's array, with `dwMaxCount` elements. In each element, stuInfo.stuContactInfo.pstuNickNameEx must be null
  // or point to a record of the caller.
  NET_TALKDEV_RECORD* pstuRecords;
  uint32_t dwRetCount;
};
static_assert(sizeof(NET_OUT_DO_FIND_TALKDEV) == 24);
void Map(Fields f, NET_OUT_DO_FIND_TALKDEV& r);

struct NET_TALKDEV_TASK_STATE {
  char szTaskName[32];
  uint32_t nIndex;
  uint32_t nErrorCode;  // the number in the JSON plus 1; 0 if missing, 1 if negative
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_TALKDEV_TASK_STATE) == 1064);
void Map(Fields f, NET_TALKDEV_TASK_STATE& r);

// Records to add, change and remove devices, and the reply. The library has no request classes for the following
// records; applications define their own classes (zqprotocolstack/request.h).

struct NET_IN_INSERT_TALKDEV {
  uint32_t dwSize;
  int32_t nCount;
  NET_TALKDEV_INFO stuInfo[128];
};
static_assert(sizeof(NET_IN_INSERT_TALKDEV) == 347144);
void Map(Fields f, NET_IN_INSERT_TALKDEV& r);
struct NET_IN_UPDATE_TALKDEV {
  uint32_t dwSize;
  int32_t nCount;
  NET_TALKDEV_RECORD stuRecord[128];
};
static_assert(sizeof(NET_IN_UPDATE_TALKDEV) == 355336);
void Map(Fields f, NET_IN_UPDATE_TALKDEV& r);
struct NET_IN_REMOVE_TALKDEV {
  uint32_t dwSize;
  int32_t nCount;
  uint32_t dwRecNo[128];
  Bool bUseCondition;
  NET_TALKDEV_CONDITION stuCondition;
};
static_assert(sizeof(NET_IN_REMOVE_TALKDEV) == 700);
void Map(Fields f, NET_IN_REMOVE_TALKDEV& r);
struct NET_OUT_TALKDEV_BATCH {
  uint32_t dwSize;
  uint32_t dwFailCount;  // the number of failures; may be larger than nFailCodeNum
  int32_t nFailCodeNum;
  uint32_t dwFailCodes[128];
};
static_assert(sizeof(NET_OUT_TALKDEV_BATCH) == 524);
void Map(Fields f, NET_OUT_TALKDEV_BATCH& r);

struct CReqStartFindTalkDev : Request<"TalkDevManager.startFind", NET_IN_START_FIND_TALKDEV, TalkDevSearch> {};
struct CReqDoFindTalkDev : NeedsParams<"TalkDevManager.dofind", TalkDevPage, NET_OUT_DO_FIND_TALKDEV> {};
struct CReqStopFindTalkDev : Request<"TalkDevManager.stopFind", One<"Token", uint32_t>> {};
struct CAttachTalkDev : Attach<"TalkDevManager.attach", "client.notifyTalkDevTaskState", NET_TALKDEV_TASK_STATE> {};
struct CDetachTalkDev : Detach<"TalkDevManager.detach", One<"SID">> {};

}  // namespace Quorin
