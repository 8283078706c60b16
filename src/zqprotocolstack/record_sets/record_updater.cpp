#include "zqprotocolstack/record_sets/record_updater.h"

#include <algorithm>
#include <cstdio>
#include <memory>

#include "Json/value.h"
#include "Mapping/current_record.h"
#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/device_records.h"
#include "zqprotocolstack/record_sets/record_fields.h"
#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {

enum : int32_t { RedList = 1, BlackList = 2, BurnCases = 3, AccessCards = 4, AccessPassages = 16 };

// Returns a copy of the caller's record in the current layout. The record itself may have an older layout. Reads at
// most `size` bytes of it.
static std::unique_ptr<char[]> CurrentCopy(const RecordSet& set, const void* record, size_t size = SIZE_MAX) {
  std::unique_ptr<char[]> copy(new char[set.record.size]());
  TakeVersion(*set.layout, record, copy.get(), size);
  return copy;
}
static void WriteRecord(Fields f, const RecordSet& set, void* record, uint32_t keys = 0, size_t size = SIZE_MAX) {
  const RecordKeys context(keys);
  set.record.map(f.with(context), CurrentCopy(set, record, size).get());
}

static int32_t& NumberOf(const RecordSet& set, void* record) {
  struct Head {
    uint32_t dwSize;
    int32_t nRecNo;
  };
  return set.type == BurnCases ? static_cast<BurnCaseRecord*>(record)->nNum : static_cast<Head*>(record)->nRecNo;
}
static void WriteNumber(Fields f, const RecordSet& set, void* record) {
  const int32_t number = NumberOf(set, record);
  if (set.uses & RecordSet::Unsigned) f.store(uint32_t(number));
  else f.store(number);
}

void Map(Fields f, RecordSetInsertResult& r) { f("recno", r.nRecNo); }

bool Map(Fields f, RecordToInsert& r) {
  const RecordSet* set = FindRecordSet(r.emType, RecordSet::Written);
  if (set && r.pRecord) WriteRecord(f["record"], *set, r.pRecord, r.nKeys);
  return r.pRecord;
}
bool Map(Fields f, RecordToUpdate& r) {
  const RecordSet* set = FindRecordSet(r.emType, RecordSet::Written);
  if (set && r.pRecord) WriteNumber(f["recno"], *set, r.pRecord);
  return Map(f, static_cast<RecordToInsert&>(r));
}

bool Map(Fields f, RecordToGet& r) {
  const RecordSet* set = FindRecordSet(r.emType, RecordSet::Got);
  if (set && r.pRecord && r.emType != BurnCases) WriteNumber(f["recno"], *set, r.pRecord);
  return r.pRecord;
}
bool CReqRcordUpdaterGet::ParseResult(const Json::Value& root) {
  if (!root["result"].asBool() || !m_stuIn.pRecord) return false;
  const RecordSet* set = FindRecordSet(m_stuIn.emType, RecordSet::Got);
  if (!set) return true;
  const Context context{true, &m_arena};
  const std::unique_ptr<char[]> record = CurrentCopy(*set, m_stuIn.pRecord);
  int32_t& number = NumberOf(*set, record.get());
  const int32_t requested = number;
  if (!ReadRecord(*set, {root["params"]["record"], context}, record.get(), false)) return false;
  if (!number) number = requested;  // the reply may lack the number
  CopyElement(*set->layout, record.get(), m_stuIn.pRecord, 0);
  return true;
}
void CReqRcordUpdaterGet::SetCardValue(uint32_t value) {
  if (m_stuIn.emType != AccessCards || !m_stuIn.pRecord) return;
  AccessCardRecord& card = *static_cast<AccessCardRecord*>(m_stuIn.pRecord);
  if (CallersSize(card) >= offsetof(AccessCardRecord, FaceDataNum)) card.FingerprintPacket.CardValue = value;
}

bool Map(Fields f, RecordToRemove& r) {
  if (r.pRecord) f["recno"].store(*static_cast<const int32_t*>(r.pRecord));
  return r.pRecord;
}

// In the array to import, only a TrafficListRecord may have an older layout.
bool Map(Fields f, RecordsToImport& r) {
  if (!r.pRecord) return false;
  const RecordSet* set = FindRecordSet(r.emType, RecordSet::Imported);
  if (!set) return true;
  const bool isVehicle = r.emType == RedList || r.emType == BlackList;
  const uint32_t length = isVehicle ? CallersSize(*static_cast<TrafficListRecord*>(r.pRecord)) : set->record.size;
  const uint32_t count = r.nBufLen > 0 ? uint32_t(r.nBufLen) / length : 0;
  char* record = static_cast<char*>(r.pRecord);
  for (uint32_t i = 0; i < count; ++i, record += length) WriteRecord(f["records"][int(i)], *set, record, 0, length);
  return true;
}

// Writes the condition "one of these values": the operator "||", then the values. Returns false if there are none.
template <class T> static bool WriteChoice(Fields f, T (&items)[1024], int32_t count) {
  f[0].store("||");
  for (int32_t i = 0; i < std::min(count, 1024); ++i) Map(f[i + 1], items[i]);
  return count > 0;
}
// Returns false if there is no valid condition: then no request is sent.
static bool WriteCondition(Fields f, int32_t type, const RecordRemoveCondition* callers) {
  if (!callers) return false;
  const CurrentRecord r(callers);
  if ((type == RedList || type == BlackList) && r->bTrafficConditionEnable) {
    if (r->bRecNoEnable && !WriteChoice(f["RecNo"], r->nRecNo, r->nRecNoCount)) return false;
    if (r->bPlateNumberEnable && !WriteChoice(f["PlateNumber"], r->szPlateNumber, r->nPlateNumberCount)) return false;
    return r->bRecNoEnable || r->bPlateNumberEnable;
  }
  if (type != AccessPassages || !r->bCreateTimeEnable) return false;
  f["CreateTime"][0].store(DateTimeToUtcSeconds(r->stuStartTime));
  f["CreateTime"][1].store(DateTimeToUtcSeconds(r->stuEndTime));
  return true;
}
bool Map(Fields f, RecordsToRemove& r) {
  return WriteCondition(f["condition"], r.emType, static_cast<RecordRemoveCondition*>(r.pRecord));
}

void Map(Fields f, RecordSchemaResult& r) {
  if (f["key"][0].isString()) f("key", r.szKeys, r.nKeyCount);
}

void Map(Fields f, FileImportStateResult& r) { f("state", r.nState, -1); }

bool Map(Fields f, RemoteRecordInsertParam& r) {
  f("channel", r.nChannel);
  f("name", r.szName);
  const RecordSet* set = FindRecordSet(r.stuIn.emType, RecordSet::WrittenAfar);
  if (set && r.stuIn.pRecord) WriteRecord(f["record"], *set, r.stuIn.pRecord);
  return r.stuIn.pRecord;
}

bool Map(Fields f, RemoteRecordRemoveParam& r) {
  f("channel", r.nChannel);
  f("name", r.szName);
  return WriteCondition(f["condition"], r.emType, r.pCondition);
}

CReqRecordUpdaterInstance::CReqRecordUpdaterInstance(const char* name) {
  std::snprintf(m_stuIn.value, sizeof m_stuIn.value, "%s", name);
}

}  // namespace Quorin
