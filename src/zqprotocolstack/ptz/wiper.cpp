#include "zqprotocolstack/ptz/wiper.h"

namespace Quorin {

void Map(Fields f, NET_IN_RAINBRUSH_MOVE_CONTINUOUSLY& r) {
  f("channel", r.channel);
  f("interval", r.interval);
}
void Map(Fields f, NET_IN_RAINBRUSH_MOVE_ONCE& r) { f("channel", r.channel); }

static void MapBounds(Fields f, int32_t (&range)[2]) {
  for (int i = 0; i < 2; ++i) Map(f[i], range[i]);
}
void Map(Fields f, NET_OUT_GET_RAINBRUSH_CAPS& r) {
  const Fields caps = f["caps"];
  caps("Support", r.Support);
  caps("BrushNumber", r.BrushNumber);
  caps("BrushMode", r.BrushMode, r.BrushModeNum, ",Manual,Timing,Auto,Tour,Cycle");
  caps("SupportSelfClean", r.SupportSelfClean);
  MapBounds(caps["ProtectTimeRange"], r.ProtectTimeRange);
  caps("CycleUnit", r.CycleUnit, r.CycleUnitNum);
  MapBounds(caps["DayRange"], r.DayRange);
  MapBounds(caps["HourRange"], r.HourRange);
  MapBounds(caps["MinuteRange"], r.MinuteRange);
  MapBounds(caps["CycleRunTime"], r.CycleRunTime);
  MapBounds(caps["CycleInterval"], r.CycleInterval);
  MapBounds(caps["IntervalRange"], r.IntervalRange);
  caps("IsHideProtectTime", r.IsHideProtectTime);
  caps("IsHideInterval", r.IsHideInterval);
}

}  // namespace Quorin
