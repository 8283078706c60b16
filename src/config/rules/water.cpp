#include "config/rules/water.h"

namespace Quorin {

void Map(Fields config, NET_FLOATING_OBJECT_DETECTION_RULE_INFO& r) {
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("AlarmThreshold", r.AlarmThreshold);
  config("AlarmInterval", r.AlarmInterval);
  config("DataUpload", r.DataUpload);
  config("UpdateInterval", r.UpdateInterval);
}
void Map(Fields f, FloatingObjectDetectionRule& r) {
  Map(MapRuleCommon(f, r), static_cast<NET_FLOATING_OBJECT_DETECTION_RULE_INFO&>(r));
}

void Map(Fields f, WaterLevelDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("BaseLine", r.BaseLine, r.BaseLineNum);
  config("BaseLevel", r.BaseLevel);
  config("HighLevel", r.HighLevel);
  config("LowLevel", r.LowLevel);
  config("AlarmInterval", r.AlarmInterval);
  config("DataUpload", r.DataUpload);
  config("UploadInterval", r.UploadInterval);
}

extern const Rows<RuleType> WaterRules = {
    {599, TypeOf<FloatingObjectDetectionRule>},
    {605, TypeOf<WaterLevelDetectionRule>},
};

}  // namespace Quorin
