#include "config/rules/road_users.h"

namespace Quorin {

void Map(Fields f, PedestrainPriorityArea& r) {
  constexpr Names Sides = Names("Left,Right").unknown(-1);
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

void Map(Fields f, TrafficPedestrainPriorityRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("AreaConfig", r.AreaConfig, r.AreaConfigNum);
  config("SpeedLimit", r.SpeedLimit);
  config("FollowTime", r.FollowTime);
  config("SnapMotorcycle", r.SnapMotorcycle);
  config("AlarmDistanceRate", r.AlarmDistanceRate);
  config("SnapPicHavePriCategory", r.SnapPicHavePriCategory);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
}

void Map(Fields f, TrafficPedestrainRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("MinDuration", r.MinDuration);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("RepeatAlarmTime", r.RepeatAlarmTime);
}

void Map(Fields f, TrafficWithoutSafeBeltRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("Seats", r.Seats, r.SeatsNum, AnyCase("MainSeat,SlaveSeat").from(1).omitOthers());
}

void Map(Fields f, TrafficDriverSmokingRule& r) { MapRuleCommon(f, r).strict("LaneNumber", r.LaneNumber); }
void Map(Fields f, TrafficNonMotorOverloadRule& r) { MapRuleCommon(f, r)("LaneNumber", r.LaneNumber); }

void Map(Fields f, TrafficNonMotorHoldUmbrellaRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("SnapInterval", r.SnapInterval);
  config("SnapMotorcycle", r.SnapMotorcycle);
}

extern const Rows<RuleType> RoadUserRules = {
    {271, TypeOf<TrafficPedestrainPriorityRule>}, {301, TypeOf<TrafficPedestrainRule>},
    {302, TypeOf<TrafficPedestrainRule>},  // TrafficThrow
    {312, TypeOf<TrafficWithoutSafeBeltRule>},    {313, TypeOf<TrafficDriverSmokingRule>},
    {314, TypeOf<TrafficDriverSmokingRule>},  // TrafficDriverCalling
    {587, TypeOf<TrafficNonMotorOverloadRule>},   {596, TypeOf<TrafficNonMotorHoldUmbrellaRule>},
};

}  // namespace Quorin
