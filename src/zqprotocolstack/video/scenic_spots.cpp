#include "zqprotocolstack/video/scenic_spots.h"

namespace Quorin {

void Map(Fields f, NET_OUT_SCENICSPOT_GETCAPS& r) {
  const Fields caps = f["caps"];
  caps("Enable", r.Enable);
  caps("TotalNum", r.TotalNum);
  caps("RegionNum", r.RegionNum);
  caps("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum);
}

void Map(Fields f, NET_IN_SCENICSPOT_GETPOINTINFOS& r) {
  f("channel", r.channel);
  f("offset", r.offset);
  f("limit", r.limit);
}

static void Map(Fields f, NET_SCENICSPOT_POINT_INFO& r) {
  f("Index", r.Index);
  f("Enable", r.Enable);
  f("TitleAttribute", r.TitleAttribute);
  if (f.writing()) f.all("Position", r.Position);
  if (f.reading())  // devices misspell the name, and send the numbers in another order
    for (int i = 0; i < 3; ++i) r.Position[(3 - i) % 3] = f["Postion"][i].asInt();
  f.all("Point", r.Point);
  f("TitleName", r.TitleName);
  f("TitleType", r.TitleType);
  f.inRange("ShapType", r.ShapType, 0, 1, -1);
  f("Polygon", r.Polygon, r.PolygonNum);
}
static void Map(Fields f, ScenicSpotEntry& r) { Map(f, r.Info); }
void Map(Fields f, NET_OUT_SCENICSPOT_GETPOINTINFOS& r) {
  f("total", r.total);
  f("PointInfos", r.PointInfos, r.PointInfosNum);
}

void Map(Fields f, NET_IN_SCENICSPOT_SETPOINTINFO& r) {
  f("channel", r.channel);
  Map(f, r.Info);
  f("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum);
}
void Map(Fields f, NET_OUT_SCENICSPOT_SETPOINTINFO& r) { f("SyncToChannels", r.SyncToChannels, r.SyncToChannelsNum); }

void Map(Fields f, NET_IN_SCENICSPOT_TURNTOPOINT& r) {
  f("channel", r.channel);
  f("Index", r.Index);
}

}  // namespace Quorin
