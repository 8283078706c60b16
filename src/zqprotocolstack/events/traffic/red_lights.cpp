#include "zqprotocolstack/events/traffic/red_lights.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICRUNREDLIGHT_INFO& r) {
  MapTrafficEvent(f, r);
  f("LightState", r.LightState);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  f.ifPresent("RedLightUTCMS", r.RedLightUTC.Millisecond);
  f("RedLightMargin", r.RedLightMargin);
  f("RedLightPeriod", r.RedLightPeriod);
  f("Direction", r.Direction, r.DirectionNum, ",Straight,TurnLeft,TurnRight,U-Turn,ForwardLeft,ForwardRight");
  f("TrafficLightObject", r.TrafficLightObject);
}

static void Map(Fields f, DEV_EVENT_TRAFFICNOPASSING_INFO& r) { MapNumberedEvent(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO& r) {
  MapTrafficEvent(f, r);
  f("LightState", r.LightState);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  f.ifPresent("RedLightUTCMS", r.RedLightUTC.Millisecond);
  f("RedLightMargin", r.RedLightMargin);
  f("YellowLightPeriod", r.YellowLightPeriod);
}

static void Map(Fields f, DEV_EVENT_TRAFFICOVERSTOPLINE_INFO& r) {
  MapNumberedEvent(f, r);
  f("TrafficLightObject", r.TrafficLightObject);
}

static void Map(Fields f, DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO& r) { MapNumberedEvent(f, r); }

extern const Rows<EventType> RedLightEvents = {
    {"TrafficRunRedLight", TypeOf<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>},
    {"TrafficNoPassing", TypeOf<DEV_EVENT_TRAFFICNOPASSING_INFO>},
    {"TrafficRunYellowLight", TypeOf<DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO>},
    {"TrafficOverStopLine", TypeOf<DEV_EVENT_TRAFFICOVERSTOPLINE_INFO>},
    {"TrafficJamForbidInto", TypeOf<DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO>},
    {"TrafficRunAStopSign", ViolationOnly<DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO>},
    {"TrafficURunRedLight", TypeOf<DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO>},
    {"TrafficStraightRunRedLight", ViolationOnly<DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO>},
    {"TrafficLeftRunRedLight", ViolationOnly<DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO>},
    {"TrafficRightRunRedLight", ViolationOnly<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>},
};

}  // namespace Quorin
