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
    {257, TrafficOnly<DEV_EVENT_TRAFFICOVERLINE_INFO>},
    {266, VehicleOnly<DEV_EVENT_TRAFFICCROSSLANE_INFO>},
    {267, TrafficOnly<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>},
    {589, TypeOf<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>},
    {793, TypeOf<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>},
    {857, TypeOf<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>},
    {872, ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>},
    {903, ViolationOnly<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>},
    {1039, ViolationOnly<DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO>},
    {1175, TypeOf<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>},
    {1176, TypeOf<DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>},
};

}  // namespace Quorin
