#include "zqprotocolstack/record_sets/record_finder.h"

#include <algorithm>

#include "Json/value.h"
#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/record_sets.h"

namespace Quorin {

static bool IsCard(const RecordSet& set) { return set.layout == &LayoutOf<AccessCardRecord>; }

bool Map(Fields f, RecordFindParam& r) {
  const Fields condition = f["condition"];
  condition.create();
  if (!r.pCondition) return true;
  const RecordSet* set = FindRecordSet(r.emType, RecordSet::Found);
  if (!set || !set->conditionLayout) return set;
  Arena memory;
  void* current = memory.allocate(set->condition.size);
  if (!current) return false;
  SetSizes(*set->conditionLayout, current);
  CopyVersion(*set->conditionLayout, r.pCondition, current);
  set->condition.map(condition, current);
  return true;
}

void Map(Fields f, NextRecords& r) { f("count", r.count); }
void Map(Fields f, RecordsFromPlace& r) {
  f("count", r.count);
  f("offset", r.offset);
}

bool FoundRecords::ReadPage(const Json::Value& root, int32_t type, bool isByPlace) {
  if (!root["result"].asBool()) return false;
  const Json::Value &params = root["params"], &records = params["records"];
  const auto found = uint32_t(params["found"].asInt());
  if (!found) return true;
  if (records.isNull()) return false;

  m_memory.clear();
  m_nRecords = 0;
  m_pSet = FindRecordSet(type, isByPlace ? RecordSet::FoundByPlace : RecordSet::Found);
  const uint32_t count = m_pSet && records.isArray() ? std::min(found, records.size()) : 0;
  if (!count) return true;
  const size_t size = m_pSet->record.size;
  m_pRecords = static_cast<char*>(m_memory.allocate(count * size));
  if (!m_pRecords) return false;
  const Context context{true, &m_memory};
  for (int i = 0; i < int(count); ++i) {
    char* const record = m_pRecords + m_nRecords * size;
    if (IsCard(*m_pSet)) {
      void* const floors = m_memory.allocate(sizeof(AccessCardFloors));
      reinterpret_cast<AccessCardRecord*>(record)->pstuFloorsEx2 = static_cast<AccessCardFloors*>(floors);
    }
    if (ReadRecord(*m_pSet, {records[i], context}, record)) ++m_nRecords;
  }
  if (!m_memory.exhausted()) return true;
  m_nRecords = 0;  // a record may lack what its pointers should point to
  m_memory.clear();
  return false;
}

void FoundRecords::GetRecords(RecordPageOut* out) {
  out->nReturned = 0;
  if (!out->pRecords || out->nCapacity <= 0) return;
  const uint32_t count = std::min(m_nRecords, uint32_t(out->nCapacity));
  for (size_t i = 0; i < count; ++i) {
    const void* found = m_pRecords + i * m_pSet->record.size;
    void* const record = CopyElement(*m_pSet->layout, found, out->pRecords, i);
    if (IsCard(*m_pSet))
      CopyFloors(*static_cast<const AccessCardRecord*>(found), *static_cast<AccessCardRecord*>(record));
  }
  out->nReturned = int32_t(count);
  m_nRecords = 0;
  m_memory.clear();
}

}  // namespace Quorin
