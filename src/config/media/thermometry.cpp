/*
 * Maps the rules, statistics and parameters with which thermal cameras measure temperatures. A
 * rule is spread over two records with the same index, RadiometryRule and RadiometryRuleExtra, but
 * is one object in the table, so the table's Map goes over the object twice: first for the rule,
 * then for the extra members. Statistics and the general parameters need only one pass.
 */
#include "config/media/thermometry.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// Both name lists start with an empty name, so their codes begin at 1: "Aver" is 4 and "Above" is
// 3.
static void Map(Fields f, RadiometryAlarmSetting& r) {
  f("Id", r.Id);
  f("Enable", r.Enable);
  f("Result", r.Result, RadiometryResultNames);
  f("AlarmCondition", r.AlarmCondition, AlarmConditionNames);
  f("Threshold", r.Threshold);
  f("Hysteresis", r.Hysteresis);
  f("Duration", r.Duration);
}

static void Map(Fields f, RadiometryRule& r) {
  f("Enable", r.Enable);
  f("PresetId", r.PresetId);
  f("RuleId", r.RuleId);
  f("Name", r.Name);
  f("Type", r.Type, MeterTypeNames);
  f["MeterRegion"].orNull("Coordinates", r.Coordinates, r.CoordinatesNum);
  f("T", r.T);
  f.orEmptyList("AlarmSetting", r.AlarmSetting, r.AlarmSettingNum);
  const Fields local = f["LocalParameters"];
  local("Enable", r.LocalParameters.Enable);
  local("ObjectEmissivity", r.LocalParameters.ObjectEmissivity);
  local("ObjectDistance", r.LocalParameters.ObjectDistance);
  local("ReflectedTemp", r.LocalParameters.ReflectedTemp);
  f("AreaSubType", r.AreaSubType, ",Rect,Ellipse,Polygon");
}

// Works on the same object as the Map for RadiometryRule and must run after it. It needs the
// rule's AlarmSettingNum and ReflectedTemp, and in writing it may replace the integer
// "ReflectedTemp" that the rule has already put there.
static void MapExtra(Fields f, const RadiometryRule& rule, RadiometryRuleExtra& r) {
  const Fields local = f["LocalParameters"], settings = f["AlarmSetting"];
  f("BlackBodyTemp", r.BlackBodyTemp);
  // If the float and the rule's integer differ only in the fraction, write the float, so that the fraction isn't lost.
  const bool isSame = Clamped<int32_t>(r.ReflectedTemp) == rule.LocalParameters.ReflectedTemp;
  // With 20 in the rule and 20.25 here, 20.25 is written. With 25 in the rule the numbers
  // disagree, so the rule's integer stays unless the caller set WritesRealReflectedTemp. Reading
  // fills the float in either case.
  if (f.reading() || r.WritesRealReflectedTemp || isSame) local("ReflectedTemp", r.ReflectedTemp);
  local("DistanceDecimalPart", r.DistanceDecimalPart);
  // The limit is the size of both alarm arrays, so a count of 70 stops at 64.
  for (uint32_t i = 0; i < std::min(uint32_t(rule.AlarmSettingNum), 64u); ++i) {
    settings[int(i)]("PreThreshold", r.AlarmSetting[i].PreThreshold, r.AlarmSetting[i].HasPreThreshold);
    settings[int(i)]("PreDuration", r.AlarmSetting[i].PreDuration);
  }
}

// The record takes about 10 MB, more than a thread's stack usually holds, so it belongs on the
// heap or in static memory.
static void Map(Fields f, RadiometryRuleTable& r) {
  // Done without a condition, unlike in the statistics table below, so a table without rules is
  // written as a list in either form.
  f.createList();
  f.list(r.Rules, r.Count);
  // Runs after the rules are mapped, because r.Count and the rules themselves are filled by the
  // line above when reading. The limit is the size of both arrays.
  for (uint32_t i = 0; i < std::min(uint32_t(r.Count), 512u); ++i) MapExtra(f[int(i)], r.Rules[i], r.Extras[i]);
}

static void Map(Fields f, TemperatureStatisticsItem& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Type", r.Type, MeterTypeNames);
  f("Period", r.Period);
}
static void Map(Fields f, TemperatureStatisticsTable& r) {
  // In an array of channels, a channel without items is written as [], not as null.
  if (TableOf(f).index >= 0) f.createList();
  f.list(r.Items, r.Count);
}

static void Map(Fields f, HeatImagingThermometryConfig& r) {
  f("RelativeHumidity", r.RelativeHumidity);
  f("AtmosphericTemperature", r.AtmosphericTemperature);
  f("ObjectEmissivity", r.ObjectEmissivity);
  f("ObjectDistance", r.ObjectDistance);
  f("ReflectedTemperature", r.ReflectedTemperature);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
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

// The first two records are lists of rules or items for one channel, hence Holds::Lists.
// HeatImagingThermometry is a plain object.
extern const Rows<Command> ThermometryCommands = {
    TableRow<RadiometryRuleTable>("ThermometryRule", Holds::Lists),
    TableRow<TemperatureStatisticsTable>("TemperatureStatistics", Holds::Lists),
    TableRow<HeatImagingThermometryConfig>("HeatImagingThermometry"),
};

}  // namespace Quorin
