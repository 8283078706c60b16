// The serial ports of a device, and the read cycles of subscriptions to them.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/serial.h"

namespace Quorin {

struct CommPortInfo {
  char ProtocolName[32];
  SerialAttributes Attribute;
  int32_t Address;
};
static_assert(sizeof(CommPortInfo) == 40);

struct CommPortTable {
  uint32_t PortNum;
  CommPortInfo Ports[16];
};
static_assert(sizeof(CommPortTable) == 644);

struct CFG_COMM_SUBSCRIBE_INFO {  // "CommSubscribe"
  CountOrNone nReadCycleNum;
  int32_t nReadCycle[16];  // one for each subscription
};
static_assert(sizeof(CFG_COMM_SUBSCRIBE_INFO) == 68);

}  // namespace Quorin
