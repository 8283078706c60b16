// Requests and notifications about resetting passwords.
#pragma once
#include <string>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_SET_CONTACT_FOR_RESET_PASSWD {
  uint32_t dwSize;
  int32_t mode;  // the kind of contact
  char contact[256];
};
static_assert(sizeof(NET_IN_SET_CONTACT_FOR_RESET_PASSWD) == 264);
void Map(Fields f, NET_IN_SET_CONTACT_FOR_RESET_PASSWD& r);

struct CReqSetContactForResetPasswd : Request<"PasswdFind.setContact", NET_IN_SET_CONTACT_FOR_RESET_PASSWD> {};

struct ResetWebPasswordInput {
  uint32_t dwSize;
  char user[128], pwd[128];
};
static_assert(sizeof(ResetWebPasswordInput) == 260);
void Map(Fields f, ResetWebPasswordInput& r);
struct CReqResetWebPwd : Request<"UnboundUser.resetPassword", ResetWebPasswordInput> {
  std::string m_strAuthentication;  // the password with which the caller authenticates itself

 protected:
  bool PacketParams(Json::Value& root) override;
};

struct NET_ATTACH_PWD_RESET_STATE {
  char VerifyCode[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ATTACH_PWD_RESET_STATE) == 1280);
void Map(Fields f, NET_ATTACH_PWD_RESET_STATE& r);
struct NET_IN_SEND_PWD_RESET_REQUEST {
  uint32_t dwSize;
  char VerifyCode[256];
};
static_assert(sizeof(NET_IN_SEND_PWD_RESET_REQUEST) == 260);
void Map(Fields f, NET_IN_SEND_PWD_RESET_REQUEST& r);
struct NET_IN_SEND_CODE_CHECK_RESULT {
  uint32_t dwSize;
  int32_t PwdResetState;
  char VerifyCode[256];
};
static_assert(sizeof(NET_IN_SEND_CODE_CHECK_RESULT) == 264);
void Map(Fields f, NET_IN_SEND_CODE_CHECK_RESULT& r);
struct NET_OUT_GET_CODE_CHECK_RESULT {
  uint32_t dwSize;
  int32_t PwdResetState;  // 0 to 3; -1 any other or missing
};
static_assert(sizeof(NET_OUT_GET_CODE_CHECK_RESULT) == 8);
void Map(Fields f, NET_OUT_GET_CODE_CHECK_RESULT& r);

struct CAttachPwdResetState
    : Attach<"userPwdReset.attachPwdResetState", "client.notifyPwdResetState", NET_ATTACH_PWD_RESET_STATE> {};
struct CDetachPwdResetState : Detach<"userPwdReset.detachPwdResetState"> {};
struct CSendPwdResetRequest : Order<"userPwdReset.sendPwdResetRequest", NET_IN_SEND_PWD_RESET_REQUEST> {};
struct CSendCodeCheckResult : Order<"userPwdReset.sendCodeCheckResult", NET_IN_SEND_CODE_CHECK_RESULT> {};
struct CGetCodeCheckResult : Request<"userPwdReset.getCodeCheckResult", NoRecord, NET_OUT_GET_CODE_CHECK_RESULT> {};

}  // namespace Quorin
