#include "config/rules/conveyer.h"

namespace Quorin {

static void Map(Fields f, CoalRatioLevel& r) {
  f("CoalLevelMin", r.CoalLevelMin);
  f("CoalLevelMax", r.CoalLevelMax);
  f.inRange("AlarmOutMode", r.AlarmOutMode, 0, 2, -1);
}

static void Map(Fields f, ConveyerAlarmLevel& r) {
  f("MinThreshold", r.MinThreshold);
  f("MaxThreshold", r.MaxThreshold);
  f("MinCmpType", r.MinCmpType);
  f("MaxCmpType", r.MaxCmpType);
  f("AlarmLevel", r.AlarmLevel);
  f("AlarmRuleType", r.AlarmRuleType, ",NonLoad,RunOff,Block,Bulk");
}

void Map(Fields config, NET_CONVEYER_BELT_DETECTION_RULE_INFO& r) {
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("RuleType", r.RuleType, ",FullLoad,NonLoad,RunOff,Block,Bulk,CoalRatio,Article,SthToNth,NthToSth");
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("Sensitivity", r.Sensitivity);
  config.all("ComparetLine", r.ComparetLine);
  config("SizeFilterThreshold", r.SizeFilterThreshold);
  config("WarningThreshold", r.WarningThreshold);
  config("DowntimeThreshold", r.DowntimeThreshold);
  config("CoalRatioLevel", r.CoalRatioLevel, r.CoalRatioLevelNum);
  config("ClogThreshold", r.ClogThreshold);
  config("IsMoveAlarm", r.IsMoveAlarm);
  config("RunOffFlag", r.RunOffFlag);
  config("ArticleType", r.ArticleType, ",AnchorRod");
  config("ConveyorBeltWidth", r.ConveyorBeltWidth);
  config("AlarmLevelThreshold", r.AlarmLevelThreshold, r.AlarmLevelThresholdNum);
  config("LoadingRateReportInterval", r.LoadingRateReportInterval);
  config("LoadingThreshold", r.LoadingThreshold);
}

void Map(Fields f, ConveyerBeltDetectionRule& r) {
  Map(MapRuleCommon(f, r), static_cast<NET_CONVEYER_BELT_DETECTION_RULE_INFO&>(r));
}

extern const Rows<RuleType> ConveyerRules = {{848, TypeOf<ConveyerBeltDetectionRule>}};

}  // namespace Quorin
