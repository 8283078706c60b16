// How a channel encodes its streams and snapshots, and the colours of its picture.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyStreamFormat {  // 255 stands for a name or a size without a code, and is not written
  LegacySwitch VideoEnable;
  uint8_t BitRateControl;  // 0 constant, 1 variable
  int8_t FrameRate;        // of snapshots also below 0: one in so many seconds; -128 for more, which is not written
  uint8_t Compression;     // of VideoCompressionNames
  uint8_t Resolution;      // as ResolutionTypeFromName numbers it
  uint8_t Quality;         // with bit 7 from 0 to 100, else one of six levels
  uint16_t BitRate;        // 65535 for more, which is not written
  LegacySwitch AudioEnable;
  uint8_t AudioFormat;  // 0 G.711A, 1 PCM, 2 G.711Mu, 3 AMR, 4 AAC
  char Reserved1[2];
  uint16_t AudioDepth;
  char Reserved2;
  uint8_t Profile;  // 1 baseline, 2 main, 3 extended, 4 high
  uint32_t AudioFrequency;
  uint8_t GOP;  // 255 for more, which is not written
  char Reserved3[3];
};
static_assert(sizeof(LegacyStreamFormat) == 24);

struct LegacyColorPeriod {
  TimeSection Section;  // on is 4: a mask as in config/storage/record.h
  uint8_t Brightness, Contrast, Saturation, Hue;
  char Reserved[4];
};
static_assert(sizeof(LegacyColorPeriod) == 36);

struct LegacyEncodeConfig {  // "Encode" and "VideoColor", each leaves the other's fields alone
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
