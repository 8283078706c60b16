#include "zqprotocolstack/video/privacy_masks.h"

namespace Quorin {

static void Map(Fields f, NET_PRIVACY_MASKING_INFO& r) {
  f("Index", r.Index);
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("ShapeType", r.ShapeType, ",Rect,Polygon");
  f("Rect", r.Rect);
  f("Polygon", r.Polygon, r.PolygonNum);
  f("Color", r.Color);
  f("Mosaic", r.Mosaic);
  f("ShieldZoom", r.ShieldZoom);
}

void Map(Fields f, NET_IN_PRIVACY_MASKING_PAGE& r) {
  f("channel", r.channel);
  f("offset", r.offset);
  f("limit", r.limit);
}
void Map(Fields f, NET_OUT_PRIVACY_MASKING_PAGE& r) {
  f("total", r.total);
  f("PrivacyMasking", r.PrivacyMasking, r.PrivacyMaskingNum);
}
void Map(Fields f, NET_IN_SET_PRIVACY_MASKING& r) {
  f("channel", r.channel);
  f("PrivacyMasking", r.PrivacyMasking);
}

void Map(Fields f, NET_IN_PRIVACY_MASKING_ENABLE& r) {
  f("channel", r.channel);
  f("Enable", r.Enable);
}
void Map(Fields f, NET_OUT_PRIVACY_MASKING_ENABLE& r) { f("Enable", r.Enable); }
void Map(Fields f, NET_PRIVACY_MASKING_INDEX& r) {
  f("channel", r.channel);
  f("index", r.index);
}

}  // namespace Quorin
