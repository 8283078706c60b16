#include "zqprotocolstack/statistics/heat_map_streams.h"

namespace Quorin {

void Map(Fields f, NET_HEATMAP_RAW_STREAM_INFO& r) {
  f("width", r.width);
  f("height", r.height);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, NET_HEATMAP_GRAY_INFO& r) {
  f("Width", r.Width);
  f("Height", r.Height);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Max", r.Max);
  f("Min", r.Min);
  f("Average", r.Average);
}

void Map(Fields f, NET_IN_ATTACH_HEATMAP_GRAY_INFO& r) { f("Channel", r.Channel); }

void Map(Fields f, HeatMapRawStream& r) {
  f("SID", r.SID);
  f("channel", r.channel);
}
void Map(Fields f, HeatMapGrayStream& r) {
  f("SID", r.SID);
  f("proc", r.proc);
}

}  // namespace Quorin
