#include "config/device/enclosures.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, StandingTimeInfo& r) {
  f("Enable", r.Enable);
  f("Upperlimit", r.Upperlimit);
  f("Interval", r.Interval);
}

static void Map(Fields f, EnclosureSchedule& r) {
  f("EnclosureID", r.EnclosureID);
  MapSections(f["TimeSchedule"], r.TimeSchedule[0], 8, 6);
}

// Devices may send a single enclosure as an object instead of an array.
static void Map(Fields f, EnclosureTimeScheduleInfo& r) {
  if (f.writing() && !r.EnclosureNum) return;
  const Fields enclosures = f["Enclosure"];
  f("Enclosure", r.Enclosures, r.EnclosureNum);
  if (f.reading() && !enclosures.isArray() && enclosures.isObject()) {
    Map(enclosures, r.Enclosures[0]);
    r.EnclosureNum = 1;
  }
  f("Version", r.Version);
}

extern const Rows<Command> EnclosureCommands = {
    Row<StandingTimeInfo>("StandingTime", {.ifMissing = ParseRules::Fails}, ArrayUnlessExact(WholeText)),
    Row<EnclosureTimeScheduleInfo>("EnclosureTimeSchedule", {.ifMissing = ParseRules::Fails},
                                   ArrayUnlessExact(WholeText)),
};

}  // namespace Quorin
