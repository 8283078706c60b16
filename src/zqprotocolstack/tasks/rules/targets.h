// Rules that find people, vehicles and bicycles and tell their attributes.
#pragma once
#include "zqprotocolstack/tasks/rules/compliance.h"
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct TargetRegions {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone ExcludeRegionNum;
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
};

struct NET_HUMAN_TRAIT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t HumanFaceTypesNum;
  int32_t HumanFaceTypes[8];  // 1 normal, 2 to 4 eyes, nose or mouth hidden, 5 adjacent, 6 abnormal, 7 in a helmet
  int32_t MinDuration, TriggerTargets, Sensitivity;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  ExactBool FeatureEnable, FeatureFilter;  // the second only beside the first
  int32_t MinQuality;
  int32_t FeatureListNum, FeatureList[32];  // of FaceFeatureNames
  TargetRegions Regions;
  Bool FaceSnapEnable, FeatureExtractEnable;
  NET_COMPLIANT_INFO Compliant;
  Bool HumanFeatureEnable;
  int32_t HumanFeatureListNum;
  char HumanFeatureList[32][16];  // only sent when HumanFeatureEnable is 1
  Bool FaceFeatureExtractEnable;
};

struct NET_NON_MOTOR_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t FeatureListNum, FeatureList[32];  // of NonMotorFeatureNames
  TargetRegions Regions;
  NET_COMPLIANT_INFO Compliant;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  Bool FeatureExtractEnable, FaceFeatureExtractEnable, FaceFeatureEnable, FaceSnapEnable;
};

struct NET_VEHICLE_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t SnapThreshold;
  TargetRegions Regions;
  NET_COMPLIANT_INFO Compliant;
  Bool FeatureExtractEnable;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

}  // namespace Quorin
