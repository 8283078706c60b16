// Network storage (NAS) of a recorder, limits for remote storage, its metadata server, and the directories of some
// special files.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_NAS_SINGLE_INFO {  // the only server of older devices
  int32_t nEnable, nVersion, nProtocol;
  char szAddress[256];
  int32_t nPort;
  char szUserName[64], szPassword[64], szDirectory[256];
  int32_t nFileLen, nInterval;
  TimeSection stuChnTime[256][7][2];
  // Reading sets nChnTimeNum to the number of sections (up to 14 for a channel). Before a call of PacketDataNASLegacy,
  // the caller must set nChnTimeNum to the number of channels to write.
  int32_t nChnTimeNum;
};
static_assert(sizeof(CFG_NAS_SINGLE_INFO) == 101020);

struct CFG_NAS_SERVER_INFO {
  Bool bEnable;
  char szName[128];
  int32_t emProtocol;  // 0 FTP, 1 SMB, 2 iSCSI, 3 NFS, 4 cloud, see emCloudProtocol
  char szAddress[256];
  int32_t nPort;
  char szUserName[64], szPassword[64], szDirectory[128];
  int32_t emCharacterEncoding;  // 0 UTF-8, 1 GB2312
  uint32_t nTimeOut, nStreamID;
  DateTimeEx stuUpdateTime;
  int32_t emCloudProtocol;  // 1 BaiduCloud, 2 GoogleDrive, 3 Dropbox
  char szSubDirectory[256];
};
static_assert(sizeof(CFG_NAS_SERVER_INFO) == 960);

struct CFG_NAS_INFO {
  // 0 if reading has filled stuSingle, 1 if it has filled stuServers. Writing takes stuSingle if it isn't empty and
  // nForm and nServerNum are 0, otherwise stuServers.
  int32_t nForm;
  CFG_NAS_SINGLE_INFO stuSingle;
  int32_t nServerNum;
  CFG_NAS_SERVER_INFO stuServers[16];
};
static_assert(sizeof(CFG_NAS_INFO) == 116388);

// Writes a CFG_NAS_SINGLE_INFO as a JSON text. Returns 1, or 0 on failure.
int PacketDataNASLegacy(const void* in, uint32_t inSize, char* out, uint32_t outSize);

struct CFG_META_DATA_SERVER_INFO {  // "MetaDataServer"
  uint32_t dwSize;
  ExactBool bEnable;
  char szAddress[256];
  int32_t nPort;
  char szUserName[64], szPassword[64], szDeviceID[32];
};
static_assert(sizeof(CFG_META_DATA_SERVER_INFO) == 428);

struct CFG_REMOTE_STORAGE_LIMIT_ITEM_INFO {
  char szName[128];
  int32_t nFileLength, nInterval;
  // The caller's array, with `nMaxChannelNum` elements. See MapRecordSection (config/storage/record.h) for the member
  // Enable.
  TimeSection (*pstuTimeSchedule)[7][2];
  int32_t nMaxChannelNum;  // capacity of pstuTimeSchedule, set by the caller
  int32_t nRetChannelNum;
};
static_assert(sizeof(CFG_REMOTE_STORAGE_LIMIT_ITEM_INFO) == 152);

struct CFG_REMOTE_STORAGE_LIMIT_INFO {  // "RemoteStorageLimit"
  CFG_REMOTE_STORAGE_LIMIT_ITEM_INFO stuLimits[16];
  int32_t nLimitNum;
};
static_assert(sizeof(CFG_REMOTE_STORAGE_LIMIT_INFO) == 2440);

struct CFG_SPECIAL_DIRECTORY_DEFINE_INFO {  // "SpecialDirectoryDefine"
  char szBackgroundImageDirectory[260], szWindowIconDirectory[260], szEventVoiceDirectory[260];
};
static_assert(sizeof(CFG_SPECIAL_DIRECTORY_DEFINE_INFO) == 780);

}  // namespace Quorin
