#include "zqprotocolstack/split/window_manager.h"

namespace Quorin {

void Map(Fields f, WindowInstanceInput& r) {
  f["composite"].create();
  f["channel"].create();
  if (r.composite) f["composite"].store(r.composite);
  else f("channel", r.channel);
}

void Map(Fields f, WindowQuery& r) { f("window", r.window); }

void Map(Fields f, WindowTourStatus& r) {
  f("window", r.window);
  f("status", r.status, WindowTourStatusNames);
}

void Map(Fields f, WindowExceptionLevelInput& r) {
  f("window", r.window);
  f("level", r.level);
}

void Map(Fields f, VolumeColumnInput& r) { f("enable", r.enable); }

void Map(Fields f, WindowBackgroundInput& r) {
  f("enable", r.enable);
  f("window", r.window);
  f("name", r.name);
}

void Map(Fields f, WindowBackground& r) {
  f("enable", r.enable);
  f("name", r.name);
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
