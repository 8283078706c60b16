// Requests about the users of a device, for example about their groups, logins and temporary tokens, and about how long
// a password is valid.
#pragma once
#include "zqprotocolstack/security/secure_users.h"

namespace Quorin {

struct NET_ACTIVE_USER_STATE_INFO {
  uint32_t dwSize;
  int32_t ChangeType;  // 1 log-in, 2 log-out, 3 kicked out, 4 blocked
  uint32_t Id;
  char Name[128], Group[128], ClientType[16], ClientAddress[40], LoginTime[20];
  uint32_t TimeSinceLogin;  // seconds
  char ClientMac[20];
  int32_t LinkType;  // 1 TCP, 2 UDP, 3 HTTP, 4 HTTPS, 5 others
  char Memo[256];
};
static_assert(sizeof(NET_ACTIVE_USER_STATE_INFO) == 628);
void Map(Fields f, NET_ACTIVE_USER_STATE_INFO& r);

struct NET_IN_GET_TEMPORARY_TOKEN {
  uint32_t dwSize;
  uint8_t Reserved1[48];
  int32_t KeepAliveTime;
  uint8_t Reserved2[4];
  int32_t Channel;  // the recorder's channel; only written by CReqGetRemoteTemporaryToken
};
static_assert(sizeof(NET_IN_GET_TEMPORARY_TOKEN) == 64);

struct NET_OUT_GET_TEMPORARY_TOKEN {
  uint32_t dwSize;
  char UserName[128], Token[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_GET_TEMPORARY_TOKEN) == 1284);

// The input of CReqGetRemoteTemporaryToken, which requests a token for a device that is connected to a recorder. Its
// names in the JSON differ from those of the base class.
struct RemoteTokenInput : NET_IN_GET_TEMPORARY_TOKEN {};
void Map(Fields f, NET_IN_GET_TEMPORARY_TOKEN& r);
void Map(Fields f, RemoteTokenInput& r);
void Map(Fields f, NET_OUT_GET_TEMPORARY_TOKEN& r);

struct NET_OUT_USER_MANAGER_CAPS {
  uint32_t dwSize;
  Bool SupportTokenLoginType;
};
static_assert(sizeof(NET_OUT_USER_MANAGER_CAPS) == 8);
void Map(Fields f, NET_OUT_USER_MANAGER_CAPS& r);

struct NET_IN_GET_PWD_VALID_PERIOD {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char name[128];
};
static_assert(sizeof(NET_IN_GET_PWD_VALID_PERIOD) == 136);
void Map(Fields f, NET_IN_GET_PWD_VALID_PERIOD& r);

struct NET_OUT_GET_PWD_VALID_PERIOD {
  uint32_t dwSize;
  int32_t RemainDays;
  uint32_t TotalDays;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_OUT_GET_PWD_VALID_PERIOD) == 16);
void Map(Fields f, NET_OUT_GET_PWD_VALID_PERIOD& r);

struct NET_IN_GET_USER_INFO_ALL {
  uint32_t dwSize;
  int32_t nMaxNum, nRetNum;
  NET_USER_INFO_ENTRY* pstuUsers;  // the caller's array, with `nMaxNum` elements
};
static_assert(sizeof(NET_IN_GET_USER_INFO_ALL) == 24);
void Map(Fields f, NET_IN_GET_USER_INFO_ALL& r);

struct NET_IN_USER_NAME {
  uint32_t dwSize;
  char name[256];
};
static_assert(sizeof(NET_IN_USER_NAME) == 260);
void Map(Fields f, NET_IN_USER_NAME& r);

struct NET_OUT_GET_GROUP_INFO {
  uint32_t dwSize;
  int32_t Id;
  char Name[32], Memo[32];
  int32_t AuthorityListNum;
  char AuthorityList[256][128];
  int32_t BypassNum, Bypass[256];                // channel numbers
  int32_t AccessControlNum, AccessControl[256];  // channel numbers
  char Mail[256], Alias[128];
};
static_assert(sizeof(NET_OUT_GET_GROUP_INFO) == 35284);
void Map(Fields f, NET_OUT_GET_GROUP_INFO& r);

struct ModifyUserParams {
  uint32_t dwSize;
  char name[128], newName[128], Group[8];
  int32_t PwdValidPeriod;
  Bool bCustomGroup;  // whether CustomGroup is written instead of Group
  char CustomGroup[128];
};
void Map(Fields f, ModifyUserParams& r);

// CUserManagerDetachActiveUserState ends the subscription. It needs the result of GetProc of the request that
// subscribed.
struct CUserManagerAttachActiveUserState
    : Attach<"userManager.attachActiveUserState", "client.notifyActiveUserStateChange", NET_ACTIVE_USER_STATE_INFO,
             NoRecord, Proc::IdXorSession> {};
struct CUserManagerDetachActiveUserState : Detach<"userManager.detachActiveUserState", One<"proc", uint32_t>> {};

struct CReqGetTemporaryToken
    : Request<"userManager.getTemporaryToken", NET_IN_GET_TEMPORARY_TOKEN, NET_OUT_GET_TEMPORARY_TOKEN> {};
struct CReqGetRemoteTemporaryToken
    : Request<"RemoteUserManager.getTemporaryToken", RemoteTokenInput, NET_OUT_GET_TEMPORARY_TOKEN> {};
struct CUserManagerGetCaps : NeedsNoResult<"userManager.getCaps", NoRecord, NET_OUT_USER_MANAGER_CAPS> {};
struct CUserManagerGetPwdValidPeriod
    : NeedsNoResult<"userManager.getPwdValidPeriod", NET_IN_GET_PWD_VALID_PERIOD, NET_OUT_GET_PWD_VALID_PERIOD> {};
struct CUserManagerGetUserInfoAll : Request<"userManager.getUserInfoAll", NoRecord, NET_IN_GET_USER_INFO_ALL> {};
struct CUserManagerGetGroupInfo : Request<"userManager.getGroupInfo", NET_IN_USER_NAME, NET_OUT_GET_GROUP_INFO> {};
struct CUserManagerDeleteUser : Order<"userManager.deleteUser", NET_IN_USER_NAME> {};

}  // namespace Quorin
