// The users, groups and login restrictions that a management platform gives to its devices.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PLATFORM_SYNC_ALL_USER_NAME {
  uint32_t dwSize;
  char UserList[1024][128];
  int32_t UserListNum;
};
void Map(Fields f, NET_IN_PLATFORM_SYNC_ALL_USER_NAME& r);

struct NET_PLATFORM_GROUP_INFO {
  char Name[128], Memo[128], Alias[128], AuthorityList[128][128];
  int32_t AuthorityListNum;
  uint8_t Reserved[252];
};
struct NET_IN_PLATFORM_SYNC_GROUPS {
  uint32_t dwSize, Strategy;
  NET_PLATFORM_GROUP_INFO GroupInfos[64];
  int32_t GroupInfosNum;
};
void Map(Fields f, NET_IN_PLATFORM_SYNC_GROUPS& r);

struct NET_PLATFORM_USER_INFO {
  uint32_t PwdScore;
  ExactBool Reserved, Sharable, Anonymous;
  DateTimeEx ModifiedTime, PasswordModifiedTime;
  char CreatorCellPhone[24], CreatorMail[256], CreatorUserName[1088];
  char Alias[128], Name[128], Password[128], Memo[32], Group[32], WorkGroup[32], AuthorityList[128][128];
  int32_t AuthorityListNum;
  Given32 HasLongMemo;
  char LongMemo[1016];
};
struct NET_IN_PLATFORM_SYNC_USERS {
  uint32_t dwSize, Strategy;
  NET_PLATFORM_USER_INFO* UserInfos;  // the caller's array, with `UserInfosNum` elements
  uint32_t UserInfosNum;
};
void Map(Fields f, NET_IN_PLATFORM_SYNC_USERS& r);

struct NET_PLATFORM_WORK_GROUP_INFO {
  char Name[32], Alias[128];
};
struct NET_IN_PLATFORM_SYNC_WORK_GROUPS {
  uint32_t dwSize, Strategy;
  NET_PLATFORM_WORK_GROUP_INFO WorkGroupInfos[64];
  int32_t WorkGroupInfosNum;
};
void Map(Fields f, NET_IN_PLATFORM_SYNC_WORK_GROUPS& r);

struct NET_IN_PLATFORM_DELETE_USERS {
  uint32_t dwSize;
  int32_t UserListNum;
  char UserList[1024][128];
};
void Map(Fields f, NET_IN_PLATFORM_DELETE_USERS& r);
struct NET_IN_PLATFORM_DELETE_GROUPS {
  uint32_t dwSize;
  int32_t GroupListNum;
  char GroupList[64][32];
};
void Map(Fields f, NET_IN_PLATFORM_DELETE_GROUPS& r);
struct NET_IN_PLATFORM_DELETE_WORK_GROUPS {
  uint32_t dwSize;
  int32_t WorkGroupListNum;
  char WorkGroupList[64][32];
};
void Map(Fields f, NET_IN_PLATFORM_DELETE_WORK_GROUPS& r);

struct NET_PLATFORM_LOGIN_RESTRICTION_INFO {
  char UserName[128];
  Bool ForeverRestriction;
  uint8_t Reserved[1024];
};
struct NET_IN_PLATFORM_SYNC_LOGIN_RESTRICTION {
  uint32_t dwSize;
  CountOrNone LoginRestrictionNum;
  NET_PLATFORM_LOGIN_RESTRICTION_INFO* LoginRestriction;  // the caller's array, with `LoginRestrictionNum` elements
};
void Map(Fields f, NET_IN_PLATFORM_SYNC_LOGIN_RESTRICTION& r);

// The output of CReqSyncGroups, CReqSyncUsers and CReqSyncWorkGroups. These requests change it only when the device
// refuses them.
template <int capacity> struct PlatformSyncFailure {
  uint32_t dwSize;
  uint32_t FailCount;  // how many entries failed
  uint32_t FailCodes[capacity];
  int32_t FailCodesNum;
};
// The output of CSyncUsersLoginRestriction and of the requests that delete users, groups or work groups. These requests
// change it only when the device refuses them.
template <int capacity> struct PlatformDeleteFailure {
  uint32_t dwSize;
  int32_t code;
  uint32_t FailCount;  // how many entries failed
  int32_t FailCodesNum;
  uint32_t FailCodes[capacity];
  char message[128];
};
template <class Failure> void MapFailCodes(Fields f, Failure& r) {
  f["detail"]("FailCount", r.FailCount);
  f["detail"]("FailCodes", r.FailCodes, r.FailCodesNum);
}
template <int capacity> void Map(Fields f, PlatformSyncFailure<capacity>& r) { MapFailCodes(f, r); }
template <int capacity> void Map(Fields f, PlatformDeleteFailure<capacity>& r) {
  f("code", r.code);
  f("message", r.message);
  MapFailCodes(f, r);
}

template <Key method, class In, class Failure> class PlatformUserRequest : public Request<method, In, Failure> {
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSyncAllUserName : Request<"PlatformUserManager.syncAllUserName", NET_IN_PLATFORM_SYNC_ALL_USER_NAME> {};
struct CReqSyncGroups
    : PlatformUserRequest<"PlatformUserManager.syncGroups", NET_IN_PLATFORM_SYNC_GROUPS, PlatformSyncFailure<64>> {};
struct CReqSyncUsers
    : PlatformUserRequest<"PlatformUserManager.syncUsers", NET_IN_PLATFORM_SYNC_USERS, PlatformSyncFailure<1024>> {};
struct CReqSyncWorkGroups : PlatformUserRequest<"PlatformUserManager.syncWorkGroups", NET_IN_PLATFORM_SYNC_WORK_GROUPS,
                                                PlatformSyncFailure<64>> {};
struct CDeletePlatfromUsers : PlatformUserRequest<"PlatformUserManager.deleteUsers", NET_IN_PLATFORM_DELETE_USERS,
                                                  PlatformDeleteFailure<1024>> {};
struct CDeletePlatfromGroups : PlatformUserRequest<"PlatformUserManager.deleteGroups", NET_IN_PLATFORM_DELETE_GROUPS,
                                                   PlatformDeleteFailure<64>> {};
struct CDeletePlatfromWorkGroups : PlatformUserRequest<"PlatformUserManager.deleteWorkGroups",
                                                       NET_IN_PLATFORM_DELETE_WORK_GROUPS, PlatformDeleteFailure<64>> {
};
struct CSyncUsersLoginRestriction
    : PlatformUserRequest<"PlatformUserManager.syncUsersLoginRestriction", NET_IN_PLATFORM_SYNC_LOGIN_RESTRICTION,
                          PlatformDeleteFailure<1024>> {};

}  // namespace Quorin
