#include "config/rules/airplanes.h"

namespace Quorin {

static void Map(Fields f, GuidingLine& r) {
  int32_t both = 2;
  f.list(r.Points, both);
}

void Map(Fields f, AirplaneDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("GuideLine", r.GuideLine);
  config("StopLine", r.StopLine, r.StopLineNum);
}

void Map(Fields f, GenerateGraphDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("PlanId", r.PlanId);
}

extern const Rows<RuleType> AirplaneRules = {
    {601, TypeOf<AirplaneDetectRule>},
    {612, TypeOf<GenerateGraphDetectionRule>},
};

}  // namespace Quorin
