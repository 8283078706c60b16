// Analysis rules that detect or track people, riders, vehicles and other objects. Also the rules for faults of the
// picture and for abnormal sounds.
#pragma once
#include "config/rules/people/faces.h"

namespace Quorin {

inline constexpr Names VideoAbnormalNames =
    "Loss,Cover,Frozen,Light,Dark,SceneChange,Striation,Noise,Unbalance,Blur,Contrast,Motion,Filckering,Color,"
    "UnFocus,OverExposure,DramaticChange,SnowNoise,NoVideoData";

struct VideoAbnormalDetectionRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t DetectTypeNum;
  uint8_t DetectType[32];  // codes of VideoAbnormalNames
  int32_t MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ThresholdNum, Threshold[32];
};
static_assert(sizeof(VideoAbnormalDetectionRule) == 341636);

struct AudioAbnormalDetectionRule {
  char Name[128];
  Bool8 Enable;
  int32_t Decibel, Frequency, MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(AudioAbnormalDetectionRule) == 339256);

struct LeTrackRule : PresetFirst<Bool> {
  uint8_t Reserved[512];
};
static_assert(sizeof(LeTrackRule) == 341812);

inline constexpr Names HumanFaceTypeNames = ",Normal,HideEye,HideNose,HideMouth,AdjacentFace,AbnormalFace,HelmetFace";

struct HumanTraitRule : PresetFirst<Bool> {
  int32_t HumanFaceTypesNum;
  // 1 normal, 2 eyes hidden, 3 nose hidden, 4 mouth hidden, 5 adjacent, 6 abnormal, 7 helmet
  int32_t HumanFaceTypes[8];
  int32_t MinDuration, TriggerTargets;
  uint32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  ExactBool FeatureEnable, FeatureFilter;
  uint32_t MinQuality;
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  uint8_t Reserved[512];
};
static_assert(sizeof(HumanTraitRule) == 342488);

template <class Rule> void MapHumanTrait(Fields f, Rule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("TriggerTargets", r.TriggerTargets);
  config("FeatureEnable", r.FeatureEnable);
  config("FeatureFilter", r.FeatureFilter);
  config("MinQuality", r.MinQuality);
  config("HumanFaceTypes", r.HumanFaceTypes, r.HumanFaceTypesNum, HumanFaceTypeNames);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
}

struct NonMotorDetectRule : PresetFirst<Bool> {
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // codes of NonMotorFeatureNames
  uint8_t Reserved[512];
};
static_assert(sizeof(NonMotorDetectRule) == 341944);

inline constexpr Names NonMotorFeatureNames =
    "Helmet,NumOfCycling,NonMotorColor,Sex,Age,Hat,Bag,CarrierBag,Umbrella,UpperBodyColor,LowerBodyColor,UpClothes,"
    "DownClothes,Category";

struct VehicleDetectRule : PresetFirst<Bool> {
  uint32_t SnapThreshold;
  uint8_t Reserved[512];
};
static_assert(sizeof(VehicleDetectRule) == 341816);

struct PortraitSnapBlock {
  Bool SnapEnable;
  uint32_t Sensitivity, MinQuality;
  Bool FeatureEnable;
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t FeatureListNum;
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  Bool FeatureFilter;
  // In PortraitDetectionRule::Face, this is read from "FaceEnable" or "BodyEnable", and written as "FaceEnable".
  Bool BodyEnable;
  uint8_t Reserved[256];
};
static_assert(sizeof(PortraitSnapBlock) == 896);
struct PortraitDetectionRule : PresetLast<Bool> {
  PortraitSnapBlock Face, Body;
  int32_t MinDuration, TriggerTargets;
  uint32_t ReportInterval;
  Bool FilterUnAliveEnable;
  uint32_t SnapThreshold, LiveSensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(PortraitDetectionRule) == 347216);

struct AnythingDetectRule : PresetLast<Bool> {
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  int32_t Sensitivity;
  ExactBool snapObjRectEnable;
  uint8_t Reserved[4096];
};
static_assert(sizeof(AnythingDetectRule) == 345896);

}  // namespace Quorin
