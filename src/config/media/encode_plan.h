// What encoders do beside their streams' formats: planned encodings, how they adapt, regions that matter more.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct EncodePlanEntry {
  Bool Valid;  // only these are written
  uint32_t ExpectTime;
  int32_t Resolution;  // as in ResolutionNameToCode; 33 another
  uint32_t BitRate;
};
static_assert(sizeof(EncodePlanEntry) == 16);

struct EncodeAdaptConfig {
  int32_t Policy;       // 1 none, 2 quality, 3 fluency; 0 unknown
  int32_t FluencyMode;  // 1 fast, 2 slow, 3 in step, 4 slowly in step; 0 unknown
};
static_assert(sizeof(EncodeAdaptConfig) == 8);

struct CompressPlayConfig {
  Bool Enable;
  int32_t Resolution;  // as in ResolutionNameToCode; 33 another
  uint32_t BitRate;
};
static_assert(sizeof(CompressPlayConfig) == 12);

struct SmartEncodeConfig {
  Bool Enable;
  uint8_t Reserved[256];
};
static_assert(sizeof(SmartEncodeConfig) == 260);

struct VideoEncodeROIConfig {
  CountOrNone RegionNum;
  int32_t Regions[8][4];
  uint8_t Quality;
  Bool8 Main, Extra1, Extra2, Extra3, Snapshot;
  uint8_t Reserved;
  uint8_t DynamicTrack;  // 0 off, 1 on, 2
  int32_t DynamicDelayTime;
};
static_assert(sizeof(VideoEncodeROIConfig) == 144);

}  // namespace Quorin
