#include "config/legacy/video_inputs.h"

#include "config/legacy/translator.h"
#include "config/media/video_in_options.h"

namespace Quorin {

static constexpr Names SignalFormats = Names("Inside,BT656,720p,1080p,1080i,1080sF").orMinusOne();

template <class Options> static void Exposure(const Fields& f, Options& r) {
  f.ifPresent("ExposureSpeed", r.ExposureSpeed);
  f.ifPresent("ExposureValue1", r.ExposureValue1);
  f.ifPresent("ExposureValue2", r.ExposureValue2);
  f.ifPresent("WhiteBalance", r.WhiteBalance, WhiteBalanceNames.orMinusOne());
  f.ifPresent("WideDynamicRange", r.WideDynamicRange);
  f.ifPresent("GainRed", r.GainRed);
  f.ifPresent("GainBlue", r.GainBlue);
  f.ifPresent("GainGreen", r.GainGreen);
}

static void Night(const Fields& f, LegacyNightOptions& r) {
  Exposure(f, r);
  f.ifPresent("SunriseHour", r.SunriseHour);
  f.ifPresent("SunriseMinute", r.SunriseMinute);
  f.ifPresent("SunriseSecond", r.SunriseSecond);
  f.ifPresent("SunsetHour", r.SunsetHour);
  f.ifPresent("SunsetMinute", r.SunsetMinute);
  f.ifPresent("SunsetSecond", r.SunsetSecond);
  f.ifPresent("Gain", r.Gain);
  f.ifPresent("GainAuto", r.GainAuto);
  f.ifPresent("BrightnessThreshold", r.BrightnessThreshold);
  f.ifPresent("ReferenceLevel", r.ReferenceLevel);
}

static void VideoIn(const Fields& f, LegacyVideoInOptions& r) {
  Exposure(f, r);
  f.ifPresent("Backlight", r.Backlight);
  f.ifPresent("Mirror", r.Mirror);
  f.ifPresent("IrisAuto", r.IrisAuto);
  f.ifPresent("Rotate90", r.Rotate90);
  f.ifPresent("SignalFormat", r.SignalFormat, SignalFormats);
  f.ifPresent("ExternalSync", r.ExternalSync);
  const Fields flip = f["Flip"], phase = f["ExternalSyncPhase"], flash = f["FlashControl"];
  if (f.writing()) {
    flip.store(int32_t(r.Flip));
    phase.store(int32_t(r.ExternalSyncPhase));
  }
  if (f.reading() && !flip.isNull()) r.Flip = flip.asBool();
  if (f.reading() && !phase.isNull()) r.ExternalSyncPhase = uint8_t(Clamped<uint32_t>(phase.asDouble()));
  flash.ifPresent("Mode", r.FlashMode);
  flash.ifPresent("Value", r.FlashValue);
  flash.ifPresent("Pole", r.FlashPole);
  flash.ifPresent("PreValue", r.FlashPreValue);
  Night(f["NightOptions"], r.Night);
}

static const LegacySetting Settings[] = {{"VideoInOptions", AsRecord<LegacyVideoInOptions, VideoIn>}};
const LegacySettings LegacyVideoInputSettings = Settings;

}  // namespace Quorin
