#include "config/rules/vehicles/passages.h"

namespace Quorin {

static void Map(Fields f, TrafficControlRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  for (int day = 0; day < 7; ++day) MapSections(config["TimeSchedule"][day], r.TimeSchedule[day], 6);
  MapTexts(config["VehicleSizes"], r.VehicleSizes, r.VehicleSizesNum);
  MapTexts(config["PlateTypes"], r.PlateTypes, r.PlateTypesNum);
  config("PlateNumber", r.PlateNumber, AnyCase("Odd,Even,Both").omitUnnamed());
}

static void Map(Fields f, TrafficJunctionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Lane", r.Lane);
  config("Direction", r.Direction);
  config("FlowLimit", r.FlowLimit);
  config("PreLine", r.PreLine, r.PreLineNum);
  config("MiddleLine", r.MiddleLine, r.MiddleLineNum);
  config("PostLine", r.PostLine, r.PostLineNum);
  MapPair(config["SpeedLimit"], r.SpeedLimit[0], r.SpeedLimit[1]);
  MapTexts(config["TriggerMode"], r.TriggerMode, r.TriggerModeNum);
}

static void Map(Fields f, TrafficGateRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Lane", r.Lane);
  config("Direction", r.Direction);
  config("SpeedWeight", r.SpeedWeight);
  config("MetricDistance", r.MetricDistance);
  config("DetectLine1", r.DetectLine1, r.DetectLine1Num);
  config("DetectLine2", r.DetectLine2, r.DetectLine2Num);
  config("LeftLine", r.LeftLine, r.LeftLineNum);
  config("RightLine", r.RightLine, r.RightLineNum);
  MapPair(config["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  MapTexts(config["TriggerMode"], r.TriggerMode, r.TriggerModeNum);
}

static void Map(Fields f, TrafficTollGateRule& r) {
  constexpr Names TollGateDirectionNames = Names("Obverse,Reverse").from(1).omitUnnamed();
  const Fields config = MapSettings(f, r);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Direction", r.Direction, r.DirectionNum, TollGateDirectionNames);
}

void Map(Fields f, VehicleAnalyseRule& r) { MapRegionRule(f, r)["SizeFilter"].create(); }

static void Map(Fields f, VehicleCompareRule& r) {
  MapRuleCommon(f, r).orNull("LinkGroup", r.LinkGroup, r.LinkGroupNum);
}

void Map(Fields f, AirportVehicleDetectRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, DregsUncoveredDetectionRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, TrafficMotorOverloadRule& r) {
  const Fields config = MapSettings(f, r);
  config("SnapTruckByPlateColor", r.SnapTruckByPlateColor);
  config("SnapNoPlateMotor", r.SnapNoPlateMotor);
  config("TruckType", r.TruckType, r.TruckTypeNum, VehicleTypeNameTable);
}

static void Map(Fields f, TrafficPlateOcclusionRule& r) { MapSettings(f, r); }

static void Map(Fields f, TrafficSpecialVehicleDetectRule& r) {
  MapRegionRule(f, r).strict("VehicleType", r.VehicleType, r.VehicleTypeNum, VehicleTypeNameTable);
}

void Map(Fields f, TrafficBoardDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  MapOtherSigned(config, "Sensitivity", r.Sensitivity);
}

static void Map(Fields f, TruckNotCleanForDUVORule& r) { MapRegionRule(f, r)("CleanTime", r.Interval); }

extern const Rows<RuleType> PassageRules = {
    {"TrafficControl", TypeOf<TrafficControlRule>},
    {"TrafficJunction", TypeOf<TrafficJunctionRule>},
    {"TrafficGate", TypeOf<TrafficGateRule>},
    {"TrafficTollGate", TypeOf<TrafficTollGateRule>},
    {"VehicleAnalyse", TypeOf<VehicleAnalyseRule>},
    {"AirportVehicleDetect", TypeOf<AirportVehicleDetectRule>},
    {"VehicleCompare", TypeOf<VehicleCompareRule>},
    {"DregsUncoveredDetection", TypeOf<DregsUncoveredDetectionRule>},
    {"TrafficMotorOverload", TypeOf<TrafficMotorOverloadRule>},
    {"TrafficPlateOcclusion", TypeOf<TrafficPlateOcclusionRule>},
    {"TrafficSpecialVehicleDetect", TypeOf<TrafficSpecialVehicleDetectRule>},
    {"TrafficBoardDetect", TypeOf<TrafficBoardDetectRule>},
    {"TrafficVehicleCleanlinessDetect", TypeOf<TrafficVehicleCleanlinessDetectRule>},
    {826, TypeOf<TruckNotCleanForDUVORule>},  // by code, since the name "TruckNotCleanForVOKT" has the code 1170
};

}  // namespace Quorin
