// Smart locks and their users, and power sockets. SN is the serial number of the lock or socket.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_SMARTLOCK_SETUSERIDTONAME {
  uint32_t dwSize;
  int32_t Type;  // the type of the user, 1 to 3; any other is not written
  char SN[32], UserID[16], Name[32];
};
static_assert(sizeof(NET_IN_SMARTLOCK_SETUSERIDTONAME) == 88);
void Map(Fields f, NET_IN_SMARTLOCK_SETUSERIDTONAME& r);

struct NET_IN_SMARTLOCK_GETUSERIDREGISTERINFO {
  uint32_t dwSize;
  char SN[32];
  int32_t offset;
};
static_assert(sizeof(NET_IN_SMARTLOCK_GETUSERIDREGISTERINFO) == 40);
void Map(Fields f, NET_IN_SMARTLOCK_GETUSERIDREGISTERINFO& r);
struct NET_SMARTLOCK_USER_INFO {
  int32_t Type;  // the type of the user, 1 to 3; 0 any other or missing
  char UserID[16], Name[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_SMARTLOCK_USER_INFO) == 564);
struct NET_OUT_SMARTLOCK_GETUSERIDREGISTERINFO {
  uint32_t dwSize;
  int32_t total, RegisterInfoNum;
  NET_SMARTLOCK_USER_INFO RegisterInfo[32];
};
static_assert(sizeof(NET_OUT_SMARTLOCK_GETUSERIDREGISTERINFO) == 18060);
bool Map(Fields f, NET_OUT_SMARTLOCK_GETUSERIDREGISTERINFO& r);

struct CReqSetSmartLockUserName : Order<"SmartLock.setUserIDtoName", NET_IN_SMARTLOCK_SETUSERIDTONAME> {};
struct CReqGetSmartLockRegisterInfo
    : NeedsNoResult<"SmartLock.getUserIDRegisterInfo", NET_IN_SMARTLOCK_GETUSERIDREGISTERINFO,
                    NET_OUT_SMARTLOCK_GETUSERIDREGISTERINFO> {};

// Power sockets. The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_POWER_SOCKET_QUERY {
  uint32_t dwSize;
  char SN[32];
};
void Map(Fields f, NET_POWER_SOCKET_QUERY& r);
struct NET_POWER_SOCKET_STATE_INFO {
  uint32_t dwSize;
  Bool OnOrOff;
  double Power, EQTotal, EQToday;
  double EQMonth[31];  // one element for each day
};
bool Map(Fields f, NET_POWER_SOCKET_STATE_INFO& r);
struct NET_POWER_SOCKET_CONTROL {
  uint32_t dwSize;
  char SN[32];
  Bool On;
  int32_t Delay;
};
static_assert(sizeof(NET_POWER_SOCKET_CONTROL) == 44);
void Map(Fields f, NET_POWER_SOCKET_CONTROL& r);

struct OnlineStatusInfo {  // the state of a lock, not of a power socket
  uint32_t dwSize;
  int32_t Status;        // 1 open, 2 closed, 3 abnormal, 4 only looks locked
  int32_t OnLineStatus;  // 1 online, 2 offline
};
void Map(Fields f, OnlineStatusInfo& r);

}  // namespace Quorin
