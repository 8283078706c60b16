// The Bluetooth cards of an access controller, and the users that they belong to.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct NET_BT_CARD_INFO {
  uint64_t nAKID;  // identifies the card
  char szUserID[32], szBTCardNo[32];
  uint8_t Reserved[256];
};
void Map(Fields f, NET_BT_CARD_INFO& r);

struct NET_IN_BT_CARD_INSERT {
  uint32_t dwSize;
  int32_t nNum;
  NET_BT_CARD_INFO stuBTCards[5];
};
void Map(Fields f, NET_IN_BT_CARD_INSERT& r);
struct NET_IN_BT_CARD_AKIDS {
  uint32_t dwSize;
  int32_t nNum;
  uint64_t nAKIDs[5];
};
void Map(Fields f, NET_IN_BT_CARD_AKIDS& r);

struct NET_OUT_BT_CARD_WRITE {
  uint32_t dwSize;
  int32_t nErrorCode;
  char szMessage[256];
  uint32_t nFailCount;                   // how many cards failed
  int32_t nRetFailCodes, nFailCodes[5];  // nFailCodes: the device's error codes; nRetFailCodes: how many
};
void Map(Fields f, NET_OUT_BT_CARD_WRITE& r);
struct NET_OUT_BT_CARD_LIST {
  uint32_t dwSize;
  int32_t nRetNum;
  NET_BT_CARD_INFO stuBTCards[5];
  int32_t nErrorCode;
  char szMessage[256];
  uint32_t nFailCount;                   // how many cards failed
  int32_t nRetFailCodes, nFailCodes[5];  // nFailCodes: the device's error codes; nRetFailCodes: how many
};
void Map(Fields f, NET_OUT_BT_CARD_LIST& r);

struct NET_IN_BT_CARD_START_FIND : AccessCondition<1024> {};
void Map(Fields f, NET_IN_BT_CARD_START_FIND& r);
using NET_OUT_BT_CARD_DO_FIND = AccessFoundPage<NET_BT_CARD_INFO>;

struct CInsertMultiAccessBTCard
    : ReadsWholeReply<"AccessBTCard.insertMulti", NET_IN_BT_CARD_INSERT, NET_OUT_BT_CARD_WRITE> {};
struct CListAccessBTCard : ReadsWholeReply<"AccessBTCard.list", NET_IN_BT_CARD_AKIDS, NET_OUT_BT_CARD_LIST> {};
struct CRemoveMultiAccessBTCard
    : ReadsWholeReply<"AccessBTCard.removeMulti", NET_IN_BT_CARD_AKIDS, NET_OUT_BT_CARD_WRITE> {};
struct CRemoveAllAccessBTCard : Request<"AccessBTCard.removeAll"> {};

struct CReqStartFindAccessBTCard : AccessStartFind<"AccessBTCard.startFind", NET_IN_BT_CARD_START_FIND> {};
struct CReqDoFindAccessBTCard : ReadsWholeReply<"AccessBTCard.doFind", AccessPage, NET_OUT_BT_CARD_DO_FIND> {};
struct CReqStopFindAccessBTCard : Order<"AccessBTCard.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
