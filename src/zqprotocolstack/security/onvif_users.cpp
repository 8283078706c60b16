#include "zqprotocolstack/security/onvif_users.h"

namespace Quorin {

constexpr Names OnvifUserGroupNames = ",admin,operator,user,anonymous";

void Map(Fields f, NET_IN_DOCKUSER_MODIFY_PASSWORD& r) {
  f("name", r.name);
  f("pwd", r.pwd);
  f("pwdOld", r.pwdOld);
}
void Map(Fields f, NET_IN_DOCKUSER_ADD_USER& r) {
  const Fields user = f["user"];
  user("Name", r.Name);
  user("Password", r.Password);
  user("Group", r.Group, OnvifUserGroupNames);
}

template <class User> static void MapUser(Fields f, User& r) {
  f("Name", r.Name);
  f("Password", r.Password);
  f("PasswordModifiedTime", r.PasswordModifiedTime);
  f("Group", r.Group, OnvifUserGroupNames);
  f("Reserved", r.Reserved);
}
void Map(Fields f, NET_DOCKUSER_UPDATE& r) {
  f("name", r.name);
  MapUser(f["user"], r);
}
static void Map(Fields f, NET_DOCKUSER_INFO& r) { MapUser(f, r); }
bool Map(Fields f, NET_DOCKUSER_LIST& r) {
  f("users", r.users, r.usersNum);
  return f["users"].isArray();
}

}  // namespace Quorin
