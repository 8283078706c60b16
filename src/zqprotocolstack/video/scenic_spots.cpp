#include "zqprotocolstack/video/scenic_spots.h"

namespace Quorin {

void Map(Fields f, NET_OUT_SCENICSPOT_GETCAPS& r) {
  const Fields caps = f["caps"];
  caps.ifPresent("Enable", r.Enable);
  caps.ifPresent("TotalNum", r.TotalNum);
  caps.ifPresent("RegionNum", r.RegionNum);
  caps("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum);
}

void Map(Fields f, NET_IN_SCENICSPOT_GETPOINTINFOS& r) {
  f("channel", r.channel);
  f("offset", r.offset);
  f("limit", r.limit);
}

static void Map(Fields f, NET_SCENICSPOT_POINT_INFO& r) {
  f.ifPresent("Index", r.Index);
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("TitleAttribute", r.TitleAttribute);
  if (f.writing()) f.all("Position", r.Position);
  if (f.reading() && f.has("Postion"))  // a device calls it so, and has its own order
    for (int i = 0; i < 3; ++i) r.Position[(3 - i) % 3] = f["Postion"][i].asInt();
  if (f.has("Point")) f.all("Point", r.Point);
  f.ifPresent("TitleName", r.TitleName);
  f.ifPresent("TitleType", r.TitleType);
  if (f.reading() || r.ShapType != -1) f.inRange("ShapType", r.ShapType, 0, 1, -1);
  f.ifPresent("Polygon", r.Polygon, r.PolygonNum);
}
static void Map(Fields f, ScenicSpotEntry& r) { Map(f, r.Info); }
void Map(Fields f, NET_OUT_SCENICSPOT_GETPOINTINFOS& r) {
  f.ifPresent("total", r.total);
  f("PointInfos", r.PointInfos, r.PointInfosNum);
}

void Map(Fields f, NET_IN_SCENICSPOT_SETPOINTINFO& r) {
  f("channel", r.channel);
  Map(f, r.Info);
  f("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum);
}
void Map(Fields f, NET_OUT_SCENICSPOT_SETPOINTINFO& r) {
  f.ifPresent("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum);
}

void Map(Fields f, NET_IN_SCENICSPOT_TURNTOPOINT& r) {
  f("channel", r.channel);
  f("Index", r.Index);
}

}  // namespace Quorin
