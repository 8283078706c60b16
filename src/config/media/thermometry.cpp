#include "config/media/thermometry.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, TemperatureStatisticsItem& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Type", r.Type, ",Spot,Line,Area");
  f("Period", r.Period);
}
static void Map(Fields f, TemperatureStatisticsTable& r) { f.list(r.Items, r.Count); }

static void Map(Fields f, HeatImagingThermometryConfig& r) {
  f("RelativeHumidity", r.RelativeHumidity);
  f("AtmosphericTemperature", r.AtmosphericTemperature);
  f("ObjectEmissivity", r.ObjectEmissivity);
  f("ObjectDistance", r.ObjectDistance);
  f("ReflectedTemperature", r.ReflectedTemperature);
  f("TemperatureUnit", r.TemperatureUnit, ",Centigrade,Fahrenheit");
  const Fields isotherm = f["Isotherm"];
  isotherm("Enable", r.Isotherm.Enable);
  isotherm("MinLimitTemp", r.Isotherm.MinLimitTemp);
  isotherm("MediumTemp", r.Isotherm.MediumTemp);
  isotherm("MaxLimitTemp", r.Isotherm.MaxLimitTemp);
  isotherm("SaturationTemp", r.Isotherm.SaturationTemp);
  isotherm.exactly("Rect", r.Isotherm.Rect);
  isotherm("ColorBarDisplay", r.Isotherm.ColorBarDisplay);
  f("HotSpotFollow", r.HotSpotFollow);
  f("TemperEnable", r.TemperEnable);
  f.exactly("HighCTMakerColor", r.HighCTMakerColor);
  f.exactly("LowCTMakerColor", r.LowCTMakerColor);
  f("ColdSpotFollow", r.ColdSpotFollow);
  f("DistanceDecimalPart", r.DistanceDecimalPart);
}

extern const Rows<Command> ThermometryCommands = {
    TableRow<TemperatureStatisticsTable>("TemperatureStatistics", Holds::Lists),
    TableRow<HeatImagingThermometryConfig>("HeatImagingThermometry"),
};

}  // namespace Quorin
