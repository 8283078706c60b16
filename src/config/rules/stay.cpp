#include "config/rules/stay.h"

namespace Quorin {

template <class Rule> static Fields MapStay(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  return config;
}

void Map(Fields f, StayDetectionRule& r) { MapStay(f, r)("TriggerTargetsNumber", r.TriggerTargetsNumber); }

void Map(Fields f, LeftDetectionRule& r) { MapStay(f, r); }

extern const Rows<RuleType> StayRules = {
    {5, TypeOf<LeftDetectionRule>},    // LeftDetection
    {6, TypeOf<StayDetectionRule>},    // StayDetection
    {7, TypeOf<StayDetectionRule>},    // WanderDetection
    {277, TypeOf<LeftDetectionRule>},  // TakenAwayDetection
    {278, TypeOf<LeftDetectionRule>},  // ParkingDetection
};

}  // namespace Quorin
