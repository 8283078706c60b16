/*
 * Maps the status of parking spaces and of their lights. Reading and setting the lights use the
 * same nested mapping, so both messages keep one form.
 */
#include "zqprotocolstack/traffic/watched_spaces.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_PARKINGSPACE_STATUS& r) {
  f["condition"].create();
  f["condition"]("Lane", r.Lane, r.LaneNum);
}

static void Map(Fields f, NET_PARKINGSPACE_STATUS& r) {
  f("Lane", r.Lane);
  f("PictureId", r.PictureId);
  f.ifPresent("TrafficCar", r.TrafficCar);
}
void Map(Fields f, NET_OUT_GET_PARKINGSPACE_STATUS& r) { f.callersArray("status", r.status, r.statusMax, r.statusNum); }

static void Map(Fields f, NET_PARKINGSPACE_LIGHT_INFO& r) {
  f.create();
  // This list has no leading comma, so red is 0.
  f("color", r.color, AnyCase("red,green").orMinusOne());
  // When reading, r.state still holds an old number, so the range test must apply to writing
  // alone.
  if (f.reading() || (r.state >= 0 && r.state <= 2)) f.upTo("state", r.state, 2);
}
static void Map(Fields f, NET_PARKINGSPACE_LIGHT_STATUS& r) {
  f("lights", r.lights, r.lightsNum);
  f("delayTime", r.delayTime);
  f("keepTime", r.keepTime);
}
void Map(Fields f, NET_OUT_GET_PARKINGSPACE_LIGHT_STATUS& r) { f("status", r.status); }
void Map(Fields f, NET_IN_SET_PARKINGSPACE_LIGHT_STATUS& r) { f("status", r.status); }

}  // namespace Quorin
