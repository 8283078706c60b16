// Analysis rules that detect, recognise and compare faces, and that find out their features.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

inline constexpr Names FaceFeatureNames = ",Sex,Age,Emotion,Glasses,Eye,Mouth,Mask,Beard,Attractive";

struct FaceBeautification {
  Bool Enable;
  uint32_t BeautyLevel, ModelType, EeLevel, BlackEdge, WhiteEdge, Brightness, Saturation;
};
void Map(Fields f, FaceBeautification& r);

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
  int32_t FeatureList[32];  // codes of FaceFeatureNames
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
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  uint8_t Reserved[12];
};
static_assert(sizeof(FaceAttributeRule) == 342112);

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

struct FaceStrangerMode {  // for faces that belong to no group
  Bool Enable;
  char Color[8];
  Bool ShowTitle, ShowPlate;
  uint8_t Reserved[512];
  AlarmLinkage EventHandler;
};

// Maps the members that FaceLinkGroup and FaceStrangerMode have in common.
template <class Faces> void MapFaces(Fields f, Faces& r) {
  f("Enable", r.Enable);
  f("Color", r.Color);
  f("ShowTitle", r.ShowTitle);
  f("ShowPlate", r.ShowPlate);
  f("EventHandler", r.EventHandler);
}

struct FaceLinkGroup {
  Bool Enable;
  char GroupID[64];
  uint8_t Similarity;
  char Color[32];
  Bool ShowTitle, ShowPlate;
  uint8_t Reserved[512];
  AlarmLinkage EventHandler;
};

void Map(Fields f, FaceLinkGroup& r);

template <class Group> void MapFaceGroup(Fields f, Group& r) {
  MapFaces(f, r);
  f("GroupID", r.GroupID);
  f("Similarity", r.Similarity);
}

struct FaceAnalysisRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t Sensitivity;
  int32_t LinkGroupNum;
  FaceLinkGroup LinkGroup[20];
  FaceStrangerMode StrangerMode;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  Bool FeatureEnable;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  Bool FeatureFilter;
  uint32_t MinQuality;
  struct FaceBeautification FaceBeautification;
  uint8_t Reserved[1152];
};
static_assert(sizeof(FaceAnalysisRule) == 7436488);

template <class Rule> void MapFaceAnalysis(Fields f, Rule& r) {
  const Fields config = MapSettings(f, r);
  config("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  config("StrangerMode", r.StrangerMode);
  config("FeatureEnable", r.FeatureEnable);
  config("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  config("FeatureFilter", r.FeatureFilter);
  config("MinQuality", r.MinQuality);
  config("FaceBeautification", r.FaceBeautification);
}

struct FaceCompareRule : PresetLast<Bool8> {
  CountOrNone LinkGroupNum;
  FaceLinkGroup LinkGroup[20];
  FaceStrangerMode StrangerMode;
};
static_assert(sizeof(FaceCompareRule) == 7434508);

}  // namespace Quorin
