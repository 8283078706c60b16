#include "zqprotocolstack/security/password_reset.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_SET_CONTACT_FOR_RESET_PASSWD& r) {
  f("mode", r.mode);
  f("contact", r.contact);
}

void Map(Fields f, ResetWebPasswordInput& r) {
  f("user", r.user);
  f("pwd", r.pwd);
}
bool CReqResetWebPwd::PacketParams(Json::Value& root) {
  Json::Value& params = root["params"];
  params["belong"] = "SDK";
  params["authN"]["mode"] = "pwd";
  params["authN"]["password"] = m_strAuthentication.c_str();
  return Request::PacketParams(root);
}

void Map(Fields f, NET_ATTACH_PWD_RESET_STATE& r) { f["PwdResetInfo"]("VerifyCode", r.VerifyCode); }
void Map(Fields f, NET_IN_SEND_PWD_RESET_REQUEST& r) { f["PwdResetInfo"]("VerifyCode", r.VerifyCode); }
void Map(Fields f, NET_IN_SEND_CODE_CHECK_RESULT& r) {
  f("PwdResetState", r.PwdResetState);
  f["PwdResetInfo"]("VerifyCode", r.VerifyCode);
}
void Map(Fields f, NET_OUT_GET_CODE_CHECK_RESULT& r) { f.inRange("PwdResetState", r.PwdResetState, 0, 3, -1); }

}  // namespace Quorin
