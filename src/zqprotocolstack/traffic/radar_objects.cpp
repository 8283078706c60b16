#include "zqprotocolstack/traffic/radar_objects.h"

namespace Quorin {

static void Map(Fields f, NET_TRAFFICRADAR_OBJECT_INFO& r) {
  f("ID", r.ID);
  f("VerticalPos", r.VerticalPos);
  f("HorizontalPos", r.HorizontalPos);
  f("ObjectLen", r.ObjectLen);
}
void Map(Fields f, NET_IN_TRAFFICRADAR_GET_OBJECT& r) {
  f.callersArray("objects", r.objects, r.objectsMax, r.objectsNum);
}

static void Map(Fields f, NET_TRAFFICRADAR_OBJECT_INFO_EX& r) {
  f("ID", r.ID);
  f("BelongId", r.BelongId);
  f.inRange("ObjectType", r.ObjectType, 0, 62, -1);
  f("RadarObjAtt", r.RadarObjAtt);
  f("RadarObjSource", r.RadarObjSource);
  f("VideoObjAtt", r.VideoObjAtt);
  f("VerticalPos", r.VerticalPos);
  f("HorizontalPos", r.HorizontalPos);
  f("ObjectLen", r.ObjectLen);
  f("SpeedX", r.SpeedX);
  f("SpeedY", r.SpeedY);
}
void Map(Fields f, NET_IN_TRAFFICRADAR_GET_OBJECT_EX& r) {
  f("objectNum", r.objectNum);
  f.callersArray("objects", r.objects, r.objectsMax, r.objectsNum);
}

}  // namespace Quorin
