// Locks with dynamic passwords: their states, keys, codes and temporary user IDs.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_DYNAMIC_PASSWORD_LOCK_ID {
  char ID[32];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_DYNAMIC_PASSWORD_LOCK_ID) == 160);

struct NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_LIST {
  uint32_t dwSize;
  int32_t ErrorCode, ListNum;  // ErrorCode: 0 to 4; -1 any other or missing
  NET_DYNAMIC_PASSWORD_LOCK_ID List[32];
};
static_assert(sizeof(NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_LIST) == 5132);
void Map(Fields f, NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_LIST& r);

struct NET_IN_GET_DYNAMIC_PASSWORD_LOCK_INFO {
  uint32_t dwSize;
  int32_t IDListNum;
  NET_DYNAMIC_PASSWORD_LOCK_ID IDList[32];
};
static_assert(sizeof(NET_IN_GET_DYNAMIC_PASSWORD_LOCK_INFO) == 5128);
void Map(Fields f, NET_IN_GET_DYNAMIC_PASSWORD_LOCK_INFO& r);
struct NET_DYNAMIC_PASSWORD_LOCK_STATE {
  char ID[32];
  Bool InitState, LockState, OnlineState;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_DYNAMIC_PASSWORD_LOCK_STATE) == 168);
struct NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_INFO {
  uint32_t dwSize;
  int32_t ErrorCode, InfoNum;  // ErrorCode: 0 to 4; -1 any other or missing
  NET_DYNAMIC_PASSWORD_LOCK_STATE Info[32];
};
static_assert(sizeof(NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_INFO) == 5388);
void Map(Fields f, NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_INFO& r);

struct NET_IN_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY {
  uint32_t dwSize;
  char ID[32], CenterPublicKey[512];
};
static_assert(sizeof(NET_IN_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY) == 548);
void Map(Fields f, NET_IN_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY& r);
struct NET_OUT_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY {
  uint32_t dwSize;
  int32_t ErrorCode;  // 0 to 4; -1 any other or missing
  char RandomPublicKey[512];
};
static_assert(sizeof(NET_OUT_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY) == 520);
void Map(Fields f, NET_OUT_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY& r);

struct NET_IN_SET_DYNAMIC_LOCK_COMMU_KEY {
  uint32_t dwSize;
  char ID[32], CommuKey[512], KeyVerify[512], OldKeyVerify[512], PrivateSigniture[512];
};
static_assert(sizeof(NET_IN_SET_DYNAMIC_LOCK_COMMU_KEY) == 2084);
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_COMMU_KEY& r);
struct NET_IN_SET_DYNAMIC_LOCK_OPEN_KEY {
  uint32_t dwSize;
  char ID[32], OpenKey[512], KeyVerify[512], KeyVersion[512];
};
static_assert(sizeof(NET_IN_SET_DYNAMIC_LOCK_OPEN_KEY) == 1572);
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_OPEN_KEY& r);
struct NET_IN_SET_DYNAMIC_LOCK_TMP_USER_ID {
  uint32_t dwSize;
  char ID[32], TmpUserID[512];
};
static_assert(sizeof(NET_IN_SET_DYNAMIC_LOCK_TMP_USER_ID) == 548);
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_TMP_USER_ID& r);
struct NET_IN_SET_DYNAMIC_LOCK_OPEN_CODE {
  uint32_t dwSize;
  char ID[32], OpenCode[512];
};
static_assert(sizeof(NET_IN_SET_DYNAMIC_LOCK_OPEN_CODE) == 548);
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_OPEN_CODE& r);
struct NET_OUT_DYNAMIC_LOCK_RESULT {
  uint32_t dwSize;
  int32_t ErrorCode;  // 0 to 4; -1 any other or missing
};
static_assert(sizeof(NET_OUT_DYNAMIC_LOCK_RESULT) == 8);
void Map(Fields f, NET_OUT_DYNAMIC_LOCK_RESULT& r);

struct CReqGetDynamicPasswordLockList
    : Request<"DynamicPasswordLockManager.getList", NoRecord, NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_LIST> {};
struct CReqGetDynamicPasswordLockInfo
    : Request<"DynamicPasswordLockManager.getInfo", NET_IN_GET_DYNAMIC_PASSWORD_LOCK_INFO,
              NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_INFO> {};
struct CReqGetDynamicLockRandomPublicKey
    : Request<"DynamicPasswordLockManager.getRandomPublicKey", NET_IN_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY,
              NET_OUT_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY> {};
struct CReqSetDynamicLockCommunicationKey : Request<"DynamicPasswordLockManager.setCommuKey",
                                                    NET_IN_SET_DYNAMIC_LOCK_COMMU_KEY, NET_OUT_DYNAMIC_LOCK_RESULT> {};
struct CReqSetDynamicLockOpenKey
    : Request<"DynamicPasswordLockManager.setOpenKey", NET_IN_SET_DYNAMIC_LOCK_OPEN_KEY, NET_OUT_DYNAMIC_LOCK_RESULT> {
};
struct CReqSetDynamicLockTempUserID : Request<"DynamicPasswordLockManager.setTmpUserID",
                                              NET_IN_SET_DYNAMIC_LOCK_TMP_USER_ID, NET_OUT_DYNAMIC_LOCK_RESULT> {};
struct CReqSetDynamicLockOpenCode : Request<"DynamicPasswordLockManager.setOpenCode", NET_IN_SET_DYNAMIC_LOCK_OPEN_CODE,
                                            NET_OUT_DYNAMIC_LOCK_RESULT> {};

}  // namespace Quorin
