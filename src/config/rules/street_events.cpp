#include "config/rules/street_events.h"

namespace Quorin {

void Map(Fields f, ParkingDetectionForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration, r.HasMinDuration);
  config("MaxVehicleNums", r.MaxVehicleNums, r.HasMaxVehicleNums);
  config("AlarmInterval", r.AlarmInterval, r.HasAlarmInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, TrafficJamForDUVORule& r) {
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

void Map(Fields f, TrafficAccidentForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration, r.HasMinDuration);
  config("AlarmInterval", r.AlarmInterval, r.HasAlarmInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, TrafficFlowForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.all("DetectLine", r.DetectLine);
  config("Lane", r.Lane);
  config("Period", r.Period);
  config("Direction", r.Direction, ",LeftToRight,RightToLeft");
  config("MaxVehicleNums", r.MaxVehicleNums);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

static void MapDirt(Fields f, StreetDirtPart& r, const char* interval) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config(interval, r.Interval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}
void Map(Fields f, TruckNotCleanForDUVORule& r) { MapDirt(f, r, "CleanTime"); }
void Map(Fields f, RoadOccupationByForeignObjectRule& r) { MapDirt(f, r, "AlarmInterval"); }

extern const Rows<RuleType> StreetEventRules = {
    {805, TypeOf<ParkingDetectionForDUVORule>}, {806, TypeOf<TrafficJamForDUVORule>},
    {807, TypeOf<TrafficAccidentForDUVORule>},  {825, TypeOf<TrafficFlowForDUVORule>},
    {826, TypeOf<TruckNotCleanForDUVORule>},    {827, TypeOf<RoadOccupationByForeignObjectRule>},
};

}  // namespace Quorin
