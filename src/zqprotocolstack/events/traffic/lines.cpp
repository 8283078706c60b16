#include "zqprotocolstack/events/traffic/lines.h"

namespace Quorin {

template <class T> static void MapCrossing(Fields f, T& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  if (!r.NonMotor) f("NonMotor", r.NonMotor);
}
static void Map(Fields f, DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO& r) { MapCrossing(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f.plusOne("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO& r) { MapCrossing(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO& r) {
  MapVehicleEvent(f, r);
  f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("FrameSequence", r.FrameSequence);
  f("Source", r.Source);
  r.FullAction = EventOf(f).Action;
  CopyPTS(f, r.FullPTS);
}

extern const Rows<EventType> LineEvents = {
    {"TrafficOverLine", TrafficOnly<DEV_EVENT_TRAFFICOVERLINE_INFO>},
    {"TrafficCrossLane", VehicleOnly<DEV_EVENT_TRAFFICCROSSLANE_INFO>},
    {"TrafficOverYellowLine", TrafficOnly<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>},
    {"TrafficJamStopOnZebraCrossing", TypeOf<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>},
    {"TrafficOverGuideLine", TypeOf<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>},
    {"TrafficCrossingGuardrail", TypeOf<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>},
    {"TrafficVehicleDriveOnLine", ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>},
    {"TrafficChangeLaneContinues", ViolationOnly<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>},
    {"TrafficSerpentineChangeLane", ViolationOnly<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>},
    {"TrafficOverPassersbyLine", TypeOf<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>},
    {"TrafficOverNonMotorLine", TypeOf<DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>},
};

}  // namespace Quorin
