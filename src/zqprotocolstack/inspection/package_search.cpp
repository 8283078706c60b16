#include "zqprotocolstack/inspection/package_search.h"

#include <algorithm>

#include "zqprotocolstack/inspection/object_type.h"

namespace Quorin {

void Map(Fields f, NET_IN_XRAY_PACKAGE_START_FIND& r) {
  const Fields condition = f["Condition"], types = condition["ObjectType"];
  if (IsSet(r.StartTime) && IsSet(r.EndTime)) {
    condition("StartTime", r.StartTime);
    condition("EndTime", r.EndTime);
  }
  if (r.TimeOrder == 1 || r.TimeOrder == 2) condition["TimeOrder"].store(r.TimeOrder - 1);
  for (int i = 0; i < 2; ++i) condition["SimilarityRange"][i].store(r.SimilarityRange[i] & 255);
  const int codes = int(std::min(uint32_t(r.ObjectTypeCount), 32u));
  const int names = int(std::min(uint32_t(r.ObjectTypeNameCount), 32u));
  for (int i = 0; i < codes; ++i) types[i].name(r.ObjectTypes[i], KnownObjectTypes);
  for (int i = 0; i < names; ++i) Map(types[codes + i], r.ObjectTypeNames[i]);
}
void Map(Fields f, XRayPackageOffset& r) {
  f("Token", r.Token);
  f("Offset", r.Offset);
}

static void Map(Fields f, NET_XRAY_PACKAGE_OBJECT_INFO& r) {
  MapObjectType(f, "Type", r.Type, r.TypeName);
  f.inRange("Grade", r.Grade, 0, 2, -1);
  f("Similarity", r.Similarity);
}
static void Map(Fields f, NET_XRAY_PACKAGE_VIEW_INFO& r) {
  f.upTo("ViewType", r.ViewType, 2);
  f("EnergyLength", r.EnergyLength);
  f("EnergyPath", r.EnergyPath);
  f("ColorLength", r.ColorLength);
  f("ColorPath", r.ColorPath);
  f("ColorOverlayLength", r.ColorOverlayLength);
  f("ColorOverlayPath", r.ColorOverlayPath);
  f("Object", r.Objects, r.ObjectCount);
}
static void Map(Fields f, NET_XRAY_PACKAGE_FIND_INFO& r) {
  f("Time", r.Time);
  f("ChannelIn", r.ChannelIn);
  f("ChannelOut", r.ChannelOut);
  f("User", r.User);
  for (int i = 0; i < 2; ++i) Map(f["ViewInfo"][i], r.View[i]);
}
void Map(Fields f, NET_OUT_XRAY_PACKAGE_FIND_NEXT& r) { f.callersArray("Items", r.Records, r.MaxCount, r.RetCount); }

void Map(Fields f, NET_IN_XRAY_DOWNLOAD_RECORD& r) {
  const Fields condition = f["Condition"];
  condition("Channel", r.Channel);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
}
void Map(Fields f, NET_OUT_XRAY_DOWNLOAD_RECORD& r) {
  f["FileInfo"]("Path", r.Path);
  f["FileInfo"]("Size", r.Size);
}

}  // namespace Quorin
