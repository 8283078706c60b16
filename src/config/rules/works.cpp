#include "config/rules/works.h"

namespace Quorin {

static void Map(Fields f, FireDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config("RepeatAlarmEnable", r.RepeatAlarmEnable);
  config("OverlapThreshold", r.OverlapThreshold);
}

static void Map(Fields f, HelmetDetectionRule& r) { MapRegionRule(f, r)("DectRegionNumber", r.DectRegionNumber); }

static void Map(Fields f, WorkClothesItem& r) {
  f("Enable", r.Enable);
  f("Weared", r.Weared);
  f("DetectColor", r.DetectColor);
  f("Color", r.Color, HumanColorNames);
}

void Map(Fields f, WorkClothesDescription& r) {
  f("Helmet", r.Helmet);
  f("WorkClothes", r.WorkClothes);
  f("WorkVest", r.WorkVest);
  f("WorkPants", r.WorkPants);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, WorkClothesDetectionRule& r) {
  MapRegionRule(f, r)("WorkClothesDescription", r.WorkClothesDescription, r.WorkClothesDescriptionNum);
}

void Map(Fields f, WorkStatDescription& r) {
  f("WorkClothesDescription", r.WorkClothesDescription);
  f("TriggerNum", r.TriggerNum);
  if (f.reading() || r.ConditionExpr) f.inRange("ConditionExpr", r.ConditionExpr, 1, 3, 0);
  f("StatInterval", r.StatInterval);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, WorkStatDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("DectRegionNumber", r.DectRegionNumber);
  config("RuleType", r.RuleType, r.RuleTypeNum,
         ",NoWorker,SingleWorker,NoWorkLeader,HandDisinfection,FootDip,ShoesChange");
  config("WorkStatDescription", r.WorkStatDescription, r.WorkStatDescriptionNum);
}

static void Map(Fields f, GasStationGroup& r) {
  f("Enable", r.Enable);
  f("GroupID", r.GroupID);
  f("Color", r.Color);
  f("ShowTitle", r.ShowTitle);
  f("ShowPlate", r.ShowPlate);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, GasPumpNozzle& r) {
  f("SurfaceNumber", r.SurfaceNumber);
  f("NodeNumber", r.NodeNumber);
  f("OilType", r.OilType);
}

static void Map(Fields f, GasPumpRegion& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("MinDuration", r.MinDuration);
  f("RegionName", r.RegionName);
  f("GasPumpNozzleInfo", r.GasPumpNozzleInfo, r.GasPumpNozzleInfoNum);
}

static void Map(Fields f, EmptyPlaceDetect& r) {
  f("Enable", r.Enable);
  f("MinDuration", r.MinDuration);
}

static void Map(Fields f, GasStationVehicleDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  config("Regions", r.Regions, r.RegionsNum);
  config("EmptyPlaceDetect", r.EmptyPlaceDetect);
}

static void Map(Fields f, SafetyBelt& r) {
  f("Exist", r.Exist);
  f["Description"]("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging");
}

static void Map(Fields f, ElectricBeltDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("DetectCond", r.DetectCond, r.DetectCondNum);
}

static void Map(Fields f, SmartKitchenClothesDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("MaskEnable", r.MaskEnable);
  config("ChefHatEnable", r.ChefHatEnable);
  config("ChefClothesEnable", r.ChefClothesEnable);
  config("ChefClothesColors", r.ChefClothesColors, r.ChefClothesColorsNum, ",Black,White,Red");
  config("ReportInterval", r.ReportInterval);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  MapOtherSigned(config, "Sensitivity", r.Sensitivity);
  MapOtherSigned(config, "MinDuration", r.MinDuration);
}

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
  MapSettings(config, r);
  config("RuleType", r.RuleType, ConveyorRuleNames);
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

static void Map(Fields f, ConveyerBeltDetectionRule& r) {
  Map(MapRuleCommon(f, r), static_cast<NET_CONVEYER_BELT_DETECTION_RULE_INFO&>(r));
}

extern const Rows<RuleType> WorkRules = {
    {"FireDetection", TypeOf<FireDetectionRule>},
    {"SmokeDetection", TypeOf<FireDetectionRule>},
    {"ElectroSparkDetection", TypeOf<PreservationRule>},
    {"HelmetDetection", TypeOf<HelmetDetectionRule>},
    {"WorkClothesDetection", TypeOf<WorkClothesDetectionRule>},
    {"WorkStatDetection", TypeOf<WorkStatDetectionRule>},
    {"GasStationVehicleDetection", TypeOf<GasStationVehicleDetectionRule>},
    {"ElectricBeltDetection", TypeOf<ElectricBeltDetectionRule>},
    {"SmartKitchenClothesDetection", TypeOf<SmartKitchenClothesDetectionRule>},
    {"ConveyerBeltDetection", TypeOf<ConveyerBeltDetectionRule>},
};

}  // namespace Quorin
