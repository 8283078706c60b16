#include "zqprotocolstack/events/traffic/non_motor.h"

#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO& r) {
  MapTrafficEvent(f, r);
  const EventContext& event = EventOf(f);
  r.Common.Action = uint32_t(event.Action);
  if (event.Header) CopyText(event.Header->RecordFile, r.RecordFile);
  CopyText(event.FilePath, r.FilePath);
}

static void Map(Fields f, RiderOffenceHead& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  r.Common.Action = uint32_t(EventOf(f).Action);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO& r) {
  Map(f, static_cast<RiderOffenceHead&>(r));
  CopyText(EventOf(f).FilePath, r.FilePath);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO& r) {
  MapTriggeredEvent(f, r);
  ++r.TriggerType;
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f.ifPresent("Vehicle", r.pstuVehicle);
}

static void Map(Fields f, DEV_EVENT_RIDING_MOTOR_CYCLE_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO& r) {
  MapViolation(f, r);
  f("AlarmInterval", r.AlarmInterval);
  f("TriggerType", r.TriggerType, -1);
}

extern const Rows<EventType> NonMotorEvents = {
    {28, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>},
    {587, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>},
    {588, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>},
    {596, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>},
    {780, SceneOnly<DEV_EVENT_NON_MOTOR_ENTRYING_INFO>},
    {784, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>},
    {808, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>},
    {809, TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>},
    {821, TypeOf<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>},
    {1025, TypeOf<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>},
    {1193, ViolationOnly<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>},
    {1194, ViolationOnly<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>},
    {1200, TypeOf<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>},
};

}  // namespace Quorin
