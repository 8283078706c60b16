/*
 * Maps the rules about crossing a line, a region or a fence, and ties each record to its rule
 * number in TaskCrossingRules.
 */
#include "zqprotocolstack/tasks/rules/crossing.h"

#include "config/rules/crossing.h"

namespace Quorin {

static void Map(Fields f, NET_CROSS_LINE_DETECTION_RULE_INFO& r) {
  MapLineCrossing(f, r);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, NET_CROSS_REGION_DETECTION_RULE_INFO& r) { MapRegionCrossing(f, r); }

static void Map(Fields f, NET_CROSS_FENCE_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  f("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
  // The empty first name makes the codes start at 1: 1 is LeftToRight, whereas Direction of the
  // line rule starts at 0.
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
}

extern const Rows<RuleType> TaskCrossingRules = {
    {2, TypeOf<NET_CROSS_LINE_DETECTION_RULE_INFO>},
    {3, TypeOf<NET_CROSS_REGION_DETECTION_RULE_INFO>},
    {287, TypeOf<NET_CROSS_FENCE_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
