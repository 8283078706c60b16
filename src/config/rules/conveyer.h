// The rule about conveyer belts.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct CoalRatioLevel {
  float CoalLevelMin, CoalLevelMax;
  int32_t AlarmOutMode;  // 0 to 2, or -1
};
struct ConveyerAlarmLevel {
  int32_t MinThreshold, MaxThreshold, MinCmpType, MaxCmpType, AlarmLevel;
  int32_t AlarmRuleType;  // 1 no load, 2 running off, 3 blocked, 4 bulky
  uint8_t Reserved[64];
};
struct NET_CONVEYER_BELT_DETECTION_RULE_INFO {  // which analysis tasks have, too
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t RuleType;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  RegionPoint ComparetLine[2];
  uint32_t SizeFilterThreshold, WarningThreshold, DowntimeThreshold;
  struct CoalRatioLevel CoalRatioLevel[3];
  int32_t CoalRatioLevelNum;
  uint32_t ClogThreshold, IsMoveAlarm, RunOffFlag;
  int32_t ArticleType;  // 1 an anchor rod
  uint32_t ConveyorBeltWidth;
  ConveyerAlarmLevel AlarmLevelThreshold[20];
  int32_t AlarmLevelThresholdNum;
  uint32_t LoadingRateReportInterval, LoadingThreshold;
};
void Map(Fields config, NET_CONVEYER_BELT_DETECTION_RULE_INFO& r);

struct ConveyerBeltDetectionRule : RuleCommonPartC, NET_CONVEYER_BELT_DETECTION_RULE_INFO {
  uint8_t Reserved[2264];
};
static_assert(sizeof(ConveyerBeltDetectionRule) == 345604);

}  // namespace Quorin
