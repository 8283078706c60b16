#include "zqprotocolstack/security/secure_users.h"

#include "Json/value.h"
#include "config/access/rights.h"

namespace Quorin {

void Map(Fields f, NET_USER_INFO_ENTRY& r) {
  f("Id", r.Id);
  f("Name", r.Name);
  f("Password", r.Password);
  f("Type", r.Type);
  f("Memo", r.Memo);
  f("Group", r.Group);
  f("AuthorityList", r.AuthorityList, r.AuthorityListNum, UserRightNames);
  f("Reserved", r.Reserved);
  f("Sharable", r.Sharable);
  f("Level", r.Level);
  f("MaxMonitorChannels", r.MaxMonitorChannels);
  f("Anonymous", r.Anonymous);
}
void Map(Fields f, SecureUserRecord& r) { f("user", r.user); }

void Map(Fields f, ModifyPasswordRequest& r) {
  f("name", r.name);
  f("pwd", r.pwd);
  f("pwdOld", r.pwdOld);
}

void Map(Fields f, ModifyPasswordResult& r) {
  f("message", r.message);
  f["detail"]("remainModifyTimes", r.remainModifyTimes);
  f["detail"]("remainLockSeconds", r.remainLockSeconds);
}

bool CReqSecurityModifyPasswordPlain::ParseResult(const Json::Value& root) {
  const bool good = root["result"].asBool();
  m_out.read(good ? Json::Value::sharedNull() : root["error"], m_arena);
  if (good) return true;
  m_stuOut.ErrorCode = uint32_t(ParseRpcError(root));
  return false;
}

}  // namespace Quorin
