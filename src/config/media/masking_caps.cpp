#include "config/media/masking_caps.h"

#include "Mapping/fields.h"

namespace Quorin {

template <class Caps> static void MapShapes(Fields f, Caps& r) {
  f("Support", r.Support);
  f("MaxNum", r.MaxNum);
  f("SupportType", r.SupportType, r.SupportTypeNum, Names(",Rect,Polygon"));
  f("MaxPolygonPoints", r.MaxPolygonPoints);
}
static void Map(Fields f, ColorMaskingCaps& r) {
  MapShapes(f, r);
  f("SetColorSupport", r.SetColorSupport);
  f("SetColorIndependent", r.SetColorIndependent);
}
static void Map(Fields f, MosaicMaskingCaps& r) {
  MapShapes(f, r);
  f("SupportMosaicType", r.SupportMosaicType, r.SupportMosaicTypeNum);
}
static void Map(Fields f, ShieldZoomCaps& r) {
  f("Support", r.Support);
  f("ShieldZoomMin", r.ShieldZoomMin);
  f("ShieldZoomMax", r.ShieldZoomMax);
}

void Map(Fields f, EncodeMaskingCaps& r) {
  const Fields caps = f["caps"], masking = caps["PrivacyMasking"];
  caps("SvcEncodeTypes", r.SvcEncodeTypes, r.SvcEncodeTypesNum);
  caps("GOPCustomEncodes", r.GOPCustomEncodes, r.GOPCustomEncodesNum);
  caps("MaxSVCTLevel", r.MaxSVCTLevel);
  if (!caps.has("PrivacyMasking")) return;
  masking("Support", r.Support);
  masking("Version", r.Version, ",V1,V2,V3");
  masking("SupportMaskingNum", r.SupportMaskingNum);
  masking("MaxChipMaskingNum", r.MaxChipMaskingNum);
  masking("ColorMaskingCaps", r.Color);
  masking("MosaicMaskingCaps", r.Mosaic);
  masking("ShieldZoom", r.ShieldZoom);
}

}  // namespace Quorin
