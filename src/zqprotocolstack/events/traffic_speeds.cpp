/*
 * Fills the records for sudden changes of speed or direction. MapViolation does the whole work for
 * three of them; the rapid acceleration and sharp turn records also need the trigger type and a
 * pass over the plate data.
 */
#include "zqprotocolstack/events/traffic_speeds.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO& r) {
  MapViolation(f, r);
  // Without the key the value becomes -1, so a missing trigger cannot be taken for trigger 0.
  f("TriggerType", r.TriggerType, -1);
  // Works on the car, object and vehicle together, so it comes after MapViolation has dealt with
  // the whole record.
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_SHARP_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

// The number in each row selects the record type, so a new event needs a row here as well as its
// Map.
extern const Rows<EventType> TrafficSpeedChanges = {
    {1028, TypeOf<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>},
    {1032, TypeOf<DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO>},
    {1082, TypeOf<DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO>},
    {1111, TypeOf<DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO>},
    {1112, TypeOf<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>},
};

}  // namespace Quorin
