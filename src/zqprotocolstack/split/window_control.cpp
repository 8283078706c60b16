#include "zqprotocolstack/split/window_control.h"

namespace Quorin {

void Map(Fields f, SplitDockInput& r) {
  f("window", r.window);
  f("dock", r.dock);
}

void Map(Fields f, SplitExchangeInput& r) {
  f("window1", r.window1);
  f("window2", r.window2);
}

void Map(Fields f, SplitHighLightInput& r) {
  f("window", r.window);
  f("enable", r.enable);
  f("color", r.color);
  f("blinkTimes", r.blinkTimes);
  f("blinkInterval", r.blinkInterval);
}

void Map(Fields f, SplitDecoderPolicyInput& r) {
  f("window", r.window);
  f("policy", r.policy);
}

}  // namespace Quorin
