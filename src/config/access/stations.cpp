#include "config/access/stations.h"

#include <algorithm>

#include "Mapping/short_and_long.h"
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
  MapShortAndLongFlagged(f, "Username", r.ShortUsername, r.Username, r.HasLongNames);
  MapShortAndLongFlagged(f, "Password", r.ShortPassword, r.Password, r.HasLongNames);
}

static void Map(Fields f, VTOInfo& r) {
  if (f.reading()) r.EntryNum = f.isObject() ? std::min(f.size(), 128u) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.EntryNum), 128u); ++i) {
    VTOInfoEntry& entry = r.Entries[i];
    const bool isMissing = f.reading() ? !f.has(f.keyAt(int(i))) : !entry.Name[0];
    if (isMissing) continue;
    Map(f.memberAt(int(i), entry.Name), entry);
  }
}

extern const Rows<Command> StationCommands = {
    Row<VTOInfo>("VTOInfo", OneOrEmpty, NullForShort),
};

}  // namespace Quorin
