// How a camera takes its pictures: the image options of each video input.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

inline constexpr Names WhiteBalanceNames =
    Names(
        "Disable,Auto,Custom,Sunny,Cloudy,Home,Office,Night,HighColorTemperature,LowColorTemperature,"
        "AutoColorTemperature,CustomColorTemperature,Indoor,Outdoor,ATW,Manual,AutoOutdoor,SodiumAuto,Sodium,Track,"
        "AutoTrack,ManualDatum,PartWhiteBalance,Natural,StreetLamp")
        .writeUnnamedAs(0);

// Every whiteBalance is a code of WhiteBalanceNames.
struct VideoInOptionsInfo {
  uint8_t backlight, dayNightColor;
  uint8_t whiteBalance, colorTemperatureLevel;
  Bool8 mirror, flip, irisAuto, infraRed;
  uint8_t gainRed, gainBlue, gainGreen, exposureSpeed;
  float exposureValue1, exposureValue2;
  Bool8 gainAuto;
  uint8_t gain;
  uint8_t signalFormat;  // 0 internal, 1 BT656, 2 720p, 3 1080p, 4 1080i, 5 1080sF
  uint8_t rotate90;
  float externalSyncPhase;
  uint8_t externalSync;
  uint8_t switchMode;  // "SwitchMode" in the JSON object "NightOptions"; written instead of night.switchMode
  uint8_t doubleExposure, wideDynamicRange;
  struct {
    uint8_t switchMode;  // a copy of the outer switchMode; not written
    uint8_t profile, brightnessThreshold;
    uint8_t sunriseHour, sunriseMinute, sunriseSecond, sunsetHour, sunsetMinute, sunsetSecond;
    uint8_t gainRed, gainBlue, gainGreen, exposureSpeed;
    float exposureValue1, exposureValue2;
    uint8_t whiteBalance, gain;
    Bool8 gainAuto, irisAuto;
    float externalSyncPhase;
    uint8_t gainMin, gainMax, backlight, antiFlicker, dayNightColor, exposureMode, rotate90;
    Bool8 mirror;
    uint8_t wideDynamicRange, glareInhibition;
    Rect backlightRegion;
    uint8_t focusMode;
    Bool8 flip;
    uint8_t reserved[74];
  } night;
  struct {
    uint8_t mode;  // above 2: the settings of the flash aren't written
    uint8_t value, pole, preValue, dutyCycle, frequencyMultiple;
    uint8_t reserved[122];
  } flash;
  struct {
    uint8_t gainRed, gainBlue, gainGreen, exposureSpeed;
    float exposureValue1, exposureValue2;
    uint8_t whiteBalance, colorTemperatureLevel;
    Bool8 gainAuto;
    uint8_t gain;
    uint8_t reserved[112];
  } snapshot;
  struct {
    int32_t centerX, centerY;
    uint32_t radius;
    float direction;
    uint8_t placeHolder;
    uint8_t calibrateMode;  // code of FishEyeModeNames (config/media/fish_eye.h)
    uint8_t reserved[34];
  } fishEye;
  uint8_t focusMode;
  uint8_t reserved[28];
  uint8_t gainMin, gainMax, antiFlicker, exposureMode, glareInhibition;
  Rect backlightRegion;
  struct {
    uint8_t gainRed, gainBlue, gainGreen, exposureSpeed;
    float exposureValue1, exposureValue2;
    uint8_t whiteBalance, gain;
    Bool8 gainAuto, irisAuto;
    float externalSyncPhase;
    uint8_t gainMin, gainMax, backlight, antiFlicker, dayNightColor, exposureMode, rotate90;
    Bool8 mirror;
    uint8_t wideDynamicRange, glareInhibition;
    Rect backlightRegion;
    uint8_t focusMode;
    Bool8 flip;
    uint8_t reserved[74];
  } normal;
};
static_assert(sizeof(VideoInOptionsInfo) == 652);

}  // namespace Quorin
