/*
 * Fills the records for red lights, wrong-way driving and forbidden turns. All five start with
 * MapTrafficEvent, which is enough for the left, right and U-turn records. Running a red light
 * adds the state and timing of the light and the allowed directions, and wrong-way driving adds
 * its rule number.
 */
#include "zqprotocolstack/events/traffic_turns.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFICRUNREDLIGHT_INFO& r) {
  MapTrafficEvent(f, r);
  f("LightState", r.LightState);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  // Goes into the Millisecond of the time read just before, so it has to come second or that time
  // could overwrite it.
  f.ifPresent("RedLightUTCMS", r.RedLightUTC.Millisecond);
  f("RedLightMargin", r.RedLightMargin);
  f("RedLightPeriod", r.RedLightPeriod);
  // A name is stored as its place in the list. The list opens with an empty name, so Straight is 1
  // and U-Turn is 4; without the leading comma each would be one lower.
  f("Direction", r.Direction, r.DirectionNum, ",Straight,TurnLeft,TurnRight,U-Turn,ForwardLeft,ForwardRight");
  f("TrafficLightObject", r.TrafficLightObject);
}

void Map(Fields f, DEV_EVENT_TRAFFICRETROGRADE_INFO& r) {
  MapTrafficEvent(f, r);
  f("RuleID", r.Common.RuleID);
}

void Map(Fields f, DEV_EVENT_TRAFFICTURNLEFT_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICTURNRIGHT_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICUTURN_INFO& r) { MapTrafficEvent(f, r); }

extern const Rows<EventType> TrafficTurnEvents = {
    {256, TypeOf<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>}, {258, TypeOf<DEV_EVENT_TRAFFICRETROGRADE_INFO>},
    {259, TypeOf<DEV_EVENT_TRAFFICTURNLEFT_INFO>},    {260, TypeOf<DEV_EVENT_TRAFFICTURNRIGHT_INFO>},
    {261, TypeOf<DEV_EVENT_TRAFFICUTURN_INFO>},
};

}  // namespace Quorin
