#include "zqprotocolstack/ptz/ptz_base.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ABSOLUTELY& r) {
  f("zoomFlag", r.zoomFlag);
  f.all("position", r.position.value);
  f.all("speed", r.speed.value);
  f("RegionCode", r.RegionCode);
}
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ONLY_PT& r) {
  f("positionP", r.positionP);
  f("positionT", r.positionT);
  f("speedP", r.speedP);
  f("speedT", r.speedT);
}
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ONLY_ZOOM& r) {
  f("zoomValue", r.zoomValue);
  f("zoomFlag", r.zoomFlag);
  f("zoomSpeed", r.zoomSpeed);
}
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_CONTINUOUSLY& r) {
  f["speedFlag"].store(1);
  const Fields params = f["speedParams"];
  params.all("speed", r.speed);
  params("timeout", r.timeout);
  params["zoomSource"].store(0);
}
void Map(Fields f, NET_IN_PTZ_BASE_FOCUS_MAP_VALUE& r) { f("focusMapValue", r.focusMapValue); }

void Map(Fields f, NET_IN_PTZ_BASE_ZOOM& r) {
  f("channel", r.channel);
  f("zoom", r.zoom);
}
void Map(Fields f, NET_OUT_PTZ_BASE_RANGE& r) {
  f("value", r.value);
  f("minValue", r.minValue);
  f("maxValue", r.maxValue);
}

void Map(Fields f, NET_IN_PTZ_BASE_CENTER_GPS& r) {
  f("channel", r.channel);
  f("PosEnable", r.PosEnable);
  f.all("Position", r.Position);
}
void Map(Fields f, NET_OUT_PTZ_BASE_CENTER_GPS& r) {
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
}

void Map(Fields f, NET_OUT_PTZ_BASE_OPTICAL& r) {
  f("CentreX", r.CentreX);
  f("CentreY", r.CentreY);
}

}  // namespace Quorin
