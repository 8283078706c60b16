// Small settings that a device keeps for its clients, and the events that it takes from other devices.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct CFG_ACCESS_FILTER_INFO {  // "AccessFilter"
  uint32_t dwSize;
  Bool bEnable;
  int32_t emType;  // 0 those banned are kept out, 1 only those trusted are let in
  int32_t nTrustListNum;
  char szTrustList[1024][96];
  int32_t nBannedListNum;
  char szBannedList[1024][96];
  Bool bTrustEnable[1024], bBannedEnable[1024];
};
static_assert(sizeof(CFG_ACCESS_FILTER_INFO) == 204820);

struct CFG_REMOTE_EVENT_INFO {  // "RemoteEvent"
  uint32_t dwSize;
  NumberBool bEnable;
  char szDevice[64], szCode[64];
  int32_t nIndex;
  Given32 bSensorType;
  int32_t emSensorType;  // 0 normally closed, 1 normally open
  AlarmLinkageEx stuEventHandler;
};
static_assert(sizeof(CFG_REMOTE_EVENT_INFO) == 580440);

struct CFG_CLIENT_CUSTOM_DATA_INFO {  // "ClientCustomData"
  char szDescription[260];
  char* pData;  // the caller's buffer, of nDataLen bytes; may be null
  uint32_t nDataLen;
  Given bBinary;
  uint32_t nBinaryNum, nBinary[128];
};
static_assert(sizeof(CFG_CLIENT_CUSTOM_DATA_INFO) == 800);

struct CFG_DEVICE_KEEP_ALIVE_INFO {  // "DeviceKeepAlive"
  Bool bEnable;
  int32_t nInterval;  // at least 10
  int32_t nFailTimes, nWaitBootTime;
};
static_assert(sizeof(CFG_DEVICE_KEEP_ALIVE_INFO) == 16);

struct CFG_ALARM_BELL_INFO {  // "AlarmBell"
  int32_t nDelay;
  ExactBool bEnable;
};
static_assert(sizeof(CFG_ALARM_BELL_INFO) == 8);

struct CFG_PHONE_EVENT_NOTIFY_INFO {  // "PhoneEventNotify"
  Bool bEnable;
  int32_t nContactsNum;
  char szContacts[100][32];
};
static_assert(sizeof(CFG_PHONE_EVENT_NOTIFY_INFO) == 3208);

struct CFG_COMM_SUBSCRIBE_INFO {  // "CommSubscribe"
  CountOrNone nReadCycleNum;
  int32_t nReadCycle[16];  // one for each serial port
};
static_assert(sizeof(CFG_COMM_SUBSCRIBE_INFO) == 68);

}  // namespace Quorin
