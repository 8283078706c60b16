// Rules of shooting ranges, and of cameras that follow their targets.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct ShootingScoreRecognitionRule : RuleCommonPart {
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Round, Sensitivity, Caliber;
};
static_assert(sizeof(ShootingScoreRecognitionRule) == 341476);

struct LeTrackRule : RuleCommonPartB {
  uint8_t Reserved[512];
};
static_assert(sizeof(LeTrackRule) == 341812);

}  // namespace Quorin
