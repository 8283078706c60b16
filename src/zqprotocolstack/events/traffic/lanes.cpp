#include "zqprotocolstack/events/traffic/lanes.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO& r) {
  MapVehicleEvent(f, r);
  if (!r.NonMotor) f("NonMotor", r.NonMotor);
}

static void Map(Fields f, DEV_EVENT_TRAFFICPASSNOTINORDER_INFO& r) {
  MapSignedGroup(f);
  MapTrafficEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO& r) {
  MapVehicleEvent(f, r);
  f("EventType", r.EventType, 1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_TRAFFICWAITINGAREA_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f.strict("Lane", r.Lane);
  f.strict("Sequence", r.Sequence);
}

static void Map(Fields f, DEV_EVENT_TRAFFICBAN_INFO::Place& r) {
  r.Longitude = GpsDmsToDouble(f["Longitude"]);
  r.Latitude = GpsDmsToDouble(f["Latitude"]);
  f("Altitude", r.Altitude);
  f("Speed", r.Speed);
  f("Bearing", r.Bearing);
}

static void Map(Fields f, DEV_EVENT_TRAFFICBAN_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  MapUtcSeconds(f["StartParking"], r.StartParking);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, BusLanePicture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.inRange("Type", r.Type, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_OCCUPY_BUS_LANE_INFO& r) {
  MapVehicleEvent(f, r);
  f("Image", r.Image, r.ImageNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_UNQUEUED_INFO& r) {
  MapViolation(f, r);
  f("ViolationSnapSource", r.ViolationSnapSource);
  f("DSTTune", r.DSTTune);
  f("TimeZone", r.TimeZone);
  f("Queue", r.Queue);
}

extern const Rows<EventType> LaneEvents = {
    {"TrafficWrongRoute", TrafficOnly<DEV_EVENT_TRAFFICWRONGROUTE_INFO>},
    {"TrafficDrivingOnShoulder", TrafficOnly<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>},
    {"TrafficYellowPlateInLane", TrafficOnly<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>},
    {"TrafficVehicleInRoute", VehicleOnly<DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO>},
    {"TrafficVehicleInBusRoute", TypeOf<DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO>},
    {"TrafficPassNotInOrder", TypeOf<DEV_EVENT_TRAFFICPASSNOTINORDER_INFO>},
    {"TrafficQueueJump", TypeOf<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>},
    {"TrafficTruckforbid", TypeOf<DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO>},
    {"TrafficWaitingArea", TypeOf<DEV_EVENT_TRAFFICWAITINGAREA_INFO>},
    {"TrafficBan", TypeOf<DEV_EVENT_TRAFFICBAN_INFO>},
    {"TrafficVehicleInEmergencyLane", TypeOf<DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO>},
    {"OccupyBusLane", TypeOf<DEV_EVENT_OCCUPY_BUS_LANE_INFO>},
    {"TrafficOvertakeOnTheRight", ViolationOnly<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>},
    {"TrafficTruckOccupied", ViolationOnly<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>},
    {"TrafficOccupyingThePath", ViolationOnly<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>},
    {"TrafficVehicleInArea", ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO>},
    {"TrafficLeftWrongRoute", TypeOf<DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO>},
    {"TrafficRightWrongRoute", TypeOf<DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO>},
    {"TrafficStraightWrongRoute", TypeOf<DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO>},
    {"TrafficUWrongRoute", TypeOf<DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO>},
    {"TrafficUnqueued", TypeOf<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>},
};

}  // namespace Quorin
