// Searches a set of records on the device: a start tells what to look for, the next requests bring what it found page
// by page. All of them name the device's object for the search in their RequestInfo.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordSet;

struct RecordFindParam {
  uint32_t dwSize;
  int32_t emType;          // of the set
  const void* pCondition;  // of the set's kind; the caller's until the request was sent
};
bool Map(Fields f, RecordFindParam& r);

struct CReqFindDBRecord : Request<"RecordFinder.startFind", RecordFindParam> {};
struct CReqFindDBRecordCounts : Request<"RecordFinder.getQuerySize", NoRecord, One<"count">> {};
struct CReqFindRecordStop : Request<"RecordFinder.stopFind"> {};

struct RecordPageOut {
  uint32_t dwSize;
  void* pRecords;  // the caller's array; the first record's size word is the length of each
  int32_t nCapacity;
  int32_t nReturned;
};

struct NextRecords {
  int32_t count;  // up to 1,400 access cards fit a reply, and all that one can hold of the others
  int32_t emType;
  static constexpr bool isByPlace = false;
};
void Map(Fields f, NextRecords& r);

struct RecordsFromPlace {
  uint32_t count, offset;  // as above
  int32_t emType;
  static constexpr bool isByPlace = true;
};
void Map(Fields f, RecordsFromPlace& r);

class FoundRecords {
 public:
  // Hands over the records of the last page. Those that the array has no room for are gone.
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
