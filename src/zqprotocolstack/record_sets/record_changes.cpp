#include "zqprotocolstack/record_sets/record_changes.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, RecordUpdaterAttachParam& r) {
  f["proc"].store(int32_t(reinterpret_cast<uintptr_t>(r.cbRecordChange)));
}

bool CReqRecordUpdaterAttach::ReadNotice(const Json::Value& params) {
  const Json::Value& sent = params["changeRec"];
  if (sent.isNull()) return false;
  uint32_t first = 0, longest = 0;
  const auto copy = [&](const char* key, int32_t(&numbers)[128], int32_t& count) {
    const Json::Value& all = sent[key];
    const uint32_t size = all.isArray() ? all.size() : 0;
    for (uint32_t i = first; i < size && count < 128; ++i) numbers[count++] = all[int(i)].asInt();
    longest = std::max(longest, size);
  };
  // Each call passes up to 128 numbers of each list. The first call is made even if all lists are empty.
  for (; m_stuIn.cbRecordChange && (!first || first < longest); first += 128) {
    RecordChangeInfo changes = {sizeof changes};
    copy("insert", changes.nInsertRecNo, changes.nInsertCount);
    copy("delete", changes.nDeleteRecNo, changes.nDeleteCount);
    copy("update", changes.nUpdateRecNo, changes.nUpdateCount);
    m_stuIn.cbRecordChange(m_nFirst, m_nSecond, &changes, sizeof changes, m_stuIn.dwUser);
  }
  return true;
}

}  // namespace Quorin
