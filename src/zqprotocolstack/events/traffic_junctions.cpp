/*
 * Fills the records of violations at junctions and in queues and lists their types by event
 * number. MapVehicleEvent does nearly all of the work, and a few records add a step before or
 * after it. Event 543 has a type of its own but the layout of 542, so the Map for 542 accepts it
 * too.
 */
#include "zqprotocolstack/events/traffic_junctions.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO& r) { MapVehicleEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO& r) { MapVehicleEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO& r) { MapVehicleEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO& r) {
  MapVehicleEvent(f, r);
  // The last argument is the value used when the message has no such field, so a plain queue jump
  // ends up as type 1.
  f("EventType", r.EventType, 1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_PEDESTRIAN_JUNCTION_INFO& r) {
  MapVehicleEvent(f, r);
  // This record keeps the group twice. The copies are taken from FileInfo, so they must come after
  // MapVehicleEvent has filled it.
  r.GroupID = int32_t(r.FileInfo.GroupID);
  r.CountInGroup = r.FileInfo.CountInGroup;
  r.IndexInGroup = r.FileInfo.IndexInGroup;
}

extern const Rows<EventType> TrafficJunctionEvents = {
    {536, TypeOf<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>},
    {537, TypeOf<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>},
    {540, TypeOf<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>},
    {542, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>},
    {543, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO>},
    {553, TypeOf<DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO>},
    {560, TypeOf<DEV_EVENT_PEDESTRIAN_JUNCTION_INFO>},
};

}  // namespace Quorin
