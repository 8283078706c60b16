/*
 * Maps three traffic rules that carry a lane number, each starting with MapRuleCommon. The jam
 * rule alone has a choice to make: it turns an event origin out of range into -1 on reading and
 * leaves -1 out on writing.
 */
#include "config/rules/lane_watch.h"

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, TrafficNonMotorWithoutSafehatRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
}

void Map(Fields f, TrafficJamForbidIntoRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("TriggerTime", r.TriggerTime);
  config("FollowTime", r.FollowTime);
  config("DelayTime", r.DelayTime);
  // The else runs only when writing an origin of -1, and the key is then not written.
  if (f.reading() || r.EventOrigin != -1) config("EventOrigin", r.EventOrigin);
  else LOG(LogWarning, "emEventOrigin is unknown!");
  // Must follow the read above: 5 becomes -1, while 0 and 1 stay. Writing that rule back later
  // logs the warning.
  if (f.reading() && (r.EventOrigin < 0 || r.EventOrigin > 1)) r.EventOrigin = -1;
  config.orNull("JamForbidIntoLine", r.JamForbidIntoLine, r.JamForbidIntoLineNum);
}

void Map(Fields f, TrafficJamStopOnZebraCrossingRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LaneNumber", r.LaneNumber);
  config("JamStopDelay", r.JamStopDelay);
  config("SnapInterval", r.SnapInterval);
  config("SnapMotorcycle", r.SnapMotorcycle);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

extern const Rows<RuleType> LaneWatchRules = {
    {355, TypeOf<TrafficJamForbidIntoRule>},
    {588, TypeOf<TrafficNonMotorWithoutSafehatRule>},
    {589, TypeOf<TrafficJamStopOnZebraCrossingRule>},
};

}  // namespace Quorin
