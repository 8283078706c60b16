#include "zqprotocolstack/ptz/tours.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_PATTERN_RECORD& r) {
  f("index", r.index);
  f("name", r.name);
}
void Map(Fields f, NET_IN_PTZ_PATTERN& r) { f("index", r.index); }

static void Map(Fields f, NET_PTZ_TOUR_INFO::Preset& r) { f.readNumbers(r.Numbers, 3); }
static void Map(Fields f, NET_PTZ_TOUR_INFO& r) {
  f("Index", r.Index);
  f("Name", r.Name);
  f("Presets", r.Presets, r.PresetsNum);
}
bool Map(Fields f, NET_OUT_PTZ_TOUR_LIST& r) {
  f.callersArray("tours", r.tours, r.capacity, r.count);
  return r.tours;
}

void Map(Fields f, NET_IN_PTZ_GET_TOUR_POINTS& r) { f("index", r.index); }
static void Map(Fields f, NET_PTZ_TOUR_POINT& r) { Map(f, r.Numbers); }
void Map(Fields f, NET_OUT_PTZ_GET_TOUR_POINTS& r) { f("points", r.points, r.pointsNum); }

void Map(Fields f, NET_IN_PTZ_TOUR_INDEX& r) { f("index", r.index); }
void Map(Fields f, NET_IN_PTZ_SET_TOUR& r) {
  f("index", r.index);
  f("name", r.name);
}
void Map(Fields f, NET_IN_PTZ_ADD_TOUR_POINT& r) {
  f("index", r.index);
  f("point", r.point);
  f("presetIndex", r.presetIndex);
  f("duration", r.duration);
  f("speed", r.speed);
}
void Map(Fields f, NET_IN_PTZ_REMOVE_TOUR_POINT& r) {
  f("index", r.index);
  f("point", r.point);
  f("presetIndex", r.presetIndex);
}

static void Map(Fields f, NET_PTZ_PATTERN_INFO& r) {
  f("Name", r.Name);
  f("Index", r.Index);
}
void Map(Fields f, NET_OUT_PTZ_GET_PATTERNS& r) { f("patterns", r.patterns, r.patternsNum); }

}  // namespace Quorin
