#include "config/media/lamps.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LightMode& r) { f("Mode", r.Mode, Names("Close,Open,Linkage").from(1).omitOthers()); }

static void Map(Fields f, LightSwitch& r) { f("Enable", r.Enable); }
static void Map(Fields f, LightGlobal& r) { f.list(r.Lights, r.LightNum); }

static void Map(Fields f, StroboscopicLampEntry& r) {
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

extern const Rows<Command> LampCommands = {
    Row<LightMode>("Floodlight", OneOrNone, NullForShort),
    Row<LightMode>("AirFan", OneOrNone, NullForShort),
    Row<LightGlobal>("LightGlobal", OneRecord, NullForShort),
    Row<StroboscopicLampConfig>("StroboscopicLamp", But(OneRecord, &ParseRules::missing, ParseRules::SucceedsUntold),
                                {.clears = false}),
};

}  // namespace Quorin
