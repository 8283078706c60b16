// The capabilities of video analysis: the scenes that it supports, with the rules and settings of each scene.
#pragma once
#include "config/analysis/rule_caps.h"

namespace Quorin {

struct CalibrateAreaCaps {
  int32_t Type;                                    // see CalibrateAreaInfo
  uint8_t HorizontalStaffs[2], VerticalStaffs[2];  // the device sends two numbers; [0] is the second one, [1] the first
};

struct SceneModuleCaps {
  Bool8 Disturbance, AntiDisturbance, Backlight, Shadow, Accuracy, MovingStep, ScalingFactor, ThresholdY, ThresholdUV,
      ThresholdEdge, DetectBalance, AlgorithmIndex, Highlight, Snapshot, DetectRegion, ExcludeRegion,
      ContourAssistantTrack;
  Bool8 CameraAspect, Jitter, Dejitter;
  uint32_t MaxCelibateAreas;
  int32_t CalibrateAreaNum;
  CalibrateAreaCaps CalibrateAreas[4];
  Bool8 Pixel, Metric, CalibratedPixel;  // the supported units of sizes
  char SubTypes[32][64];
  int32_t SubTypeNum;
  int32_t MaxRules;
  Bool SupportedSetModule, SupportFightCalibrate;
};
static_assert(sizeof(SceneModuleCaps) == 2128);

struct FaceDetectParamCaps {
  int32_t FaceDetectTypes[32], FaceDetectTypeNum;  // 1 visual, 2 thermal, 3 switched by time
  Bool SupportFaceRight, SupportFaceUp, SupportFaceRoll;
  uint8_t Reserved[1088];
};
struct LastEventListCaps {
  int32_t EventNum;
  uint32_t Events[32];  // codes of event types
  uint8_t Reserved[892];
};
struct SceneDetailCaps {
  char ClassAlias[16];
  uint32_t HorizontalLines, VerticalLines;
  FaceDetectParamCaps FaceDetectParams;   // only set for the scene "AnatomyTempDetect"
  LastEventListCaps OnlyFindLastEvtList;  // only set for the scene "StereoBehavior"
};
static_assert(sizeof(FaceDetectParamCaps) == 1232 && sizeof(LastEventListCaps) == 1024);

struct GenealAttitudeCaps {
  int32_t MaxRules;
  char ShowType[32];
  uint8_t Reserved[988];
};
static_assert(sizeof(GenealAttitudeCaps) == 1024);

struct SceneCaps {
  char Name[260];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t RuleNum;
  RuleCaps Rules[128];
  SceneModuleCaps Module;
  int32_t VehicleTypeSplitNum, VehicleTypeSplit[16];  // 1 by function, 2 by standard
  Bool PrivacyMaskSupport;
  int32_t PrivacyMaskTypeNum, PrivacyMaskTypes[32];  // 1 faces, 2 people
  SceneDetailCaps Detail;
  int32_t AttitudeNum;
  GenealAttitudeCaps Attitudes[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SceneCaps) == 1881876);

struct SceneCapsEx {
  char Name[260];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t RuleNum;
  RuleCapsEx Rules[128];
  SceneModuleCaps Module;
  SceneDetailCaps Detail;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SceneCapsEx) == 753732);

// Reads up to 32 scenes from the member "SupportedScenes" of `caps`, and returns how many. The caller must zero the
// array first.
int32_t ReadSceneCaps(Fields caps, SceneCaps (&scenes)[32]);
int32_t ReadSceneCaps(Fields caps, SceneCapsEx (&scenes)[32]);

}  // namespace Quorin
