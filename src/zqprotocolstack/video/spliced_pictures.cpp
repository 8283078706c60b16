#include "zqprotocolstack/video/spliced_pictures.h"

namespace Quorin {

static void Map(Fields f, NET_SPLICE_DATA& r) {
  f("Scale", r.Scale);
  f("Offset_x", r.Offset_x);
  f("Offset_y", r.Offset_y);
  f("CenterX", r.CenterX);
  f("CenterY", r.CenterY);
  f("FovX", r.FovX);
  f("FovY", r.FovY);
  f("PanoWidth", r.PanoWidth);
  f("PanoHeight", r.PanoHeight);
}

static void Map(Fields f, NET_SPLICE_CHANNEL_INFO& r) {
  f("Channel", r.Channel);
  f("SpliceData", r.SpliceData, r.SpliceDataNum);
  f.inRange("PlatformFlag", r.PlatformFlag, 0, 1, -1);
}

void Map(Fields f, NET_OUT_GET_SPLICE_DATA& r) { f.list(r.channels, r.channelsNum); }

}  // namespace Quorin
