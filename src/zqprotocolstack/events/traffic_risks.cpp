#include "zqprotocolstack/events/traffic_risks.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO& r) { MapTriggeredEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO& r) { MapTriggeredEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f["Object"]("Category", r.ObjectCategory);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("DriverID", r.DriverID);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, BusLanePicture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.inRange("Type", r.Type, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_OCCUPY_BUS_LANE_INFO& r) {
  MapVehicleEvent(f, r);
  f("Image", r.Image, r.ImageNum);
}

extern const Rows<EventType> TrafficRiskEvents = {
    {777, TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO>},   {778, TypeOf<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>},
    {779, TypeOf<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>},  {782, TypeOf<DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO>},
    {801, TypeOf<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>}, {820, TypeOf<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>},
    {843, TypeOf<DEV_EVENT_OCCUPY_BUS_LANE_INFO>},
};

}  // namespace Quorin
