#include "zqprotocolstack/video/image_caps.h"

namespace Quorin {

static void Map(Fields f, ExposureSpeeds& r) {
  f("Manual", r.Manual, r.ManualNum);
  f("Manual50Hz", r.Manual50Hz, r.Manual50HzNum);
  f("Manual60Hz", r.Manual60Hz, r.Manual60HzNum);
  f("ShutterPAL", r.ShutterPAL, r.ShutterPALNum);
  f("ShutterNTSC", r.ShutterNTSC, r.ShutterNTSCNum);
}
static void Map(Fields f, ExposureSlowSpeeds& r) {
  f("Pal", r.Pal, r.PalNum);
  f("Ntsc", r.Ntsc, r.NtscNum);
}
void Map(Fields f, NET_VIDEOIN_EXPOSURE_CAPS& r) {
  f("Support", r.Support);
  f("Modes", r.Modes, r.ModesNum, ExposureModeNames);
  f["AntiFlicker"]("Support", r.AntiFlickerSupport);
  f["AntiFlicker"]("SupportList", r.AntiFlicker, r.AntiFlickerNum, Names("Outdoor,50Hz,60Hz").readUnknownAs(3));
  f.all("Compensation", r.Compensation);
  f("SupportGainUpperLimit", r.SupportGainUpperLimit);
  f.all("Gain", r.Gain);
  f("SupportSlowAutoExposure", r.SupportSlowAutoExposure);
  f.all("SlowAutoExposure", r.SlowAutoExposure);
  f("SlowShutter", r.SlowShutter);
  f.all("Value1", r.Value1);
  f.all("Value2", r.Value2);
  f("Speed", r.Speed);
  f("SlowSpeed", r.SlowSpeed);
  f("IrisAuto", r.IrisAuto);
  f.all("Iris", r.Iris);
  f("SupportIrisRange", r.SupportIrisRange);
  f("DoubleExposure", r.DoubleExposure);
  f("RecoveryTime", r.RecoveryTime);
}

constexpr Names DenoiseTypeNames = ",Off,Auto,Manul";

static void Map(Fields f, Denoise2D& r) {
  f("Support", r.Support);
  if (f.has("Support")) f.all("LevelRange", r.LevelRange);
  f("MaxRAWLevel", r.MaxRAWLevel);
}
static void Map(Fields f, DenoiseGroup& r) { f.list(r.Values, r.Num); }
static void Map(Fields f, Denoise3D& r) {
  f("Support", r.Support);
  f("SupportTypes", r.SupportTypes, r.SupportTypesNum, DenoiseTypeNames);
  f.all("LevelRange", r.LevelRange);
  f["3DAutoType"].all("AutoLevel", r.AutoLevel);
  f("DenoiseGroup", r.DenoiseGroup, r.DenoiseGroupNum);
  f("DenoiseScheme", r.DenoiseScheme);
}
void Map(Fields f, NET_VIDEOIN_DENOISE_CAPS& r) {
  f("Support", r.Support);
  f("2D", r.TwoD);
  f("3D", r.ThreeD);
  const Fields algorithm = f["DenoiseAlgorithm1"];
  algorithm("Support", r.DenoiseAlgorithm1Support);
  algorithm("SupportTypes", r.SupportTypes, r.SupportTypesNum, DenoiseTypeNames);
  algorithm.all("TnfLevelRange", r.TnfLevelRange);
  algorithm.all("SnfLevelRange", r.SnfLevelRange);
}

void Map(Fields f, NET_VIDEOIN_BACKLIGHT_CAPS& r) {
  f("Support", r.Support);
  f("Modes", r.Modes, r.ModesNum, ",Off,Backlight,WideDynamic,GlareInhibition,SSA");
  f("BacklightMode", r.BacklightMode, r.BacklightModeNum, ",Default,Region");
  f("WideDynamicRange", r.WideDynamicRange);
  f("SSAIntensity", r.SSAIntensity, r.SSAIntensityNum, ",Disable,AutoIntensity,ManualIntensity");
  constexpr Names glares = ",Default,Fpga";
  if (f["GlareInhibition"].isString()) {  // some devices send one name instead of a list
    r.GlareInhibitionNum = 1;
    f("GlareInhibition", r.GlareInhibition[0], glares);
  } else {
    f("GlareInhibition", r.GlareInhibition, r.GlareInhibitionNum, glares);
  }
  f["VideoInSceneLink"]("SupportV2", r.SupportV2);
}

void Map(Fields f, NET_VIDEOIN_WHITEBALANCE_CAPS& r) {
  f("Support", r.Support);
  f("Modes", r.Modes, r.ModesNum, WhiteBalanceModeNames);
}

void Map(Fields f, NET_VIDEOIN_DAYNIGHT_CAPS& r) {
  f("Support", r.Support);
  f("Type", r.Type, r.TypeNum, ",Electron,Mechanism");
  f("Modes", r.Modes, r.ModesNum, ",Color,Brightness,BlackWhite,Photoresistor,Gain,AlarmInput,IO");
  f.all("SensitivityRange", r.SensitivityRange);
  f.all("DelayRange", r.DelayRange);
}

void Map(Fields f, NET_VIDEOIN_FOCUS_CAPS& r) {
  f("Support", r.Support);
  f("Modes", r.Modes, r.ModesNum, ",Assist,Auto,SemiAuto,Manual");
  f("FocusLimitSelectMode", r.FocusLimitSelectMode, r.FocusLimitSelectModeNum, ",Manual,Auto");
  f("SupportFocusRegion", r.SupportFocusRegion);
  f("Sensitivity", r.Sensitivity);
  f("IRCorrection", r.IRCorrection);
  f("FocusLimit", r.FocusLimit);
  f("Focus", r.Focus, r.FocusNum, ",AutoTrace");
  f("FocusLimitRange", r.FocusLimitRange, r.FocusLimitRangeNum);
  if (f.has("FocusLimitRange")) return;
  constexpr int32_t usual[] = {100, 1000, 2000, 3000, 5000};
  std::memcpy(r.FocusLimitRange, usual, sizeof usual);
  r.FocusLimitRangeNum = 5;
}

void Map(Fields f, NET_VIDEOIN_SHARPNESS_CAPS& r) {
  f("Support", r.Support);
  f("Modes", r.Modes, r.ModesNum, ",Auto,Manual");
  f.all("Sharpness", r.Sharpness);
  f["Restrain"]("Support", r.RestrainSupport);
  f["Restrain"].all("Level", r.RestrainLevel);
}

static void Map(Fields f, ColorStyles& r) {
  f("Support", r.Support);
  f("SupportList", r.SupportList, r.SupportListNum, ",Gentle,Standard,Flamboyant");
}
static void Map(Fields f, ColorGrayScale& r) {
  f("Support", r.Support);
  f("Value", r.Value, r.ValueNum);
}
void Map(Fields f, NET_VIDEOIN_COLOR_CAPS& r) {
  f("Support", r.Support);
  f("Brightness", r.Brightness);
  f("Contrast", r.Contrast);
  f("Saturation", r.Saturation);
  f("Hue", r.Hue);
  f("Gamma", r.Gamma);
  f("ChromaSuppress", r.ChromaSuppress);
  f("Style", r.Style);
  f("GrayScale", r.GrayScale);
}

}  // namespace Quorin
