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
    {265, TrafficOnly<DEV_EVENT_TRAFFICWRONGROUTE_INFO>},
    {268, TrafficOnly<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>},
    {270, TrafficOnly<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>},
    {283, VehicleOnly<DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO>},
    {292, TypeOf<DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO>},
    {316, TypeOf<DEV_EVENT_TRAFFICPASSNOTINORDER_INFO>},
    {540, TypeOf<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>},
    {553, TypeOf<DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO>},
    {564, TypeOf<DEV_EVENT_TRAFFICWAITINGAREA_INFO>},
    {565, TypeOf<DEV_EVENT_TRAFFICBAN_INFO>},
    {785, TypeOf<DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO>},
    {843, TypeOf<DEV_EVENT_OCCUPY_BUS_LANE_INFO>},
    {1034, ViolationOnly<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>},
    {1035, ViolationOnly<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>},
    {1070, ViolationOnly<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>},
    {1128, ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO>},
    {1160, TypeOf<DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO>},
    {1161, TypeOf<DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO>},
    {1162, TypeOf<DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO>},
    {1163, TypeOf<DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO>},
    {1164, TypeOf<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>},
};

}  // namespace Quorin
