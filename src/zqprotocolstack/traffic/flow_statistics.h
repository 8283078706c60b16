// The traffic that a device counts on its lanes: notifications, the results of searches, and which statistics the
// device supports.
#pragma once
#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/records/traffic_flow.h"

namespace Quorin {

struct NET_TRAFFIC_FLUX_STAT_INFO {
  uint8_t Reserved1[176];
  int32_t LaneNum;
  TrafficFlowInfo Lanes[8];
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_TRAFFIC_FLUX_STAT_INFO) == 14584);
void Map(Fields f, NET_TRAFFIC_FLUX_STAT_INFO& r);

struct NET_TRAFFIC_FLOW_STAT_CAPS {  // the library has no request class for this record
  uint32_t dwSize;
  uint32_t SupportRealFlowStatCaps, SupportPeriodFlowStatCaps, SupportInstantFlowStatCaps;
};
static_assert(sizeof(NET_TRAFFIC_FLOW_STAT_CAPS) == 16);
void Map(Fields f, NET_TRAFFIC_FLOW_STAT_CAPS& r);

// Reads the replies and notifications of a device's traffic statistics. It can't send requests: Serialize returns null.
// Before Deserialize, the caller must set m_nSubType to the enumerator for the request to which the text belongs.
class CReqTrafficFluxStat : public CRequest {
 public:
  enum : uint32_t { Subscription = 0xc0002, FindStart = 0xc0004, FindStep = 0xc0006, ResultOnly = 0xc0009 };

  char* Serialize(int* length) override;
  // Returns 1, or 0 if `text` isn't valid JSON or m_nSubType is none of the enumerators.
  int Deserialize(const char* text, int length) override;

  uint32_t m_nToken = 0, m_nTotalCount = 0;       // the token of a search, and its number of results
  List<"info", TrafficFlowInfo> m_stuFound = {};  // the results of the last FindStep; valid until the next one

 private:
  void ReadFound(const Json::Value& params);

  Arena m_arena;
};

}  // namespace Quorin
