#include "config/device/switches.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, EnableConfig& r) { f("Enable", r.Enable); }

static void Map(Fields f, KeyValidInfo& r) {
  f("Key", r.Key);
  f("KeyValid", r.KeyValid);
}

extern const Rows<Command> SwitchCommands = {
    TableRow<EnableConfig>("CabinLedTimeSchedule"),
    TableRow<EnableConfig>("G3G4AutoChange"),
    TableRow<EnableConfig>("PwdReset"),
    TableRow<KeyValidInfo>("DropBoxToken", Holds::Many),
};

}  // namespace Quorin
