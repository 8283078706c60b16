#include "config/rules/traffic/flow.h"

#include "config/rules/traffic/offences.h"

namespace Quorin {

static void Map(Fields f, TrafficAccidentRule& r) {
  const Fields config = MapSettings(f, r);
  config("ZoomStayTime", r.ZoomStayTime);
  config("VehicleDelayTime", r.VehicleDelayTime);
  config("PersonDelayTime", r.PersonDelayTime);
  config("MaxDelayTime", r.MaxDelayTime);
  config("VehicleNumberThreshold", r.VehicleNumberThreshold);
}

static void Map(Fields f, TrafficJamRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("Delay", r.Delay);
  config("Interval", r.Interval);
  config("ReportTimes", r.ReportTimes);
  config("JamLineMargin", r.JamLineMargin);
  config.natural("Sensitivity", r.Sensitivity);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("DiscontinuousTimeThreshold", r.DiscontinuousTimeThreshold);
}

static void Map(Fields f, RoadConstructionRule& r) { MapSettings(f, r); }

static bool Map(Fields f, SpilledMaterialDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
  config("SizeFilter", r.SizeFilter);
  return f.reading() || r.Direction;
}

static void Map(Fields f, TrafficRoadConstructionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  MapOtherSigned(config, "MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("LaneNumber", r.LaneNumber);
  config("ZoomEnable", r.ZoomEnable);
  config("RepeatAlarmTime", r.RepeatAlarmTime);
}

static void Map(Fields f, CongestionDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("CongestionAlarmEnable", r.CongestionAlarmEnable);
  config("QueueAlarmEnable", r.QueueAlarmEnable);
  config("CongestionThreshold", r.CongestionThreshold);
  config("QueueLengthThreshold", r.QueueLengthThreshold);
  config("CongestionDuration", r.CongestionDuration);
}

static void Map(Fields f, VehicleLimitDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("LimitAlarmEnable", r.LimitAlarmEnable);
  config("VehicleThreshold", r.VehicleThreshold);
}

static void Map(Fields f, TrafficJamForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("MinVehicleNums", r.MinVehicleNums, r.HasMinVehicleNums);
  const Fields flow = config["MaxVehicleFlow"];
  flow.in("BySpeed", r.HasBySpeed)("Speed", r.Speed);
  const Fields byNumber = flow.in("ByTimeAndNums", r.HasByTimeAndNums);
  byNumber("Nums", r.Nums);
  byNumber("Time", r.Time);
  config("AlarmInterval", r.AlarmInterval, r.HasAlarmInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

static void Map(Fields f, TrafficAccidentForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration, r.HasMinDuration);
  config("AlarmInterval", r.AlarmInterval, r.HasAlarmInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

static void Map(Fields f, TrafficFlowForDUVORule& r) {
  const Fields config = MapSettings(f, r);
  config.all("DetectLine", r.DetectLine);
  config("Lane", r.Lane);
  config("Period", r.Period);
  config("Direction", r.Direction, ",LeftToRight,RightToLeft");
  config("MaxVehicleNums", r.MaxVehicleNums);
}

static void Map(Fields f, RoadOccupationByForeignObjectRule& r) { MapRegionRule(f, r)("AlarmInterval", r.Interval); }

extern const Rows<RuleType> FlowRules = {
    {"TrafficAccident", TypeOf<TrafficAccidentRule>},
    {"TrafficJam", TypeOf<TrafficJamRule>},
    {"TrafficThrow", TypeOf<TrafficPedestrainRule>},
    {"TrafficIdle", TypeOf<TrafficJamRule>},
    {"RoadConstruction", TypeOf<RoadConstructionRule>},
    {"RoadBlock", TypeOf<RoadConstructionRule>},
    {"SpilledMaterialDetection", TypeOf<SpilledMaterialDetectionRule>},
    {"TrafficRoadBlock", TypeOf<TrafficRoadBlockRule>},
    {"TrafficRoadConstruction", TypeOf<TrafficRoadConstructionRule>},
    {"CongestionDetection", TypeOf<CongestionDetectionRule>},
    {"VehicleLimitDetection", TypeOf<VehicleLimitDetectionRule>},
    {"TrafficJamForVOKT", TypeOf<TrafficJamForDUVORule>},
    {"TrafficAccidentForVOKT", TypeOf<TrafficAccidentForDUVORule>},
    {"TrafficVisibilityDetect", TypeOf<TrafficVisibilityDetectRule>},
    {"TrafficFlowForVOKT", TypeOf<TrafficFlowForDUVORule>},
    {"RoadOccupationByForeignObject", TypeOf<RoadOccupationByForeignObjectRule>},
};

}  // namespace Quorin
