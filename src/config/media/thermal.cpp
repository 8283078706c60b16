/*
 * Maps the settings tables of thermal cameras to and from records of fixed size. The rows at the
 * end tie a table name to a record type, and mapping starts at the Map for that type, which hands
 * nested objects and arrays to the overloads for their parts. One Map serves both reading and
 * writing, so a key is paired with its member in a single place. The overloads for OptimizedRegion
 * and ThermographyImage aren't static because the preset records of thermography.cpp use them too.
 */
#include "config/media/thermal.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_THERM_DENOISE_ENTRY_INFO& r) {
  f("Enable", r.bEnable);
  f("DenoiseValue", r.nDenoiseValue);
}
// The entries are the elements of f itself, not of a named member, which is why the row for this
// record sets recordIsArray.
static void Map(Fields f, CFG_THERM_DENOISE_INFO& r) { Map(f, r.stuDenoise); }

void Map(Fields f, OptimizedRegion& r) {
  f("Enable", r.Enable);
  f("Type", r.Type, OptimizedRegionTypeNames);
  f("Regions", r.Regions, r.RegionNum);
}

// A template, because ThermographyImage and the unnamed struct HighTempGain share these three
// members but no type.
template <class Gain> static void MapGain(Fields f, Gain& r) {
  f("Agc", r.Agc);
  f("AgcMaxGain", r.AgcMaxGain);
  f("AgcPlateau", r.AgcPlateau);
}

void Map(Fields f, ThermographyImage& r) {
  f("EZoom", r.EZoom);
  f("ThermographyGamma", r.ThermographyGamma);
  f("Colorization", r.Colorization, ThermographyColorizationNames);
  f("SmartOptimizer", r.SmartOptimizer);
  f("OptimizedRegion", r.OptimizedRegion);
  MapGain(f, r);
}

static void Map(Fields f, ThermographyOption& r) {
  // The cast selects the overload for the base. Without it the call would choose this same
  // function again and never end. The members of the image stand in the same object as "Mode", not
  // in a nested one.
  Map(f, static_cast<ThermographyImage&>(r));
  // The list starts with an empty name, so the codes of real names begin at 1: "Auto" is 3.
  f("Mode", r.Mode, ",HighTemperature,LowTemperature,Auto");
  const Fields change = f["Auto"];
  change("LowToHigh", r.Auto.LowToHigh);
  change("LHROI", r.Auto.LHROI);
  change("HighToLow", r.Auto.HighToLow);
  change("HLROI", r.Auto.HLROI);
  MapGain(f["HighTempGainMode"], r.HighTempGain);
  f("BaseBrightness", r.BaseBrightness);
  f("StretchIntensity", r.StretchIntensity);
  f.all("ContrastRect", r.ContrastRect);
}
static void Map(Fields f, ThermographyOptionsConfig& r) { f.list(r.Options, r.OptionNum); }

static void Map(Fields f, FlatFieldCorrectionConfig& r) {
  f("Mode", r.Mode, ",Auto,Manual");
  f("Period", r.Period);
}

static void Map(Fields f, ThermographyFusionConfig& r) {
  f("Mode", r.Mode);
  f("Rate", r.Rate);
}

static void Map(Fields f, LCEStateConfig& r) {
  f("LCEValue", r.LCEValue);
  f("HistGramValue", r.HistGramValue);
}

static void Map(Fields f, FireWarningExtConfig& r) {
  f("VisualOverviewEnable", r.VisualOverviewEnable);
  f("VisualDetailEnable", r.VisualDetailEnable);
  f("ThermoSnapTimes", r.ThermoSnapTimes);
}

static void Map(Fields f, CalibratePoint& r) {
  f("Height", r.Height);
  f("Width", r.Width);
  f.all("Position", r.Position);
  f.all("Location", r.Location);
  f("HFOV", r.HFOV);
  f("VFOV", r.VFOV);
}
// A pair is an array of two points without keys. Only the position tells them apart: element 0 is
// the visual point and element 1 the thermal one.
static void Map(Fields f, CalibratePair& r) {
  Map(f[0], r.Visual);
  Map(f[1], r.Thermal);
}
static void Map(Fields f, LocationCalibrateInfo& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Enable", r.Enable);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Altitude", r.Altitude);
  f("CalibrateInfo", r.CalibrateInfo, r.CalibrateCount);
}
static void Map(Fields f, LocationCalibrateConfig& r) {
  f("VisualMaxHFOV", r.VisualMaxHFOV);
  f("VisualMaxVFOV", r.VisualMaxVFOV);
  f("ThermoMaxHFOV", r.ThermoMaxHFOV);
  f("ThermoMaxVFOV", r.ThermoMaxVFOV);
  f("Info", r.Info, r.InfoCount);
}

// ThermographyOptions is declared with Holds::Lists because the record of one channel is itself a
// list of options. The records declared with Holds::Many are single objects.
extern const Rows<Command> ThermalCommands = {
    Row<CFG_THERM_DENOISE_INFO>("ThermDenoise",
                                {.ifMissing = ParseRules::Fails, .recordIsArray = true, .failsIfTooMany = true},
                                ArrayUnlessOne(WholeText)),
    TableRow<ThermographyOptionsConfig>("ThermographyOptions", Holds::Lists),
    TableRow<FlatFieldCorrectionConfig>("FlatFieldCorrection", Holds::Many),
    TableRow<ThermographyFusionConfig>("ThermographyFusion", Holds::Many),
    TableRow<LCEStateConfig>("LCEState", Holds::Many),
    TableRow<FireWarningExtConfig>("FireWarningExt", Holds::Many),
    TableRow<LocationCalibrateConfig>("LocationCalibrate", Holds::Many),
};

}  // namespace Quorin
