#include "config/media/privacy.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoMosaicConfig& r) {
  f("Enable", r.Enable);
  f("Regions", r.Regions, r.RegionNum);
  f("Mosaic", r.Mosaic);
}

static void MapGrade(Fields f, int32_t& grade) {
  if (f.writing()) {
    if (grade >= 1 && grade <= 5) f.store((grade - 1) * 8);
    return;
  }
  const int32_t sent = f.asInt();
  const bool isGrade = !f.isNull() && sent >= 0 && sent <= 32 && sent % 8 == 0;
  grade = isGrade ? sent / 8 + 1 : 0;
}

static void Map(Fields f, PrivacyMask& r) {
  f.strict("Enable", r.Enable);
  f.exactly("Postion", r.Postion);
  f("ShapeType", r.ShapeType, Names("Rect,Polygon").from(1).omitUnnamed());
  f("Rect", r.Rect);
  f("Polygon", r.Polygon, r.PolygonCount);
  ColorEx color = r.Color;
  color.dwSize = sizeof color;  // without a size, a colour of zeros would not be written
  f("Color", color);
  if (f.reading()) r.Color = color;
  MapGrade(f["Mosaic"], r.Mosaic);
}
static void Map(Fields f, PrivacyMaskingConfig& r) {
  f.createList();  // a channel without masks is written as [], not as null
  f.list(r.Masks, r.Count);
}

extern const Rows<Command> PrivacyCommands = {
    TableRow<VideoMosaicConfig>("VideoMosaic", Holds::Many),
    TableRow<PrivacyMaskingConfig>("PrivacyMasking", Holds::Lists),
};

}  // namespace Quorin
