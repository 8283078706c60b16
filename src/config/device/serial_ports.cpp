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

static void Map(Fields f, InfraredKeyInfo& r) {
  f("Name", r.Name);
  f("Text", r.Text);
}
static void Map(Fields f, InfraredBoardTemplateInfo& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Category", r.Category, "DVR,TV");
  f("Keys", r.Keys, r.KeyNum);
}
static void Map(Fields f, InfraredBoardTemplateTable& r) { f.list(r.Templates, r.TemplateNum); }

static void Map(Fields f, InfraredBoardInfo& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Category", r.Category, "DVR,TV");
  if (f.reading()) f("CommPort", r.CommPort);
  else f["CommPort"].store(int32_t(r.CommPort));
  f("TemplateID", r.TemplateID);
}
static void Map(Fields f, InfraredBoardTable& r) { f.list(r.Boards, r.BoardNum); }

static void Map(Fields f, CanFilterInfo& r) {
  f("ResponseTimeout", r.ResponseTimeout);
  f("RequestTimeout", r.RequestTimeout);
  const Fields filter = f["Filter"];
  int32_t count = r.MaxPIDNum;
  filter.kept("PID", r.PIDs, r.MaxPIDNum, count);
  if (f.reading()) r.RetPIDNum = filter["PID"].isArray() ? int32_t(filter["PID"].size()) : 0;
  filter.orNull("Policy", r.Policy, Names("None,White,Black").from(1).omitOthers());
}
static bool Map(Fields f, CanFilterTable& r) {
  f.keep(r.MaxFilterNum);
  for (const CanFilterInfo& filter : r.Filters) f.keep(filter.MaxPIDNum, filter.PIDs);
  if (f.reading()) r.RetFilterNum = int32_t(f.size());
  const int32_t n = std::min({f.reading() ? r.RetFilterNum : r.MaxFilterNum, r.MaxFilterNum, 16});
  for (int32_t i = 0; i < n; ++i) {
    if (!r.Filters[i].PIDs) return false;
    Map(f[i], r.Filters[i]);
  }
  return true;
}

static uint32_t MapFilters(Fields f, const Records& records) {
  if (records.map(0, f)) return 1;
  return f.reading() ? RefusedWithLength : Refused;
}

extern const Rows<Command> SerialPortCommands = {
    Row<CommPortTable>("Comm", {.missing = ParseRules::ReadsEmpty, .arrays = false, .lists = true}, NullForShort),
    Row<InfraredBoardTemplateTable>("InfraredBoardTemplate", OneOrNone, NullForEmpty),
    Row<InfraredBoardTable>("InfraredBoard", OneOrNone, NullForEmpty),
    Row<CanFilterTable>("CANFilter", Lending({.arrays = false, .lists = true}), WholeText, MapFilters),
};

}  // namespace Quorin
