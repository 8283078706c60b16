#include "config/rules/distraction.h"

namespace Quorin {

void Map(Fields f, SmokingDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("ReportInterval", r.ReportInterval);
}

void Map(Fields f, PhoneCallDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("RelateFace", r.RelateFace);
}

extern const Rows<RuleType> DistractionRules = {
    {602, TypeOf<PhoneCallDetectRule>},
    {603, TypeOf<SmokingDetectRule>},
};

}  // namespace Quorin
