// Rules about airplanes at their stands, and about graphs that are drawn by plan.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct GuidingLine {
  RegionPoint Points[2];
};

struct AirplaneDetectRule : RuleCommonPartB {
  GuidingLine GuideLine, StopLine[10];
  int32_t StopLineNum;
  uint8_t Reserved[4096];
};
static_assert(sizeof(AirplaneDetectRule) == 345576);

struct GenerateGraphDetectionRule : RuleCommonPartB {
  uint32_t PlanId;
};
static_assert(sizeof(GenerateGraphDetectionRule) == 341304);

}  // namespace Quorin
