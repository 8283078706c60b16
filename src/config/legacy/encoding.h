// Legacy records: encoding of streams and snapshots, and the colours of the picture.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyStreamFormat {  // 255 in a code means unknown, and is not written
  LegacySwitch VideoEnable;
  uint8_t BitRateControl;  // 0 constant, 1 variable
  int8_t FrameRate;        // in snapshots, -5 means one frame in 5 seconds, and -128 is not written
  uint8_t Compression;     // code of VideoCompressionNames (config/media/encode.h)
  // 0 to 32 as in ResolutionTypeFromName (Texts/resolution.h), but 23 is 2432x2050; 255 any other size. The video
  // standard matters: 704x480 reads as 0 with NTSC, but as 255 with PAL.
  uint8_t Resolution;
  // If bit 7 is set, the other bits are a quality from 0 to 100. Otherwise they are a level from 1 to 6. In snapshots,
  // the levels may also be 10, 30, 50, 60, 80 and 100: reading uses these numbers if the member was from 10 to 127
  // before.
  uint8_t Quality;
  uint16_t BitRate;  // 65535 or more reads as 65535, which is not written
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
  TimeSection Section;  // Section.Enable: 4 on, 0 off; see MapRecordSection (config/storage/record.h)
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
