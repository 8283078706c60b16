#include "config/rules/road_conditions.h"

#include "config/rules/filters.h"

namespace Quorin {

// Devices take these as signed numbers, but send them as unsigned ones.
static void MapSentUnsigned(Fields config, const char* key, uint32_t& number) {
  if (config.reading()) config(key, number);
  else config[key].store(int32_t(number));
}

void Map(Fields f, TrafficMotorOverloadRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("SnapTruckByPlateColor", r.SnapTruckByPlateColor);
  config("SnapNoPlateMotor", r.SnapNoPlateMotor);
  config("TruckType", r.TruckType, r.TruckTypeNum, VehicleTypeNameTable);
}

void Map(Fields f, TrafficPlateOcclusionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("SnapMotorcycle", r.SnapMotorcycle);
}

void Map(Fields f, TrafficNonmotorDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  MapSentUnsigned(config, "Sensitivity", r.Sensitivity);
}

void Map(Fields f, TrafficRoadConstructionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  MapSentUnsigned(config, "MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("LaneNumber", r.LaneNumber);
  config("ZoomEnable", r.ZoomEnable);
  config("RepeatAlarmTime", r.RepeatAlarmTime);
}

void Map(Fields f, TrafficSpecialVehicleDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config.strict("VehicleType", r.VehicleType, r.VehicleTypeNum, VehicleTypeNameTable);
}

extern const Rows<RuleType> RoadConditionRules = {
    {625, TypeOf<TrafficRoadBlockRule>},
    {626, TypeOf<TrafficRoadConstructionRule>},
    {778, TypeOf<TrafficMotorOverloadRule>},
    {779, TypeOf<TrafficPlateOcclusionRule>},
    {819, TypeOf<TrafficSpecialVehicleDetectRule>},
    {821, TypeOf<TrafficNonmotorDetectRule>},
    {822, TypeOf<TrafficBoardDetectRule>},
    {823, TypeOf<TrafficVisibilityDetectRule>},
    {824, TypeOf<TrafficVehicleCleanlinessDetectRule>},
};

}  // namespace Quorin
