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
    {"TrafficNonMotorInMotorRoute", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>},
    {"TrafficNonMotorOverload", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>},
    {"TrafficNonMotorWithoutSafehat", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>},
    {"TrafficNonMotorHoldUmbrella", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>},
    {"NonMotorEntrying", SceneOnly<DEV_EVENT_NON_MOTOR_ENTRYING_INFO>},
    {"TrafficNonMotorRunRedLight", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>},
    {"TrafficNonMotorRetrograde", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>},
    {"TrafficNonMotorOverStopLine", TypeOf<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>},
    {"TrafficNonmotorDetect", TypeOf<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>},
    {"RidingMotorCycle", TypeOf<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>},
    {"TrafficNonMotorCalling", ViolationOnly<DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO>},
    {"TrafficNonMotorInZebraCrossing", ViolationOnly<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO>},
    {"IllegalCyclingDetection", TypeOf<DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO>},
};

}  // namespace Quorin
