// Searches a record set on a device. CReqFindDBRecord sends the search condition, CReqFindDBRecordCounts reads how many
// records were found, CReqFindNextDBRecord and CReqFindSeekNextDBRecord read the records page by page, and
// CReqFindRecordStop ends the search. All of them need the number of the device's finder object in their RequestInfo.
// The library has no request that creates this object: applications define their own with Instance (request.h).
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordSet;

struct RecordFindParam {
  uint32_t dwSize;
  int32_t emType;          // number of the record set, as in the comment at the set's record struct
  const void* pCondition;  // the set's search condition; must stay valid until Serialize returns
};
bool Map(Fields f, RecordFindParam& r);

struct CReqFindDBRecord : Request<"RecordFinder.startFind", RecordFindParam> {};
struct CReqFindDBRecordCounts : Request<"RecordFinder.getQuerySize", NoRecord, One<"count">> {};
struct CReqFindRecordStop : Request<"RecordFinder.stopFind"> {};

struct RecordPageOut {
  uint32_t dwSize;
  void* pRecords;  // the caller's array, with `nCapacity` elements; the caller sets the dwSize of each
  int32_t nCapacity;
  int32_t nReturned;
};

struct NextRecords {
  // How many records to read. With more than 1400 access cards, or 10000 other records, the reply may need more than
  // 256 MB of memory, and then the request fails.
  int32_t count;
  int32_t emType;
  static constexpr bool isByPlace = false;
};
void Map(Fields f, NextRecords& r);

struct RecordsFromPlace {
  // How many records to read. With more than 1400 access cards, or 10000 other records, the reply may need more than
  // 256 MB of memory, and then the request fails.
  uint32_t count;
  uint32_t offset;
  int32_t emType;
  static constexpr bool isByPlace = true;
};
void Map(Fields f, RecordsFromPlace& r);

class FoundRecords {
 public:
  // Moves the records that were read to the caller's array. Records that don't fit may be lost.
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
