// Adds users and changes passwords. The parameters are sent encrypted.
#pragma once
#include "zqprotocolstack/security/params_cipher.h"

namespace Quorin {

struct NET_USER_INFO_ENTRY {
  int32_t Id;
  char Name[128], Password[64], Type[32], Memo[32], Group[128];
  CountOrNone AuthorityListNum;
  int32_t AuthorityList[64];  // codes of UserRightNames (config/access/rights.h)
  Bool Reserved, Sharable;
  int32_t Level, MaxMonitorChannels;
  Bool Anonymous;
  uint8_t Unused[1020];
};
static_assert(sizeof(NET_USER_INFO_ENTRY) == 1688);
void Map(Fields f, NET_USER_INFO_ENTRY& r);

struct SecureUserRecord {
  uint32_t dwSize;
  NET_USER_INFO_ENTRY user;
};
static_assert(sizeof(SecureUserRecord) == 1692);
void Map(Fields f, SecureUserRecord& r);

struct ModifyPasswordRequest {
  uint32_t dwSize;
  char name[128], pwd[128], pwdOld[128];
};
static_assert(sizeof(ModifyPasswordRequest) == 388);
void Map(Fields f, ModifyPasswordRequest& r);

struct ModifyPasswordResult {  // why the device refused
  uint32_t dwSize, ErrorCode;
  char message[128];
  uint32_t remainModifyTimes, remainLockSeconds;
};
static_assert(sizeof(ModifyPasswordResult) == 144);
void Map(Fields f, ModifyPasswordResult& r);

struct CReqSecurityAddUserPlain : SecureRequest<"Security.addUserPlain", SecureUserRecord> {};
struct CReqSecurityModifyPasswordPlain
    : SecureRequest<"Security.modifyPasswordPlain", ModifyPasswordRequest, ModifyPasswordResult> {
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
