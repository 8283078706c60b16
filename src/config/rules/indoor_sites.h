// Rules for places that are inspected: kitchens, bank counters and heaps of dregs.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct DregsUncoveredDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[1020];
};
static_assert(sizeof(DregsUncoveredDetectionRule) == 342484);

// The alias below makes this the cash transaction rule too. The two names are one type, so a
// second Map overload for the other name would be a redefinition, and a new member appears in both
// rules.
struct FinanceContrabandDetectRule : RuleCommonPartC {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];  // the counter
  int32_t HumanDetectRegionNum;
  RegionPoint HumanDetectRegion[20];
  uint8_t Reserved[4096];
};
using FinanceCashTransactionRule = FinanceContrabandDetectRule;
// Two durations take 8 bytes, the two regions 164 each and the reserve 4096, so 4432 bytes follow
// the common part.
static_assert(sizeof(FinanceContrabandDetectRule) == 345732);

struct SmartKitchenClothesDetectionRule : RuleCommonPartC {
  Bool MaskEnable, ChefHatEnable, ChefClothesEnable;
  int32_t ChefClothesColors[8];  // 1 black, 2 white, 3 red
  int32_t ChefClothesColorsNum;
  uint32_t ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t Sensitivity, MinDuration;
  uint8_t Reserved[3448];
};
static_assert(sizeof(SmartKitchenClothesDetectionRule) == 345456);

}  // namespace Quorin
