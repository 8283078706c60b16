// Terminals where people ask for the balance of a card or recharge it. The application keeps the accounts.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_RECHARGE_EVENT_INFO {
  int32_t queryType;  // the number in the JSON plus 1: 1 or 2; 0 any other or missing
  char cardNo[32], userID[32];
  DateTimeEx localTime;
  uint8_t* photoData;
  int32_t photoLength;
  uint32_t amount;  // how much to recharge; 0 if somebody asks for the balance
};
static_assert(sizeof(NET_RECHARGE_EVENT_INFO) == 120);
struct NET_NOTIFY_RECHARGEBUSINESS {
  int32_t businessType;  // 1 somebody asks for the balance, 2 recharges the card; 0 any other, 1 if missing
  uint8_t Reserved[4];
  char businessID[32];
  NET_RECHARGE_EVENT_INFO* event;  // null if businessType is 0, or if memory has run out
};
static_assert(sizeof(NET_NOTIFY_RECHARGEBUSINESS) == 48);
void Map(Fields f, NET_NOTIFY_RECHARGEBUSINESS& r);

// Reads a notification. Returns false if `json` is null or can't be parsed. The pointers in `notice` are valid until
// `arena` is cleared or destroyed.
bool ParseRechargeBusinessNotify(NET_NOTIFY_RECHARGEBUSINESS& notice, const char* json, Arena& arena);

struct NET_IN_RECHARGEBUSINESS_SETQUERYRESULT {
  uint32_t dwSize;
  char cardNo[32], userID[32];
  char businessID[32];  // the caller copies it from the notification
  int32_t balance;
  int32_t errorCode;  // 0 success
};
static_assert(sizeof(NET_IN_RECHARGEBUSINESS_SETQUERYRESULT) == 108);
void Map(Fields f, NET_IN_RECHARGEBUSINESS_SETQUERYRESULT& r);
struct NET_IN_RECHARGEBUSINESS_SETRECHARGERESULT : NET_IN_RECHARGEBUSINESS_SETQUERYRESULT {};
void Map(Fields f, NET_IN_RECHARGEBUSINESS_SETRECHARGERESULT& r);

struct CReqRechargeBusinessAttach : Subscribe<"RechargeBusiness.attach"> {};
struct CReqRechargeBusinessDetach : Detach<"RechargeBusiness.detach"> {};
struct CReqRechargeBusinessSetQueryResult
    : Order<"RechargeBusiness.setQueryResult", NET_IN_RECHARGEBUSINESS_SETQUERYRESULT> {};
struct CReqRechargeBusinessSetRechargeResult
    : Order<"RechargeBusiness.setRechargeResult", NET_IN_RECHARGEBUSINESS_SETRECHARGERESULT> {};

}  // namespace Quorin
