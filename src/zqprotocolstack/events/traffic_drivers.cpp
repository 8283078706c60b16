#include "zqprotocolstack/events/traffic_drivers.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  f("DriverID", r.DriverID);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO& r) {
  MapViolation(f, r);
  f("AlarmInterval", r.AlarmInterval);
  f("TriggerType", r.TriggerType, -1);
}

extern const Rows<EventType> TrafficDriverEvents = {
    {1083, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO>},
    {1126, TypeOf<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO>},
    {1127, TypeOf<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>},
    {1131, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>},
    {1143, TypeOf<DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO>},
    {1193, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>},
    {1194, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>},
    {1200, TypeOf<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>},
};

}  // namespace Quorin
