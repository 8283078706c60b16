#include "zqprotocolstack/events/non_motor_traffic.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_NON_MOTOR_ENTRYING_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO& r) {
  MapTriggeredEvent(f, r);
  ++r.TriggerType;
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f.ifPresent("Vehicle", r.pstuVehicle);
}

extern const Rows<EventType> NonMotorTrafficEvents = {
    {780, TypeOf<DEV_EVENT_NON_MOTOR_ENTRYING_INFO>},
    {784, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>},
    {808, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>},
    {809, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>},
    {821, TypeOf<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>},
};

}  // namespace Quorin
