#include "zqprotocolstack/analysis/flow_query.h"

namespace Quorin {

void Map(Fields f, FlowStatQueryInput& r) {
  const Fields condition = f["Condition"];
  condition("Channels", r.Channels, r.ChannelsNum);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Direction", r.Direction, ",LeftToRight,RightToLeft,*");
  condition("Channel", r.Channel);
  condition("TimeKey", r.TimeKey, ",Month,Day,Hour");
}

void Map(Fields f, FlowStatToken& r) { f("Token", r.Token); }

static void Map(Fields f, FlowStatInfoList::Item& r) {
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
  f("LeftToRightTotal", r.LeftToRightTotal);
  f("RightToLeftTotal", r.RightToLeftTotal);
}
void Map(Fields f, FlowStatInfoList& r) { f("info", r.info, r.count); }

}  // namespace Quorin
