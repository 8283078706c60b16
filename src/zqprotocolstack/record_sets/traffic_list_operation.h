// Adds, changes or removes one vehicle in a device's list of allowed vehicles, or in its list of blocked vehicles.
#pragma once
#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {

struct TrafficListRecordParam {
  uint32_t dwSize;
  TrafficListRecord* pRecordInfo;
};
struct TrafficListRemoveParam {
  uint32_t dwSize;
  int32_t nRecordNo;
};
struct TrafficListOperateParam {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t emListType;  // a value of TrafficList
  void* pOperateInfo;  // a TrafficListRecordParam, but for Remove a TrafficListRemoveParam
};
struct TrafficListInsertResult {
  uint32_t dwSize;
  int32_t nRecordNo;
};

// The caller sets m_pRecord to a TrafficListOperateParam, and m_nSubType to the operation.
class CReqIntelliOperateList : public CRequest {
 public:
  enum : uint32_t { Insert = 0x10003, Update = 0x10005, Remove = 0x10007 };  // values of m_nSubType

  char* Serialize(int* length) override;  // the caller must delete[] the string
  // Returns 1 on success, an error code if the device refuses, or 0 if the text isn't valid JSON.
  int Deserialize(const char* text, int length) override;

  // The caller's record, which receives the number of the new vehicle. The caller must set this pointer for Insert.
  TrafficListInsertResult* m_pInserted = nullptr;
};

}  // namespace Quorin
