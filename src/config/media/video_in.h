// Descriptions and settings of video inputs (boundaries, exposure, metering, defogging, backlight, day and night),
// their capabilities, and the state of their focus.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct ExposureProfile {
  ExactBool slowShutter;
  uint8_t mode, antiFlicker, compensation, autoGainMax, gain, slowAutoExposure;
  int32_t speed;
  uint8_t slowSpeed, iris, backlight, wideDynamicRange, wideDynamicRangeMode, glareInhibition, doubleExposure;
  int32_t recoveryTime;
  float value1, value2;
  Rect backlightRegion;
  uint8_t irisMin, irisMax, gainMin, gainMax;
};
static_assert(sizeof(ExposureProfile) == 56);

struct ExposureProfileList {  // "VideoInExposure"
  uint32_t maxCount;          // capacity of profiles, set by the caller
  uint32_t retCount;          // how many profiles are in use; unchanged if the device sends no array
  ExposureProfile* profiles;  // the caller's array, with `maxCount` elements
};
static_assert(sizeof(ExposureProfileList) == 16);

struct MeteringEntry {
  Given regionsValid, modeValid;
  CountOrNone regionCount;
  uint32_t regions[8][4];
  uint8_t mode;  // 0 average or missing, 1 partial or any other
  uint8_t reserved[35];
};
static_assert(sizeof(MeteringEntry) == 172);

struct VideoInMeteringInfo {
  CountOrNone count;
  MeteringEntry entries[256];
};
static_assert(sizeof(VideoInMeteringInfo) == 44036);

struct VideoInputCaps {  // "devVideoInput.getCaps"
  int32_t meteringRegionCount, fishEye, electricFocus, exposureMode, wideDynamicRange, glareInhibition;
};
static_assert(sizeof(VideoInputCaps) == 24);

struct VideoInputCapsEx {  // "devVideoInput.getCapsEx"
  Bool defogSupport, abfFunctionSupport, imageStabilizationSupport, killShutLineSupport;
  int32_t maxKillShutLine, minKillShutLine;
  Bool videoInColorSupport, brightness, contrast, saturation, hue;
  Bool videoInFocusSupport, lightingControlSupport;
  int32_t reserved;
};
static_assert(sizeof(VideoInputCapsEx) == 56);

struct FocusStatusInfo {  // "devVideoInput.getFocusStatus"
  int32_t autofocusPeak;
  double focus, zoom;
  int32_t status;  // 0 normal, 1 autofocus
  uint32_t zoomMotorSteps, focusMotorSteps;
  int32_t resetResult;  // 1 success, 2 failure
  uint32_t focusMode;
  uint8_t reserved[260];
};
static_assert(sizeof(FocusStatusInfo) == 304);

struct DefogProfile {
  int32_t mode;  // 1 off, 2 automatic, 3 manual
  int32_t intensity;
  int32_t lightIntensityMode;  // 1 automatic, 2 manual
  int32_t lightIntensityLevel;
  Bool camDefogEnable;
};
static_assert(sizeof(DefogProfile) == 20);

struct DefogInfo {  // "VideoInDefog"
  uint32_t profileCount;
  DefogProfile profiles[3];
};
static_assert(sizeof(DefogInfo) == 64);

struct BacklightProfile {
  // 1 off, 2 backlight, 3 glare inhibition, 4 wide dynamic range, 5 SSA. Besides mode and name, only the members of
  // this mode are written. Those of SSA are intensityMode and intensity. The members that end in BLC belong to glare
  // inhibition, not to backlight.
  int32_t mode;
  int32_t backlightMode;       // 1 default, 2 the region
  int32_t backlightRegion[4];  // only written if backlightMode is 2
  int32_t wideDynamicRange, glareInhibition;
  int32_t intensityMode;  // 1 disabled, 2 automatic, 3 manual
  int32_t intensity;      // only written if intensityMode is 3
  char name[16];
  int32_t glareInhibitionMode;  // 1 default, 2 FPGA
  int32_t glareInSensitivity, gainMinBLC, gainMaxBLC;
  double exposureMinBLC, exposureMaxBLC;
  uint32_t wideDynamicRangeMode;
  uint8_t reserved[252];
};
static_assert(sizeof(BacklightProfile) == 344);

struct BacklightInfo {           // "VideoInBacklight"
  BacklightProfile profiles[3];  // empty elements at the end aren't written
};
static_assert(sizeof(BacklightInfo) == 1032);

struct DayNightProfile {
  int32_t Type;  // 1 electronic, 2 mechanical
  int32_t Mode;  // 1 colour, 2 by brightness, 3 black and white, 4 by light sensor, 5 by gain, 6 by alarm input, 7 IO
  int32_t Sensitivity, Delay;
};
struct VideoInDayNight {
  DayNightProfile Profiles[3];  // empty elements at the end aren't written
};
static_assert(sizeof(VideoInDayNight) == 48);

struct VideoInChannel {
  char type[128], id[128], name[128], manufacturer[128], model[128], address[256], civilCode[128], owner[128];
  IntBool parental, enable;
  // 0 standard, 1 password and two-way certificate, 2 digital two-way certificate; -1 any other or missing, not written
  int32_t registerWay;
  IntBool secrecy;
  char upperDevice[128];       // unchanged if "UpperDevice" is missing
  int32_t upperOutputChannel;  // unchanged if "UpperDevice" is missing
  char remoteName[128];
  // 1 CVBS, 2 SDI, 3 VGA, 4 DVI, 5 HDMI, 6 YPbPr, 7 SFP, 8 KRELT, 9 dual link, 10 AHD, 11 automatic, 12 TVI
  int32_t signalType;
  int32_t lineType;  // 1 coaxial, 2 TP10, 3 TP17, 4 TP25, 5 TP35
};
static_assert(sizeof(VideoInChannel) == 1436);

struct VideoInBoundary {
  int32_t left, up, right, bottom;
};
static_assert(sizeof(VideoInBoundary) == 16);

}  // namespace Quorin
