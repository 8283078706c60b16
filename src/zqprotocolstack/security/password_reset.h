// The contact through which the owner of a device can reset a forgotten password.
#pragma once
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

}  // namespace Quorin
