#include "config/media/lamps.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LightMode& r) { f("Mode", r.Mode, Names("Close,Open,Linkage").from(1).omitUnnamed()); }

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

static void Map(Fields f, CFG_LIGHT_INFO& r) {
  f.strict("Enable", r.bEnable);
  f.strict("Light", r.nLight);
  f.strict("Angle", r.nAngle);
}

static void Map(Fields f, CFG_LIGHTING_DETAIL_INFO& r) {
  f.strict("Correction", r.nCorrection);
  f.strict("Sensitive", r.nSensitive);
  if (f.writing() || f["Mode"].isString())
    f("Mode", r.emMode, ",Manual,ZoomPrio,Timing,Auto,Off,SmartLight,ExclusiveManual,ForceOn");
  if (f.writing() || f["NearLight"].size()) f("NearLight", r.stuNearLights, r.nNearLightCount);
  if (f.writing() || f["FarLight"].size()) f("FarLight", r.stuFarLights, r.nFarLightCount);
}

static bool Map(Fields f, CFG_LIGHTING_INFO& r) {
  if (f.reading() && !f.size()) return false;
  f.list(r.stuLightings, r.nLightingCount);
  return true;
}

static void Map(Fields f, LightingSchedule& r) { f("TimeSchedule", r.TimeSchedule); }

extern const Rows<Command> LampCommands = {
    Row<LightMode>("Floodlight", OneOrEmpty, NullForShort),
    Row<LightMode>("AirFan", OneOrEmpty, NullForShort),
    Row<LightGlobal>("LightGlobal", OneRecord, NullForShort),
    Row<StroboscopicLampConfig>("StroboscopicLamp",
                                {.ifMissing = ParseRules::SucceedsWithoutLength,
                                 .ifOtherType = ParseRules::ReadsAnyway,
                                 .mayBeArray = false,
                                 .recordIsArray = true,
                                 .failsForAllChannels = true},
                                {.clearsBuffer = false}),
    Row<CFG_LIGHTING_INFO>("Lighting",
                           {.clears = ParseRules::Nothing,
                            .ifMissing = ParseRules::Fails,
                            .recordIsArray = true,
                            .length = ParseRules::BytesThatFit},
                           ArrayUnlessOne(WholeText)),
    TableRow<LightingSchedule>("LightingSchedule", Holds::Many),
};

}  // namespace Quorin
