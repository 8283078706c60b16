/*
 * Fills the records of wrong lane use and lists their types by event number. MapViolation does the
 * whole job for most of them. The records for people in the motor route and for unqueued vehicles
 * then read some fields more, over whatever MapViolation left. Event 1140 uses a type derived from
 * that of 1139 and so shares its Map.
 */
#include "zqprotocolstack/events/traffic_lane_use.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO& r) {
  MapViolation(f, r);
  f("ViolationSnapSource", r.ViolationSnapSource);
  // Stored one higher than sent, so that 0 is free to mean that nothing came: a sent 0 becomes 1,
  // a missing field stays 0.
  f.plusOne("DSTTune", r.DSTTune);
  f("TimeZone", r.TimeZone);
  // Read here with -1 for a missing field, because 0 could be a real sequence number. It must stay
  // after MapViolation to have the last word.
  f("Sequence", r.Sequence, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_UNQUEUED_INFO& r) {
  MapViolation(f, r);
  f("ViolationSnapSource", r.ViolationSnapSource);
  // Stored as sent, not one higher as in the record above. Code that reads both types must not
  // treat the two alike.
  f("DSTTune", r.DSTTune);
  f("TimeZone", r.TimeZone);
  f("Queue", r.Queue);
}

extern const Rows<EventType> TrafficLaneUseEvents = {
    {872, TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>},
    {903, TypeOf<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>},
    {1034, TypeOf<DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO>},
    {1035, TypeOf<DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO>},
    {1039, TypeOf<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>},
    {1070, TypeOf<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>},
    {1128, TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO>},
    {1139, TypeOf<DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO>},
    {1140, TypeOf<DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO>},
    {1164, TypeOf<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>},
};

}  // namespace Quorin
