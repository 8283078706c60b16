#include "zqprotocolstack/logs/alarm_log.h"

namespace Quorin {

void Map(Fields f, NET_IN_ALARM_LOG_LIST& r) { f("uuid", r.szUuid); }
void Map(Fields f, NET_IN_ALARM_LOG_QUERY& r) {
  f("uuid", r.szUuid);
  f("QueryID", r.nQueryID);
}

static void Map(Fields f, NET_ALARM_LOG& r) {
  f("EventType", r.emEventType, LogEventTypeNames);
  f("Channel", r.nChannel);
  f("StartTime", r.stuStartTime);
}
void Map(Fields f, NET_OUT_ALARM_LOG_LIST& r) {
  f("LogList", r.stuLog, r.nLogNum);
  f("DeviceName", r.szDeviceName);
  f("QueryID", r.nQueryID);
}

}  // namespace Quorin
