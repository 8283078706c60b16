/*
 * Maps lane rules between config and structs, with MapLane as the step shared by five of the six.
 * It maps the common part, the lane number and the region, then returns the Fields on which the
 * caller maps its own settings. Eight rule numbers in the table use TrafficWrongRouteRule, so a
 * change to that struct or its Map touches all eight.
 */
#include "config/rules/lanes.h"

namespace Quorin {

template <class Rule> static Fields MapLane(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  // Decided at compile time: a rule without this member, such as TrafficOverYellowLineRule, still
  // compiles and skips the step. An ordinary if would not do, because its body must compile for
  // each rule.
  if constexpr (requires { r.TrackEnable; }) MapTrackEnable(f, r);
  return config;
}

void Map(Fields f, TrafficWrongRouteRule& r) {
  const Fields config = MapLane(f, r);
  config("Sensitivity", r.Sensitivity);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  config("DelayTime", r.DelayTime);
  config("SnapWhiteSolidLine", r.SnapWhiteSolidLine);
  config("BackCarDisplacement", r.BackCarDisplacement);
}

void Map(Fields f, TrafficVehicleInBusRouteRule& r) {
  const Fields config = MapLane(f, r);
  config("CarTypeInBusLane", r.CarTypeInBusLane);
  config("Sensitivity", r.Sensitivity);
  config("Enclosure", r.Enclosure);
}

void Map(Fields f, TrafficOverYellowLineRule& r) {
  const Fields config = MapLane(f, r);
  config("Sensitivity", r.Sensitivity);
  config("OverWhiteLine", r.OverWhiteLine);
  config("DelayTime", r.DelayTime);
}

void Map(Fields f, TrafficUTurnRule& r) {
  const Fields config = MapLane(f, r);
  config("TriggerAngle", r.TriggerAngle);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, TrafficRetrogradeRule& r) {
  const Fields config = MapLane(f, r);
  config("Legal", r.Legal);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  config("MinDuration", r.MinDuration);
  config("ReverseDisplacement", r.ReverseDisplacement);
}

// Cannot go through MapLane, which names DetectRegion without a check, and this struct has no such
// member.
void Map(Fields f, TrafficNonMotorInMotorRouteRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  // Direction has two points and no count beside it, unlike the Direction arrays of the other
  // rules here.
  config.exactly("Direction", r.Direction);
  config("SnapMotorcycle", r.SnapMotorcycle);
}

extern const Rows<RuleType> LaneRules = {
    {28, TypeOf<TrafficNonMotorInMotorRouteRule>},
    {257, TypeOf<TrafficWrongRouteRule>},  // TrafficOverLine
    {258, TypeOf<TrafficRetrogradeRule>},
    {259, TypeOf<TrafficWrongRouteRule>},  // TrafficTurnLeft
    {260, TypeOf<TrafficWrongRouteRule>},  // TrafficTurnRight
    {261, TypeOf<TrafficUTurnRule>},
    {265, TypeOf<TrafficWrongRouteRule>},
    {266, TypeOf<TrafficWrongRouteRule>},  // TrafficCrossLane
    {267, TypeOf<TrafficOverYellowLineRule>},
    {270, TypeOf<TrafficWrongRouteRule>},  // TrafficYellowInRoute
    {283, TypeOf<TrafficWrongRouteRule>},  // TrafficVehicleInRoute
    {292, TypeOf<TrafficVehicleInBusRouteRule>},
    {293, TypeOf<TrafficWrongRouteRule>},  // TrafficBacking
};

}  // namespace Quorin
