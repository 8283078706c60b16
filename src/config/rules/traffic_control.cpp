#include "config/rules/traffic_control.h"

namespace Quorin {

void Map(Fields f, TrafficControlRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  for (int day = 0; day < 7; ++day) MapSections(config["TimeSchedule"][day], r.TimeSchedule[day], 6);
  MapTexts(config["VehicleSizes"], r.VehicleSizes, r.VehicleSizesNum);
  MapTexts(config["PlateTypes"], r.PlateTypes, r.PlateTypesNum);
  config("PlateNumber", r.PlateNumber, AnyCase("Odd,Even,Both").omitOthers());
}

void Map(Fields f, TrafficAccidentRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("LaneNumber", r.LaneNumber);
  config("ZoomEnable", r.ZoomEnable);
  config("ZoomStayTime", r.ZoomStayTime);
  config("VehicleDelayTime", r.VehicleDelayTime);
  config("PersonDelayTime", r.PersonDelayTime);
  config("MaxDelayTime", r.MaxDelayTime);
  config("VehicleNumberThreshold", r.VehicleNumberThreshold);
}

void Map(Fields f, TrafficJamRule& r) {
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

void Map(Fields f, RoadConstructionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
}

extern const Rows<RuleType> TrafficControlRules = {
    {21, TypeOf<TrafficControlRule>},    {22, TypeOf<TrafficAccidentRule>},
    {27, TypeOf<TrafficJamRule>},        {303, TypeOf<TrafficJamRule>},        // TrafficIdle
    {538, TypeOf<RoadConstructionRule>}, {539, TypeOf<RoadConstructionRule>},  // RoadBlock
};

}  // namespace Quorin
