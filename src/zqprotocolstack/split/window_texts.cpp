#include "zqprotocolstack/split/window_texts.h"

namespace Quorin {

void Map(Fields f, NET_SPLIT_OSD_INFO& r) {
  Display::Map(f, r);
  f("Type", r.Type, Names("Text,Icon,Time,Week,Date,DateWeek,DateTime,WeekTime,DateWeekTime").orMinusOne());
  if (f.reading() && !f.has("Type")) r.Type = 0;
  f("Pattern", r.Pattern);
}

void Map(Fields f, SplitOsdOutput& r) { f("OSD", r.OSD, r.OSDNum); }

void Map(Fields f, SplitOsdInput& r) {
  f("window", r.window);
  f.orNull("OSD", r.OSD, r.OSDNum);
}

void Map(Fields f, NET_IN_SPLIT_SETWATERMARK& r) {
  f("window", r.window);
  const Fields info = f["info"];
  info("content", r.content);
  info("enable", r.enable);
  info("frontColor", r.frontColor);
  info("font", r.font);
  info("rotationAngle", r.rotationAngle);
}

}  // namespace Quorin
