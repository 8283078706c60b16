#include "zqprotocolstack/logs/log_backup.h"

#include <cstring>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, LogOnlineBackupCaps& r) { f("SupportLogOnlineBackup", r.SupportLogOnlineBackup); }

void Map(Fields f, LogOnlineBackupFilter& r) {
  f["Filter"]["Type"].store(LogTypeToName(uint32_t(r.LogType)));
  if (r.Level != -1) f["Filter"]("Level", r.Level);
}
void Map(Fields f, LogOnlineBackupSubscription& r) {
  Map(f, r.Filter);
  f["SID"].store(int32_t(r.SID));
}

void Map(Fields f, LogOnlineBackupRecord& r) {
  f("User", r.User);
  MapUtcSeconds(f["Time"], r.Time);
  f("Type", r.LogType, ",System,Config,Storage,Event,File,Account,ClearLog,Data,RemoteDevice");
  f("Level", r.Level);
}

bool CReqLogOnlineBackUpNotify::ParseResult(const Json::Value& root) {
  const char* const method = root["method"].asText();
  if (std::strcmp(method, m_pMethod)) {
    LOG(LogError, "Method not compare, received:%s, expected:%s", method, m_pMethod);
    return false;
  }
  const Json::Value& info = root["params"]["Info"];
  if (info.isNull() || !info.isArray() || !Notified::ParseResult(root)) return false;
  for (int i = 0; i < m_stuOut.count; ++i)
    ReadLogDetail(info[i], m_stuOut.items[i].Detail, sizeof m_stuOut.items[i].Detail);
  return true;
}

bool CReqLogOnlineBackUpNotify::GetNotifyInfo(LogOnlineBackupRecord** records, int32_t* count) const {
  if (!records || !m_stuOut.count) return false;
  *records = m_stuOut.items;
  *count = m_stuOut.count;
  return true;
}

}  // namespace Quorin
