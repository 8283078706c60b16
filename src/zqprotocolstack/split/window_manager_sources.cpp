#include "zqprotocolstack/split/window_manager_sources.h"

namespace Quorin {

void Map(Fields f, NET_WINDOW_SOURCE_NOTIFY_INFO& r) {
  f("window", r.window);
  const Fields info = f["info"];
  info("CameraChannel", r.CameraChannel);
  info("StartTime", r.StartTime);
  info("Mode", r.Mode, Names("Display,Replay").readUnknownAs(2));
}

bool Map(Fields f, WindowSourceNotice& r) {
  f("list", r.list, r.count);
  return f["list"].isArray();
}

bool CReqNotifyWindowSource::ParseResult(const Json::Value& root) {
  if (!Notified::ParseResult(root)) return false;
  if (m_nWindow < 0) return true;
  WindowSourceNotice& r = m_stuOut;
  for (; r.count > 0; --r.count, ++r.list) {
    if (r.list->window == m_nWindow) {
      r.count = 1;
      return true;
    }
  }
  r.list = static_cast<NET_WINDOW_SOURCE_NOTIFY_INFO*>(m_arena.allocate(sizeof *r.list));
  if (!r.list) return false;
  r.list->window = m_nWindow;
  r.count = 1;
  return true;
}

}  // namespace Quorin
