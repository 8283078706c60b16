#include "config/media/video_in_options.h"

#include "config/command.h"
#include "config/media/fish_eye.h"

namespace Quorin {

constexpr Names SignalFormatNames = Names("Inside,BT656,720p,1080p,1080i,1080sF").writeUnnamedAs(0);

// Maps the members that VideoInOptionsInfo and its structs night, normal and snapshot have in common.
template <class Options> static void MapExposure(Fields f, Options& r) {
  f("GainRed", r.gainRed);
  f("GainBlue", r.gainBlue);
  f("GainGreen", r.gainGreen);
  f("ExposureSpeed", r.exposureSpeed);
  f("ExposureValue1", r.exposureValue1);
  f("ExposureValue2", r.exposureValue2);
  f("WhiteBalance", r.whiteBalance, WhiteBalanceNames);
  f("GainAuto", r.gainAuto);
  f("Gain", r.gain);
}

// Maps the members that VideoInOptionsInfo and its structs night and normal have in common.
template <class Options> static void MapPicture(Fields f, Options& r) {
  MapExposure(f, r);
  f("IrisAuto", r.irisAuto);
  f("ExternalSyncPhase", r.externalSyncPhase);
  f("GainMin", r.gainMin);
  f("GainMax", r.gainMax);
  f("Backlight", r.backlight);
  f("AntiFlicker", r.antiFlicker);
  f("DayNightColor", r.dayNightColor);
  f("ExposureMode", r.exposureMode);
  f("Rotate90", r.rotate90);
  f("Mirror", r.mirror);
  f("WideDynamicRange", r.wideDynamicRange);
  f("GlareInhibition", r.glareInhibition);
  f("BacklightRegion", r.backlightRegion);
  f("FocusMode", r.focusMode);
  f("Flip", r.flip);
}

static void MapNight(Fields f, VideoInOptionsInfo& r) {
  f("SwitchMode", r.switchMode);
  if (f.reading()) r.night.switchMode = r.switchMode;
  f("Profile", r.night.profile);
  f("BrightnessThreshold", r.night.brightnessThreshold);
  f("SunriseHour", r.night.sunriseHour);
  f("SunriseMinute", r.night.sunriseMinute);
  f("SunriseSecond", r.night.sunriseSecond);
  f("SunsetHour", r.night.sunsetHour);
  f("SunsetMinute", r.night.sunsetMinute);
  f("SunsetSecond", r.night.sunsetSecond);
  MapPicture(f, r.night);
}

static void Map(Fields f, VideoInOptionsInfo& r) {
  MapPicture(f, r);
  f("ColorTemperatureLevel", r.colorTemperatureLevel);
  f("InfraRed", r.infraRed);
  f("SignalFormat", r.signalFormat, SignalFormatNames);
  f("ExternalSync", r.externalSync);
  f("DoubleExposure", r.doubleExposure);
  MapNight(f["NightOptions"], r);
  MapPicture(f["NormalOptions"], r.normal);

  const Fields flash = f["FlashControl"];
  if (f.reading() || r.flash.mode <= 2) {
    flash("Mode", r.flash.mode);
    flash("Value", r.flash.value);
    flash("Pole", r.flash.pole);
    flash("PreValue", r.flash.preValue);
    flash("DutyCycle", r.flash.dutyCycle);
    flash("FrequencyMultiple", r.flash.frequencyMultiple);
  }

  const Fields snapshot = f["Snapshot"];
  MapExposure(snapshot, r.snapshot);
  snapshot("ColorTemperatureLevel", r.snapshot.colorTemperatureLevel);

  const Fields fishEye = f["FishEye"];
  Map(fishEye["Center"][0], r.fishEye.centerX);
  Map(fishEye["Center"][1], r.fishEye.centerY);
  fishEye("Radius", r.fishEye.radius);
  fishEye("Direction", r.fishEye.direction);
  fishEye.natural("PlaceHolder", r.fishEye.placeHolder);
  fishEye("CalibrateMode", r.fishEye.calibrateMode, FishEyeModeNames);
}

extern const Rows<Command> VideoInOptionsCommands = {
    Row<VideoInOptionsInfo>("VideoInOptions",
                            {.result = ParseRules::IsIgnored,
                             .ifMissing = ParseRules::SucceedsWithoutLength,
                             .ifOtherType = ParseRules::SucceedsWithoutLength},
                            ArrayUnlessOne(WholeText)),
};

}  // namespace Quorin
