#include "config/rules/crossing.h"

namespace Quorin {

void Map(Fields f, EnableTimeRange& r) {
  f("StartTime", r.StartTime);
  f("StopTime", r.StopTime);
  f("Enable", r.Enable);
}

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

bool Map(Fields f, SpilledMaterialDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
  config("SizeFilter", r.SizeFilter);
  return f.reading() || r.Direction;
}

extern const Rows<RuleType> CrossingRules = {
    {2, TypeOf<CrossLineDetectionRule>},
    {3, TypeOf<CrossRegionDetectionRule>},
    {287, TypeOf<CrossFenceDetectionRule>},
    {584, TypeOf<SpilledMaterialDetectionRule>},
};

}  // namespace Quorin
