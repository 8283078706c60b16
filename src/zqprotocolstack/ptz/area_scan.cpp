#include "zqprotocolstack/ptz/area_scan.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_SET_AREA_SCAN_LIMIT& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("limitMode", r.limitMode);
  f("zoom", r.zoom);
}
void Map(Fields f, NET_IN_PTZ_DELETE_AREA_SCAN& r) {
  f("channel", r.channel);
  f("index", r.index);
}
void Map(Fields f, NET_IN_PTZ_START_AREA_SCAN& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("speed", r.speed);
  f("titleAngle", r.titleAngle);
}
void Map(Fields f, NET_IN_PTZ_GET_AREA_SCAN& r) {
  f("channel", r.channel);
  f("size", r.size);
}
static void Map(Fields f, NET_PTZ_AREA_SCAN_INFO& r) { f("valid", r.valid); }
bool Map(Fields f, NET_OUT_PTZ_GET_AREA_SCAN& r) {
  f("info", r.info, r.infoNum);
  return f["info"].isArray();
}

static void Map(Fields f, NET_PTZ_PAN_GROUP_INFO& r) {
  f("Name", r.Name);
  f("Speed", r.Speed);
  f("Enable", r.Enable);
  f("Interval", r.Interval);
}
void Map(Fields f, NET_IN_PTZ_SET_PAN_GROUP& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("info", r.info);
}
bool Map(Fields f, NET_OUT_PTZ_GET_PAN_GROUP& r) {
  f("panGroupInfo", r.panGroupInfo, r.panGroupInfoNum);
  return f.has("panGroupInfo");
}
void Map(Fields f, NET_IN_PTZ_SET_PAN_GROUP_LIMIT& r) {
  f("channel", r.channel);
  f("index", r.index);
  f("limitMode", r.limitMode, ",Left,Right,Up,Down");
}
void Map(Fields f, NET_IN_PTZ_GOTO_PAN_POSITION& r) {
  f("channel", r.channel);
  f("index", r.index);
}
void Map(Fields f, NET_IN_PTZ_GET_PAN_GROUP& r) { f("channel", r.channel); }

}  // namespace Quorin
