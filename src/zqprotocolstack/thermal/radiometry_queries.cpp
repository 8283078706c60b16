#include "zqprotocolstack/thermal/radiometry_queries.h"

#include "config/media/thermometry.h"

namespace Quorin {

void Map(Fields f, RadiometryTemperInfo& r) {
  f("Type", r.Type, MeterTypeNames);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("TemperAver", r.TemperAver);
  f("TemperMax", r.TemperMax);
  f("TemperMin", r.TemperMin);
  f("TemperMid", r.TemperMid);
  f("TemperStd", r.TemperStd);
  f("TemperMaxPoint", r.TemperMaxPoint);
  f("TemperMinPoint", r.TemperMinPoint);
}

void Map(Fields f, RadiometryTemperQuery& r) {
  const Fields condition = f["condition"];
  condition("channel", r.condition.channel);
  condition("Type", r.condition.Type, MeterTypeNames);
  condition("PresetId", r.condition.PresetId);
  condition("RuleId", r.condition.RuleId);
  condition("Name", r.condition.Name);
}
void Map(Fields f, RadiometryPointQuery& r) { f("coordinate", r.coordinate); }

void Map(Fields f, RadiometryRegionQuery& r) {
  f("Channel", r.Channel);
  f("Polygon", r.Polygon, r.PolygonNum);
}
void Map(Fields f, RegionTempInfo& r) {
  const Fields info = f["RegionTempInfo"];
  info("TemperatureUnit", r.TemperatureUnit, Names("Centigrade,Fahrenheit").readUnknownAs(-1));
  info("TemperAver", r.TemperAver);
  info("TemperMax", r.TemperMax);
  info("TemperMin", r.TemperMin);
  info.all("TemperMaxPoint", r.TemperMaxPoint);
  info.all("TemperMinPoint", r.TemperMinPoint);
}

void Map(Fields f, RadiometryCaps& r) {
  const Fields total = f["TotalNum"], meter = f["MeterInfo"], types = meter["Type"];
  total("MaxNum", r.MaxNum);
  total("MaxAreas", r.MaxAreas);
  total("Spots", r.Spots);
  total("Lines", r.Lines);
  f["TemperPresets"]("MaxPresets", r.MaxPresets);
  r.MeterTypes = 0;
  for (uint32_t i = 0; types.isArray() && i < types.size(); ++i) {
    int32_t type = 0;
    types[int(i)].name(type, MeterTypeNames);
    r.MeterTypes |= 1u << type;
  }
  meter("ObjectEmissivity", r.ObjectEmissivity);
  meter("ObjectDistanceMeter", r.ObjectDistanceMeter);
  meter("ReflectedTemperature", r.ReflectedTemperature);
  meter("RelativeHumidity", r.RelativeHumidity);
  meter("AtmosphericTemperature", r.AtmosphericTemperature);
  f["Statistics"]("MinPeriod", r.MinPeriod);
  f["Isotherm"]("MaxTemp", r.MaxTemp);
  f["Isotherm"]("MinTemp", r.MinTemp);
}
void Map(Fields f, RadiometryCapsName&) { f["name"].store("All"); }

void Map(Fields f, TemperStatFindCondition& r) {
  const Fields condition = f["condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("channel", r.channel);
  condition("Type", r.Type, MeterTypeNames);
  condition("Period", r.Period);
}
void Map(Fields f, TemperFindNext& r) {
  f("token", r.token);
  f("beginNumber", r.beginNumber);
  f("count", r.count);
}
void Map(Fields f, TemperFindToken& r) { f("token", r.token); }

template <class Item> static void MapRecorded(Fields f, Item& r, Names types, int32_t& points) {
  f("Time", r.Time);
  f("PresetId", r.PresetId);
  f("RuleId", r.RuleId);
  f("Name", r.Name);
  f("Coordinate", r.Coordinate, points);
  f("channel", r.channel);
  f("Type", r.Type, types);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  const Fields info = f["QueryTemperInfo"];
  info("TemperAve", r.TemperAve);
  info("TemperMax", r.TemperMax);
  info("TemperMin", r.TemperMin);
}
static void Map(Fields f, TemperQueryItem& r) {
  MapRecorded(f, r, MeterTypeNames, r.CoordinateNum);
  r.FirstCoordinate = r.CoordinateNum ? r.Coordinate[0] : Point16{};
}
void Map(Fields f, TemperFindReply& r) {
  f("found", r.found);
  f.all("info", r.info);
}
static void Map(Fields f, TemperQueryItemB& r) {
  int32_t points = 0;
  MapRecorded(f, r, ",Spot,Area,Line", points);
}
void Map(Fields f, TemperQueryInfoList& r) { f("info", r.info, r.infoNum); }

}  // namespace Quorin
