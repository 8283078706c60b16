#include "config/device/lighting.h"

#include "config/command.h"

namespace Quorin {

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

void Map(Fields f, LightingSchedule& r) { f("TimeSchedule", r.TimeSchedule); }

extern const Rows<Command> LightingCommands = {
    Row<CFG_LIGHTING_INFO>(
        "Lighting",
        {.clears = ParseRules::Nothing, .missing = ParseRules::Fails, .lists = true, .length = ParseRules::AsRoom},
        ArrayUnlessOne(WholeText)),
    TableRow<LightingSchedule>("LightingSchedule", Holds::Many),
};

}  // namespace Quorin
