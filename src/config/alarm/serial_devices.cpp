#include "config/alarm/serial_devices.h"

#include "config/command.h"

namespace Quorin {

// An attribute that the tables don't know is not written, and leaves its index as it is.
template <size_t N> static void MapNumber(Fields list, int at, uint8_t& index, const int32_t (&numbers)[N]) {
  if (list.writing()) return index < N ? list[at].store(numbers[index]) : void();
  for (size_t i = 0; i < N; ++i)
    if (numbers[i] == list[at].asInt()) index = uint8_t(i);
}
static void MapText(Fields list, int at, uint8_t& index, Names texts, uint8_t last) {
  if (list.writing() && index > last) return;
  int32_t code = index;
  list[at].name(code, texts.keepUnknown());
  if (list.reading()) index = uint8_t(code);
}

static void MapAttributes(Fields list, AlarmSerialDevice& r) {
  const bool any = r.BaudRateIndex || r.DataBitsIndex || r.ParityIndex || r.StopBitsIndex;
  if (list.writing() && !any) return;  // they were not sent
  MapNumber(list, 0, r.BaudRateIndex, {300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200});
  MapNumber(list, 1, r.DataBitsIndex, {5, 6, 7, 8});
  MapText(list, 2, r.ParityIndex, "None,Odd,Even,Mark,Space", 4);
  MapText(list, 3, r.StopBitsIndex, "1,1.5,2", 2);
}

static void Map(Fields f, AlarmSerialDevice& r) {
  f("Enable", r.Enable);
  f("ProtocolName", r.ProtocolName);
  f("Port", r.Port);
  f("Address", r.Address);
  MapAttributes(f["Attribute"], r);
}

struct ExAlarmBoxDevice : AlarmSerialDevice {};
static void Map(Fields f, ExAlarmBoxDevice& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("ProtocolName", r.ProtocolName);
  f.ifPresent("Port", r.Port);
  f.ifPresent("Address", r.Address);
  MapAttributes(f["Attribute"], r);
}

constexpr ParseRules Buses = Keeping({.missing = ParseRules::SucceedsUntold, .other = ParseRules::SucceedsUntold});

static void Map(Fields f, CFG_NET_COLLECTION_INFO& r) {
  f("IP", r.szIP);
  f("Port", r.nPort);
}

static void Map(Fields f, CFG_ALARM_SLOT_BOND_INFO& r) {
  f.orNull("Type", r.emType, AnyCase(Names("Comm,NetCollection").from(1).omitOthers()));
  f("Channel", r.nChannel);
}

extern const Rows<Command> SerialDeviceCommands = {
    Row<AlarmSerialDevice>("AlarmKeyboard", Buses, ArrayUnlessExact(WholeText)),
    Row<ExAlarmBoxDevice>("ExAlarmBox", Buses, Array(WholeText)),
    Row<CFG_ALARM_SLOT_BOND_INFO>("AlarmSlotBond", {.missing = ParseRules::FailsWithLength},
                                  {.root = PackRules::ArrayUnlessExact}),
    Row<CFG_NET_COLLECTION_INFO>("NetCollection", {.missing = ParseRules::FailsWithLength},
                                 {.root = PackRules::ArrayUnlessExact}),
};

}  // namespace Quorin
