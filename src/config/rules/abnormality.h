// Rules about faults: of the picture, of the sound, and of moving stairs.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

inline constexpr Names VideoAbnormalNames =
    "Loss,Cover,Frozen,Light,Dark,SceneChange,Striation,Noise,Unbalance,Blur,Contrast,Motion,Filckering,Color,"
    "UnFocus,OverExposure,DramaticChange,SnowNoise,NoVideoData";

struct VideoAbnormalDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t DetectTypeNum;
  uint8_t DetectType[32];  // 0 lost, 1 covered, 2 frozen ... 18 no data
  int32_t MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ThresholdNum, Threshold[32];
};
static_assert(sizeof(VideoAbnormalDetectionRule) == 341636);

struct AudioAbnormalDetectionRule {
  char Name[128];
  Bool8 Enable;
  int32_t Decibel, Frequency, MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(AudioAbnormalDetectionRule) == 339256);

struct ElevatorAbnormalRule {
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, ReportInterval, Sensitivity;
  RegionPoint Direction[2];
  CountOrNone AbnormalActionNum;
  int32_t AbnormalAction[2];  // 1 stops, 2 goes backwards
  uint8_t Reserved[500];
};
static_assert(sizeof(ElevatorAbnormalRule) == 342008);

}  // namespace Quorin
