#include "config/rules/crossing.h"

namespace Quorin {

void Map(Fields f, EnableTimeRange& r) {
  f("StartTime", r.StartTime);
  f("StopTime", r.StopTime);
  f("Enable", r.Enable);
}

template <class Rule> static Fields MapCrossing(Fields f, Rule& r, Names directions) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("Direction", r.Direction, AnyCase(directions).omitOthers());
  config("TrackDuration", r.TrackDuration);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  return config;
}

template <class Rule> static void MapRemote(Fields f, Rule& r) {
  MapRuleHandler(f, "RemoteEventHandler", r.RemoteEventHandler, r.RemoteTimeSection);
  if (f.writing() && RuleOf(f).withHandler) {
    if (r.TimeSectionNull) f["EventHandler"]["TimeSection"].storeNull();
    if (r.RemoteTimeSectionNull) f["RemoteEventHandler"]["TimeSection"].storeNull();
  }
  const Fields config = f["Config"];
  if (f.writing()) config("VehicleType", r.VehicleType, r.VehicleTypeNum, VehicleTypeNameTable);
  config("FeatureEnable", r.FeatureEnable);
  config("ObjectFilter", r.ObjectFilter, r.HasObjectFilter);
  config.orNull("AbsoluteTime", r.AbsoluteTime, r.AbsoluteTimeNum);
}

void Map(Fields f, CrossLineDetectionRule& r) {
  const Fields config = MapCrossing(f, r, "LeftToRight,RightToLeft,Both");
  MapRemote(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  MapTriggerPosition(config, r.TriggerPosition, r.TriggerPositionNum);
}

void Map(Fields f, CrossRegionDetectionRule& r) {
  const Fields config = MapCrossing(f, r, "Enter,Leave,Both");
  MapRemote(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orEmpty("Action", r.Action, r.ActionNum, AnyCase("Appear,Disappear,Inside,Cross").omitOthers());
  config("MinTargets", r.MinTargets);
  config("MaxTargets", r.MaxTargets);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("Sensitivity", r.Sensitivity);
  config("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
}

void Map(Fields f, CrossFenceDetectionRule& r) {
  const Fields config = MapCrossing(f, r, "LeftToRight,RightToLeft,Both");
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
