#include "zqprotocolstack/access/time_schedules.h"

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_ACCESS_TIME_SCHEDULE_INFO& r) {
  f("ID", r.nID);
  f("Name", r.szName);
  MapSections(f["TimeSchedule"], r.stuTimeSchedule[0], 8, 6);
}

bool Map(Fields f, NET_IN_TIME_SCHEDULE_WRITE& r) {
  if (!r.pstuTimeScheduleInfoList) {
    LOG(LogError, "m_stuInParam.pstuTimeScheduleInfoList is NULL");
    return false;
  }
  f("TimeScheduleInfoList", r.pstuTimeScheduleInfoList, r.nNum);
  return true;
}
bool Map(Fields f, NET_IN_TIME_SCHEDULE_IDS& r) {
  if (!r.pnIDList) {
    LOG(LogError, "m_stuInParam.pnIDList is NULL");
    return false;
  }
  f("IDList", r.pnIDList, r.nNum);
  return true;
}

bool Map(Fields f, NET_OUT_TIME_SCHEDULE_WRITE& r) {
  f.preserve(r.nMaxRetNum, r.pFailCodes);
  if (f["result"].asBool()) return true;
  ReadRefusal(f, r);
  ReadDeviceCodes(f, r.pFailCodes, r.nMaxRetNum, r.nRetFailCodes);
  return false;
}
bool Map(Fields f, NET_OUT_TIME_SCHEDULE_LIST& r) {
  f.preserve(r.nMaxNum, r.pstuTimeScheduleInfoList, r.nMaxRetNum, r.pFailCodes);
  if (!f["result"].asBool()) {
    ReadRefusal(f, r);
    ReadDeviceCodes(f, r.pFailCodes, r.nMaxRetNum, r.nRetFailCodes);
    return false;
  }
  if (!r.pstuTimeScheduleInfoList) LOG(LogError, "m_stuOutParam.pstuTimeScheduleInfoList is NULL");
  f["params"].callersArray("TimeScheduleInfoList", r.pstuTimeScheduleInfoList, r.nMaxNum, r.nRetNum);
  return true;
}

void Map(Fields f, NET_IN_TIME_SCHEDULE_START_FIND& r) { f("Condition", r.szCondition); }
void Map(Fields f, AccessScheduleSearch& r) {
  f("Token", r.Token);
  f("Total", r.Total);
  f("Caps", r.Caps);
}

}  // namespace Quorin
