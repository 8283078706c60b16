#include "config/rules/traffic/offences.h"

#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, TrafficNonMotorInMotorRouteRule& r) { MapSettings(f, r).exactly("Direction", r.Direction); }

static void Map(Fields f, TrafficRunRedLightRule& r) {
  const Fields config = MapSettings(f, r);
  config("Direction", r.Direction);
  config.orNull("PreLine", r.PreLine, r.PreLineNum);
  config.orNull("MiddleLine", r.MiddleLine, r.MiddleLineNum);
  config.orNull("PostLine", r.PostLine, r.PostLineNum);
}

static void Map(Fields f, TrafficWrongRouteRule& r) {
  const Fields config = MapRegionRule(f, r);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  config("SnapWhiteSolidLine", r.SnapWhiteSolidLine);
  config("BackCarDisplacement", r.BackCarDisplacement);
}

static void Map(Fields f, TrafficRetrogradeRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("Legal", r.Legal);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  config("ReverseDisplacement", r.ReverseDisplacement);
}

static void Map(Fields f, TrafficUTurnRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("TriggerAngle", r.TriggerAngle);
}

static void Map(Fields f, TrafficOverSpeedRule& r) {
  const Fields config = MapSettings(f, r);
  MapPair(config["SpeedLimit"], r.SpeedLimit[1], r.SpeedLimit[0]);
  MapPair(config["SmallCarSpeedLimit"], r.SmallCarSpeedLimit[1], r.SmallCarSpeedLimit[0]);
  MapPair(config["BigCarSpeedLimit"], r.BigCarSpeedLimit[1], r.BigCarSpeedLimit[0]);
  MapPair(config["YellowSpeedLimit"], r.YellowSpeedLimit[1], r.YellowSpeedLimit[0]);
  config("BigCarUnderSpeedMargin", r.BigCarUnderSpeedMargin);
  config("BigCarOverSpeedMargin", r.BigCarOverSpeedMargin);
  config("UnderSpeedMargin", r.UnderSpeedMargin);
  config("OverSpeedMargin", r.OverSpeedMargin);
  config("SpeedLimitForSize", r.SpeedLimitForSize);
  if (f.reading()) config("SnapNoPlateMotor", r.SnapNoPlateMotor);
  else if (!f.isBeyondRecord(&r.SnapNoPlateMotor)) config["SnapNoPlateMotor"].store(int32_t(r.SnapNoPlateMotor));
}

static void Map(Fields f, TrafficOverYellowLineRule& r) { MapRegionRule(f, r)("OverWhiteLine", r.OverWhiteLine); }

static void Map(Fields f, PedestrainPriorityArea& r) {
  constexpr Names Sides = Names("Left,Right").readUnknownAs(-1);
  f("PeopleTargets", r.PeopleTargets);
  const Fields directions = f["PeopleDirection"];
  if (f.reading()) {
    r.PeopleDirection = 0;
    for (uint32_t i = 0; i < directions.size(); ++i) {
      int32_t side;
      directions[int(i)].name(side, Sides);
      if (side >= 0) r.PeopleDirection |= 1 << side;
    }
    return;
  }
  directions[0].storeNull();
  int n = 0;
  for (int32_t side : {0, 1})
    if (r.PeopleDirection >> side & 1) directions[n++].name(side, Sides);
}

static void Map(Fields f, TrafficPedestrainPriorityRule& r) {
  const Fields config = MapSettings(f, r);
  config("AreaConfig", r.AreaConfig, r.AreaConfigNum);
  config("SpeedLimit", r.SpeedLimit);
  config("FollowTime", r.FollowTime);
  config("AlarmDistanceRate", r.AlarmDistanceRate);
  config("SnapPicHavePriCategory", r.SnapPicHavePriCategory);
}

static void Map(Fields f, TrafficVehicleInBusRouteRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("CarTypeInBusLane", r.CarTypeInBusLane);
  config("Enclosure", r.Enclosure);
}

void Map(Fields f, TrafficPedestrainRule& r) { MapSettings(f, r); }

static void Map(Fields f, TrafficPassNotInOrderRule& r) { MapSettings(f, r)("FollowTime", r.FollowTime); }

