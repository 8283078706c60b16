// Rules about fire, smoke, water and what else a scene shows.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_FIRE_SMOKE_DETECTION_RULE_INFO {
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity, RepeatAlarmTime;
  int32_t SceneType;  // 1 indoors, 2 outdoors, 3 tunnel, 4 forest
};

struct NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  int32_t MinDuration, RepeatAlarmTime, MinlegalNum, MaxlegalNum, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration, RepeatAlarmTime;
  int32_t Sensibility;
};

struct NET_BANNER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t ReportInterval, Sensitivity, BannerPercent;
};

struct NET_WATER_STAGE_MONITOR_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t SceneTypes;
  Point16 CalibrateLine[2];
};

struct NET_WATER_LEVEL_DETECTION_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  float HighLevel, LowLevel, BaseLevel;
  uint32_t AlarmInterval;
  PointU16 RulerLength[2];
};

struct NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
  CountOrNone ExcludeRegionNum;
  uint32_t MinDuration, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint64_t ReportInterval;
};

struct NET_CROP_DETECTION_RULE_INFO : TaskRuleRegion<PointU32> {};

struct NET_VIDEO_ABNORMAL_DETECTION_RULE_INFO {
  uint32_t MinDuration;
  int32_t Sensitivity;
  uint32_t DetectTypeNum;  // and thresholds
  uint8_t Reserved[4];
  int32_t Threshold[32];
  uint8_t DetectType[32];  // of VideoAbnormalNames
};

}  // namespace Quorin
