// Rules about drivers, riders and people on the road.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct PedestrainPriorityArea {
  int32_t PeopleTargets;
  int32_t PeopleDirection;  // bit 0 left, bit 1 right
  uint8_t Reserved[1024];
};

struct TrafficPedestrainPriorityRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t AreaConfigNum;
  PedestrainPriorityArea AreaConfig[8];
  int32_t SpeedLimit, FollowTime;
  ExactBool SnapMotorcycle;
  int32_t AlarmDistanceRate;
  uint32_t SnapPicHavePriCategory;
  int32_t MinDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(TrafficPedestrainPriorityRule) == 349592);

struct TrafficPedestrainRule : RuleCommonPart {
  int32_t LaneNumber;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration;
  uint32_t RepeatAlarmTime;
};
static_assert(sizeof(TrafficPedestrainRule) == 341476);

struct TrafficWithoutSafeBeltRule : RuleCommonPart {
  int32_t LaneNumber;
  CountOrNone SeatsNum;
  int32_t Seats[8];  // 1 the driver's, 2 the one beside
};
static_assert(sizeof(TrafficWithoutSafeBeltRule) == 341340);

struct TrafficDriverSmokingRule : RuleCommonPart {
  int32_t LaneNumber;
};
static_assert(sizeof(TrafficDriverSmokingRule) == 341304);

struct TrafficNonMotorOverloadRule : TrafficDriverSmokingRule {};

struct TrafficNonMotorHoldUmbrellaRule : RuleCommonPart {
  int32_t LaneNumber, SnapInterval;
  ExactBool SnapMotorcycle;
};
static_assert(sizeof(TrafficNonMotorHoldUmbrellaRule) == 341312);

}  // namespace Quorin
