#include "zqprotocolstack/events/traffic/parking.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICPARKING_INFO& r) {
  MapTrafficEvent(f, r);
  f("RuleID", r.Common.RuleID);
  f.ifPresent("StartParking", r.StartParking);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f("PreAlarm", r.PreAlarm);
  r.PresetID = int32_t(EventOf(f).PtzPresetId);
  f.ifPresent("PresetID", r.PresetID);
  f("SN", r.SN);
  f.inRange("ViolationSnapSource", r.ViolationSnapSource, 0, 12, 0);
  f["Custom"]("IsStrictArea", r.IsStrictArea);
  f("PreParkingPlace", r.PreParkingPlace);
  f("recordEndTime", r.recordEndTime);
  f("ParkingDuration", r.ParkingDuration);
}

static void Map(Fields f, DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO& r) {
  MapVehicleEvent(f, r);
  f("Interval1", r.Interval1);
  f("Interval2", r.Interval2);
  f("FollowTime", r.FollowTime);
}

static void Map(Fields f, DEV_EVENT_FIRE_LANE_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  f("MoveState", r.MoveState, ",Enter,Leave");
  f("OilCapState", r.OilCapState, ",Open,Close");
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("NonMotor", r.NonMotor);
  r.HasNonMotor = f.has("NonMotor");
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO& r) {
  MapGroup(f);
  MapViolation(f, r);
  f.ifPresent("StartParking", r.StartParking);
  f("TriggerType", r.TriggerType);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f("ParkingDuration", r.ParkingDuration);
  f("PreAlarm", r.PreAlarm);
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

extern const Rows<EventType> ParkingEvents = {
    {"TrafficParking", TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {"TrafficStay", VehicleOnly<DEV_EVENT_TRAFFICSTAY_INFO>},
    {"TrafficParkingOnYellowBox", TypeOf<DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO>},
    {"TrafficParkingB", TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {"TrafficParkingC", TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {"TrafficParkingD", TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {"TrafficParkingManual", TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {"FireLaneDetection", TypeOf<DEV_EVENT_FIRE_LANE_DETECTION_INFO>},
    {"FireLineDetection", SceneOnly<DEV_EVENT_FIRE_LINE_DETECTION_INFO>},
    {"TrafficParkingBacking", ViolationOnly<DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO>},
    {"TrafficParkingOnRightTurnRoute", TypeOf<DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO>},
};

}  // namespace Quorin
