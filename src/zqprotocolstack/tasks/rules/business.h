// Rules about shops, streets and building sites, about cash, about what is to be blurred, and those of algorithms that
// users install.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

// The numbers are mostly 16 bits wide here, where other rules use 32 for the same names. Values
// above 65535 do not fit.
struct NET_CITY_NON_MOTOR_PARKING_RULE_INFO : TaskRuleRegion<PointU16> {
  char SnapShotMode[64];
  int32_t AlarmNum;
  uint16_t Interval, MinDuration, TrackDuration, Sensitivity, ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

struct NET_HUDDLE_MATERIAL_REGION {
  int32_t DetectRegionNum;
  int32_t RegionType;  // one more than the number sent
  RegionPoint DetectRegion[20];
  uint8_t Reserved[1024];
};
// 4 + 4 bytes for the two numbers, 160 for 20 points of 8 bytes and 1024 reserved make 1192.
static_assert(sizeof(NET_HUDDLE_MATERIAL_REGION) == 1192);
// RegionsNum counts the entries of Regions, at most 10; each entry has its own point count.
// SizeFilter has no flag beside it and is mapped unconditionally.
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

// The names ShopAddress and DectRegionNumber are what makes MapBusiness send these two, so keep
// their spelling.
struct NET_SHOP_PRESENCE_RULE_INFO : TaskRuleRegion<PointU16> {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  char ShopAddress[256];
  uint32_t DectRegionNumber;
  uint16_t ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

// Like the shop presence rule but without ShopAddress, which MapBusiness therefore skips at
// compile time.
struct NET_FLOW_BUSINESS_RULE_INFO : TaskRuleRegion<PointU16> {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  uint32_t DectRegionNumber;
  uint16_t ReportInterval, AlarmPicNum;
  Bool SnapObjRectEnable;
  uint32_t MaxReportInterval;
};

// Has two separate regions. The count follows the points in the first and precedes them in the
// second, so take care when filling the record by position.
struct NET_FINANCE_CASH_TRANSACTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t HumanDetectRegionNum;
  RegionPoint HumanDetectRegion[20];
  uint32_t Sensitivity, MinDuration, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct NET_MOSAIC_TARGET_INFO {
  int32_t MosaicTargetType;  // 1 face, 2 plate, 3 human, 4 vehicle, 5 bicycle
  int32_t MosaicMode;        // -1: not given
  CountOrNone ObjectIDsNum;
  int32_t ObjectIDs[287];
};
// Three fields of 4 bytes and 287 IDs of 4 bytes: 12 + 1148 = 1160.
static_assert(sizeof(NET_MOSAIC_TARGET_INFO) == 1160);
struct MosaicTime {
  uint32_t UTC, UTCMS;
  uint8_t Reserved[64];
};
struct NET_MOSAIC_TIME_INFO {
  MosaicTime StartTimeStamp, EndTimeStamp;
  uint8_t Reserved[256];
};
// Two times of 72 bytes and 256 reserved bytes make 400.
static_assert(sizeof(NET_MOSAIC_TIME_INFO) == 400);
struct NET_MOSAIC_AREA_INFO {
  RectU16 MosaicArea;
  NET_MOSAIC_TIME_INFO MosaicTime[128];
  uint32_t MosaicTimeNum;
  uint8_t Reserved[256];
};
// 8 bytes of rectangle, 128 * 400 = 51200 of times, 4 of count and 256 reserved make 51468.
static_assert(sizeof(NET_MOSAIC_AREA_INFO) == 51468);
// The two big arrays alone take 128 * 1160 + 128 * 51468 = 6736384 bytes, so allocate this record
// on the heap rather than as a local variable.
struct NET_MOSAIC_RULE_INFO {
  uint8_t Reserved[4];
  uint32_t MosaicTargetInformationNum;
  NET_MOSAIC_TARGET_INFO MosaicTargetInformation[128];
  NET_MOSAIC_AREA_INFO MosaicAreaInformation[128];
  uint32_t MosaicAreaInformationNum;
  int32_t UsageTypeNum, UsageType[8];
  char RecordTag[256];
  uint32_t VideoStartUTC, VideoStartUTCMS;
};

// The large reserved block in front is not mapped, but it fixes the offsets of everything after
// it.
struct NET_OPEN_INTELLI_STAY_DETECTION_INFO {
  uint8_t Reserved1[343560];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t TriggerPositionNum;
  char TriggerPosition[16][32];
  uint32_t TriggerTargetsNumber, MinDuration;
  int32_t ReportInterval;
  uint32_t TrackDuration;
  uint8_t Reserved2[4];
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t FeatureFilterNum;
  char FeatureFilter[128][32], RuleType[128], DetectObject[128];
  uint32_t Sensitivity, LinkedSchemeDetectDuration;
  int32_t ExcludeRegionNum;
  NET_EXCLUDE_REGION_INFO ExcludeRegion[10];
  int32_t VehicheSubClassNum;
  char VehicheSubClass[128][32];
  uint32_t WaitTime;
  uint8_t Reserved3[8];
  // 64 bits wide, unlike the AreaID of the behaviour rules, so do not pass it through a 32-bit
  // variable.
  uint64_t AreaID;
};
// Only a wrapper: RuleType must name the kind of rule whose record the pointer refers to, and it
// must be set before writing.
struct NET_OPEN_INTELLI_RULE_INFO {
  uint8_t Reserved[4];
  uint32_t AlgoPackId;
  char Type[32], RuleType[32];
  NET_OPEN_INTELLI_STAY_DETECTION_INFO* pstuStayDetection;  // the caller's, for the rule type "StayDetection"
};

}  // namespace Quorin
