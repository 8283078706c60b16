#include "zqprotocolstack/search/smd_data_finder.h"

namespace Quorin {

void Map(Fields f, NET_IN_SMDDATAFINDER_STARTFIND& r) {
  const Fields condition = f["Condition"];
  if (r.ChannelsNum) condition("Channels", r.Channels, r.ChannelsNum);
  else condition("Channel", r.Channel);
  condition("SmdType", r.SmdType, r.SmdTypeNum, SmdTypeNames);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Order", r.Order, ",ascOrder,descOrder");
}
void Map(Fields f, NET_OUT_SMDDATAFINDER_STARTFIND& r) {
  f("Token", r.Token);
  f("Count", r.Count);
}

void Map(Fields f, NET_IN_SMDDATAFINDER_DOFIND& r) {
  f("Token", r.Token);
  f("Offset", r.Offset);
  f("Count", r.Count);
}
static void Map(Fields f, NET_SMD_INFO& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Type", r.Type, SmdTypeNames);
}
void Map(Fields f, NET_OUT_SMDDATAFINDER_DOFIND& r) { f("SmdInfo", r.SmdInfo, r.SmdInfoNum); }

}  // namespace Quorin
