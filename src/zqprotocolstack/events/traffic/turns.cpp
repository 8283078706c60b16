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
    {"TrafficRetrograde", TypeOf<DEV_EVENT_TRAFFICRETROGRADE_INFO>},
    {"TrafficTurnLeft", TrafficOnly<DEV_EVENT_TRAFFICTURNLEFT_INFO>},
    {"TrafficTurnRight", TrafficOnly<DEV_EVENT_TRAFFICTURNRIGHT_INFO>},
    {"TrafficU-Turn", TrafficOnly<DEV_EVENT_TRAFFICUTURN_INFO>},
    {"TrafficBacking", VehicleOnly<DEV_EVENT_TRAFFICBACKING_INFO>},
    {"TrafficTurnLeftAfterStraight", VehicleOnly<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>},
    {"TrafficBigBendSmallTurn", VehicleOnly<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>},
    {"TrafficTurnRightAfterStraight", VehicleOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>},
    {"TrafficTurnRightAfterPeople", VehicleOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO>},
    {"TrafficWrongTurnLight", TypeOf<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>},
    {"TrafficTurnRightNoStop", TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>},
    {"TrafficTurnRightOverLine", TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO>},
    {"TrafficLargeCarTurnRightNoStop", TypeOf<DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO>},
    {"TrafficNotAfterHorizontalPeople", ViolationOnly<DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO>},
    {"TrafficGoStraight", TypeOf<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>},
    {"TrafficTurnRightAfterPeopleSuccess", ViolationOnly<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO>},
};

}  // namespace Quorin
