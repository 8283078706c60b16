#include "zqprotocolstack/ptz/ptz_func.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_GOTO_PRESET_SNAP& r) {
  f("channel", r.channel);
  f("index", r.index);
  f.all("speed", r.speed);
}

static void Map(Fields f, NET_PTZ_PRESET_POSITION_INFO& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f.all("PositionNew", r.PositionNew);
  f("TiltBoundary", r.TiltBoundary);
}
void Map(Fields f, NET_IN_PTZ_SET_PRESET_LIST& r) {
  f("channel", r.channel);
  f("index", r.index);
  f.callersArray("preset", r.preset, 512, r.presetNum);
}
void Map(Fields f, NET_IN_PTZ_GET_PRESET_LIST& r) {
  f("channel", r.channel);
  f("index", r.index);
}
void Map(Fields f, NET_OUT_PTZ_GET_PRESET_LIST& r) {
  f("channel", r.channel);
  f("index", r.index);
  f.callersArray("preset", r.preset, r.capacity, r.presetNum);
}

void Map(Fields f, NET_IN_PTZ_SET_WASH_POSITION& r) {
  f("index", r.index);
  f("height", r.height);
  f("channel", r.channel);
}
void Map(Fields f, NET_OUT_PTZ_GET_WASH_INFO& r) {
  f["info"]("Anagle", r.Anagle);
  f["info"]("Distance", r.Distance);
}

void Map(Fields f, NET_IN_PTZ_SET_TOUR_DURATION& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("duration", r.duration);
}
void Map(Fields f, NET_IN_PTZ_SET_SCAN_SPEED& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("speed", r.speed);
}

}  // namespace Quorin
