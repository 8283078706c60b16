#include "config/alarm/serial_devices.h"

#include <cstring>

#include "Utils/text.h"
#include "config/command.h"

namespace Quorin {

// The record has an index into a table of numbers. Reading a number that isn't in the table leaves the index unchanged,
// and writing skips an index beyond the end of the table.
template <size_t N> static void MapNumber(Fields list, int at, uint8_t& index, const int32_t (&numbers)[N]) {
  if (list.writing()) {
    if (index < N) list[at].store(numbers[index]);
    return;
  }
  for (size_t i = 0; i < N; ++i)
    if (numbers[i] == list[at].asInt()) index = uint8_t(i);
}
// Like MapNumber, for a table of strings. `last` is its last index.
static void MapText(Fields list, int at, uint8_t& index, Names texts, uint8_t last) {
  if (list.writing() && index > last) return;
  int32_t code = index;
  list[at].name(code, texts.ignoreUnknown());
  if (list.reading()) index = uint8_t(code);
}

static void MapAttributes(Fields list, AlarmSerialDevice& r) {
  const bool any = r.BaudRateIndex || r.DataBitsIndex || r.ParityIndex || r.StopBitsIndex;
  if (list.writing() && !any) return;  // indexes that are all 0 count as missing attributes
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

constexpr ParseRules BusRules = {.clears = ParseRules::Nothing,
                                 .ifMissing = ParseRules::SucceedsWithoutLength,
                                 .ifOtherType = ParseRules::SucceedsWithoutLength};

static void Map(Fields f, CFG_NET_COLLECTION_INFO& r) {
  f("IP", r.szIP);
  f("Port", r.nPort);
}

static void Map(Fields f, CFG_ALARM_SLOT_BOND_INFO& r) {
  f.orNull("Type", r.emType, AnyCase("Comm,NetCollection").from(1).omitUnnamed());
  f("Channel", r.nChannel);
}

static void Map(Fields f, KbuserPasswordEntry& r) {
  f("UserCode", r.UserCode);
  const bool isCut = f.reading() ? std::strlen(f["Password"].asText()) >= sizeof r.Password
                                 : r.CutPassword[0] && !std::memcmp(r.CutPassword, r.Password, sizeof r.Password);
  if (f.reading() || !isCut) f("Password", r.Password);
  if (f.reading()) CopyText(isCut ? r.Password : "", r.CutPassword);
}

static void Map(Fields f, KbuserPasswordConfig& r) { f.strict("Servers", r.Servers, r.ServerCount); }

extern const Rows<Command> SerialDeviceCommands = {
    Row<AlarmSerialDevice>("AlarmKeyboard", BusRules, ArrayUnlessExact(WholeText)),
    Row<ExAlarmBoxDevice>("ExAlarmBox", BusRules, Array(WholeText)),
    Row<CFG_ALARM_SLOT_BOND_INFO>("AlarmSlotBond", {.ifMissing = ParseRules::FailsWithLength0},
                                  {.root = PackRules::ArrayUnlessExact}),
    Row<CFG_NET_COLLECTION_INFO>("NetCollection", {.ifMissing = ParseRules::FailsWithLength0},
                                 {.root = PackRules::ArrayUnlessExact}),
    Row<KbuserPasswordConfig>("KbuserPassword", OneRecord, {}),
};

}  // namespace Quorin
