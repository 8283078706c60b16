// The events and changed properties that things report: a subscription, and a search for earlier ones.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/started_search.h"
#include "zqprotocolstack/things/properties.h"

namespace Quorin {

struct ThingsTopic {
  char DeviceID[64], ProductID[64];
  int32_t Topic;  // 0 all, 1 properties, 2 events
};
void Map(Fields f, ThingsTopic& r);
struct NET_NOTIFY_THINGS {
  int32_t Topics;  // 1 properties, 2 events, 0 any other or missing
  int32_t SID;
  char ProductID[64], DeviceID[128], EventID[64];
  DateTimeEx EventTime;
  NET_THINGS_NOTIFY_PROPERTY_INFO* Data;  // belongs to the request, and is valid until the next notification
  int32_t DataNum;
  uint8_t Reserved[256];
};
bool Map(Fields f, NET_NOTIFY_THINGS& r);

struct NET_IN_THINGS_STARTHISTORYDATA {
  uint32_t dwSize;
  int32_t TopicsNum;
  char Topics[64][288];
};
static_assert(sizeof(NET_IN_THINGS_STARTHISTORYDATA) == 18440);
void Map(Fields f, NET_IN_THINGS_STARTHISTORYDATA& r);
using ThingsHistorySearch = StartedSearch<"Token", "Count">;

struct NET_IN_THINGS_DOHISTORYDATA {
  uint32_t dwSize, Offset, Count;
};
static_assert(sizeof(NET_IN_THINGS_DOHISTORYDATA) == 12);
using ThingsHistoryPage = SearchPage<NET_IN_THINGS_DOHISTORYDATA, "Token", "Offset", "Count">;
struct NET_THINGS_HISTORY_DATA_INFO {
  char EventID[32], DeviceID[32], DevSN[64];
  DateTimeEx EventTime;
  char ProductID[32];
  int32_t Order;
  int32_t DataNum, MaxDataNum;
  NET_THINGS_HISTORY_PROPERTY_INFO* Data;  // the caller's array, with `MaxDataNum` elements
  uint8_t Reserved[512];
};
struct NET_OUT_THINGS_DOHISTORYDATA {
  uint32_t dwSize;
  int32_t DataNum, MaxDataNum;
  NET_THINGS_HISTORY_DATA_INFO* Data;  // the caller's array, with `MaxDataNum` elements
};
static_assert(sizeof(NET_OUT_THINGS_DOHISTORYDATA) == 24);
void Map(Fields f, NET_OUT_THINGS_DOHISTORYDATA& r);

struct CReqThignsAttach : Attach<"Things.attach", "client.notifyThings", NET_NOTIFY_THINGS, ThingsTopic> {};
struct CReqThignsDetach : Detach<"Things.detach"> {};

struct CReqThingsHistoryDataStart
    : Request<"Things.startHistoryData", NET_IN_THINGS_STARTHISTORYDATA, ThingsHistorySearch> {};
struct CReqThingsHistoryDataDoFind : Request<"Things.doHistoryData", ThingsHistoryPage, NET_OUT_THINGS_DOHISTORYDATA> {
};
struct CReqThingsHistoryDataStop : Order<"Things.stopHistoryData", One<"Token", uint32_t>> {};

}  // namespace Quorin
