#include "zqprotocolstack/traffic/flow_statistics.h"

#include <algorithm>

#include "Json/value.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

void Map(Fields f, NET_TRAFFIC_FLUX_STAT_INFO& r) { f("info", r.Lanes, r.LaneNum); }

void Map(Fields f, NET_TRAFFIC_FLOW_STAT_CAPS& r) {
  const Fields caps = f["caps"];
  caps("SupportRealFlowStatCaps", r.SupportRealFlowStatCaps);
  caps("SupportPeriodFlowStatCaps", r.SupportPeriodFlowStatCaps);
  caps("SupportInstantFlowStatCaps", r.SupportInstantFlowStatCaps);
}

char* CReqTrafficFluxStat::Serialize(int*) { return nullptr; }

int CReqTrafficFluxStat::Deserialize(const char* text, int) {
  if (m_nSubType != Subscription && m_nSubType != FindStart && m_nSubType != FindStep && m_nSubType != ResultOnly)
    return 0;
  Json::Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Json::Value& root = parsed;
  const Json::Value &result = root["result"], &params = root["params"];
  if (IsReply(root)) {
    m_nResult = m_nSubType == FindStep;
    m_nReply = result.asBool();
    if (m_nSubType == FindStep) ReadFound(params);
    if (m_nSubType == FindStart && !params["token"].isNull()) {
      m_nToken = params["token"].asUInt();
      m_nTotalCount = params["totalCount"].asUInt();
    }
  } else if (m_nSubType == Subscription) {
    m_nResult = 1;
    AddResult({}, TypeOf<NET_TRAFFIC_FLUX_STAT_INFO>, params);
  }
  return 1;
}

void CReqTrafficFluxStat::ReadFound(const Json::Value& params) {
  m_arena.clear();
  Read(params, m_stuFound, &m_arena);
  const int32_t found = params["found"].asInt();
  if (found >= 0) m_stuFound.count = std::min(m_stuFound.count, found);
}

}  // namespace Quorin
