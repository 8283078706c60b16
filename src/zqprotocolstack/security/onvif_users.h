// The accounts of a device for ONVIF clients.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_DOCKUSER_MODIFY_PASSWORD {
  uint32_t dwSize;
  char name[128], pwd[128], pwdOld[128];
};
void Map(Fields f, NET_IN_DOCKUSER_MODIFY_PASSWORD& r);

struct NET_IN_DOCKUSER_ADD_USER {
  uint32_t dwSize;
  char Name[128], Password[128];
  int32_t Group;  // 1 admin, 2 operator, 3 user, 4 anonymous
};
void Map(Fields f, NET_IN_DOCKUSER_ADD_USER& r);

struct CReqModifyOnvifUserPassword : Request<"DockUser.modifyPassword", NET_IN_DOCKUSER_MODIFY_PASSWORD> {};
struct CReqAddOnvifUser : Request<"DockUser.addUser", NET_IN_DOCKUSER_ADD_USER> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_DOCKUSER_UPDATE {
  uint32_t dwSize;
  char name[128];  // the account to change
  char Name[128], Password[128];
  DateTime PasswordModifiedTime;
  int32_t Group;  // 1 admin, 2 operator, 3 user, 4 anonymous
  Bool Reserved;
};
void Map(Fields f, NET_DOCKUSER_UPDATE& r);

struct NET_DOCKUSER_INFO {
  char Name[128], Password[128];
  DateTime PasswordModifiedTime;
  int32_t Group;  // 1 admin, 2 operator, 3 user, 4 anonymous
  Bool Reserved;
  uint8_t Reserved2[504];
};
struct NET_DOCKUSER_LIST {
  uint32_t dwSize;
  int32_t usersNum;
  NET_DOCKUSER_INFO users[20];
};
bool Map(Fields f, NET_DOCKUSER_LIST& r);

}  // namespace Quorin
