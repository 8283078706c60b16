#include "config/access/stations.h"

#include <algorithm>

#include "Mapping/both.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VTOInfoEntry& r) {
  f("Enable", r.Enable);
  f("Address", r.Address);
  f("Port", r.Port);
  f("Type", r.Type, ",Vto,Wall");
  f("MiddleNumber", r.MiddleNumber);
  f("MachineAddress", r.MachineAddress);
  f("RingFile", r.RingFile);
  f("RingVolume", r.RingVolume);
  MapEither(f, "Username", r.ShortUsername, r.Username, r.HasLongNames);
  MapEither(f, "Password", r.ShortPassword, r.Password, r.HasLongNames);
}

static void Map(Fields f, VTOInfo& r) {
  if (f.reading()) r.EntryNum = f.isObject() ? std::min(f.size(), 128u) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.EntryNum), 128u); ++i) {
    VTOInfoEntry& entry = r.Entries[i];
    if (f.reading() ? !f.has(f.nameAt(int(i))) : !entry.Name[0]) continue;
    Map(f.named(int(i), entry.Name), entry);
  }
}

extern const Rows<Command> StationCommands = {
    Row<VTOInfo>("VTOInfo", OneOrNone, NullForShort),
};

}  // namespace Quorin
