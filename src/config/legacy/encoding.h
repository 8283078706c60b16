// Legacy records: encoding of streams and snapshots, and the colours of the picture.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyStreamFormat {  // 255 in a code means unknown, and is not written
  LegacySwitch VideoEnable;
  uint8_t BitRateControl;  // 0 constant, 1 variable
  int8_t FrameRate;        // for snapshots, -5 means one in 5 seconds; -128 is not written
  uint8_t Compression;     // code of VideoCompressionNames
  uint8_t Resolution;      // a code from 0 to 32 as in ResolutionTypeFromName; 255 any other size, not written
  uint8_t Quality;         // if bit 7 is set, the other bits are 0 to 100; else one of six levels
  uint16_t BitRate;        // 65535 or more reads as 65535, which is not written
  LegacySwitch AudioEnable;
  uint8_t AudioFormat;  // 0 G.711A, 1 PCM, 2 G.711Mu, 3 AMR, 4 AAC
  char Reserved1[2];
  uint16_t AudioDepth;
  char Reserved2;
  uint8_t Profile;  // 1 baseline, 2 main, 3 extended, 4 high
  uint32_t AudioFrequency;
  uint8_t GOP;  // 255 or more reads as 255, which is not written
  char Reserved3[3];
};
static_assert(sizeof(LegacyStreamFormat) == 24);

struct LegacyColorPeriod {
  TimeSection Section;  // Enable is 4 for on, see MapRecordSection
  uint8_t Brightness, Contrast, Saturation, Hue;
  char Reserved[4];
};
static_assert(sizeof(LegacyColorPeriod) == 36);

struct LegacyEncodeConfig {  // "Encode" and "VideoColor": each changes only its own members
  char Reserved1[36];
  LegacyStreamFormat MainFormat[3], ExtraFormat[3];
  LegacyColorPeriod Colors[2];
  char Reserved2[160];
  Bool8 SnapEnable;
  char Reserved3[3];
  LegacyStreamFormat SnapFormat[2];
};
static_assert(offsetof(LegacyEncodeConfig, SnapEnable) == 412 && sizeof(LegacyEncodeConfig) == 464);

}  // namespace Quorin
