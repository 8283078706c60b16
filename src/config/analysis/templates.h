// Templates: the settings that a device proposes for the analysis of a video input.
#pragma once
#include "config/analysis/calibration.h"
#include "config/analysis/scenes.h"

namespace Quorin {

struct VideoInAnalyseGlobalTemplate {
  CalibrateAreaGroup CalibrateArea;
  uint8_t Reserved[4];
  int32_t SceneClass;  // code of RuleClassNames
  int32_t PtzPresetId;
  SceneDetail Detail;  // only for "Normal", "Traffic", "TrafficPatrol", "FaceDetection" and "NumberStat"
};
static_assert(sizeof(VideoInAnalyseGlobalTemplate) == 185120);

// Reads the reply to a method into the record of that method:
//   "VideoInAnalyse.getTemplateGlobal": VideoInAnalyseGlobalTemplate
//   "VideoInAnalyse.getTemplateModule": AnalyseModule
//   "VideoInAnalyse.getTemplateRule": RuleListInfo
// For modules and rules, the caller selects the class of scenes with sceneClass, a code of RuleClassNames. Returns
// false on failure. For any other method, returns true and reads nothing.
bool ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, void* out, uint32_t outSize);

}  // namespace Quorin
