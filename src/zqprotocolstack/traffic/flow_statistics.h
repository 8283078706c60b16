// What a device counts on its lanes, as it happens and as it was stored.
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

struct NET_TRAFFIC_FLOW_STAT_CAPS {
  uint32_t dwSize;
  uint32_t SupportRealFlowStatCaps, SupportPeriodFlowStatCaps, SupportInstantFlowStatCaps;
};
static_assert(sizeof(NET_TRAFFIC_FLOW_STAT_CAPS) == 16);
void Map(Fields f, NET_TRAFFIC_FLOW_STAT_CAPS& r);

// Reads the service's replies and notifications; others send the requests.
class CReqTrafficFluxStat : public CRequest {
 public:
  enum : uint32_t { Subscription = 0xc0002, FindStart = 0xc0004, FindStep = 0xc0006, ResultOnly = 0xc0009 };

  char* Serialize(int* length) override;
  int Deserialize(const char* text, int length) override;  // 1, or 0 for a text that it can't read

  uint32_t m_nToken = 0, m_nTotalCount = 0;       // of the last search
  List<"info", TrafficFlowInfo> m_stuFound = {};  // valid until the next step

 private:
  void ReadFound(const Json::Value& params);

  Arena m_arena;
};

}  // namespace Quorin
