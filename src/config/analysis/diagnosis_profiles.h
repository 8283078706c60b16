// The capabilities of a video diagnosis server, and its profiles: the checks that it makes, and their thresholds.
#pragma once
#include "config/analysis/diagnosis_lists.h"

namespace Quorin {

struct VideoDiagnosisCaps {  // "videoDiagnosisServer.getCaps"
  CountOrNone SupportedTypeCount;
  char SupportedType[64][260];
  int32_t MaxProfiles, MaxTasks, MaxSourcesOfTask, MaxProjects;
  // Reading sets these members, writing ignores them.
  uint32_t SupportedProfileConfig, MaxSources, MaxConcurrent, LeftSources, LeftDiskSpace, LeftDiskUsedDays;
};
static_assert(sizeof(VideoDiagnosisCaps) == 16684);

struct DiagnosisThresholdCheck {
  Bool Enable;
  int32_t MinDuration;
  uint8_t Threshold1, Threshold2;
};
struct DiagnosisStriationCheck {
  Bool Enable;
  int32_t MinDuration;
  uint8_t Threshold1, Threshold2;
  Bool UVDetection;
};
static_assert(sizeof(DiagnosisThresholdCheck) == 12 && sizeof(DiagnosisStriationCheck) == 16);
struct DiagnosisDurationCheck {
  Bool Enable;
  int32_t MinDuration;
};
struct DiagnosisSwitchCheck {
  Bool Enable;
};
struct DiagnosisBrightnessCheck {
  Bool Enable;
  int32_t MinDuration;
  uint8_t LowerThreshold1, LowerThreshold2, UpperThreshold1, UpperThreshold2;
};
static_assert(sizeof(DiagnosisBrightnessCheck) == 12);
struct DiagnosisLevelCheck {
  Bool Enable;
  // Threshold1 causes a warning and Threshold2 an alarm in the checks SnowflakeDetection, VideoFilckeringDetection and
  // VideoLossFrameDetection.
  int32_t Threshold1, Threshold2;
  int32_t MinDuration;
};
struct DiagnosisAlgorithm {
  uint32_t Threshold, DetectionPercent, RecognitionPercent, AttributePercent;
};
struct DiagnosisAlgorithmCheck {
  Bool Enable;
  DiagnosisAlgorithm Face, HumanBody, Vehicle, PlateNum;
};
static_assert(sizeof(DiagnosisAlgorithmCheck) == 68);

struct VideoDiagnosisProfile {
  char Name[260];
  // The caller provides a struct for each check that is to be read or written. A check whose pointer is null is
  // skipped.
  DiagnosisThresholdCheck* VideoDitherDetection;
  DiagnosisStriationCheck* VideoStriationDetection;
  DiagnosisDurationCheck* VideoLossDetection;
  DiagnosisThresholdCheck* VideoCoverDetection;
  DiagnosisDurationCheck* VideoFrozenDetection;
  DiagnosisBrightnessCheck *VideoBrightnessDetection, *VideoContrastDetection;
  DiagnosisThresholdCheck *VideoUnbalanceDetection, *VideoNoiseDetection, *VideoBlurDetection,
      *VideoSceneChangeDetection;
  DiagnosisSwitchCheck *VideoDelay, *PTZMoving;
  DiagnosisLevelCheck *VideoBlackAndWhite, *VideoDramaticChange;
  DiagnosisSwitchCheck* VideoAvailability;
  DiagnosisLevelCheck* SnowflakeDetection;
  DiagnosisAlgorithmCheck* VideoAlgorithmType;
  DiagnosisLevelCheck *VideoFilckeringDetection, *VideoLossFrameDetection;
  Bool IsCompareRecord;
};
static_assert(sizeof(VideoDiagnosisProfile) == 432);

}  // namespace Quorin
