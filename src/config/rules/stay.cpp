#include "config/rules/stay.h"

namespace Quorin {

template <class Rule> static void MapStay(Fields f, Rule& r) {
  MapRuleCommon(f, r);
  const Fields config = f["Config"];
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, StayDetectionRule& r) {
  MapStay(f, r);
  f("TrackEnable", r.TrackEnable);
  f["Config"]("TriggerTargetsNumber", r.TriggerTargetsNumber);
}

void Map(Fields f, LeftDetectionRule& r) {
  MapStay(f, r);
  if (f.reading()) f("TrackEnable", r.TrackEnable);
}

extern const Rows<RuleType> StayRules = {
    {5, TypeOf<LeftDetectionRule>},   {6, TypeOf<StayDetectionRule>},
    {7, TypeOf<StayDetectionRule>},    // WanderDetection
    {277, TypeOf<LeftDetectionRule>},  // TakenAwayDetection
    {278, TypeOf<LeftDetectionRule>},  // ParkingDetection
};

}  // namespace Quorin
