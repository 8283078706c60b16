// The capabilities of a camera's lights, and of its defogging.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names LightTypeNames = ",InfraredLight,WhiteLight,LaserLight,AIMixLight,PilotLight";
inline constexpr Names LightModeNames =
    ",Manual,ZoomPrio,Timing,Auto,Off,ExclusiveManual,SmartLight,Linking,DuskToDawn";

struct LightModesComplex {  // codes of LightModeNames
  int32_t InfraredLight[3], InfraredLightNum;
  int32_t WhiteLight[3], WhiteLightNum;
  int32_t LaserLight[3], LaserLightNum;
  int32_t AIMixLight[8], AIMixLightNum;
  uint8_t Reserved[92];
};
struct LightTypeDetail {  // codes of LightTypeNames
  int32_t NearLight[4], NearLightNum;
  int32_t MiddleLight[4], MiddleLightNum;
  int32_t FarLight[4], FarLightNum;
  uint8_t Reserved[128];
};
struct LightLinking {
  Bool Support;
  int32_t SupportEvents[10], SupportEventsNum;                // 1 motion, 2 mask, 3 alarm, 4 all
  int32_t SupportIntelliScence[40], SupportIntelliScenceNum;  // codes of RuleClassNames (config/rules/class_names.h)
  uint8_t Reserved1[128];
  int32_t LightType[3], LightTypeNum;              // codes of LightTypeNames
  int32_t FilckerIntevalTime[2], FilckerTimes[2];  // minimum, maximum; unused in KeepLighting
  uint8_t Reserved2[128];
};
static_assert(sizeof(LightLinking) == 500);
struct LightLevel {
  Bool Support;
  int32_t Range;
  uint8_t Reserved[128];
};
struct LightOverExposure {
  int32_t SupportedTargetMode[16], SupportedTargetModeNum;  // 1 off, 2 plate, 3 face, 4 general
  Bool IsNotConflitBacklight, SupportedPlateLinktoVehicle, SupportedFaceLinktoHuman;
  uint8_t Reserved[128];
};
struct LightBrightnessLimit {
  Bool Support;
  int32_t LightType[10];                                      // codes of LightTypeNames
  int32_t WhiteLight[10], InfraredLight[10], LaserLight[10];  // 1 manual, 2 automatic, 3 off
  uint8_t Reserved[124];
};

struct NET_VIDEOIN_LIGHTING_CONTROL_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t ConfigVersion;                             // 1 or 2; 0 any other or missing
  int32_t LightType;                                 // the number in the JSON (0 to 2) plus 1; 0 any other or missing
  int32_t LightTypeComplex[3], LightTypeComplexNum;  // codes of LightTypeNames
  int32_t NearLightNumber, MiddleLightNumber, FarLightNumber;
  int32_t DefaultMode, Modes[20], ModesNum;  // codes of LightModeNames
  LightModesComplex ModesComplex;
  LightTypeDetail LightTypeComplexDetail;
  LightLinking FilckerLighting, KeepLighting;
  uint8_t Reserved[112];
  int32_t Power[3], AngleControl[3];
  LightLevel Correction, Sensitivity;
  Bool SupportLaserLightMove;
  int32_t LightingTimeSectionNum;
  Bool SupportByTime;
  Given32 HasModesComplex;
  LightOverExposure AntiFillLightOverExposure;
  LightBrightnessLimit BrightnessUpperLimit;
};
static_assert(sizeof(NET_VIDEOIN_LIGHTING_CONTROL_CAPS) == 2416);
void Map(Fields f, NET_VIDEOIN_LIGHTING_CONTROL_CAPS& r);

struct NET_VIDEOIN_DEFOG_CAPS {
  uint32_t dwSize;
  Bool Support, SupportCamDefog;
  int32_t ModesNum, Modes[8];  // 1 off, 2 manual, 3 automatic
  Bool LightIntensitySupport;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_VIDEOIN_DEFOG_CAPS) == 120);
void Map(Fields f, NET_VIDEOIN_DEFOG_CAPS& r);

struct NET_VIDEOIN_LIGHTING_MIX_CAPS {
  uint32_t dwSize;
  Bool Support;
  int32_t LightingSchemeNum, LightingScheme[8];  // 1 mixed, 2 white, 3 normal, 4 infrared, 5 AI, 6 off
  int32_t AIMixLightSwitchDelayRange[2];         // minimum, maximum
};
static_assert(sizeof(NET_VIDEOIN_LIGHTING_MIX_CAPS) == 52);
void Map(Fields f, NET_VIDEOIN_LIGHTING_MIX_CAPS& r);

}  // namespace Quorin
