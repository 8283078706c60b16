/*
 * Fills the records for vehicles that are banned, falsely registered, overloaded or unknown.
 * MapViolation does the common work, and a few Maps add a head count or read the trigger and
 * sequence again with their own default. Two of the listed types have no Map here and rely on
 * their base type.
 */
#include "zqprotocolstack/events/unwanted_vehicles.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO& r) {
  MapViolation(f, r);
  f("HumanNum", r.HumanNum);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO& r) {
  MapViolation(f, r);
  // Comes after MapViolation so that -1 is what remains when the key is missing.
  f("TriggerType", r.TriggerType, -1);
  f("Sequence", r.Sequence, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO& r) {
  MapViolation(f, r);
  f("Sequence", r.Sequence, -1);
  f("TriggerType", r.TriggerType, -1);
}

// The records for 864 and 865 have no Map of their own here. Both derive from the brigandage
// record without adding a member, so a reference to either can bind to that record's Map.
extern const Rows<EventType> UnwantedVehicleEvents = {
    {863, TypeOf<DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO>},
    {864, TypeOf<DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO>},
    {865, TypeOf<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>},
    {868, TypeOf<DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO>},
    {895, TypeOf<DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO>},
    {1036, TypeOf<DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO>},
    {1079, TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO>},
    {1146, TypeOf<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>},
    {1216, TypeOf<DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO>},
};

}  // namespace Quorin
