#include "zqprotocolstack/thermal/calibration.h"

namespace Quorin {

void Map(Fields f, NET_OUT_GET_ADAPTIVE_TEMP_RAISE& r) {
  f("AdaptiveRaiseTemp", r.AdaptiveRaiseTemp);
  f("EnvTemp", r.EnvTemp);
}

void Map(Fields f, NET_IN_ONE_CLICK_BLACK_DRAW_RECT& r) {
  f("Channel", r.Channel);
  f("Mode", r.Mode);
}
void Map(Fields f, NET_IN_ONE_CLICK_BLACK_CALI& r) {
  f("Channel", r.Channel);
  f("Mode", r.Mode);
  f("EnvTemp", r.EnvTemp);
}

}  // namespace Quorin
