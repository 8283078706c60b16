#include "zqprotocolstack/split/windows.h"

namespace Quorin {

void Map(Fields f, NET_IN_SPLIT_OPENWINDOW& r) {
  f.exactly("rect", r.rect);
  f("directable", r.directable);
}

void Map(Fields f, NET_OUT_SPLIT_OPENWINDOW& r) {
  f("window", r.window);
  f("zorder", r.zorder);
}

bool Map(Fields f, NET_IN_SPLIT_OPENWINDOWS& r) {
  f("rects", r.rects, r.rectNum);
  f("directable", r.directable);
  return r.rects && r.rectNum;
}

void Map(Fields f, NET_SPLIT_OPENED_WINDOW& r) {
  f("window", r.window);
  f("zorder", r.zorder);
  f("ControlID", r.ControlID);
}

void Map(Fields f, NET_IN_SPLIT_CLOSEWINDOW& r) { f("window", r.window); }

void Map(Fields f, NET_IN_SPLIT_GETRECT& r) { f("window", r.window); }

void Map(Fields f, NET_OUT_SPLIT_GETRECT& r) { f.exactly("rect", r.rect); }

void Map(Fields f, NET_IN_SPLIT_SETRECT& r) {
  f("window", r.window);
  f.exactly("rect", r.rect);
  f("directable", r.directable);
}

void Map(Fields f, SplitWindowInput& r) { f("window", r.window); }

void Map(Fields f, NET_SPLIT_WINDOW_ZORDER& r) {
  f("window", r.window);
  f("zorder", r.zorder);
}

}  // namespace Quorin
