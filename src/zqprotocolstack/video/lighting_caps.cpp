#include "zqprotocolstack/video/lighting_caps.h"

#include "config/rules/class_names.h"

namespace Quorin {

constexpr Names BrightnessModeNames = ",Manual,Auto,Off";

static void Map(Fields f, LightModesComplex& r) {
  f("InfraredLight", r.InfraredLight, r.InfraredLightNum, LightModeNames);
  f("WhiteLight", r.WhiteLight, r.WhiteLightNum, LightModeNames);
  f("LaserLight", r.LaserLight, r.LaserLightNum, LightModeNames);
  f("AIMixLight", r.AIMixLight, r.AIMixLightNum, LightModeNames);
}
static void Map(Fields f, LightTypeDetail& r) {
  f("NearLight", r.NearLight, r.NearLightNum, LightTypeNames);
  f("MiddleLight", r.MiddleLight, r.MiddleLightNum, LightTypeNames);
  f("FarLight", r.FarLight, r.FarLightNum, LightTypeNames);
}
static void Map(Fields f, LightLinking& r) {
  f("Support", r.Support);
  const Fields ability = f["Ability"];
  ability("SupportEvents", r.SupportEvents, r.SupportEventsNum, ",MotionDetect,Mask,Alarm,All");
  ability("SupportIntelliScence", r.SupportIntelliScence, r.SupportIntelliScenceNum, RuleClassNames);
  f("LightType", r.LightType, r.LightTypeNum, LightTypeNames);
}
static void Map(Fields f, LightLevel& r) {
  f("Support", r.Support);
  f("Range", r.Range);
}
static void Map(Fields f, LightOverExposure& r) {
  f("SupportedTargetMode", r.SupportedTargetMode, r.SupportedTargetModeNum, ",Off,Plate,Face,General");
  f("IsNotConflitBacklight", r.IsNotConflitBacklight);
  f("SupportedPlateLinktoVehicle", r.SupportedPlateLinktoVehicle);
  f("SupportedFaceLinktoHuman", r.SupportedFaceLinktoHuman);
}
static void Map(Fields f, LightBrightnessLimit& r) {
  int32_t uncounted = 0;
  f("Support", r.Support);
  f("LightType", r.LightType, uncounted, LightTypeNames);
  f("WhiteLight", r.WhiteLight, uncounted, BrightnessModeNames);
  f("InfraredLight", r.InfraredLight, uncounted, BrightnessModeNames);
  f("LaserLight", r.LaserLight, uncounted, BrightnessModeNames);
}

void Map(Fields f, NET_VIDEOIN_LIGHTING_CONTROL_CAPS& r) {
  f("Support", r.Support);
  f.upTo("ConfigVersion", r.ConfigVersion, 2);
  f.inRange("LightType", r.LightType, 0, 2, -1);
  ++r.LightType;
  f("LightTypeComplex", r.LightTypeComplex, r.LightTypeComplexNum, LightTypeNames);
  f("NearLightNumber", r.NearLightNumber);
  f("MiddleLightNumber", r.MiddleLightNumber);
  f("FarLightNumber", r.FarLightNumber);
  f("DefaultMode", r.DefaultMode, LightModeNames);
  f("Modes", r.Modes, r.ModesNum, LightModeNames);
  f("ModesComplex", r.ModesComplex, r.HasModesComplex);
  f("LightTypeComplexDetail", r.LightTypeComplexDetail);
  const Fields linking = f["LinkingDetail"], flicker = linking["FilckerLighting"];
  Map(flicker, r.FilckerLighting);
  flicker.all("FilckerIntevalTime", r.FilckerLighting.FilckerIntevalTime);
  flicker.all("FilckerTimes", r.FilckerLighting.FilckerTimes);
  Map(linking["KeepLighting"], r.KeepLighting);
  f.all("Power", r.Power);
  f.all("AngleControl", r.AngleControl);
  f("Correction", r.Correction);
  f("Sensitivity", r.Sensitivity);
  f("SupportLaserLightMove", r.SupportLaserLightMove);
  f("LightingTimeSectionNum", r.LightingTimeSectionNum);
  f("SupportByTime", r.SupportByTime);
  f("AntiFillLightOverExposure", r.AntiFillLightOverExposure);
  f("BrightnessUpperLimit", r.BrightnessUpperLimit);
}

void Map(Fields f, NET_VIDEOIN_DEFOG_CAPS& r) {
  f("Support", r.Support);
  f("SupportCamDefog", r.SupportCamDefog);
  f("Modes", r.Modes, r.ModesNum, ",Off,Manual,Auto");
  f["LightIntensity"]("Support", r.LightIntensitySupport);
}

void Map(Fields f, NET_VIDEOIN_LIGHTING_MIX_CAPS& r) {
  f("Support", r.Support);
  f("LightingScheme", r.LightingScheme, r.LightingSchemeNum, ",MixMode,WhiteMode,NormalMode,InfraredMode,AIMode,Off");
  f.all("AIMixLightSwitchDelayRange", r.AIMixLightSwitchDelayRange);
}

}  // namespace Quorin
