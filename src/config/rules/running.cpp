#include "config/rules/running.h"

namespace Quorin {

template <class Rule> static Fields MapMotion(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("Sensitivity", r.Sensitivity);
  return config;
}

void Map(Fields f, RetrogradeDetectionRule& r) {
  const Fields config = MapMotion(f, r);
  config.orNull("Direction", r.Direction, r.DirectionNum);
}

void Map(Fields f, RunDetectionRule& r) {
  const Fields config = MapMotion(f, r);
  f("TrackEnable", r.TrackEnable);
  config("TriggerSpeed", r.TriggerSpeed);
  config("MinDuration", r.MinDuration);
  config("DetectType", r.DetectType, r.DetectTypeNum,
         AnyCase("FastRun,AbruptSpeedup,AbruptSlowdown").omitOthers().skipNulls());
}

extern const Rows<RuleType> RunningRules = {
    {274, TypeOf<RunDetectionRule>},
    {275, TypeOf<RetrogradeDetectionRule>},
};

}  // namespace Quorin