static void Map(Fields f, TrafficJamForbidIntoRule& r) {
  const Fields config = MapSettings(f, r);
  config("TriggerTime", r.TriggerTime);
  config("FollowTime", r.FollowTime);
  if (f.reading() || r.EventOrigin != -1) config("EventOrigin", r.EventOrigin);
  else LOG(LogWarning, "emEventOrigin is unknown!");
  if (f.reading() && (r.EventOrigin < 0 || r.EventOrigin > 1)) r.EventOrigin = -1;
  config.orNull("JamForbidIntoLine", r.JamForbidIntoLine, r.JamForbidIntoLineNum);
}

static void Map(Fields f, TrafficNonMotorOverloadRule& r) { MapSettings(f, r); }
static void Map(Fields f, TrafficNonMotorWithoutSafehatRule& r) { MapSettings(f, r); }

static void Map(Fields f, TrafficJamStopOnZebraCrossingRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("JamStopDelay", r.JamStopDelay);
  config("SnapInterval", r.SnapInterval);
}

static void Map(Fields f, TrafficNonMotorHoldUmbrellaRule& r) { MapSettings(f, r)("SnapInterval", r.SnapInterval); }

static void Map(Fields f, TrafficSpeedChangeDetectionRule& r) { MapSettings(f, r)("SpeedThreshold", r.SpeedThreshold); }

extern const Rows<RuleType> OffenceRules = {
    {"TrafficNonMotorInMotorRoute", TypeOf<TrafficNonMotorInMotorRouteRule>},
    {"TrafficRunRedLight", TypeOf<TrafficRunRedLightRule>},
    {"TrafficOverLine", TypeOf<TrafficWrongRouteRule>},
    {"TrafficRetrograde", TypeOf<TrafficRetrogradeRule>},
    {"TrafficTurnLeft", TypeOf<TrafficWrongRouteRule>},
    {"TrafficTurnRight", TypeOf<TrafficWrongRouteRule>},
    {"TrafficU-Turn", TypeOf<TrafficUTurnRule>},
    {"TrafficOverSpeed", TypeOf<TrafficOverSpeedRule>},
    {"TrafficUnderSpeed", TypeOf<TrafficOverSpeedRule>},
    {"TrafficWrongRoute", TypeOf<TrafficWrongRouteRule>},
    {"TrafficCrossLane", TypeOf<TrafficWrongRouteRule>},
    {"TrafficOverYellowLine", TypeOf<TrafficOverYellowLineRule>},
    {"TrafficYellowInRoute", TypeOf<TrafficWrongRouteRule>},
    {"TrafficPedestrainPriority", TypeOf<TrafficPedestrainPriorityRule>},
    {"TrafficVehicleInRoute", TypeOf<TrafficWrongRouteRule>},
    {"TrafficVehicleInBusRoute", TypeOf<TrafficVehicleInBusRouteRule>},
    {"TrafficBacking", TypeOf<TrafficWrongRouteRule>},
    {"TrafficPedestrain", TypeOf<TrafficPedestrainRule>},
    {"TrafficPedestrianRunRedLight", TypeOf<TrafficRunRedLightRule>},
    {"TrafficPassNotInOrder", TypeOf<TrafficPassNotInOrderRule>},
    {"TrafficJamForbidInto", TypeOf<TrafficJamForbidIntoRule>},
    {"TrafficNonMotorOverload", TypeOf<TrafficNonMotorOverloadRule>},
    {"TrafficNonMotorWithoutSafehat", TypeOf<TrafficNonMotorWithoutSafehatRule>},
    {"TrafficJamStopOnZebraCrossing", TypeOf<TrafficJamStopOnZebraCrossingRule>},
    {"TrafficNonMotorHoldUmbrella", TypeOf<TrafficNonMotorHoldUmbrellaRule>},
    {"NonMotorEntrying", TypeOf<NonMotorEntryingRule>},
    {"TrafficNonmotorDetect", TypeOf<TrafficNonmotorDetectRule>},
    {"TrafficSpeedChangeDetection", TypeOf<TrafficSpeedChangeDetectionRule>},
};

}  // namespace Quorin
