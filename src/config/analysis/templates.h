// What a device proposes for the analysis of a video input.
#pragma once
#include "config/analysis/calibration.h"
#include "config/analysis/scenes.h"

namespace Quorin {

struct VideoInAnalyseGlobalTemplate {
  CalibrateAreaGroup CalibrateArea;
  uint8_t Reserved[4];
  int32_t SceneClass;  // of RuleClassNames
  int32_t PtzPresetId;
  SceneDetail Detail;  // of normal, traffic, patrol, face detection and people counting scenes
};
static_assert(sizeof(VideoInAnalyseGlobalTemplate) == 185120);

// Reads the reply of "VideoInAnalyse.getTemplateGlobal" into that record, of "VideoInAnalyse.getTemplateModule" into an
// AnalyseModule, and of "VideoInAnalyse.getTemplateRule" into a RuleListInfo. The last two want to know for which class
// of scenes.
// Success without a result for any other method.
bool ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, void* out, uint32_t outSize);

}  // namespace Quorin
