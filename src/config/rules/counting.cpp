#include "config/rules/counting.h"

namespace Quorin {

void Map(Fields f, FlowStatRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Period", r.Period);
  config("UpperLimit", r.UpperLimit);
}

static void MapClock(Fields f, TimeOfDay& r) {
  f("Hour", r.Hour);
  f("Minute", r.Minute);
}

void Map(Fields f, DuplicateRemove& r) {
  f("Enable", r.Enable);
  f("Sensitivity", r.Sensitivity);
  f("Type", r.Type);
  if (!f.has("BeginTime", r.HasTime)) return;
  MapClock(f["BeginTime"], r.BeginTime);
  MapClock(f["EndTime"], r.EndTime);
}

void Map(Fields f, NumberStatRule& r) {
  const Fields config = MapRuleCommon(f, r);
  MapRuleHandler(f, "RemoteEventHandler", r.RemoteEventHandler, r.RemoteTimeSection);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("ReportInterval", r.ReportInterval);
  config("UpperLimit", r.UpperLimit);
  config("RecordInterval", r.RecordInterval);
  config.ifPresent("Type", r.Type, AnyCase("Region,Entrance,").keepUnknown());
  config.all("Direction", r.Direction);
  config("EnterThreshold", r.EnterThreshold);
  config("ExitThreshold", r.ExitThreshold);
  config("InsideThreshold", r.InsideThreshold);
  if (f.reading() || r.PlanId) config("PlanId", r.PlanId);
  if (f.reading() || (r.StayMinDuration > 0 && r.StayMinDuration <= 1800)) config("StayMinDuration", r.StayMinDuration);
  config("AreaID", r.AreaID);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("DuplicateRemove", r.DuplicateRemove);
  if (f.reading() || r.AttrEnable) config("AttrEnable", r.AttrEnable);
}

extern const Rows<RuleType> CountingRules = {
    {15, TypeOf<FlowStatRule>}, {16, TypeOf<NumberStatRule>}, {529, TypeOf<NumberStatRule>},  // NumberStatPlan
};

}  // namespace Quorin
