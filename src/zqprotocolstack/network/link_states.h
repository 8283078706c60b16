// The states of a device's network links. The library has no request classes for these records; applications define
// their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_LINK_STATE {
  char szIp[128];
  uint32_t nPort;
  Bool bIsOnline;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_LINK_STATE) == 392);
struct NET_LINK_STATES {
  uint32_t dwSize;
  int32_t nStateNum;
  NET_LINK_STATE stuState[128];
};
static_assert(sizeof(NET_LINK_STATES) == 50184);
void Map(Fields f, NET_LINK_STATES& r);

}  // namespace Quorin
