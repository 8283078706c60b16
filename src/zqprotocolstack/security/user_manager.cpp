#include "zqprotocolstack/security/user_manager.h"

namespace Quorin {

void Map(Fields f, NET_ACTIVE_USER_STATE_INFO& r) {
  f("ChangeType", r.ChangeType, ",Login,Logout,KickOut,Block");
  f("Id", r.Id);
  f("Name", r.Name);
  f("Group", r.Group);
  f("ClientType", r.ClientType);
  f("ClientAddress", r.ClientAddress);
  f("LoginTime", r.LoginTime);
  f("TimeSinceLogin", r.TimeSinceLogin);
  f("ClientMac", r.ClientMac);
  f("LinkType", r.LinkType, ",TCP,UDP,HTTP,HTTPS,others");
  f("Memo", r.Memo);
}

void Map(Fields f, NET_IN_GET_TEMPORARY_TOKEN& r) {
  f["clientIP"].store("");
  f("keepAliveTime", r.KeepAliveTime);
}
void Map(Fields f, RemoteTokenInput& r) {
  f("KeepAliveTime", r.KeepAliveTime);
  f("Channel", r.Channel);
}
void Map(Fields f, NET_OUT_GET_TEMPORARY_TOKEN& r) {
  const Fields user = f["TempUserInfo"];
  user("Username", r.UserName);
  user.ifPresent("UserName", r.UserName);  // in replies to CReqGetRemoteTemporaryToken
  user("Token", r.Token);
}

void Map(Fields f, NET_OUT_USER_MANAGER_CAPS& r) { f["caps"].strict("SupportTokenLoginType", r.SupportTokenLoginType); }

void Map(Fields f, NET_IN_GET_PWD_VALID_PERIOD& r) { f("name", r.name); }
void Map(Fields f, NET_OUT_GET_PWD_VALID_PERIOD& r) {
  f("RemainDays", r.RemainDays);
  f("TotalDays", r.TotalDays);
}

void Map(Fields f, NET_IN_GET_USER_INFO_ALL& r) { f.callersArray("users", r.pstuUsers, r.nMaxNum, r.nRetNum); }

void Map(Fields f, NET_IN_USER_NAME& r) { f("name", r.name); }
void Map(Fields f, NET_OUT_GET_GROUP_INFO& r) {
  const Fields group = f["group"], detail = group["AuthorityDetail"];
  group("Id", r.Id);
  group("Name", r.Name);
  group("Memo", r.Memo);
  group("AuthorityList", r.AuthorityList, r.AuthorityListNum);
  detail("Bypass", r.Bypass, r.BypassNum);
  detail("AccessControl", r.AccessControl, r.AccessControlNum);
  group("Mail", r.Mail);
  group("Alias", r.Alias);
}

void Map(Fields f, ModifyUserParams& r) {
  f("name", r.name);
  f["user"]("Name", r.newName);
  if (r.bCustomGroup) f["user"]("Group", r.CustomGroup);
  else f["user"]("Group", r.Group);
  f["user"]("PwdValidPeriod", r.PwdValidPeriod);
}

}  // namespace Quorin
