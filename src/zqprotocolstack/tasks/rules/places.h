// Rules of analysis tasks for certain places, such as shops, banks, waters and construction sites, and for X-ray
// machines.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_SHOP_PRESENCE_RULE_INFO : TaskRuleRegion<PointU16> {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  char ShopAddress[256];
  uint32_t DectRegionNumber;
  uint16_t ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

struct NET_FLOW_BUSINESS_RULE_INFO : TaskRuleRegion<PointU16> {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  uint32_t DectRegionNumber;
  uint16_t ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

struct NET_CITY_NON_MOTOR_PARKING_RULE_INFO : TaskRuleRegion<PointU16> {
  char SnapShotMode[64];
  int32_t AlarmNum;
  uint16_t Interval, MinDuration, TrackDuration, Sensitivity, ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

struct NET_WATER_LEVEL_DETECTION_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  float HighLevel, LowLevel, BaseLevel;
  uint32_t AlarmInterval;
  PointU16 RulerLength[2];
};

struct NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t Sensitivity;
  int32_t Direction;  // the number in the JSON plus 1; only 1 and 2 are written
  int32_t Scheme;     // the number in the JSON plus 1, from 1 to 13; any other is written like 1
  uint32_t ObjectsNum;
  struct Object {
    int32_t Name;  // code of XRayObjectTypeNames; 0 is written as ""
    Bool Enable;
    int32_t Grade;
    Bool UploadEnable;
    uint32_t UploadSimilarity;
    uint8_t Reserved[640];
  } Objects[128];
  int32_t ViewType;  // 0 or 1; any other is not written
};
static_assert(sizeof(NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO::Object) == 660);

struct NET_FINANCE_CASH_TRANSACTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t HumanDetectRegionNum;
  RegionPoint HumanDetectRegion[20];
  uint32_t Sensitivity, MinDuration, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct NET_WATER_STAGE_MONITOR_RULE_INFO {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t SceneTypes;
  Point16 CalibrateLine[2];
};

struct NET_BREAK_RULE_BUILDING_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
  CountOrNone ExcludeRegionNum;
  uint32_t MinDuration, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint64_t ReportInterval;
};

struct NET_HUDDLE_MATERIAL_REGION {
  int32_t DetectRegionNum;
  int32_t RegionType;  // the number in the JSON plus 1; 0 is written as -1
  RegionPoint DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_HUDDLE_MATERIAL_REGION) == 1192);
struct NET_HUDDLE_MATERIAL_RULE_INFO : TaskRuleRegion<PointU16> {
  uint16_t MinDuration, TrackDuration;
  uint32_t DetectRegionNumber, AlarmCycle, AlarmThresHold;
  uint16_t Sensitivity, RegionsNum, ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
  NET_SIZE_FILTER_INFO SizeFilter;
  NET_HUDDLE_MATERIAL_REGION Regions[10];
  char ShopAddress[64];
  int32_t RuleType;  // 1 a construction site
};

struct NET_CROP_DETECTION_RULE_INFO : TaskRuleRegion<PointU32> {};

}  // namespace Quorin
