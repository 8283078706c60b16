// Records for flow statistics: how often something passed from left to right or from right to left, per month, day or
// hour. The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct FlowStatQueryInput {
  uint32_t dwSize;
  int32_t ChannelsNum;
  int32_t Channels[512];
  DateTime StartTime, EndTime;
  int32_t Channel;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  int32_t TimeKey;    // 1 month, 2 day, 3 hour
};
void Map(Fields f, FlowStatQueryInput& r);

struct FlowStatToken {
  uint32_t dwSize;
  uint32_t Token;
};
void Map(Fields f, FlowStatToken& r);

struct FlowStatInfoList {
  uint32_t dwSize;
  int32_t count;
  struct Item {
    DateTimeEx StartTime, EndTime;
    int32_t LeftToRightTotal, RightToLeftTotal;
    uint8_t Reserved[512];
  } info[32];
};
static_assert(sizeof(FlowStatInfoList::Item) == 592);
void Map(Fields f, FlowStatInfoList& r);

}  // namespace Quorin
