// Makes a device take snapshots as if an event had happened.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_MANUAL_SNAP_BY_EVENT {
  uint32_t dwSize, Channel, PresetID;
  int32_t EventCode;  // 0 "ShopSignAbnormal", 1 "ChangeDetection"
  uint32_t Times;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_IN_MANUAL_SNAP_BY_EVENT) == 144);
void Map(Fields f, NET_IN_MANUAL_SNAP_BY_EVENT& r);

struct CReqManualSnapByEvent : Request<"IntelliSnapshot.manualSnapByEvent", NET_IN_MANUAL_SNAP_BY_EVENT> {};

}  // namespace Quorin
