#include "config/rules/vehicles.h"

namespace Quorin {

void Map(Fields f, VehicleAnalyseRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, HeatMapRule& r) {
  Map(f, static_cast<VehicleAnalyseRule&>(r));
  if (f.reading() || r.PlanId) f["Config"]("PlanId", r.PlanId);
}

void Map(Fields f, VehicleDetectRule& r) { MapRuleCommon(f, r)("SnapThreshold", r.SnapThreshold); }

void Map(Fields f, NonMotorDetectRule& r) {
  MapRuleCommon(f, r).orNull("FeatureList", r.FeatureList, r.FeatureListNum, NonMotorFeatureNames.omitOthers());
}

extern const Rows<RuleType> VehicleRules = {
    {351, TypeOf<HeatMapRule>},        {514, TypeOf<VehicleAnalyseRule>}, {530, TypeOf<HeatMapRule>},  // HeatMapPlan
    {574, TypeOf<NonMotorDetectRule>}, {575, TypeOf<VehicleDetectRule>},
};

}  // namespace Quorin
