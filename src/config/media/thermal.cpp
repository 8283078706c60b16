#include "config/media/thermal.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_THERM_DENOISE_ENTRY_INFO& r) {
  if (f.reading()) r = {};
  f("Enable", r.bEnable);
  f("DenoiseValue", r.nDenoiseValue);
}
static void Map(Fields f, CFG_THERM_DENOISE_INFO& r) { Map(f, r.stuDenoise); }

extern const Rows<Command> ThermalCommands = {
    Row<CFG_THERM_DENOISE_INFO>(
        "ThermDenoise", {.clears = ParseRules::Nothing, .missing = ParseRules::Fails, .lists = true, .allOrNone = true},
        {.root = PackRules::ArrayUnlessOne, .cutsNewline = false}),
};

}  // namespace Quorin
