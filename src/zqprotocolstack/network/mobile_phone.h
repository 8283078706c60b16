// Text messages and calls of a device with a SIM card. Also records about the card, the mobile interface, the amount of
// data that was transferred, and the cellular network.
#pragma once
#include "Mapping/times.h"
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

struct NET_IN_REG_SERVER_QUERY_NET {
  uint32_t dwSize;
  char szRegID[48];
};
static_assert(sizeof(NET_IN_REG_SERVER_QUERY_NET) == 52);
void Map(Fields f, NET_IN_REG_SERVER_QUERY_NET& r);
struct NET_OUT_REG_SERVER_QUERY_NET {
  uint32_t dwSize;
  int32_t nCellular;  // 0 or 1; -1 any other or missing
};
static_assert(sizeof(NET_OUT_REG_SERVER_QUERY_NET) == 8);
bool Map(Fields f, NET_OUT_REG_SERVER_QUERY_NET& r);
struct CReqDevRegServer : Request<"DevRegServer.queryNet", NET_IN_REG_SERVER_QUERY_NET, NET_OUT_REG_SERVER_QUERY_NET> {
};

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

struct FluxCard {
  uint32_t dwSize;
  int32_t Card;  // 0 "3G", 1 "3G1", 2 "3G2", 3 "3G3"
};
void Map(Fields f, FluxCard& r);

struct FluxDayRecord {
  CalendarDate Date;
  TimeOfDay Unused;
  uint32_t DaySendFlux, DayRecvFlux;
  uint8_t Reserved[512];
};
struct FluxInfo {
  uint32_t dwSize;
  uint32_t TotalFlux, SendFlux, RecvFlux;
  DateTime Time;
  int32_t RecordNum;  // how many records the device sent, even if there are more than 7
  FluxDayRecord Record[7];
  uint32_t LastMonthTotalFlux;
};
bool Map(Fields f, FluxInfo& r);  // for reading only; returns false if the time is missing or incomplete

}  // namespace Quorin
