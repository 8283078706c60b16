/*
 * Maps five rules about people who get up, climb or fall between named config fields and
 * fixed-size structs. Each Map first hands the shared part to MapRuleCommon, then names its own
 * settings on the Fields that call returns. The table at the end ties a numeric rule type to its
 * struct through TypeOf.
 */
#include "config/rules/getting_up.h"

namespace Quorin {

void Map(Fields f, PrisonerRiseDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.all("Direction", r.Direction);
  config.all("BedMiddleLine", r.BedMiddleLine);
  config("BedSide", r.BedSide);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, GetOutBedDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("MinDuration", r.MinDuration);
  config.strict("ReportInterval", r.ReportInterval);
  config.orNull("AssisDectLine", r.AssisDectLine, r.AssisDectLineNum);
}

void Map(Fields f, StandUpDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  // Max and Min lie one level deeper than the other settings, so the path is Region and then Max.
  // Naming them on config directly would address other keys.
  config["Region"]("Max", r.Max);
  config["Region"]("Min", r.Min);
}

void Map(Fields f, ClimbDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("MinDuration", r.MinDuration);
}

void Map(Fields f, TumbleDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("MinHeight", r.MinHeight);
  config("MaxHeight", r.MaxHeight);
  config("Sensitivity", r.Sensitivity);
}

// A const at namespace scope has internal linkage unless it is declared extern, and that would
// hide the table from other source files.
extern const Rows<RuleType> GettingUpRules = {
    {286, TypeOf<PrisonerRiseDetectionRule>}, {296, TypeOf<ClimbDetectionRule>},  {341, TypeOf<GetOutBedDetectionRule>},
    {359, TypeOf<StandUpDetectionRule>},      {375, TypeOf<TumbleDetectionRule>},
};

}  // namespace Quorin
