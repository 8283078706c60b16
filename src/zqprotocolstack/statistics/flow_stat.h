// Requests about the flow statistics of a channel: whether the device supports them, and clearing those in the picture.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_FLOWSTAT_GET_CAPS {
  uint32_t dwSize;
  int32_t channel;
  int32_t type;  // 1 smart parking
};
static_assert(sizeof(NET_IN_FLOWSTAT_GET_CAPS) == 12);
void Map(Fields f, NET_IN_FLOWSTAT_GET_CAPS& r);

struct NET_FLOWSTAT_INTELLI_PARKING_CAPS {
  uint32_t Support;
};
struct NET_OUT_FLOWSTAT_GET_CAPS {
  uint32_t dwSize;
  NET_FLOWSTAT_INTELLI_PARKING_CAPS* Caps;  // the caller's record, or null; only filled for type 1
};
static_assert(sizeof(NET_OUT_FLOWSTAT_GET_CAPS) == 16);
void Map(Fields f, NET_OUT_FLOWSTAT_GET_CAPS& r);

struct NET_IN_FLOWSTAT_CLEAR_OSD {
  uint32_t dwSize;
  int32_t Channel;
  int32_t type;  // 1 smart parking
};
static_assert(sizeof(NET_IN_FLOWSTAT_CLEAR_OSD) == 12);
void Map(Fields f, NET_IN_FLOWSTAT_CLEAR_OSD& r);

struct CReqFlowStatGetCaps : Request<"FlowStat.getCaps", NET_IN_FLOWSTAT_GET_CAPS, NET_OUT_FLOWSTAT_GET_CAPS> {
  bool ParseResult(const Json::Value& root) override;
};
struct CReqFlowStatClearOSD : Request<"FlowStat.clearOSD", NET_IN_FLOWSTAT_CLEAR_OSD> {};

}  // namespace Quorin
