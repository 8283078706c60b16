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

void Map(Fields f, WindowInstanceInput& r) {
  f["composite"].create();
  f["channel"].create();
  if (r.composite) f["composite"].store(r.composite);
  else f("channel", r.channel);
}

void Map(Fields f, WindowRectInput& r) {
  f("window", r.window);
  f("rect", r.rect);
}

void Map(Fields f, WindowOperationInput& r) {
  f("window", r.window);
  const Fields info = f["info"];
  info("Operation", r.Operation);
  info("Flag", r.Flag);
  info("ZDelta", r.ZDelta);
  info("Point", r.Point);
}

}  // namespace Quorin
