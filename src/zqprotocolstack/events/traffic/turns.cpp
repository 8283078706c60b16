#include "zqprotocolstack/events/traffic/turns.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICRETROGRADE_INFO& r) {
  MapTrafficEvent(f, r);
  f("RuleID", r.Common.RuleID);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("DriverID", r.DriverID);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType);
  const uint32_t violation = f["ViolationType"].asUInt();
  r.ViolationType[0] = violation & 1;
  r.ViolationType[1] = violation >> 1 & 1;
  f("GPS", r.GPS);
  MapUtcSeconds(f["StartTime"], r.StartTime);
  MapUtcSeconds(f["StopTime"], r.StopTime);
  f("MaximumSpeed", r.MaximumSpeed);
  f("AverageSpeed", r.AverageSpeed);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO& r) {
  MapViolation(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO& r) {
  MapViolation(f, r);
  f("Gps", r.Gps);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
}

extern const Rows<EventType> TurnEvents = {
    {258, TypeOf<DEV_EVENT_TRAFFICRETROGRADE_INFO>},
    {259, TrafficOnly<DEV_EVENT_TRAFFICTURNLEFT_INFO>},
    {260, TrafficOnly<DEV_EVENT_TRAFFICTURNRIGHT_INFO>},
    {261, TrafficOnly<DEV_EVENT_TRAFFICUTURN_INFO>},
    {293, VehicleOnly<DEV_EVENT_TRAFFICBACKING_INFO>},
    {536, VehicleOnly<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>},
    {537, VehicleOnly<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>},
    {542, VehicleOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>},
    {543, VehicleOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO>},
    {801, TypeOf<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>},
    {856, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>},
    {870, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO>},
    {1033, TypeOf<DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO>},
    {1129, ViolationOnly<DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO>},
    {1136, TypeOf<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>},
    {1195, ViolationOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO>},
};

}  // namespace Quorin
