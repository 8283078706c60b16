// Rules of analysis tasks about people and banners, for example about faces, crowds, fights and smoking.
#pragma once
#include "config/rules/people/faces.h"
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_RIOTER_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t DetectModesNum;
  uint8_t DetectModes[64];
  RegionPoint MinDetectRect[2];
  int32_t RioterThreshold;
  uint32_t MinDuration;
  uint8_t Reserved[4];
  int32_t Sensitivity, TrackDuration;
};

struct NET_NUMBER_STAT_RULE_INFO {
  int32_t UpperLimit, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4];
  int32_t Type;  // 0 in a region, 1 at an entrance, 2 neither
  RegionPoint Direction[2];
  int32_t EnterThreshold, ExitThreshold, InsideThreshold;
  uint32_t AreaID;
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint32_t StayMinDuration;  // only written if it is from 1 to 1800
};

struct NET_CLIMB_DETECTION_RULE_INFO {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
};

struct NET_LEAVE_DETECTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t Sensitivity, MinDuration, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t PersonLimit[2];
};

struct NET_MAN_NUM_DETECTION_RULE_INFO {
  uint32_t Threshold;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, ReportInterval;
  int32_t DetectType, Sensitivity, MaxHeight, MinHeight;
  uint32_t AreaID, PlanId;
  Bool StayDetectEnable;
  int32_t StayMinDuration;
  Bool ManNumAlarmEnable;
  uint32_t PersonNum[2];
};

struct NET_LINK_GROUP_INFO {
  Bool Enable;
  char GroupID[64];
  uint8_t Similarity;
  uint8_t Reserved1[3];
  char Color[32];
  Bool ShowTitle, ShowPlate;
  RuleAlarmLinkage EventHandler;
  int32_t CutoutPolicy;  // the number in the JSON plus 1; 0 is not written; only used in rules about work clothes
  uint8_t Reserved2[508];
};
static_assert(sizeof(NET_LINK_GROUP_INFO) == 337824);
void Map(Fields f, NET_LINK_GROUP_INFO& r);

struct NET_STRANGER_MODE_INFO {  // for faces that belong to no group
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
  int32_t FeatureList[32];  // codes of FaceFeatureNames
  Bool FeatureFilter;
  int32_t MinQuality;
  struct FaceBeautification FaceBeautification;
};

struct NET_STEREO_FIGHT_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t Sensitivity, MaxHeight, MinHeight;
  int32_t ActionType;  // 1 drastic motion, 2 single fight, 3 multiple fight
};

struct NET_PERSON_BEHAVIOUR_RULE_INFO {  // for "StereoFallDetection", "PhoneCallDetect" and "SmokingDetect"
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity, ReportInterval;
};

struct NET_BANNER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t ReportInterval, Sensitivity, BannerPercent;
};

struct NET_FACE_ATTRIBUTE_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, TriggerTargets, Sensitivity, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  CountOrNone FeatureListNum;
  int32_t FeatureList[32];  // codes of FaceFeatureNames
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
  int32_t AbstractType;  // 0 to 3; any other is not written
};

struct NET_SLEEP_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t RuleTypeNum;
  char RuleType[16][32];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint32_t MinDuration, ReportInterval, Sensitivity;
  // 1 nobody there, 2 left, 3 static, 4 too few or too many people, 5 no motion, 6 on the table, 7 asleep
  int32_t TriggerMode;
  NET_SIZE_FILTER_INFO SizeFilter;
  ExactGiven HasSizeFilter;
};

struct NET_REGION_NUM_STAT_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t snapObjRectEnable, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t StatMode;  // 0 at intervals, 1 at changes
  uint32_t AreaID;
};

}  // namespace Quorin
