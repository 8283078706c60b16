// Traffic rules that watch one lane.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct TrafficNonMotorWithoutSafehatRule : RuleCommonPart {
  int32_t LaneNumber;
};
static_assert(sizeof(TrafficNonMotorWithoutSafehatRule) == 341304);

struct TrafficJamForbidIntoRule : RuleCommonPartB {
  int32_t LaneNumber, TriggerTime, FollowTime, DelayTime;
  // Reading sets -1 for a value out of range. A caller that fills the struct for writing has to
  // keep to 0 and 1 itself.
  int32_t EventOrigin;  // 0 or 1; -1 unknown
  int32_t JamForbidIntoLineNum;
  RegionPoint JamForbidIntoLine[20];
};
static_assert(sizeof(TrafficJamForbidIntoRule) == 341484);

struct TrafficJamStopOnZebraCrossingRule : RuleCommonPartB {
  int32_t LaneNumber, JamStopDelay, SnapInterval;
  ExactBool SnapMotorcycle;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};
// The members add 180 bytes to the common part, 160 of them for the 20 points.
static_assert(sizeof(TrafficJamStopOnZebraCrossingRule) == 341480);

}  // namespace Quorin
