// Rules of depth cameras at the gates of stations.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct StationGatePart : RuleCommonPartD {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MaxHeight, MinHeight;
  uint32_t MinDuration, ReportInterval, Sensitivity;
};

struct StereoPramDetectionRule : StationGatePart {
  uint8_t Reserved[4092];
};
using StereoBigBaggageDetectionRule = StereoPramDetectionRule;
static_assert(sizeof(StereoPramDetectionRule) == 345576);

struct StereoTicketEvadeDetectionRule : StationGatePart {
  int32_t ActionTypeNum;
  int32_t ActionType[8];  // 1 following, 2 squatting, 3 climbing
  uint8_t Reserved[4096];
};
static_assert(sizeof(StereoTicketEvadeDetectionRule) == 345616);

}  // namespace Quorin
