#include "zqprotocolstack/security/platform_users.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_PLATFORM_SYNC_ALL_USER_NAME& r) { f("UserList", r.UserList, r.UserListNum); }

static void Map(Fields f, NET_PLATFORM_GROUP_INFO& r) {
  f("Name", r.Name);
  f("Memo", r.Memo);
  f("Alias", r.Alias);
  f("AuthorityList", r.AuthorityList, r.AuthorityListNum);
}
void Map(Fields f, NET_IN_PLATFORM_SYNC_GROUPS& r) {
  f("Strategy", r.Strategy);
  f("GroupInfos", r.GroupInfos, r.GroupInfosNum);
}

static void Map(Fields f, NET_PLATFORM_USER_INFO& r) {
  f("Name", r.Name);
  if (r.HasLongMemo) f("Memo", r.LongMemo);
  else f("Memo", r.Memo);
  f("Password", r.Password);
  f("Group", r.Group);
  f("WorkGroup", r.WorkGroup);
  f("Alias", r.Alias);
  f("Reserved", r.Reserved);
  f("Sharable", r.Sharable);
  f("Anonymous", r.Anonymous);
  f("PwdScore", r.PwdScore);
  MapTimeWithMs(f["ModifiedTime"], r.ModifiedTime);
  MapTimeWithMs(f["PasswordModifiedTime"], r.PasswordModifiedTime);
  f("AuthorityList", r.AuthorityList, r.AuthorityListNum);
  const Fields creator = f["CreatorInfo"];
  creator("CellPhone", r.CreatorCellPhone);
  creator("Mail", r.CreatorMail);
  creator("UserName", r.CreatorUserName);
}
void Map(Fields f, NET_IN_PLATFORM_SYNC_USERS& r) {
  f("Strategy", r.Strategy);
  f("UserInfos", r.UserInfos, r.UserInfosNum);
}

static void Map(Fields f, NET_PLATFORM_WORK_GROUP_INFO& r) {
  f("Name", r.Name);
  f("Alias", r.Alias);
}
void Map(Fields f, NET_IN_PLATFORM_SYNC_WORK_GROUPS& r) {
  f("Strategy", r.Strategy);
  f("WorkGroupInfos", r.WorkGroupInfos, r.WorkGroupInfosNum);
}

void Map(Fields f, NET_IN_PLATFORM_DELETE_USERS& r) { f.orNull("UserList", r.UserList, r.UserListNum); }
void Map(Fields f, NET_IN_PLATFORM_DELETE_GROUPS& r) { f.orNull("GroupList", r.GroupList, r.GroupListNum); }
void Map(Fields f, NET_IN_PLATFORM_DELETE_WORK_GROUPS& r) {
  f.orNull("WorkGroupList", r.WorkGroupList, r.WorkGroupListNum);
}

static void Map(Fields f, NET_PLATFORM_LOGIN_RESTRICTION_INFO& r) {
  f("UserName", r.UserName);
  f("ForeverRestriction", r.ForeverRestriction);
}
void Map(Fields f, NET_IN_PLATFORM_SYNC_LOGIN_RESTRICTION& r) {
  f.orNull("LoginRestriction", r.LoginRestriction, r.LoginRestrictionNum);
}

template <Key method, class In, class Failure>
bool PlatformUserRequest<method, In, Failure>::ParseResult(const Json::Value& root) {
  const bool good = root["result"].asBool();
  if (!good && !root["result"].isNull()) this->m_out.read(root["error"], this->m_arena);
  return good;
}
template class PlatformUserRequest<"PlatformUserManager.syncGroups", NET_IN_PLATFORM_SYNC_GROUPS,
                                   PlatformSyncFailure<64>>;
template class PlatformUserRequest<"PlatformUserManager.syncUsers", NET_IN_PLATFORM_SYNC_USERS,
                                   PlatformSyncFailure<1024>>;
template class PlatformUserRequest<"PlatformUserManager.syncWorkGroups", NET_IN_PLATFORM_SYNC_WORK_GROUPS,
                                   PlatformSyncFailure<64>>;
template class PlatformUserRequest<"PlatformUserManager.deleteUsers", NET_IN_PLATFORM_DELETE_USERS,
                                   PlatformDeleteFailure<1024>>;
template class PlatformUserRequest<"PlatformUserManager.deleteGroups", NET_IN_PLATFORM_DELETE_GROUPS,
                                   PlatformDeleteFailure<64>>;
template class PlatformUserRequest<"PlatformUserManager.deleteWorkGroups", NET_IN_PLATFORM_DELETE_WORK_GROUPS,
                                   PlatformDeleteFailure<64>>;
template class PlatformUserRequest<"PlatformUserManager.syncUsersLoginRestriction",
                                   NET_IN_PLATFORM_SYNC_LOGIN_RESTRICTION, PlatformDeleteFailure<1024>>;

}  // namespace Quorin
