#include "config/rules/traffic/parking.h"

namespace Quorin {

template <class Rule> static Fields MapParking(Fields f, Rule& r) {
  const Fields config = MapRegionRule(f, r);
  config("Delay", r.Delay);
  config("ParkingAllowedTime", r.ParkingAllowedTime);
  config("ReportTimes", r.ReportTimes);
  return config;
}

static void Map(Fields f, TrafficParkingRule& r) {
  const Fields config = MapParking(f, r);
  config.natural("ParkingNumThreshold", r.ParkingNumThreshold);
  config("ControlMoreAlerts", r.ControlMoreAlerts);
  config("ReduceUnderreporting", r.ReduceUnderreporting);
}

static void Map(Fields f, TrafficParkingOnYellowBoxRule& r) {
  const Fields config = MapSettings(f, r);
  config("Interval1", r.Interval1);
  config("Interval2", r.Interval2);
  config("FollowTime", r.FollowTime);
}

static void Map(Fields f, TrafficParkingSpaceNoParkingRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("Delay", r.Delay);
  config("PlateSensitivity", r.PlateSensitivity);
  config("NoPlateSensitivity", r.NoPlateSensitivity);
  config("LightPlateSensitivity", r.LightPlateSensitivity);
  config("LightNoPlateSensitivity", r.LightNoPlateSensitivity);
}

static void Map(Fields f, TrafficParkingSpaceParkingRule& r) {
  Map(f, static_cast<TrafficParkingSpaceNoParkingRule&>(r));
  f["Config"]("ForbidParkingEnable", r.ForbidParkingEnable);
}

static void Map(Fields f, TrafficParkingSpaceOverLineRule& r) {
  MapSettings(f, r)("AllowParkingSpaceParkingSnap", r.AllowParkingSpaceParkingSnap);
}

static void Map(Fields f, TrafficParkingSpaceDetectionRule& r) { MapParking(f, r); }

static void Map(Fields f, ParkingLotSpace& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Region", r.Region, r.RegionNum);
}

static void Map(Fields f, ParkingLotGroup& r) {
  f("Direction", r.Direction, ",Horizontal,Vertical");
  f("ParkingArray", r.ParkingArray, r.ParkingArrayNum);
}

static void Map(Fields f, ParkingLotStatusDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config("ConfirmTime", r.ConfirmTime);
  config("SubscribePicture", r.SubscribePicture);
  config("ParkingGroup", r.ParkingGroup, r.ParkingGroupNum);
}

static void Map(Fields f, ParkingDetectionForDUVORule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration, r.HasMinDuration);
  config("MaxVehicleNums", r.MaxVehicleNums, r.HasMaxVehicleNums);
  config("AlarmInterval", r.AlarmInterval, r.HasAlarmInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

extern const Rows<RuleType> ParkingRules = {
    {"TrafficParking", TypeOf<TrafficParkingRule>},
    {"TrafficParkingOnYellowBox", TypeOf<TrafficParkingOnYellowBoxRule>},
    {"TrafficParkingSpaceParking", TypeOf<TrafficParkingSpaceParkingRule>},
    {"TrafficParkingSpaceNoParking", TypeOf<TrafficParkingSpaceNoParkingRule>},
    {"TrafficParkingSpaceOverLine", TypeOf<TrafficParkingSpaceOverLineRule>},
    {"TrafficParkingSpaceDetection", TypeOf<TrafficParkingSpaceDetectionRule>},
    {"TrafficParkingB", TypeOf<TrafficParkingRule>},
    {"TrafficParkingC", TypeOf<TrafficParkingRule>},
    {"TrafficParkingD", TypeOf<TrafficParkingRule>},
    {"TrafficParkingManual", TypeOf<TrafficParkingRule>},
    {"ParkingLotStatusDetection", TypeOf<ParkingLotStatusDetectionRule>},
    {"FireLaneDetection", TypeOf<FireLaneDetectionRule>},
    {"ParkingDetectionForVOKT", TypeOf<ParkingDetectionForDUVORule>},
};

}  // namespace Quorin
