// Searches a record set on a device. The first request sends the search condition, the next ones read how many records
// were found, and the records page by page. All of them need the device's object for the search in their RequestInfo.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordSet;

struct RecordFindParam {
  uint32_t dwSize;
  int32_t emType;          // number of the record set (record_sets.h)
  const void* pCondition;  // the set's search condition; must stay valid until Serialize returns
};
bool Map(Fields f, RecordFindParam& r);

struct CReqFindDBRecord : Request<"RecordFinder.startFind", RecordFindParam> {};
struct CReqFindDBRecordCounts : Request<"RecordFinder.getQuerySize", NoRecord, One<"count">> {};
struct CReqFindRecordStop : Request<"RecordFinder.stopFind"> {};

struct RecordPageOut {
  uint32_t dwSize;
  void* pRecords;  // the caller's array; dwSize of the first record is the size of each
  int32_t nCapacity;
  int32_t nReturned;
};

struct NextRecords {
  int32_t count;  // how many records to read: at most 1400 access cards, or 10000 other records
  int32_t emType;
  static constexpr bool isByPlace = false;
};
void Map(Fields f, NextRecords& r);

struct RecordsFromPlace {
  uint32_t count;  // how many records to read: at most 1400 access cards, or 10000 other records
  uint32_t offset;
  int32_t emType;
  static constexpr bool isByPlace = true;
};
void Map(Fields f, RecordsFromPlace& r);

class FoundRecords {
 public:
  // Moves the records of the last non-empty page to the caller's array. Records that don't fit are lost. But if
  // out->pRecords is null or out->nCapacity is below 1, all records stay for the next call.
  void GetRecords(RecordPageOut* out);

 protected:
  bool ReadPage(const Json::Value& root, int32_t type, bool isByPlace);

 private:
  const RecordSet* m_pSet = nullptr;
  char* m_pRecords = nullptr;
  uint32_t m_nRecords = 0;
  Arena m_memory;
};
template <Key method, class In> class RecordPage : public Request<method, In>, public FoundRecords {
 protected:
  bool ParseResult(const Json::Value& root) override { return ReadPage(root, this->m_stuIn.emType, In::isByPlace); }
};

struct CReqFindNextDBRecord : RecordPage<"RecordFinder.doFind", NextRecords> {};
struct CReqFindSeekNextDBRecord : RecordPage<"RecordFinder.doSeekFind", RecordsFromPlace> {};

}  // namespace Quorin
