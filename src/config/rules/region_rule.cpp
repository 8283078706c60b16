#include "config/rules/region_rule.h"

namespace Quorin {

void Map(Fields f, PreservationRule& r) { MapRegionEvent(f, r); }
void Map(Fields f, StereoFallDetectionRule& r) { MapLastingStereo(f, r); }

// Devices take these as signed numbers, but send them as unsigned ones.
void MapSentUnsigned(Fields config, const char* key, uint32_t& number) {
  if (config.reading()) config(key, number);
  else config[key].store(int32_t(number));
}

void Map(Fields f, ActivityAnalyseRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, NonMotorEntryingRule& r) { MapFiltered(f, r); }

void Map(Fields f, TrafficNonmotorDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  MapSentUnsigned(config, "Sensitivity", r.Sensitivity);
}

void MapDirt(Fields f, StreetDirtPart& r, const char* interval) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config(interval, r.Interval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

}  // namespace Quorin
