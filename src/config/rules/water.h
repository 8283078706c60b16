// Rules that watch a water surface.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct NET_FLOATING_OBJECT_DETECTION_RULE_INFO {  // which analysis tasks have, too
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  float AlarmThreshold;
  uint32_t AlarmInterval;
  Bool DataUpload;
  uint32_t UpdateInterval;
};
void Map(Fields config, NET_FLOATING_OBJECT_DETECTION_RULE_INFO& r);

struct FloatingObjectDetectionRule : RuleCommonPartB, NET_FLOATING_OBJECT_DETECTION_RULE_INFO {
  uint8_t Reserved[4096];
};
static_assert(sizeof(FloatingObjectDetectionRule) == 345576);

struct WaterLevelDetectionRule : RuleCommonPartB {
  int32_t BaseLineNum;
  RegionPoint BaseLine[16];
  float BaseLevel, HighLevel, LowLevel;
  uint32_t AlarmInterval;
  ExactBool DataUpload;
  uint32_t UploadInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(WaterLevelDetectionRule) == 345552);

}  // namespace Quorin
