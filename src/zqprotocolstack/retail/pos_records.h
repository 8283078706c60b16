// Searches for the sales records of tills. The library has no request classes for these searches; applications can
// define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_POS_FIND_CONDITION {
  uint32_t dwSize;
  int32_t Channel;
  DateTimeEx StartTime, EndTime;
  char Goods[4][32];
  int32_t fuzzy[4];  // each element with 1 adds "Goods" to the member "FuzzyPattern"
  int32_t PosID;
  CountOrNone channelCount;
  int32_t* channels;
  char GoodsEx[4][128];
  int32_t goodsExCount;
  ExactBool bGoodsEx;  // if set, GoodsEx is written instead of Goods
  int32_t posIDCount, PosIDs[64];
};
void Map(Fields f, NET_IN_POS_FIND_CONDITION& r);

using NET_OUT_POS_START_FIND = SizedStartedSearch<>;

struct NET_IN_POS_DO_FIND {
  uint32_t dwSize, token, beginNumber, count;
};
void Map(Fields f, NET_IN_POS_DO_FIND& r);

struct NET_IN_POS_STOP_FIND {
  uint32_t dwSize, token;
};
void Map(Fields f, NET_IN_POS_STOP_FIND& r);

struct NET_POS_RECORD_INFO {
  int32_t PosID;
  uint8_t detail[512];
  int32_t detailLength;
  int32_t Channel;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_POS_RECORD_INFO) == 1544);

struct NET_OUT_POS_DO_FIND {
  uint32_t dwSize;
  int32_t found;      // the count of Time and of Info
  DateTime Time[64];  // Time[i] belongs to Info[i]
  NET_POS_RECORD_INFO Info[64];
};
void Map(Fields f, NET_OUT_POS_DO_FIND& r);

}  // namespace Quorin
