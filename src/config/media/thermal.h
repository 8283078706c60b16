// Settings of thermal cameras.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_THERM_DENOISE_ENTRY_INFO {
  Bool bEnable;
  uint32_t nDenoiseValue;
  uint8_t byReserved[128];
};
// The asserts in this header fix the layout, reserved bytes included. Here it is 4 + 4 + 128 =
// 136, so a new member has to come out of byReserved, or the records that contain this one change
// size too.
static_assert(sizeof(CFG_THERM_DENOISE_ENTRY_INFO) == 136);

struct CFG_THERM_DENOISE_INFO {  // "ThermDenoise" of one channel
  CFG_THERM_DENOISE_ENTRY_INFO stuDenoise[3];
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_THERM_DENOISE_INFO) == 1432);

struct OptimizedRegion {
  Bool Enable;
  int32_t Type;  // 1 all, 2 sky, 3 ground, 4 horizontal, 5 to 7 the middle 75, 50 and 25 per cent, 8 custom
  // RegionNum tells how many of the 80 regions are in use; a region is four numbers.
  int32_t RegionNum, Regions[80][4];
};
static_assert(sizeof(OptimizedRegion) == 1292);

void Map(Fields f, OptimizedRegion& r);

// A code is the position of its name, counted from the empty name at 0, so "Center 75%" is 5.
// Inserting a name in the middle would shift the codes after it.
inline constexpr Names OptimizedRegionTypeNames =
    ",Full Screen,Sky,Ground,Horizontal,Center 75%,Center 50%,Center 25%,Custom";
// The order is that of the codes, not of the alphabet or the digits: "Ironbow2" is 3 and
// "Ironbow1" is 8. The last name, "Alarm", is 19, so all codes fit into the 32-bit mask that
// ThermographyCaps builds from them.
inline constexpr Names ThermographyColorizationNames =
    ",White Hot,Black Hot,Ironbow2,Icefire,Fusion,Rainbow,Globow,Ironbow1,Sepia,Color1,Color2,Rain,Red Hot,Green Hot,"
    "Spring,Summer,Winter,Autumn,Alarm";

struct ThermographyImage {
  int32_t EZoom, ThermographyGamma;
  int32_t Colorization;  // code of ThermographyColorizationNames
  int32_t SmartOptimizer;
  // The member hides the type of the same name within this struct, so the type is written with the
  // word struct.
  struct OptimizedRegion OptimizedRegion;
  int32_t Agc, AgcMaxGain, AgcPlateau;
};
static_assert(sizeof(ThermographyImage) == 1320);
void Map(Fields f, ThermographyImage& r);

// Deriving from the image puts its 1320 bytes first and lets one Map fill both. The members below
// add 56 bytes, which gives 1376.
struct ThermographyOption : ThermographyImage {
  int32_t Mode;  // 1 high temperature, 2 low temperature, 3 automatic
  struct {
    int32_t LowToHigh, LHROI, HighToLow, HLROI;
  } Auto;
  struct {
    int32_t Agc, AgcMaxGain, AgcPlateau;
  } HighTempGain;
  int32_t BaseBrightness, StretchIntensity;
  uint32_t ContrastRect[4];
};
static_assert(sizeof(ThermographyOption) == 1376);

struct ThermographyOptionsConfig {  // of one channel
  int32_t OptionNum;
  ThermographyOption Options[16];
};
static_assert(sizeof(ThermographyOptionsConfig) == 22020);

struct FlatFieldCorrectionConfig {
  int32_t Mode;  // 1 automatic, 2 manual
  int32_t Period;
};
static_assert(sizeof(FlatFieldCorrectionConfig) == 8);

struct ThermographyFusionConfig {
  uint32_t Mode, Rate;
};
static_assert(sizeof(ThermographyFusionConfig) == 8);

struct LCEStateConfig {
  uint32_t LCEValue, HistGramValue;
};
static_assert(sizeof(LCEStateConfig) == 8);

struct FireWarningExtConfig {
  Bool VisualOverviewEnable, VisualDetailEnable;
  uint32_t ThermoSnapTimes;
};
static_assert(sizeof(FireWarningExtConfig) == 12);

struct CalibratePoint {
  uint32_t Height, Width;
  float Position[3];
  uint32_t Location[2];
  uint32_t HFOV, VFOV;
};
struct CalibratePair {
  CalibratePoint Visual, Thermal;
};
static_assert(sizeof(CalibratePair) == 72);

struct LocationCalibrateInfo {
  uint32_t ID;
  char Name[128];
  Bool Enable;
  uint32_t Longitude, Latitude;
  double Altitude;
  CalibratePair CalibrateInfo[5];
  CountOrNone CalibrateCount;
  // Brings the size to 520, a multiple of the 8 bytes to which the double Altitude is usually
  // aligned, without hidden padding at the end.
  uint8_t Reserved[4];
};
static_assert(sizeof(LocationCalibrateInfo) == 520);

struct LocationCalibrateConfig {
  uint32_t VisualMaxHFOV, VisualMaxVFOV, ThermoMaxHFOV, ThermoMaxVFOV;
  LocationCalibrateInfo Info[64];
  CountOrNone InfoCount;
  uint8_t Reserved[4];
};
static_assert(sizeof(LocationCalibrateConfig) == 33304);

}  // namespace Quorin
