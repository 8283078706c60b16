#include "config/rules/vehicle_limits.h"

namespace Quorin {

void Map(Fields f, ActivityAnalyseRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, CongestionDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("CongestionAlarmEnable", r.CongestionAlarmEnable);
  config("QueueAlarmEnable", r.QueueAlarmEnable);
  config("CongestionThreshold", r.CongestionThreshold);
  config("QueueLengthThreshold", r.QueueLengthThreshold);
  config("CongestionDuration", r.CongestionDuration);
  config("AlarmInterval", r.AlarmInterval);
}

void Map(Fields f, VehicleLimitDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("LimitAlarmEnable", r.LimitAlarmEnable);
  config("VehicleThreshold", r.VehicleThreshold);
  config("AlarmInterval", r.AlarmInterval);
}

extern const Rows<RuleType> VehicleLimitRules = {
    {644, TypeOf<CongestionDetectionRule>},
    {645, TypeOf<VehicleLimitDetectionRule>},
    {650, TypeOf<AirportVehicleDetectRule>},
    {772, TypeOf<ActivityAnalyseRule>},
};

}  // namespace Quorin
