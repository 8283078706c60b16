/*
 * Maps rules about crowds, queues and counted people between config and structs, found by name and
 * not by number. Apart from the heat map, a rule's Map starts with MapRuleCommon, MapSettings or
 * MapRegionRule and continues on the Fields it returns, while TrackEnable and RemoteEventHandler
 * are named on f itself. The Map functions here are static, so the table hands them on through
 * TypeOf. Some conditions hold values back on writing only, and reading maps those keys
 * regardless.
 */
#include "config/rules/people/crowds.h"

namespace Quorin {

static void Map(Fields f, FlowStatRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Period", r.Period);
  config("UpperLimit", r.UpperLimit);
}

// Carries hours and minutes only, so a begin or end time has no finer step than a minute.
static void MapClock(Fields f, TimeOfDay& r) {
  f("Hour", r.Hour);
  f("Minute", r.Minute);
}

static void Map(Fields f, DuplicateRemove& r) {
  f("Enable", r.Enable);
  f("Sensitivity", r.Sensitivity);
  f("Type", r.Type);
  // BeginTime and the single flag HasTime decide for both times. If this test fails the function
  // ends, so an EndTime on its own is not looked at and neither time is mapped.
  if (!f.has("BeginTime", r.HasTime)) return;
  MapClock(f["BeginTime"], r.BeginTime);
  MapClock(f["EndTime"], r.EndTime);
}

static void Map(Fields f, NumberStatRule& r) {
  const Fields config = MapSettings(f, r);
  MapRuleHandler(f, "RemoteEventHandler", r.RemoteEventHandler, r.RemoteTimeSection);
  config("UpperLimit", r.UpperLimit);
  config("RecordInterval", r.RecordInterval);
  config.ifPresent("Type", r.Type, AnyCase("Region,Entrance,").ignoreUnknown());
  config.all("Direction", r.Direction);
  config("EnterThreshold", r.EnterThreshold);
  config("ExitThreshold", r.ExitThreshold);
  config("InsideThreshold", r.InsideThreshold);
  // A PlanId of 0 is left out on writing. Reading must not depend on the member, because its old
  // value says nothing about the config.
  if (f.reading() || r.PlanId) config("PlanId", r.PlanId);
  // Writing lets 1 to 1800 through, so 0 and 1801 both leave the key unwritten. The range is not
  // checked on reading.
  if (f.reading() || (r.StayMinDuration > 0 && r.StayMinDuration <= 1800)) config("StayMinDuration", r.StayMinDuration);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("DuplicateRemove", r.DuplicateRemove);
  // Switched off, this is not written as false; the key is left out of the write.
  if (f.reading() || r.AttrEnable) config("AttrEnable", r.AttrEnable);
}

static void Map(Fields f, DensityDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("Unit", r.Unit);
  config("MinAlarmDensity", r.MinAlarmDensity);
}

static void Map(Fields f, QueueDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config.exactly("DetectLine", r.DetectLine);
  config("OccupyLineMargin", r.OccupyLineMargin);
  config("TriggerTime", r.TriggerTime);
  config("Threshold", r.Threshold);
  config("DetectType", r.DetectType);
  config("PlanId", r.PlanId);
  config("StayDetectEnable", r.StayDetectEnable);
  config("StayMinDuration", r.StayMinDuration);
  config("ManNumAlarmEnable", r.ManNumAlarmEnable);
}

static void Map(Fields f, HeatMapRule& r) {
  // The cast selects the Map overload of the base type. Without it the call would pick this same
  // function again and recurse without end.
  Map(f, static_cast<VehicleAnalyseRule&>(r));
  // Config is opened by hand here, because the base Map returns no Fields to go on with.
  if (f.reading() || r.PlanId) f["Config"]("PlanId", r.PlanId);
}

static void Map(Fields f, ManStandDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  // Named on f, not on config, so it does not lie among the settings that follow. Moving it to
  // config would change the key's path.
  f("TrackEnable", r.TrackEnable);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Threshold", r.Threshold);
  config("DetectType", r.DetectType);
  config("Sensitivity", r.Sensitivity);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  MapOtherSigned(config, "MinDuration", r.MinDuration);
  MapOtherSigned(config, "ReportInterval", r.ReportInterval);
}

static void Map(Fields f, ManNumDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("Threshold", r.Threshold);
  config.strict("DetectType", r.DetectType);
  config.strict("Sensitivity", r.Sensitivity);
  config.strict("MaxHeight", r.MaxHeight);
  config.strict("MinHeight", r.MinHeight);
  config.strict("StayDetectEnable", r.StayDetectEnable);
  // Writes the duration only when the switch holds exactly 1, so another nonzero value counts as
  // off here. Reading maps it whatever the switch says.
  if (f.reading() || r.StayDetectEnable.value == 1) config.strict("StayMinDuration", r.StayMinDuration);
  config.strict("ManNumAlarmEnable", r.ManNumAlarmEnable);
  config("AreaID", r.AreaID);
  config("PlanId", r.PlanId);
}

static void Map(Fields f, StereoNumberStatRule& r) {
  const Fields config = MapSettings(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("EnterThreshold", r.EnterThreshold);
  config("ExitThreshold", r.ExitThreshold);
  config("InsideThreshold", r.InsideThreshold);
  config("Direction", r.Direction);
}

// Maps one element of PeopleStatRegions. Here f is that element and not a whole rule, so there is
// no common part to map, and limit, durations and sensitivity apply to one region each.
static void Map(Fields f, PeopleStatRegion& r) {
  f("Region", r.Region, r.RegionNum);
  f("PeopleNumLimit", r.PeopleNumLimit);
  f("Name", r.Name);
  f("MinDuration", r.MinDuration);
  f("ReportInterval", r.ReportInterval);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, CrowdDistriMapRule& r) {
  const Fields config = MapSettings(f, r);
  config("GeneralAlarmEnable", r.GeneralAlarmEnable);
  config("CrowdDensity", r.CrowdDensity);
  config("RegionAlarmEnable", r.RegionAlarmEnable);
  // Each element goes through the PeopleStatRegion overload above, and PeopleStatRegionsNum is the
  // count that goes with the array.
  config("PeopleStatRegions", r.PeopleStatRegions, r.PeopleStatRegionsNum);
  config("SlaveTrackEnable", r.SlaveTrackEnable);
}

static void Map(Fields f, StereoDistanceDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("DetectType", r.DetectType);
  config("Distance", r.Distance);
}

static void Map(Fields f, StereoManNumDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("DetectType", r.DetectType);
  config("Threshold", r.Threshold);
}

// PlanId is the only setting beyond the common part, so the returned Fields is used at once and
// not kept.
static void Map(Fields f, GenerateGraphDetectionRule& r) { MapRuleCommon(f, r)("PlanId", r.PlanId); }

// Creates SizeFilter without passing a member of r, so no filter values from the struct go into
// it.
static void Map(Fields f, StayAloneDetectionRule& r) { MapRegionRule(f, r)["SizeFilter"].create(); }

// Some names share a struct: NearDistanceDetection uses that of ManStandDetection, NumberStatPlan
// that of NumberStat and HeatMapPlan that of HeatMap. A change to one of these Map functions
// therefore affects two names. The text must match the rule's name in the config, since it is the
// key of the row.
extern const Rows<RuleType> CrowdRules = {
    {"FlowStat", TypeOf<FlowStatRule>},
    {"NumberStat", TypeOf<NumberStatRule>},
    {"DensityDetection", TypeOf<DensityDetectionRule>},
    {"QueueDetection", TypeOf<QueueDetectionRule>},
    {"HeatMap", TypeOf<HeatMapRule>},
    {"NearDistanceDetection", TypeOf<ManStandDetectionRule>},
    {"ManStandDetection", TypeOf<ManStandDetectionRule>},
    {"ManNumDetection", TypeOf<ManNumDetectionRule>},
    {"StereoNumberStat", TypeOf<StereoNumberStatRule>},
    {"NumberStatPlan", TypeOf<NumberStatRule>},
    {"HeatMapPlan", TypeOf<HeatMapRule>},
    {"CrowdDistriMap", TypeOf<CrowdDistriMapRule>},
    {"StereoDistanceDetection", TypeOf<StereoDistanceDetectionRule>},
    {"StereoManNumDetection", TypeOf<StereoManNumDetectionRule>},
    {"GenerateGraphDetection", TypeOf<GenerateGraphDetectionRule>},
    {"StayAloneDetection", TypeOf<StayAloneDetectionRule>},
    {"ActivityAnalyse", TypeOf<ActivityAnalyseRule>},
};

}  // namespace Quorin
