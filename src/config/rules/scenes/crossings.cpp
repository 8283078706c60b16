#include "config/rules/scenes/crossings.h"

#include <algorithm>

namespace Quorin {

template <class Rule> static Fields MapRemote(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  MapRuleHandler(f, "RemoteEventHandler", r.RemoteEventHandler, r.RemoteTimeSection);
  if (f.writing() && RuleOf(f).withHandler) {
    if (r.TimeSectionNull) f["EventHandler"]["TimeSection"].storeNull();
    if (r.RemoteTimeSectionNull) f["RemoteEventHandler"]["TimeSection"].storeNull();
  }
  config("FeatureEnable", r.FeatureEnable);
  config.orNull("AbsoluteTime", r.AbsoluteTime, r.AbsoluteTimeNum);
  return config;
}

void Map(Fields f, EnableTimeRange& r) {
  f("StartTime", r.StartTime);
  f("StopTime", r.StopTime);
  f("Enable", r.Enable);
}

void Map(Fields f, CrossLineDetectionRule& r) { MapLineCrossing(MapRemote(f, r), r); }

void Map(Fields f, CrossRegionDetectionRule& r) {
  const Fields config = MapRemote(f, r);
  if (f.writing()) config["Action"].storeEmptyList();
  MapRegionCrossing(config, r);
  config("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
}

void Map(Fields f, CrossFenceDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft,Both").omitOthers());
  config("TrackDuration", r.TrackDuration);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config.orNull("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  config.orNull("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
}

static void MapDirection(Fields config, int32_t& direction, Names names) {
  if (config.reading() || direction) config("Direction", direction, names);
}

static void Map(Fields f, MoveSpeedFilter& r) {
  f("Enable", r.Enable);
  f("SpeedLimitType", r.SpeedLimitType, ",SpeedBelow,SpeedAbove,SpeedEqual");
  f("SpeedValue", r.SpeedValue);
}

static void Map(Fields f, RadarObjectFilter& r) {
  constexpr Names types = ",Human,Vehicle";
  if (f.reading()) {
    f("Type", r.Type, r.TypeNum, types);
  } else {  // without those that are unknown
    int32_t known[16];
    int32_t* const end = r.Type + std::min(uint32_t(r.TypeNum), 16u);
    int32_t count = int32_t(std::remove_copy(r.Type + 0, end, known + 0, 0) - known);
    f("Type", known, count, types);
  }
  f("MoveSpeedFilter", r.MoveSpeedFilter);
}

void Map(Fields f, RadarLineDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",LeftToRight,RightToLeft,Both");
}

void Map(Fields f, RadarRegionDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",Enter,Leave,Both");
  if (f.reading() || r.AlarmType) config("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
  config("Action", r.Action, r.ActionNum, Names(",Appear,Disappear,Inside,Cross"));
}

extern const Rows<RuleType> CrossingRules = {
    {2, TypeOf<CrossLineDetectionRule>},     {3, TypeOf<CrossRegionDetectionRule>},
    {287, TypeOf<CrossFenceDetectionRule>},  {660, TypeOf<RadarLineDetectionRule>},
    {661, TypeOf<RadarRegionDetectionRule>},
};

}  // namespace Quorin
