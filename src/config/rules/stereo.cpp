#include "config/rules/stereo.h"

namespace Quorin {

// The common members, and those that all of these rules have in "Config".
template <class Rule> static Fields MapStereo(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("Sensitivity", r.Sensitivity);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  return config;
}

void Map(Fields f, ManStandDetectionRule& r) {
  const Fields config = MapStereo(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Threshold", r.Threshold);
  config("DetectType", r.DetectType);
  if (f.reading()) {
    config("MinDuration", r.MinDuration);
    config("ReportInterval", r.ReportInterval);
  } else {
    config["MinDuration"].store(uint32_t(r.MinDuration));
    config["ReportInterval"].store(uint32_t(r.ReportInterval));
  }
}

void Map(Fields f, ManNumDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("Threshold", r.Threshold);
  config.strict("DetectType", r.DetectType);
  config.strict("Sensitivity", r.Sensitivity);
  config.strict("MaxHeight", r.MaxHeight);
  config.strict("MinHeight", r.MinHeight);
  config.strict("StayDetectEnable", r.StayDetectEnable);
  if (f.reading() || r.StayDetectEnable.value == 1) config.strict("StayMinDuration", r.StayMinDuration);
  config.strict("ManNumAlarmEnable", r.ManNumAlarmEnable);
  config("AreaID", r.AreaID);
  config("PlanId", r.PlanId);
}

void Map(Fields f, StereoNumberStatRule& r) {
  const Fields config = MapStereo(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("EnterThreshold", r.EnterThreshold);
  config("ExitThreshold", r.ExitThreshold);
  config("InsideThreshold", r.InsideThreshold);
  config("Direction", r.Direction);
}

void Map(Fields f, StereoFightDetectionRule& r) {
  const Fields config = MapStereo(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  if (f.reading() || r.ActionType) config("ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
}

template <class Rule> static Fields MapLasting(Fields f, Rule& r) {
  const Fields config = MapStereo(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  return config;
}

void Map(Fields f, StereoFallDetectionRule& r) { MapLasting(f, r); }

void Map(Fields f, StereoDistanceDetectionRule& r) {
  MapLasting(f, r);
  f["Config"]("DetectType", r.DetectType);
  f["Config"]("Distance", r.Distance);
}

void Map(Fields f, StereoManNumDetectionRule& r) {
  MapLasting(f, r);
  f["Config"]("DetectType", r.DetectType);
  f["Config"]("Threshold", r.Threshold);
}

extern const Rows<RuleType> StereoRules = {
    {372, TypeOf<ManStandDetectionRule>},  // NearDistanceDetection
    {525, TypeOf<ManStandDetectionRule>},       {526, TypeOf<ManNumDetectionRule>},
    {527, TypeOf<StereoNumberStatRule>},        {567, TypeOf<StereoFightDetectionRule>},
    {568, TypeOf<StereoDistanceDetectionRule>}, {569, TypeOf<StereoFallDetectionRule>},
    {570, TypeOf<StereoStayDetectionRule>},     {585, TypeOf<StereoManNumDetectionRule>},
};

}  // namespace Quorin
