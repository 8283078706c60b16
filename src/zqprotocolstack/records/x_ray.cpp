#include "zqprotocolstack/records/x_ray.h"

#include <algorithm>

#include "Mapping/short_and_long.h"

namespace Quorin {

static void Map(Fields f, WaybillCardImage& r) {
  f("Type", r.Type, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, WaybillIdCard& r) {
  f.unlessEmpty("Number", r.Number);
  f("Image", r.Image, r.ImageNum);
  f.unlessEmpty("Name", r.Name);
  f("Gender", r.Gender, -1);
  f.unlessEmpty("Nation", r.Nation);
  f.unlessEmpty("BirthDate", r.BirthDate);
  f.unlessEmpty("Address", r.Address);
}

static void Map(Fields f, WaybillImage& r) {
  f("Type", r.Type, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.unlessEmpty("Agent", r.Agent);
  f.unlessEmpty("GoodsName", r.GoodsName);
  f.unlessEmpty("GoodsType", r.GoodsType);
  f.unlessEmpty("FlightNumber", r.FlightNumber);
  f.unlessEmpty("Departure", r.Departure);
  f.unlessEmpty("Arrival", r.Arrival);
  f("Quantity", r.Quantity);
  f.unlessEmpty("FlightDate", r.FlightDate);
  f("Weight", r.Weight);
}

void Map(Fields f, WaybillInfo& r) {
  f.unlessEmpty("Number", r.Number);
  f("IDCardInfo", r.IDCardInfo, r.IDCardInfoNum);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

void Map(Fields f, XRayObjectItem& r) {
  f.inRange("Grade", r.Grade, 0, 2, -1);
  f("Similarity", r.Similarity);
  if (f.reading() || r.Type) f("Type", r.Type, XRayObjectTypeNames);
  if (f.reading() || !r.Type) f("Type", r.TypeText);
  f("BoundingBox", r.BoundingBox);
  f("CommonObjectType", r.CommonObjectType);
  if (f.reading()) r.CommonGrade = f.has("CommonGrade") ? f["CommonGrade"].asUInt() + 1 : 0;
  else if (r.CommonGrade) f["CommonGrade"].store(r.CommonGrade - 1);
}

static void Map(Fields f, XRayPicture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
}

// Reads the objects into `all`, and the first 32 also into `some`. Writes `all` if `writesAll` is true or `some` still
// has the first 32 of `all`. Otherwise writes `some`, followed by the rest of `all` if `some` is full.
static void MapInside(Fields f, Json::Name key, XRayObjectItem (&some)[32], int32_t& count, XRayObjectItem*& all,
                      int32_t& total, bool writesAll) {
  if (f.reading()) {
    f(key, all, total);
    f(key, some, count);
    return;
  }
  writesAll = writesAll || (all && IsBeginningOf(some, uint32_t(count), all, uint32_t(total)));
  if (writesAll || (count == 32 && total > 32)) f(key, all, total);
  if (writesAll) return;
  StoreNulls(f[key], std::min(uint32_t(count), 32u));
  f(key, some, count);
}

void Map(Fields f, XRayPackageInfo& r) {
  f("PackageTag", r.PackageTag);
  MapInside(f, "MainViewInside", r.MainViewInside, r.MainViewInsideNum, r.AllMainViewInside, r.MainViewTotal,
            r.UseLists);
  MapInside(f, "SlaveViewInside", r.SlaveViewInside, r.SlaveViewInsideNum, r.AllSlaveViewInside, r.SlaveViewTotal,
            r.UseLists);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f.unlessEmpty("InspectorID", r.InspectorID);
}

}  // namespace Quorin
