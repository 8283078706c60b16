#include "config/rules/targets.h"

namespace Quorin {

void Map(Fields f, ShootingScoreRecognitionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("Round", r.Round);
  config.strict("Sensitivity", r.Sensitivity);
  config.strict("Caliber", r.Caliber);
}

void Map(Fields f, LeTrackRule& r) { MapRuleCommon(f, r); }

extern const Rows<RuleType> TargetRules = {
    {362, TypeOf<ShootingScoreRecognitionRule>},
    {366, TypeOf<LeTrackRule>},
};

}  // namespace Quorin
