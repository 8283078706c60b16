// Resetting a forgotten password, and the contact through which the owner of a device can do that.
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
  std::string m_strAuthentication;  // by which the device knows who asks

 protected:
  bool PacketParams(Json::Value& root) override;
};

}  // namespace Quorin
