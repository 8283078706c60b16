/*
 * Maps rules for inspected indoor sites between config fields and structs. The dregs and finance
 * rules describe one or two regions, while the kitchen rule adds clothing checks and treats two
 * numbers differently on writing. Two finance rule numbers in the table lead to one struct,
 * because one of the names is an alias.
 */
#include "config/rules/indoor_sites.h"

namespace Quorin {

void Map(Fields f, DregsUncoveredDetectionRule& r) {
  MapRuleCommon(f, r).orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, FinanceContrabandDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
}

void Map(Fields f, SmartKitchenClothesDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("MaskEnable", r.MaskEnable);
  config("ChefHatEnable", r.ChefHatEnable);
  config("ChefClothesEnable", r.ChefClothesEnable);
  // Black is 1, White 2 and Red 3. ChefClothesColorsNum travels with the array as its count.
  config("ChefClothesColors", r.ChefClothesColors, r.ChefClothesColorsNum, ",Black,White,Red");
  config("ReportInterval", r.ReportInterval);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  // Both members are signed, but writing converts them to unsigned first, so -1 would go out as
  // 4294967295. Reading maps straight into the members.
  if (f.reading()) {
    config("Sensitivity", r.Sensitivity);
    config("MinDuration", r.MinDuration);
  } else {
    config["Sensitivity"].store(uint32_t(r.Sensitivity));
    config["MinDuration"].store(uint32_t(r.MinDuration));
  }
}

extern const Rows<RuleType> IndoorSiteRules = {
    {665, TypeOf<DregsUncoveredDetectionRule>},
    {669, TypeOf<SmartKitchenClothesDetectionRule>},
    {769, TypeOf<FinanceContrabandDetectRule>},
    {770, TypeOf<FinanceCashTransactionRule>},
};

}  // namespace Quorin
