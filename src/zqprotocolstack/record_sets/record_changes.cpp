#include "zqprotocolstack/record_sets/record_changes.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, RecordChangeInfo& r) {
  f("insert", r.nInsertRecNo, r.nInsertCount);
  f("delete", r.nDeleteRecNo, r.nDeleteCount);
  f("update", r.nUpdateRecNo, r.nUpdateCount);
}

void Map(Fields f, RecordUpdaterAttachParam& r) {
  f["proc"].store(int32_t(reinterpret_cast<uintptr_t>(r.cbRecordChange)));
}

bool CReqRecordUpdaterAttach::ReadNotice(const Json::Value& params) {
  if (params["changeRec"].isNull()) return false;
  RecordChangeInfo changes = {};
  Read(params["changeRec"], changes);
  if (m_stuIn.cbRecordChange) m_stuIn.cbRecordChange(m_nFirst, m_nSecond, &changes, sizeof changes, m_stuIn.dwUser);
  return true;
}

}  // namespace Quorin
