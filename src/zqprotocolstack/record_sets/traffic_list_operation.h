// Adds, changes or removes one vehicle of a device's lists.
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
  int32_t emListType;  // of TrafficList
  void* pOperateInfo;  // one of the two above
};
struct TrafficListInsertResult {
  uint32_t dwSize;
  int32_t nRecordNo;
};

class CReqIntelliOperateList : public CRequest {  // m_pRecord is a TrafficListOperateParam
 public:
  enum : uint32_t { Insert = 0x10003, Update = 0x10005, Remove = 0x10007 };

  char* Serialize(int* length) override;  // for the caller to delete[]
  // 1 for success, 0 for a text that it can't read or without a place for the new record's number, or an error code.
  int Deserialize(const char* text, int length) override;

  TrafficListInsertResult* m_pInserted = nullptr;
};

}  // namespace Quorin
