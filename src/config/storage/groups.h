// Groups of storage devices, and the group that stores the recordings of each channel.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_STORAGE_GROUP_CHANNEL_INFO {
  uint32_t dwSize;
  int32_t nMaxPictures;
  char szPath[32];
};
static_assert(sizeof(CFG_STORAGE_GROUP_CHANNEL_INFO) == 40);

struct CFG_STORAGE_GROUP_INFO {  // "StorageGroup"
  uint32_t dwSize;
  char szName[64], szMemo[128];
  int32_t nFileHoldTime;
  ExactBool bOverWrite;
  char szRecordPathRule[260], szPicturePathRule[260];
  CFG_STORAGE_GROUP_CHANNEL_INFO stuChannels[1024];
  int32_t nChannelNum;
  char szCustomName[64], szSubDevices[16][64];
  int32_t nSubDeviceNum;
};
static_assert(sizeof(CFG_STORAGE_GROUP_INFO) == 42780);

struct CFG_STORAGE_DEV_GROUP_INFO {  // "StorageDevGroup"
  char szName[32];
  // The caller's array, with `nMaxMemberNum` elements. Reading sets unused elements to 255. Writing fails if a member
  // occurs twice, in one group or in two.
  uint8_t* pbyMembers;
  int32_t nMaxMemberNum;  // capacity of pbyMembers, set by the caller
  // How many members the device sent, even if this exceeds nMaxMemberNum; 0 if pbyMembers is null.
  int32_t nRetMemberNum;
  int32_t nIndex;
};
static_assert(sizeof(CFG_STORAGE_DEV_GROUP_INFO) == 56);

struct CFG_RECORD_TO_GROUP_INFO {  // "RecordToGroup"
  int32_t nChannel;                // counted from 0; in the JSON from 1
  Bool bEnable;
  char szGroupName[32];
  int32_t nIndex;
};
static_assert(sizeof(CFG_RECORD_TO_GROUP_INFO) == 44);

}  // namespace Quorin
