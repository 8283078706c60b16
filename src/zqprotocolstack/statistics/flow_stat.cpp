#include "zqprotocolstack/statistics/flow_stat.h"

namespace Quorin {

constexpr Names FlowStatClassNames = ",IntelliParking";

void Map(Fields f, NET_IN_FLOWSTAT_GET_CAPS& r) {
  f("channel", r.channel);
  f("class", r.type, FlowStatClassNames);
}

void Map(Fields f, NET_OUT_FLOWSTAT_GET_CAPS& r) {
  f.preserve(r.Caps);
  if (r.Caps) f["Caps"]("Support", r.Caps->Support);
}

void Map(Fields f, NET_IN_FLOWSTAT_CLEAR_OSD& r) {
  f("Channel", r.Channel);
  f("class", r.type, FlowStatClassNames);
}

bool CReqFlowStatGetCaps::ParseResult(const Json::Value& root) {
  if (m_stuIn.type != 1) m_stuOut.Caps = nullptr;
  return Request::ParseResult(root);
}

}  // namespace Quorin
