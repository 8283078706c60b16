#include "zqprotocolstack/ptz/lens.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_SET_ZOOM_VALUE& r) { f("value", r.value); }
void Map(Fields f, NET_IN_PTZ_SET_FOCUS_VALUE& r) {
  f("channel", r.channel);
  f("value", r.value);
}
void Map(Fields f, NET_IN_PTZ_ADJUST_IRIS& r) { f("change", r.change); }
void Map(Fields f, NET_IN_PTZ_FOCUS_CONTINUOUSLY& r) {
  f("speed", r.speed);
  f("timeout", r.timeout);
}

}  // namespace Quorin
