#include "config/device/serial_ports.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CommPortInfo& r) {
  f("ProtocolName", r.ProtocolName);
  f("Address", r.Address);
  MapSerialAttributes(f["Attribute"], r.Attribute);
}
static void Map(Fields f, CommPortTable& r) { f.list(r.Ports, r.PortNum); }

static void Map(Fields f, CFG_COMM_SUBSCRIBE_INFO& r) {
  if (f.reading()) r.nReadCycleNum = f.isArray() ? std::min(f.size(), 16u) : 0;
  for (uint32_t i = 0; i < r.nReadCycleNum && i < 16; ++i) f[int(i)]("ReadCycle", r.nReadCycle[i]);
}

extern const Rows<Command> SerialPortCommands = {
    Row<CommPortTable>("Comm", {.ifMissing = ParseRules::ReadsAnyway, .mayBeArray = false, .recordIsArray = true},
                       NullForShort),
    Row<CFG_COMM_SUBSCRIBE_INFO>("CommSubscribe", OneRecord.asArray(), WholeText),
};

}  // namespace Quorin
