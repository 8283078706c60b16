#include "config/media/lamps.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LightMode& r) { f("Mode", r.Mode, Names("Close,Open,Linkage").from(1).omitOthers()); }

static void Map(Fields f, LightSwitch& r) { f("Enable", r.Enable); }
static void Map(Fields f, LightGlobal& r) { f.list(r.Lights, r.LightNum); }

static void Map(Fields f, StroboscopicLampEntry& r) {
  if (f.reading()) r = {};
  f("Mode", r.Mode);
  f("Value", r.Value);
  f("Pole", r.Pole);
  f("PreValue", r.PreValue);
  f("DutyCycle", r.DutyCycle);
  f("FrequencyMultiple", r.FrequencyMultiple);
  f("StroboscopicMode", r.StroboscopicMode);
  f("PreTime", r.PreTime);
  f("PulseWidth", r.PulseWidth);
  f("DelayTime", r.DelayTime);
  f("Frequency", r.Frequency);
  f("Port", r.Port, r.PortNum);
}
static void Map(Fields f, StroboscopicLampConfig& r) { f.list(r.Entries, r.EntryNum); }

constexpr ParseRules Modes = But(OneCleared, &ParseRules::clears, ParseRules::Record);

extern const Rows<Command> LampCommands = {
    Row<LightMode>("Floodlight", Modes, NullForShort),
    Row<LightMode>("AirFan", Modes, NullForShort),
    Row<LightGlobal>("LightGlobal", OneKept, NullForShort),
    Row<StroboscopicLampConfig>("StroboscopicLamp", But(OneKept, &ParseRules::missing, ParseRules::SucceedsUntold),
                                {.clears = false}),
};

}  // namespace Quorin
