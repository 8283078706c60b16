// Rules that find faces, tell their features and compare them with known ones.
#pragma once
#include "config/rules/face_analysis.h"

namespace Quorin {

inline constexpr Names HumanFaceTypeNames = ",Normal,HideEye,HideNose,HideMouth,AdjacentFace,AbnormalFace,HelmetFace";

struct FaceRecognitionRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  uint8_t Similarity, Accuracy;
  uint8_t Mode;  // 0 normal, 1 by areas, 2 automatic
  uint8_t Important;
  int32_t AreasNum;
  uint8_t Areas[8];  // 0 eyebrows, 1 eyes, 2 nose, 3 mouth, 4 cheeks
  int32_t MaxCandidate;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(FaceRecognitionRule) == 341320);

struct FaceDetectionRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone HumanFaceTypesNum;
  char HumanFaceTypes[8][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, Sensitivity, ReportInterval;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  Bool FeatureEnable;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];
  struct FaceBeautification FaceBeautification;
  uint8_t Reserved[1152];
};
static_assert(sizeof(FaceDetectionRule) == 344312);

struct FaceAttributeRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, TriggerTargets, Sensitivity;
  uint32_t ReportInterval;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];
  uint8_t Reserved[12];
};
static_assert(sizeof(FaceAttributeRule) == 342112);

struct HumanTraitRule : RuleCommonPartB {
  int32_t HumanFaceTypesNum;
  int32_t HumanFaceTypes[8];  // 1 normal, 2 to 4 eyes, nose or mouth hidden, 5 adjacent, 6 abnormal, 7 in a helmet
  int32_t MinDuration, TriggerTargets;
  uint32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  ExactBool FeatureEnable, FeatureFilter;  // the second only counts beside the first
  uint32_t MinQuality;
  int32_t FeatureListNum, FeatureList[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(HumanTraitRule) == 342488);

// What the rules of cameras and those of analysis tasks say alike.
template <class Rule> void MapFaceRegion(Fields config, Rule& r) {
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("ReportInterval", r.ReportInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
}
template <class Rule> void MapHumanTrait(Fields config, Rule& r) {
  config("MinDuration", r.MinDuration);
  config("TriggerTargets", r.TriggerTargets);
  config("Sensitivity", r.Sensitivity);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("FeatureEnable", r.FeatureEnable);
  config("FeatureFilter", r.FeatureFilter);
  config("MinQuality", r.MinQuality);
  config("HumanFaceTypes", r.HumanFaceTypes, r.HumanFaceTypesNum, HumanFaceTypeNames);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
}

}  // namespace Quorin
