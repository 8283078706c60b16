// Text messages and calls of a device with a SIM card, and records about that card and the mobile interface.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_MOBILE_MANUAL_SEND_SMS {
  uint32_t dwSize, Reserved;
  char ReceiverNum[16], SendMsg[256];
};
static_assert(sizeof(NET_IN_MOBILE_MANUAL_SEND_SMS) == 280);
void Map(Fields f, NET_IN_MOBILE_MANUAL_SEND_SMS& r);

struct NET_IN_MOBILE_MANUAL_MAKE_CALL {
  uint32_t dwSize, Reserved;
  char ReceiverNum[16];
};
static_assert(sizeof(NET_IN_MOBILE_MANUAL_MAKE_CALL) == 24);
void Map(Fields f, NET_IN_MOBILE_MANUAL_MAKE_CALL& r);

struct CReqMobileManualSendSMS : Request<"mobile.manualSendSMS", NET_IN_MOBILE_MANUAL_SEND_SMS> {};
struct CReqMobileManualMakeCall : Request<"mobile.manualMakeCall", NET_IN_MOBILE_MANUAL_MAKE_CALL> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_MOBILE_INTERFACE {
  uint32_t dwSize;
  int32_t name;  // 1 "3G", 2 "3G1", 3 "3G2", 4 "3G3"
};
void Map(Fields f, NET_MOBILE_INTERFACE& r);

struct NET_SIM_CARD_IDS {
  uint32_t dwSize;
  char IMSI[32], ICCID[32];
};
void Map(Fields f, NET_SIM_CARD_IDS& r);

struct NET_SIM_CARD_STATE {
  uint32_t dwSize;
  int32_t State;  // 1 no card, 2 a card, 3 a card that doesn't match, 4 locked by its PIN, 5 locked by its PUK
};
void Map(Fields f, NET_SIM_CARD_STATE& r);

struct NET_MOBILE_STATE {
  uint32_t dwSize;
  int32_t state;  // 0 to 3; -1 any other or missing
};
void Map(Fields f, NET_MOBILE_STATE& r);

}  // namespace Quorin
