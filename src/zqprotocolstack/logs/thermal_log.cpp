#include "zqprotocolstack/logs/thermal_log.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, ThermLog&) { f["type"].store("ThermoLog"); }

void Map(Fields f, ThermLogQueryCondition& r) {
  const Fields condition = f["condition"];
  if (IsSet(r.StartTime) && IsSet(r.EndTime)) {
    condition("StartTime", r.StartTime);
    condition("EndTime", r.EndTime);
  }
  if (r.LogType > 0 && r.LogType < 10) condition["Types"][0].name(r.LogType, ThermLogTypeNames);
}

void Map(Fields f, ThermLogCountResult& r) { f("count", r.count); }

void Map(Fields f, ThermLogPage& r) {
  f("token", r.token);
  f("count", r.Range.count);
  f("offset", r.Range.offset);
}
static void Map(Fields f, ThermLogItem& r) {
  f("Time", r.Time);
  f("Type", r.Type, ThermLogTypeNames);
}
void Map(Fields f, ThermLogItemList& r) { f.callersArray("items", r.pItems, r.nMaxNum, r.nRetNum); }
bool CReqDoSeekFindThermLog::ParseResult(const Json::Value& root) {
  if (!NeedsParams::ParseResult(root)) return false;
  for (int i = 0; i < m_stuOut.nRetNum; ++i) {
    ThermLogItem& item = m_stuOut.pItems[i];
    ReadLogDetail(root["params"]["items"][i], item.Detail, sizeof item.Detail);
  }
  return true;
}

}  // namespace Quorin
