// Rules about people who phone or smoke.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct PhoneCallDetectRule : RuleCommonPartB {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, Sensitivity, ReportInterval;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  Bool RelateFace;
  uint8_t Reserved[3612];
};
static_assert(sizeof(PhoneCallDetectRule) == 345576);

struct SmokingDetectRule : RuleCommonPartB {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, Sensitivity, ReportInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(SmokingDetectRule) == 345572);

}  // namespace Quorin
