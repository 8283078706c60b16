// Rules about faces and the groups that they belong to.
#pragma once
#include "config/rules/face_analysis.h"
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_LINK_GROUP_INFO {
  Bool Enable;
  char GroupID[64];
  uint8_t Similarity;
  uint8_t Reserved1[3];
  char Color[32];
  Bool ShowTitle, ShowPlate;
  RuleAlarmLinkage EventHandler;
  int32_t CutoutPolicy;  // one more than the number sent, and only rules about clothes send it
  uint8_t Reserved2[508];
};
static_assert(sizeof(NET_LINK_GROUP_INFO) == 337824);
void Map(Fields f, NET_LINK_GROUP_INFO& r);

struct NET_STRANGER_MODE_INFO {  // for faces of no group
  Bool Enable;
  char Color[8];
  Bool ShowTitle, ShowPlate;
  RuleAlarmLinkage EventHandler;
};

struct NET_FACE_ANALYSIS_RULE_INFO : TaskRuleRegion<RegionPoint> {
  int32_t Sensitivity;
  int32_t LinkGroupNum;
  NET_LINK_GROUP_INFO LinkGroup[20];
  NET_STRANGER_MODE_INFO StrangerMode;
  uint8_t Reserved2[512];
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  Bool FeatureEnable;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];  // of FaceFeatureNames
  Bool FeatureFilter;       // only beside FeatureEnable
  int32_t MinQuality;
  struct FaceBeautification FaceBeautification;
};

struct NET_FACE_ATTRIBUTE_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, TriggerTargets, Sensitivity, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];
};

struct NET_FACE_COMPARE_RULE_INFO {
  uint32_t RemoveRepeatInterval, StayInterval, WanderInterval;
  int32_t LinkGroupNum;
  NET_LINK_GROUP_INFO LinkGroup[20];
  NET_STRANGER_MODE_INFO StrangerMode;
};

struct NET_FEATURE_ABSTRACT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t FeatureVersionsNum;
  char FeatureVersions[10][32];
  int32_t AbstractType;  // 0 to 3
};

}  // namespace Quorin
