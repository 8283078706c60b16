#include "zqprotocolstack/retail/pos_records.h"

#include <algorithm>

#include "Mapping/binary.h"

namespace Quorin {

template <size_t N> static void StoreGoods(Fields f, char (&goods)[4][N], uint32_t count) {
  int stored = 0;
  for (uint32_t i = 0; i < count && i < 4; ++i)
    if (goods[i][0]) Map(f[stored++], goods[i]);
}

void Map(Fields f, NET_IN_POS_FIND_CONDITION& r) {
  const Fields condition = f["condition"];
  MapDateTime(condition["StartTime"], r.StartTime);
  MapDateTime(condition["EndTime"], r.EndTime);
  condition("Channel", r.Channel);
  if (r.bGoodsEx) StoreGoods(condition["Goods"], r.GoodsEx, uint32_t(r.goodsExCount));
  else StoreGoods(condition["Goods"], r.Goods, 4);
  condition["FuzzyPattern"].create();
  int count = 0;
  for (const int32_t fuzzy : r.fuzzy)
    if (fuzzy == 1) condition["FuzzyPattern"][count++].store("Goods");
  condition("PosID", r.PosID);
  condition("Channels", r.channels, r.channelCount);
  condition("PosIDs", r.PosIDs, r.posIDCount);
}

void Map(Fields f, NET_IN_POS_DO_FIND& r) {
  f("token", r.token);
  f("beginNumber", r.beginNumber);
  f("count", r.count);
}

void Map(Fields f, NET_IN_POS_STOP_FIND& r) { f("token", r.token); }

static void Map(Fields f, NET_POS_RECORD_INFO& r) {
  f("PosID", r.PosID);
  std::memset(r.detail, 0, sizeof r.detail);
  r.detailLength = 0;
  if (f["detail"].isString()) GetJsonBase64Binary(f["detail"], r.detail, sizeof r.detail, r.detailLength);
  f("Channel", r.Channel);
}

void Map(Fields f, NET_OUT_POS_DO_FIND& r) {
  const Fields info = f["info"];
  const uint32_t sent = info.isArray() ? info.size() : 0;
  r.found = int32_t(std::min({sent, uint32_t(f["found"].asInt()), 64u}));  // a "found" of -1 sets no limit
  for (int i = 0; i < r.found; ++i) {
    info[i]("Time", r.Time[i]);
    Map(info[i], r.Info[i]);
  }
}

}  // namespace Quorin
