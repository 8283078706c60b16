// The capabilities of a video input that concern its picture: exposure, noise reduction, white balance, focus and
// others. A range of two numbers has the minimum and the maximum.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct ExposureSpeeds {
  int32_t ManualNum, Manual[16], Manual50HzNum, Manual50Hz[16], Manual60HzNum, Manual60Hz[16];
  int32_t ShutterPALNum, ShutterPAL[16], ShutterNTSCNum, ShutterNTSC[16];
  uint8_t Reserved[128];
};
struct ExposureSlowSpeeds {
  int32_t PalNum, Pal[16], NtscNum, Ntsc[16];
  uint8_t Reserved[128];
};

inline constexpr Names ExposureModeNames =
    Names("Auto,LowNoise,LowMotionBlur,,Manual,Iris,ManualFixed,Gain,Shutter").readUnknownAs(9);

struct NET_VIDEOIN_EXPOSURE_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ModesNum, Modes[8];  // codes of ExposureModeNames; 9 any other
  Bool AntiFlickerSupport;
  int32_t AntiFlickerNum, AntiFlicker[8];  // 0 outdoors, 1 50 Hz, 2 60 Hz, 3 any other
  int32_t Compensation[2];
  Bool SupportGainUpperLimit;
  int32_t Gain[2];
  Bool SupportSlowAutoExposure;
  int32_t SlowAutoExposure[2];
  Bool SlowShutter;
  float Value1[2], Value2[2];
  ExposureSpeeds Speed;
  ExposureSlowSpeeds SlowSpeed;
  Bool IrisAuto;
  int32_t Iris[2];
  Bool SupportIrisRange, DoubleExposure, RecoveryTime;
};
static_assert(sizeof(NET_VIDEOIN_EXPOSURE_CAPS) == 892);
void Map(Fields f, NET_VIDEOIN_EXPOSURE_CAPS& r);

struct Denoise2D {
  Bool Support;
  int32_t LevelRange[2], MaxRAWLevel;
  uint8_t Reserved[128];
};
struct DenoiseGroup {
  int32_t Num, Values[8];
};
struct Denoise3D {
  Bool Support;
  int32_t SupportTypesNum, SupportTypes[8];  // 1 off, 2 automatic, 3 manual
  int32_t LevelRange[2], AutoLevel[2];
  uint8_t Reserved1[144];
  int32_t DenoiseGroupNum;
  struct DenoiseGroup DenoiseGroup[2];
  int32_t DenoiseScheme;
  uint8_t Reserved2[128];
};
struct NET_VIDEOIN_DENOISE_CAPS {
  uint32_t dwSize;
  Bool Support;
  Denoise2D TwoD;
  Denoise3D ThreeD;
  Bool DenoiseAlgorithm1Support;
  int32_t TnfLevelRange[2], SnfLevelRange[2];  // levels of the temporal and the spatial noise filter
  int32_t SupportTypesNum, SupportTypes[8];    // 1 off, 2 automatic, 3 manual
};
static_assert(sizeof(NET_VIDEOIN_DENOISE_CAPS) == 616);
void Map(Fields f, NET_VIDEOIN_DENOISE_CAPS& r);

struct NET_VIDEOIN_BACKLIGHT_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ModesNum, Modes[8];                  // 1 off, 2 backlight, 3 wide dynamic, 4 glare inhibition, 5 "SSA"
  int32_t BacklightModeNum, BacklightMode[8];  // 1 default, 2 region
  int32_t WideDynamicRange;
  int32_t SSAIntensityNum, SSAIntensity[8];        // 1 off, 2 automatic, 3 manual
  int32_t GlareInhibition[8], GlareInhibitionNum;  // 1 default, 2 FPGA
  Bool SupportV2;
};
static_assert(sizeof(NET_VIDEOIN_BACKLIGHT_CAPS) == 160);
void Map(Fields f, NET_VIDEOIN_BACKLIGHT_CAPS& r);

inline constexpr Names WhiteBalanceModeNames =
    ",Disable,Auto,Sunny,Cloudy,Home,Office,Night,Custom,HighColorTemperature,LowColorTemperature,"
    "AutoColorTemperature,CustomColorTemperature,Indoor,Outdoor,ATW,Manual,AutoOutdoor,SodiumAuto,Sodium,ManualDatum,"
    "PartWhiteBalance,Natural,StreetLamp";

struct NET_VIDEOIN_WHITEBALANCE_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ModesNum, Modes[16];  // codes of WhiteBalanceModeNames
};
static_assert(sizeof(NET_VIDEOIN_WHITEBALANCE_CAPS) == 76);
void Map(Fields f, NET_VIDEOIN_WHITEBALANCE_CAPS& r);

struct NET_VIDEOIN_DAYNIGHT_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t TypeNum, Type[8];    // 1 electronic, 2 mechanical
  int32_t ModesNum, Modes[8];  // 1 colour, 2 by brightness, 3 black and white, 4 photoresistor, 5 gain, 6 alarm, 7 IO
  int32_t SensitivityRange[2], DelayRange[2];
};
static_assert(sizeof(NET_VIDEOIN_DAYNIGHT_CAPS) == 96);
void Map(Fields f, NET_VIDEOIN_DAYNIGHT_CAPS& r);

struct NET_VIDEOIN_FOCUS_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ModesNum, Modes[8];                                // 1 assisted, 2 automatic, 3 semi-automatic, 4 manual
  int32_t FocusLimitSelectModeNum, FocusLimitSelectMode[8];  // 1 manual, 2 automatic
  Bool SupportFocusRegion, Sensitivity, IRCorrection, FocusLimit;
  int32_t FocusNum, Focus[8];                       // 1 automatic tracking
  int32_t FocusLimitRangeNum, FocusLimitRange[16];  // 100, 1000, 2000, 3000 and 5000 if missing
};
static_assert(sizeof(NET_VIDEOIN_FOCUS_CAPS) == 200);
void Map(Fields f, NET_VIDEOIN_FOCUS_CAPS& r);

struct NET_VIDEOIN_SHARPNESS_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ModesNum, Modes[8];  // 1 automatic, 2 manual
  int32_t Sharpness[2];
  Bool RestrainSupport;
  int32_t RestrainLevel[2];
};
static_assert(sizeof(NET_VIDEOIN_SHARPNESS_CAPS) == 64);
void Map(Fields f, NET_VIDEOIN_SHARPNESS_CAPS& r);

struct ColorStyles {
  Bool Support;
  int32_t SupportListNum, SupportList[8];  // 1 gentle, 2 standard, 3 flamboyant
  uint8_t Reserved[128];
};
struct ColorGrayScale {
  Bool Support;
  int32_t ValueNum, Value[8][2];
  uint8_t Reserved[128];
};
struct NET_VIDEOIN_COLOR_CAPS {
  uint32_t dwSize;
  Bool Support, Brightness, Contrast, Saturation, Hue, Gamma, ChromaSuppress;
  ColorStyles Style;
  ColorGrayScale GrayScale;
};
static_assert(sizeof(NET_VIDEOIN_COLOR_CAPS) == 400);
void Map(Fields f, NET_VIDEOIN_COLOR_CAPS& r);

}  // namespace Quorin
