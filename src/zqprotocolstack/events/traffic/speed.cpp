#include "zqprotocolstack/events/traffic/speed.h"

namespace Quorin {

static void Map(Fields f, OverSpeedRegion& r) {
  f("DriveInTime", r.DriveInTime);
  f("DriveOutTime", r.DriveOutTime);
  f("Name", r.Name);
  f("Code", r.Code);
  f("Distance", r.Distance);
  f("ThroughTime", r.ThroughTime);
  f.exactly("SpeedLimit", r.SpeedLimit);
  f("DriveInSpeed", r.DriveInSpeed);
  f("DriveOutSpeed", r.DriveOutSpeed);
  f("DriveInAddr", r.DriveInAddr);
  f("DriveOutAddr", r.DriveOutAddr);
}

static void Map(Fields f, DEV_EVENT_TRAFFICOVERSPEED_INFO& r) {
  MapTrafficEvent(f, r);
  MapSpeedLimit(f["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  f("SpeedingPercentage", r.SpeedingPercentage);
  r.HasSceneImage = f.has("SceneImage");
  f["Custom"]("RegionInfo", r.RegionInfo);
}

static void Map(Fields f, DEV_EVENT_TRAFFICUNDERSPEED_INFO& r) {
  MapTrafficEvent(f, r);
  MapSpeedLimit(f["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  f("UnderSpeedingPercentage", r.UnderSpeedingPercentage);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  const uint32_t type = f["EventType"].asUInt();
  r.EventType[0] = type & 1;
  r.EventType[1] = type >> 1 & 1;
}

static void Map(Fields f, DEV_EVENT_RADARSPEEDLIMITALARM_INFO& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("Speed", r.Speed);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO& r) { MapTriggeredEvent(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f("RuleID", r.RuleID);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("SpeedNew", r.SpeedNew);
  f("SpeedOld", r.SpeedOld);
}

static void Map(Fields f, DEV_EVENT_FOLLOW_CAR_ALARM_INFO::Image& r) {
  f("GroupID", r.GroupID);
  f.inRange("Type", r.Type, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, DEV_EVENT_FOLLOW_CAR_ALARM_INFO& r) {
  MapVehicleEvent(f, r);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_SHARP_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

extern const Rows<EventType> SpeedEvents = {
    {"TrafficOverSpeed", TypeOf<DEV_EVENT_TRAFFICOVERSPEED_INFO>},
    {"TrafficUnderSpeed", TypeOf<DEV_EVENT_TRAFFICUNDERSPEED_INFO>},
    {"TrafficCarDistanceShort", TypeOf<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>},
    {"RadarSpeedLimitAlarm", TypeOf<DEV_EVENT_RADARSPEEDLIMITALARM_INFO>},
    {"TrafficVehicleRacing", TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO>},
    {"TrafficSpeedChangeDetection", TypeOf<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>},
    {"FollowCarAlarm", TypeOf<DEV_EVENT_FOLLOW_CAR_ALARM_INFO>},
    {"TrafficSpeedDropSharply", ViolationOnly<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>},
    {"TrafficZebraCrossingSpeedy", ViolationOnly<DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO>},
    {"TrafficSpeedDiffPrewarning", ViolationOnly<DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO>},
    {"TrafficAccelerationRapid", TypeOf<DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO>},
    {"TrafficTurnSharp", TypeOf<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>},
    {"TrafficDangerousSpeed", TypeOf<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>},
};

}  // namespace Quorin
