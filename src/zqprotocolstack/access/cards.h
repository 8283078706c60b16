// The cards of an access controller.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct ACS_CARD_RECORD {
  char szCardNo[32], szUserID[32];
  int32_t nCardType;
  char szDynamicCheckCode[16];
  DateTime stuUpdateTime;  // in UTC; only read, not written
  char szUserIDEx[128];
  Bool bUserIDEx;  // the caller sets it after changing szUserIDEx, and clears it after changing szUserID
  uint8_t Reserved[3940];
};
static_assert(sizeof(ACS_CARD_RECORD) == 4180);
void Map(Fields f, ACS_CARD_RECORD& r);

struct ACS_CARD_NO_LIST_IN {
  uint32_t dwSize;
  int32_t nNum;
  char szCardNo[100][32];
};
static_assert(sizeof(ACS_CARD_NO_LIST_IN) == 3208);
void Map(Fields f, ACS_CARD_NO_LIST_IN& r);

struct ACS_CARD_LIST_OUT {
  uint32_t dwSize;
  int32_t nMaxNum;  // capacity of pstuInfo and pFailCodes, the caller's arrays
  ACS_CARD_RECORD* pstuInfo;
  int32_t* pFailCodes;
};
static_assert(sizeof(ACS_CARD_LIST_OUT) == 24);
void Map(Fields f, ACS_CARD_LIST_OUT& r);

struct ACS_CARD_UPDATE_OUT {
  ACS_FAIL_EXTRA_OUT stuFailed;
  int32_t ErrCode;
};
void Map(Fields f, ACS_CARD_UPDATE_OUT& r);

struct ACS_CARD_FIND_START_IN {
  uint32_t dwSize;
  char szUserID[32], szCardNo[32];
  uint32_t Reserved1;
  Bool bUserIDEx;  // use szUserIDEx instead of szUserID
  uint8_t Reserved2[7];
  char szUserIDEx[33];
};
static_assert(sizeof(ACS_CARD_FIND_START_IN) == 116);
void Map(Fields f, ACS_CARD_FIND_START_IN& r);

using ACS_CARD_BATCH_IN = ACS_BATCH_IN<"CardList", ACS_CARD_RECORD>;

struct COperateAccessCardService_Insert
    : AccessRequest<"AccessCard.insertMulti", ACS_CARD_BATCH_IN, ACS_FAIL_EXTRA_OUT> {};
struct COperateAccessCardService_Get : AccessRequest<"AccessCard.list", ACS_CARD_NO_LIST_IN, ACS_CARD_LIST_OUT> {};
struct COperateAccessCardService_Update
    : AccessRequest<"AccessCard.updateMulti", ACS_CARD_BATCH_IN, ACS_CARD_UPDATE_OUT> {};
struct COperateAccessCardService_Remove : AccessRequest<"AccessCard.removeMulti", ACS_CARD_NO_LIST_IN, ACS_FAIL_OUT> {};
struct COperateAccessCardService_Clear : AccessRequest<"AccessCard.removeAll"> {};

struct CReqCardInfoServiceStartFind : AccessRequest<"AccessCard.startFind", ACS_CARD_FIND_START_IN, AccessSearch> {};
struct CReqCardInfoServiceDoFind : AccessDoFind<"AccessCard.doFind", ACS_CARD_RECORD> {};
struct CReqCardInfoServiceStopFind : AccessStopFind<"AccessCard.stopFind"> {};

}  // namespace Quorin
