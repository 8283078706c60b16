// Requests that read the runtime environment of an access controller, and set the state of a card.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_GET_AC_RUNTIME_ENV {
  uint32_t dwSize;
  Bool bAllowDevPlatformControl;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_OUT_GET_AC_RUNTIME_ENV) == 132);
void Map(Fields f, NET_OUT_GET_AC_RUNTIME_ENV& r);

struct NET_IN_SET_CARD_MANAGER_STATE {
  uint32_t dwSize, nState;
  char szCardID[32];
  uint32_t nErrorCode;  // written only if nState is 0
};
static_assert(sizeof(NET_IN_SET_CARD_MANAGER_STATE) == 44);
void Map(Fields f, NET_IN_SET_CARD_MANAGER_STATE& r);

struct CReqGetACRuntimeEnvironment : Request<"AC.getRuntimeEnvironment", NoRecord, NET_OUT_GET_AC_RUNTIME_ENV> {};
struct CReqSetCardManagerState : Request<"CardStateManager.setState", NET_IN_SET_CARD_MANAGER_STATE> {};

}  // namespace Quorin
