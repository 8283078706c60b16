/*
 * Maps junction and gate rules in both directions. The shared part goes through MapRuleCommon,
 * then lanes, lines and limits are named on the Fields it returns. Speed limits travel as
 * two-element arrays through MapPair, and the order in which a caller passes the members decides
 * whether the pair is swapped. Some rule numbers share a struct, so a change to its Map reaches
 * each of them.
 */
#include "config/rules/junctions.h"

namespace Quorin {

// Two numbers, which are read only together.
template <class Number> static void MapPair(Fields f, Number& first, Number& second) {
  // Reading needs two elements: [60] leaves both members as they were, and a third element is
  // ignored. Writing asks about the first member only, by its address, and skips the whole pair
  // when that one is unknown. For a caller that swaps the members, this is the one at index 1.
  if (f.reading() ? f.size() < 2 : f.isUnknown(&first)) return;
  Map(f[0], first);
  Map(f[1], second);
}

void Map(Fields f, TrafficJunctionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Lane", r.Lane);
  config("Direction", r.Direction);
  config("FlowLimit", r.FlowLimit);
  config("PreLine", r.PreLine, r.PreLineNum);
  config("MiddleLine", r.MiddleLine, r.MiddleLineNum);
  config("PostLine", r.PostLine, r.PostLineNum);
  MapPair(config["SpeedLimit"], r.SpeedLimit[0], r.SpeedLimit[1]);
  MapTexts(config["TriggerMode"], r.TriggerMode, r.TriggerModeNum);
}

void Map(Fields f, TrafficGateRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Lane", r.Lane);
  config("Direction", r.Direction);
  config("SpeedWeight", r.SpeedWeight);
  config("MetricDistance", r.MetricDistance);
  config("DetectLine1", r.DetectLine1, r.DetectLine1Num);
  config("DetectLine2", r.DetectLine2, r.DetectLine2Num);
  config("LeftLine", r.LeftLine, r.LeftLineNum);
  config("RightLine", r.RightLine, r.RightLineNum);
  // Passed in reverse: config [60, 80] puts 60 in SpeedLimit[1] and 80 in SpeedLimit[0].
  // TrafficJunctionRule gets the same array as 60 in SpeedLimit[0] and 80 in SpeedLimit[1].
  MapPair(config["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  MapTexts(config["TriggerMode"], r.TriggerMode, r.TriggerModeNum);
}

void Map(Fields f, TrafficTollGateRule& r) {
  // Numbering starts at 1 through from(1), so Obverse is 1 and Reverse is 2 without an empty name
  // at the front of the list.
  constexpr Names TollGateDirectionNames = Names("Obverse,Reverse").from(1).omitOthers();
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("DetectLine", r.DetectLine, r.DetectLineNum);
  config("Direction", r.Direction, r.DirectionNum, TollGateDirectionNames);
}

void Map(Fields f, TrafficRunRedLightRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("Direction", r.Direction);
  config.orNull("PreLine", r.PreLine, r.PreLineNum);
  config.orNull("MiddleLine", r.MiddleLine, r.MiddleLineNum);
  config.orNull("PostLine", r.PostLine, r.PostLineNum);
}

void Map(Fields f, TrafficPassNotInOrderRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("FollowTime", r.FollowTime);
}

void Map(Fields f, TrafficOverSpeedRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("MinDuration", r.MinDuration);
  MapPair(config["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  MapPair(config["SmallCarSpeedLimit"], r.SmallCarSpeedLimit[1], r.SmallCarSpeedLimit[0]);
  MapPair(config["BigCarSpeedLimit"], r.BigCarSpeedLimit[1], r.BigCarSpeedLimit[0]);
  MapPair(config["YellowSpeedLimit"], r.YellowSpeedLimit[1], r.YellowSpeedLimit[0]);
  config("BigCarUnderSpeedMargin", r.BigCarUnderSpeedMargin);
  config("BigCarOverSpeedMargin", r.BigCarOverSpeedMargin);
  config("UnderSpeedMargin", r.UnderSpeedMargin);
  config("OverSpeedMargin", r.OverSpeedMargin);
  config("SpeedLimitForSize", r.SpeedLimitForSize);
  config("SnapMotorcycle", r.SnapMotorcycle);
  // Writing stores an int32_t here, unlike SnapMotorcycle, and leaves the key alone when the
  // member is unknown. Reading needs neither step.
  if (f.reading()) config("SnapNoPlateMotor", r.SnapNoPlateMotor);
  else if (!f.isUnknown(&r.SnapNoPlateMotor)) config["SnapNoPlateMotor"].store(int32_t(r.SnapNoPlateMotor));
}

extern const Rows<RuleType> JunctionRules = {
    {23, TypeOf<TrafficJunctionRule>},        {24, TypeOf<TrafficGateRule>},
    {256, TypeOf<TrafficRunRedLightRule>},    {262, TypeOf<TrafficOverSpeedRule>},
    {263, TypeOf<TrafficOverSpeedRule>},                                              // TrafficUnderSpeed
    {288, TypeOf<TrafficTollGateRule>},       {315, TypeOf<TrafficRunRedLightRule>},  // TrafficPedestrianRunRedLight
    {316, TypeOf<TrafficPassNotInOrderRule>},
};

}  // namespace Quorin
