#include "config/rules/radar.h"

#include <algorithm>

namespace Quorin {

static void Map(Fields f, MoveSpeedFilter& r) {
  f("Enable", r.Enable);
  f("SpeedLimitType", r.SpeedLimitType, ",SpeedBelow,SpeedAbove,SpeedEqual");
  f("SpeedValue", r.SpeedValue);
}

static void Map(Fields f, RadarObjectFilter& r) {
  constexpr Names types = ",Human,Vehicle";
  if (f.reading()) {
    f("Type", r.Type, r.TypeNum, types);
  } else {  // without those that are unknown
    int32_t known[16];
    int32_t* const end = r.Type + std::min(uint32_t(r.TypeNum), 16u);
    int32_t count = int32_t(std::remove_copy(r.Type + 0, end, known + 0, 0) - known);
    f("Type", known, count, types);
  }
  f("MoveSpeedFilter", r.MoveSpeedFilter);
}

static void MapDirection(Fields config, int32_t& direction, Names names) {
  if (config.reading() || direction) config("Direction", direction, names);
}

void Map(Fields f, RadarLineDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",LeftToRight,RightToLeft,Both");
}

void Map(Fields f, RadarRegionDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",Enter,Leave,Both");
  if (f.reading() || r.AlarmType) config("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
  config("Action", r.Action, r.ActionNum, Names(",Appear,Disappear,Inside,Cross"));
}

extern const Rows<RuleType> RadarRules = {
    {660, TypeOf<RadarLineDetectionRule>},
    {661, TypeOf<RadarRegionDetectionRule>},
};

}  // namespace Quorin
