// Further settings of encoders: planned encodings, adaptive encoding, compressed playback, smart encoding, and regions
// of interest (ROI).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct EncodePlanEntry {
  Bool Valid;  // if false, the entry is null or missing in the JSON
  uint32_t ExpectTime;
  // 0 to 32 as returned by ResolutionNameToCode (Texts/resolution.h); 0 if missing; 33 any other, written as ""
  int32_t Resolution;
  uint32_t BitRate;
};
static_assert(sizeof(EncodePlanEntry) == 16);

struct EncodeAdaptConfig {
  int32_t Policy;       // 1 none, 2 quality, 3 fluency; 0 any other, not written
  int32_t FluencyMode;  // 1 fast, 2 slow, 3 synchronous, 4 slowly synchronous; 0 any other, not written
};
static_assert(sizeof(EncodeAdaptConfig) == 8);

struct CompressPlayConfig {
  Bool Enable;
  // 0 to 32 as returned by ResolutionNameToCode (Texts/resolution.h); 0 if missing; 33 any other, written as ""
  int32_t Resolution;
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
  uint8_t DynamicTrack;  // 0 false, 1 true, 2 the number 2 in the JSON
  int32_t DynamicDelayTime;
};
static_assert(sizeof(VideoEncodeROIConfig) == 144);

struct CFG_EXTRA_FORMAT_ADAPT {
  int32_t nIPSmooth, bAdaptEnable;
};
struct CFG_NET_AUTO_ADAPT_ENCODE {  // "NetAutoAdaptEncode"
  int32_t nMainIPSmooth;
  uint8_t byReserved[28];
  CFG_EXTRA_FORMAT_ADAPT stuExtraFormat[4];
};
static_assert(sizeof(CFG_NET_AUTO_ADAPT_ENCODE) == 64);

}  // namespace Quorin
