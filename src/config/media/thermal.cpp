#include "config/media/thermal.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_THERM_DENOISE_ENTRY_INFO& r) {
  if (f.reading()) r = {};
  f("Enable", r.bEnable);
  f("DenoiseValue", r.nDenoiseValue);
}
static void Map(Fields f, CFG_THERM_DENOISE_INFO& r) { Map(f, r.stuDenoise); }

// The entries of one channel, or a list of them for each channel.
static uint32_t MapDenoise(Fields f, const Records& records) {
  if (f.writing()) return records.count() == 1 ? records.map(0, f) : records.list(f);
  uint32_t channels = 0;
  for (uint32_t i = 0; i < f.size(); ++i) {
    const Fields element = f[int(i)];
    if (element.isNull()) continue;
    if (element.isArray()) {
      if (f.size() > records.count()) return Refused;
      records.map(i, element);
      channels = i + 1;
    } else if (element.isObject()) {
      if (i < 3) Map(element, records.at<CFG_THERM_DENOISE_INFO>(0).stuDenoise[i]);
      channels = std::max(channels, 1u);
    }
  }
  return channels;
}

extern const Rows<Command> ThermalCommands = {
    Row<CFG_THERM_DENOISE_INFO>("ThermDenoise",
                                {.clears = ParseRules::Nothing, .missing = ParseRules::Fails, .objects = false},
                                WholeText, MapDenoise),
};

}  // namespace Quorin
