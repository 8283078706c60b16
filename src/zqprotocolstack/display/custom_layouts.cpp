#include "zqprotocolstack/display/custom_layouts.h"

namespace Quorin {

static void Map(Fields f, NET_WINDOW_LAYOUT_WINDOW& r) {
  f("rect", r.rect);
  f("logicChannel", r.logicChannel);
  f("zOrder", r.zOrder);
}
static void Map(Fields f, NET_WINDOW_LAYOUT_INFO& r) {
  f("name", r.name);
  f("windows", r.windows, r.windowsNum);
}
void Map(Fields f, NET_IN_ADD_WINDOW_LAYOUTS& r) { f("info", r.info, r.infoNum); }

static void Map(Fields f, AddedWindowLayout& r) {
  f("mode", r.mode);
  f("returnCode", r.returnCode);
}
void Map(Fields f, NET_OUT_ADD_WINDOW_LAYOUTS& r) { f("res", r.res, r.resNum); }

void Map(Fields f, NET_IN_DELETE_WINDOW_LAYOUTS& r) { f("mode", r.mode, r.modeNum); }

static int32_t CountOf(Fields results) {
  const uint32_t size = results.isArray() ? results.size() : 0;
  return int32_t(size < 64 ? size : 64);
}
void Map(Fields f, NET_WINDOW_LAYOUT_RETURN_CODES& r) {
  r.returnCodeNum = CountOf(f["res"]);
  for (int i = 0; i < r.returnCodeNum; ++i) f["res"][i]("returnCode", r.returnCode[i]);
}

void Map(Fields f, NET_WINDOW_LAYOUTS& r) {
  if (f.writing()) {
    f("mode", r.mode, r.infoNum);
    f("info", r.info, r.infoNum);
    return;
  }
  r.infoNum.value = CountOf(f["res"]);
  for (int i = 0; i < r.infoNum.value; ++i) {
    f["res"][i]("mode", r.mode[i]);
    Map(f["res"][i]["info"], r.info[i]);
  }
}

void Map(Fields f, NET_IN_QUERY_WINDOW_LAYOUTS& r) { f("count", r.count); }

}  // namespace Quorin
