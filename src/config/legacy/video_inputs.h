// Legacy records: settings for the picture of a camera, by day and at night.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

struct LegacyNightOptions {
  char Reserved1;
  uint8_t SunriseHour, SunriseMinute, SunriseSecond, SunsetHour, SunsetMinute, SunsetSecond;
  uint8_t WhiteBalance;  // code of WhiteBalanceNames (config/media/video_in_options.h); 255 any other, not written
  uint8_t GainRed, GainBlue, GainGreen, Gain, GainAuto;
  uint8_t BrightnessThreshold, ReferenceLevel, ExposureSpeed;
  float ExposureValue1, ExposureValue2;
  char Reserved2;
  uint8_t WideDynamicRange;
  char Reserved3[14];
};
static_assert(sizeof(LegacyNightOptions) == 40);

struct LegacyVideoInOptions {
  char Reserved1[4];
  uint8_t ExposureSpeed, Backlight;
  char Reserved2;
  Bool8 Mirror;
  uint8_t Flip;
  char Reserved3;
  Bool8 IrisAuto;
  uint8_t WhiteBalance;  // code of WhiteBalanceNames (config/media/video_in_options.h); 255 any other, not written
  uint8_t SignalFormat;  // 0 internal, 1 BT656, 2 720p, 3 1080p, 4 1080i, 5 1080sF; 255 any other, not written
  uint8_t Rotate90;
  char Reserved4[2];
  float ExposureValue1, ExposureValue2;
  LegacyNightOptions Night;
  uint8_t GainRed, GainBlue, GainGreen;
  uint8_t FlashMode, FlashValue, FlashPole;
  uint8_t ExternalSyncPhase;
  uint8_t FlashPreValue;
  uint16_t ExternalSync;
  char Reserved5[2];
  uint8_t WideDynamicRange;
};
static_assert(offsetof(LegacyVideoInOptions, WideDynamicRange) == 76);

}  // namespace Quorin
