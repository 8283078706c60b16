#include "config/rules/city_regions.h"

namespace Quorin {

template <class Rule> static Fields MapRegionRule(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Sensitivity", r.Sensitivity);
  return config;
}

void Map(Fields f, ArticleDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("Action", r.Action, r.ActionNum, ",Left,TakenAway");
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("ReportInterval", r.ReportInterval);
}

template <class Rule> static void MapFiltered(Fields f, Rule& r) {
  const Fields config = MapRegionRule(f, r);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}
void Map(Fields f, DistressDetectionRule& r) { MapFiltered(f, r); }
void Map(Fields f, FireLaneDetectionRule& r) { MapFiltered(f, r); }
void Map(Fields f, NonMotorEntryingRule& r) { MapFiltered(f, r); }

void Map(Fields f, StreetSuncureRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  config("DetectRegionNumber", r.DetectRegionNumber);
  config("ReportInterval", r.ReportInterval);
}

void Map(Fields f, TrafficSpeedChangeDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("MinDuration", r.MinDuration);
  config("SpeedThreshold", r.SpeedThreshold);
}

void Map(Fields f, FishStateDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("MinAlarmSecond", r.MinAlarmSecond);
  config("RepeatAlarmSecond", r.RepeatAlarmSecond);
  config("CameraDeep", r.CameraDeep);
  config("Temperature", r.Temperature);
  config("FishType", r.FishType, r.FishTypeNum);
  config("NumEnable", r.NumEnable);
  config("ActualQuantity", r.ActualQuantity);
  config("LowFish", r.LowFish);
}

extern const Rows<RuleType> CityRegionRules = {
    {780, TypeOf<NonMotorEntryingRule>},    {804, TypeOf<FireLaneDetectionRule>},
    {837, TypeOf<ArticleDetectionRule>},    {839, TypeOf<StreetSuncureRule>},
    {840, TypeOf<OutdoorADRule>},           {841, TypeOf<HuddleMaterialRule>},
    {844, TypeOf<DistressDetectionRule>},   {846, TypeOf<TrafficSpeedChangeDetectionRule>},
    {1093, TypeOf<FishStateDetectionRule>},
};

}  // namespace Quorin
