#include "config/rules/region_events.h"

namespace Quorin {

template <class Rule> static Fields MapRegionEvent(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  return config;
}

void Map(Fields f, PreservationRule& r) { MapRegionEvent(f, r); }

void Map(Fields f, FireDetectionRule& r) {
  const Fields config = MapRegionEvent(f, r);
  config("Sensitivity", r.Sensitivity);
  config("RepeatAlarmTime", r.RepeatAlarmTime);
  config("RepeatAlarmEnable", r.RepeatAlarmEnable);
  config("OverlapThreshold", r.OverlapThreshold);
}

void Map(Fields f, PasteDetectionRule& r) {
  MapRegionEvent(f, r);
  f["Config"]("Sensitivity", r.Sensitivity);
}

void Map(Fields f, TailDetectionRule& r) {
  MapRegionEvent(f, r);
  f["Config"]("Distance", r.Distance);
  f["Config"]("Sensitivity", r.Sensitivity);
}

static void MapFight(Fields config, int32_t& sensitivity, int32_t& mode) {
  constexpr int32_t Both = 3, Another = 255;
  config("Sensitivity", sensitivity);
  if (config.reading() || (mode > 0 && mode < Another))
    config("DetectMode", mode, AnyCase(",ByVideo,ByAudio,Both").unknown(Another).writeOthersAs(Both));
}

void Map(Fields f, FightDetectionRule& r) { MapFight(MapRegionEvent(f, r), r.Sensitivity, r.DetectMode); }

void Map(Fields f, NormalFightDetectionRule& r) {
  const Fields config = MapRegionEvent(f, r);
  config["DetectRegion"].create();
  MapFight(config, r.Sensitivity, r.DetectMode);
  config("TrackDuration", r.TrackDuration);
}

void Map(Fields f, BannerDetectionRule& r) {
  const Fields config = MapRegionEvent(f, r);
  config["DetectRegion"].create();
  config("Sensitivity", r.Sensitivity);
  config("ReportInterval", r.ReportInterval);
}

void Map(Fields f, MoveDetectionRule& r) {
  MapRegionEvent(f, r);
  f("TrackEnable", r.TrackEnable);
  const Fields config = f["Config"];
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("Sensitivity", r.Sensitivity);
  config("TriggerSpeed", r.TriggerSpeed);
  config("DetectType", r.DetectType, r.DetectTypeNum,
         AnyCase("FastMove,AbruptSpeedup,AbruptSlowdown").omitOthers().skipNulls());
  config("TrackDuration", r.TrackDuration);
}

extern const Rows<RuleType> RegionEventRules = {
    {4, TypeOf<PasteDetectionRule>},    {8, TypeOf<PreservationRule>},
    {9, TypeOf<MoveDetectionRule>},     {10, TypeOf<TailDetectionRule>},
    {12, TypeOf<FireDetectionRule>},    {13, TypeOf<FireDetectionRule>},  // SmokeDetection
    {14, TypeOf<FightDetectionRule>},   {272, TypeOf<PreservationRule>},  // ElectroSparkDetection
    {571, TypeOf<BannerDetectionRule>}, {572, TypeOf<NormalFightDetectionRule>},
};

}  // namespace Quorin
