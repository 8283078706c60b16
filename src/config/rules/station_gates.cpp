#include "config/rules/station_gates.h"

namespace Quorin {

static Fields MapGate(Fields f, StationGatePart& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("Sensitivity", r.Sensitivity);
  return config;
}

void Map(Fields f, StereoPramDetectionRule& r) { MapGate(f, r); }

void Map(Fields f, StereoTicketEvadeDetectionRule& r) {
  MapGate(f, r)("ActionType", r.ActionType, r.ActionTypeNum, ",Follow,Squat,Climb");
}

extern const Rows<RuleType> StationGateRules = {
    {787, TypeOf<StereoPramDetectionRule>},
    {789, TypeOf<StereoBigBaggageDetectionRule>},
    {791, TypeOf<StereoTicketEvadeDetectionRule>},
};

}  // namespace Quorin
