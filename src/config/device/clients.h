// The clients of a device: which addresses may connect, who is logged in, keep-alive settings, and the data that
// clients store on it.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_ACCESS_FILTER_INFO {  // "AccessFilter"
  uint32_t dwSize;
  Bool bEnable;
  int32_t emType;  // 0 szBannedList applies, 1 szTrustList applies
  int32_t nTrustListNum;
  char szTrustList[1024][96];
  int32_t nBannedListNum;
  char szBannedList[1024][96];
  Bool bTrustEnable[1024], bBannedEnable[1024];
};
static_assert(sizeof(CFG_ACCESS_FILTER_INFO) == 204820);

struct CFG_CLIENT_CUSTOM_DATA_INFO {  // "ClientCustomData"
  char szDescription[260];
  // The caller's buffer, of nDataLen bytes; may be null. Writing ignores nDataLen: a zero byte must end the string.
  char* pData;
  uint32_t nDataLen;
  Given bBinary;
  uint32_t nBinaryNum, nBinary[128];
};
static_assert(sizeof(CFG_CLIENT_CUSTOM_DATA_INFO) == 800);

struct CFG_DEVICE_KEEP_ALIVE_INFO {  // "DeviceKeepAlive"
  Bool bEnable;
  int32_t nInterval;  // writing fails if it is below 10
  int32_t nFailTimes, nWaitBootTime;
};
static_assert(sizeof(CFG_DEVICE_KEEP_ALIVE_INFO) == 16);

struct CFG_ACTIVE_USER_INFO {
  uint32_t dwSize;
  int32_t nId;
  char szName[64], szGroup[64];
  int32_t nGroupLevel;
  char szClientType[64], szClientAddress[256];
  DateTimeSized stuLoginTime;
};
static_assert(sizeof(CFG_ACTIVE_USER_INFO) == 488);

struct CFG_ACTIVE_USER_LIST_INFO {  // "userManager.getActiveUserInfoAll"
  uint32_t dwSize;
  int32_t nUserNum;
  CFG_ACTIVE_USER_INFO stuUsers[64];
};
static_assert(sizeof(CFG_ACTIVE_USER_LIST_INFO) == 31240);

}  // namespace Quorin
