#include "zqprotocolstack/analysis/custom_snapshots.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_CUSTOM_SNAP& r) { f("Channel", r.Channel); }

static void Map(Fields f, NET_PIG_INFO& r) {
  f("Rect", r.Rect);
  f("ID", r.ID);
  f.all("Temper", r.Temper);
}

static void Map(Fields f, NET_PIG_TEMPER_DETAIL& r) { f("PigInfo", r.PigInfo, r.PigInfoNum); }

void Map(Fields f, NET_CUSTOM_SNAP_INFO& r) {
  const Fields info = f["DataInfo"];
  info("Channel", r.Channel);
  info("Time", r.Time);
  info("PicType", r.PicType, ",PigTemper");
  r.pDetail = nullptr;
  if (r.PicType == 1) info("Detail", r.pDetail);
}

void Map(Fields f, CustomSnapSubscription& r) {
  f("SID", r.SID);
  f("proc", r.proc);
  f("Channel", r.Channel);
}

}  // namespace Quorin
