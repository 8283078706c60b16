// Groups of recordings, and what is stored in which.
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
  uint8_t* pbyMembers;  // the caller's, with room for nMaxMemberNum; a number belongs to one group only
  int32_t nMaxMemberNum, nRetMemberNum;  // the latter may exceed the room
  int32_t nIndex;
};
static_assert(sizeof(CFG_STORAGE_DEV_GROUP_INFO) == 56);

struct CFG_RECORD_TO_GROUP_INFO {  // "RecordToGroup"
  int32_t nChannel;                // from 0, while devices send it from 1
  Bool bEnable;
  char szGroupName[32];
  int32_t nIndex;
};
static_assert(sizeof(CFG_RECORD_TO_GROUP_INFO) == 44);

}  // namespace Quorin
