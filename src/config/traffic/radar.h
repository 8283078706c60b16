// Speed radars, and mosaics and rules for the snapshots that a traffic camera takes.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct RadarSpeeds {
  int32_t Trigger[2], Limit[2];  // each has the lower speed first, then the upper one
};
struct RadarSpeedConfig {  // "TarvoRadar"
  int32_t Angle;
  Bool LowSpeedTrigger, SpeedLimitForSize;
  RadarSpeeds SmallCar, MediumCar, BigCar;  // only SmallCar is written if SpeedLimitForSize is false
  char Name[256];
  int32_t Sensitivity;
  int32_t DetectMode;  // -1 if missing; -1 is not written
};
static_assert(sizeof(RadarSpeedConfig) == 324);

struct RadarSpeedMeasureConfig {
  float SpeedMeasureLimit, SpeedUpperLimit;
};
static_assert(sizeof(RadarSpeedMeasureConfig) == 8);

struct TrafficSnapMosaicConfig {
  Bool Enable;
  int32_t PicCompressRate;
  Bool UploadNormalSnap;
};
static_assert(sizeof(TrafficSnapMosaicConfig) == 12);

struct SnapshotRuleEntry {
  int32_t RuleType;  // code of an event type, 1 for all; -1 any other or missing, not written
  int32_t RepeatInterval;
  int32_t SnapShotTypes[4];  // 1 near, 2 far
  int32_t SingleIntervals[4];
};
static_assert(sizeof(SnapshotRuleEntry) == 40);

struct PresetSnapshotEntry {
  int32_t PresetID;
  int32_t RuleNum;
  SnapshotRuleEntry Rules[32];
};
static_assert(sizeof(PresetSnapshotEntry) == 1288);

struct SceneSnapShotWithRuleConfig {
  int32_t PresetNum;
  PresetSnapshotEntry Presets[32];
};
static_assert(sizeof(SceneSnapShotWithRuleConfig) == 41220);

}  // namespace Quorin
