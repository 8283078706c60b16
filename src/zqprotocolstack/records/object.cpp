#include "zqprotocolstack/records/object.h"

#include <algorithm>

#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

static void MapColor(Fields f, uint32_t& color, Given& given) {
  given = f.size() >= 4;
  if (!given) return;
  color = 0;
  for (int i = 0; i < 4; ++i) color |= uint32_t(f[i].asInt()) << (24 - 8 * i);
}

static void MapStamp(Fields f, DateTimeEx& r) {
  f.ifPresent("UTC", r);
  f.ifPresent("UTCMS", r.Millisecond);
}

static void MapSimilarity(Fields f, uint8_t (&r)[8]) {
  if (f.isNull()) return;
  static constexpr const char* Colors[] = {"Red", "Yellow", "Green", "Cyan", "Blue", "Purple", "Black", "White"};
  for (int i = 0; i < 8; ++i) f(Colors[i], r[i]);
}

static void MapFileOffset(Fields f, Packed<int64_t>& r) { r = int64_t(std::clamp(f.asDouble(), -9e18, 9e18)); }

template <class Object> static void MapObject(Fields f, Object& r) {
  f("ObjectID", r.ObjectID);
  f("RelativeID", r.RelativeID);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  f("Confidence", r.Confidence);
  f("Action", r.Action, AnyCase(ObjectActionNames));
  f("BoundingBox", r.BoundingBox);
  f("Center", r.Center);
  f("Contour", r.Contour, r.ContourNum);
  r.MainColor = 0xFEFEFC00;
  MapColor(f["MainColor"], r.MainColor, r.HasMainColor);
  f("Text", r.Text);
  f("SubText", r.SubText);
  f("ShotFrame", r.ShotFrame);
  r.Image.IndexInData = -1;
  f("Image", r.Image, r.HasImage);
  MapStamp(f["CurrentTimeStamp"], r.CurrentTimeStamp);
  MapStamp(f["StartTimeStamp"], r.StartTimeStamp);
  MapStamp(f["EndTimeStamp"], r.EndTimeStamp);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f["Sign"]("BoundingBox", r.SignBoundingBox);
  f("CurrentSequence", r.CurrentSequence);
  f("BeginSequence", r.BeginSequence);
  f("EndSequence", r.EndSequence);
  MapFileOffset(f["BeginFileOffset"], r.BeginFileOffset);
  MapFileOffset(f["EndFileOffset"], r.EndFileOffset);
  f("TimeType", r.TimeType, AnyCase("Absolute,Relative"));
  MapSimilarity(f["ColorSimilar"], r.ColorSimilar);
  MapSimilarity(f["UpperBodyColorSimilar"], r.UpperBodyColorSimilar);
  MapSimilarity(f["LowerBodyColorSimilar"], r.LowerBodyColorSimilar);
}

void Map(Fields f, ZQ_MSG_OBJECT& r) {
  MapObject(f, r);
  f.natural("SubBrand", r.SubBrand);
  f.natural("BrandYear", r.BrandYear);
  f.natural("CarLogoIndex", r.CarLogoIndex);
}

template <class Object> static void MapSizedObject(Fields f, Object& r) {
  MapObject(f, r);
  MapColor(f["LowerBodyColor"], r.LowerBodyColor, r.HasLowerBodyColor);
  f["Person"]("Stature", r.Stature);
  f["Person"]("Direction", r.PersonDirection, ",LeftToRight,RightToLeft");
  f("TextRegionID", r.TextRegionID);
}

void Map(Fields f, VideoObjectEx& r) {
  MapSizedObject(f, r);
  f["Image"].natural("QulityScore", r.Image.QulityScore);
}

void Map(Fields f, VideoObjectFull& r) {
  MapSizedObject(f, r);
  const Fields synopsis = f["SynopsisExtra"];
  synopsis("Speed", r.SynopsisSpeed);
  synopsis("Size", r.SynopsisSize);
  r.HasSynopsisDirection = synopsis["Direction"].size() == 2;
  if (r.HasSynopsisDirection) {
    Map(synopsis["Direction"][0], r.SynopsisStart);
    Map(synopsis["Direction"][1], r.SynopsisEnd);
  }
  f("SerialUUID", r.SerialUUID);
  f.plusOne("CategoryType", r.CategoryType);
  f("InductiveVehicleType", r.InductiveVehicleType);
  f("TextDirection", r.TextDirection);
  f("QRCode", r.QRCode);
  f["ObjectUUID"]("uuid", r.ObjectUUID);
  f("CloseDistance", r.CloseDistance);
  f("Speed", r.Speed);
  f("VehicleIDNumber", r.VehicleIDNumber);
  f("carTripLineDirection", r.carTripLineDirection);
  f["VehicleExtra"]("CargoState", r.CargoState);
  f("TrafficUUID", r.TrafficUUID);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Elevation", r.Elevation);
}

void MapColorName(Fields f, uint32_t& color, Given& given) {
  static constexpr uint32_t Colors[] = {0x0000FF00, 0xFFFF0000, 0xFFFFFF00, 0x00000000,
                                        0xFF000000, 0x00FF0000, 0x80808000};
  int32_t code = -1;
  f.name(code, Names("Blue,Yellow,White,Black,Red,Green,Gray").ignoreUnknown());
  if (code < 0) return;
  color = Colors[code];
  given = true;
}

}  // namespace Quorin
