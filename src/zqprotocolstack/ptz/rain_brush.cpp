#include "zqprotocolstack/ptz/rain_brush.h"

namespace Quorin {

void Map(Fields f, NET_IN_RAINBRUSH_MOVE_CONTINUOUSLY& r) {
  f("channel", r.channel);
  f("interval", r.interval);
}
void Map(Fields f, NET_IN_RAINBRUSH_MOVE_ONCE& r) { f("channel", r.channel); }

void Map(Fields f, NET_OUT_GET_RAINBRUSH_CAPS& r) {
  const Fields caps = f["caps"];
  caps("Support", r.Support);
  caps("BrushNumber", r.BrushNumber);
  caps("BrushMode", r.BrushMode, r.BrushModeNum, ",Manual,Timing,Auto,Tour,Cycle");
  caps("SupportSelfClean", r.SupportSelfClean);
  caps.all("ProtectTimeRange", r.ProtectTimeRange);
  caps("CycleUnit", r.CycleUnit, r.CycleUnitNum);
  caps.all("DayRange", r.DayRange);
  caps.all("HourRange", r.HourRange);
  caps.all("MinuteRange", r.MinuteRange);
  caps.all("CycleRunTime", r.CycleRunTime);
  caps.all("CycleInterval", r.CycleInterval);
  caps.all("IntervalRange", r.IntervalRange);
  caps("IsHideProtectTime", r.IsHideProtectTime);
  caps("IsHideInterval", r.IsHideInterval);
}

}  // namespace Quorin
