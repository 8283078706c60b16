#include "config/media/sensor_caps.h"

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, SensorInfoCapsName& r) { f["name"][0].name(r.name, "SensorInfo"); }

static void Map(Fields f, SensorDetail& r) {
  f("Type", r.Type, Names("Normal,Lepton,Tau").readUnknownAs(3));
  f("Channels", r.Channels, r.ChannelsNum);
}
void Map(Fields f, SensorInfoCaps& r) {
  const Fields info = f["caps"]["SensorInfo"];
  info("Support", r.Support);
  if (r.Support) info("Detail", r.Detail, r.DetailNum);
}

void Map(Fields f, VideoMosaicCapsName&) { f["name"][0].store("VideoMosaic"); }
static void MapSize(Fields f, int32_t (&size)[2]) {
  if (f.reading() && (f.isNull() || !f.isArray())) return;
  for (int i = 0; i < 2; ++i) Map(f[i], size[i]);
}
void Map(Fields f, VideoMosaicCaps& r) {
  const Fields mosaic = f["caps"]["VideoMosaic"];
  mosaic.strictIfPresent("Support", r.Support, r.SupportNum);
  mosaic.strictIfPresent("Mosaic", r.Mosaic, r.MosaicNum);
  MapSize(mosaic["RectMax"], r.RectMax);
  MapSize(mosaic["RectMin"], r.RectMin);
}

}  // namespace Quorin
