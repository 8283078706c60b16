// Vehicles that a camera finds on the list of those let in or of those looked for.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_TRUST_CAR_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t Source;
  char Name[128];
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficListRecord CarInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t FrameSequence;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUST_CAR_INFO) == 6648);

struct DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Vehicle;
  TrafficListRecord CarInfo;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO) == 5776);

}  // namespace Quorin
