// Analysis rules for workplaces, such as the rules for protective clothes, safety belts, fire, smoke, kitchens and
// conveyor belts.
#pragma once
#include "config/rules/region_rule.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

struct FireDetectionRule : PreservationRule {  // also for "SmokeDetection"
  int32_t Sensitivity;
  uint32_t RepeatAlarmTime;
  Bool RepeatAlarmEnable;
  uint32_t OverlapThreshold;
};
static_assert(sizeof(FireDetectionRule) == 341484);

struct HelmetDetectionRule : RegionRule<PresetFirst<Bool>> {
  int32_t DectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(HelmetDetectionRule) == 345564);

struct WorkClothesItem {
  Bool Enable, Weared, DetectColor;
  int32_t Color;  // code of HumanColorNames
  uint8_t Reserved[64];
};
static_assert(sizeof(WorkClothesItem) == 80);

struct WorkClothesDescription {
  WorkClothesItem Helmet, WorkClothes, WorkVest, WorkPants;
  uint32_t AlarmTime, AlarmRepeatTime, Sensitivity;
  uint8_t Reserved[420];
};
static_assert(sizeof(WorkClothesDescription) == 752);
void Map(Fields f, WorkClothesDescription& r);

struct WorkClothesDetectionRule : RegionRule<PresetLast<Bool>> {
  int32_t WorkClothesDescriptionNum;
  struct WorkClothesDescription WorkClothesDescription[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(WorkClothesDetectionRule) == 390624);

struct WorkStatDescription {
  struct WorkClothesDescription WorkClothesDescription;
  uint32_t TriggerNum;
  int32_t ConditionExpr;  // 1 to 3; 0 any other or missing, and 0 is not written
  uint32_t StatInterval, AlarmTime, AlarmRepeatTime, Sensitivity;
};
static_assert(sizeof(WorkStatDescription) == 776);
void Map(Fields f, WorkStatDescription& r);

struct WorkStatDetectionRule : PresetLast<Bool8> {
  uint32_t DectRegionNumber;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t RuleTypeNum;
  // 1 no worker, 2 a single worker, 3 no leader, 4 hand disinfection, 5 foot bath, 6 change of shoes
  int32_t RuleType[32];
  struct WorkStatDescription WorkStatDescription[64];
  int32_t WorkStatDescriptionNum;
  uint8_t Reserved[4092];
};
static_assert(sizeof(WorkStatDetectionRule) == 395360);

struct GasStationGroup {
  Bool Enable;
  uint8_t Reserved1[4];
  char GroupID[64], Color[32];
  Bool ShowTitle, ShowPlate;
  AlarmLinkage EventHandler;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GasStationGroup) == 338288);

struct GasPumpNozzle {
  int32_t SurfaceNumber, NodeNumber;
  char OilType[8];
  uint8_t Reserved[512];
};
static_assert(sizeof(GasPumpNozzle) == 528);

struct GasPumpRegion {
  int32_t DetectRegionNum;
  uint8_t Reserved1[4];
  RegionPoint DetectRegion[4];
  uint32_t MinDuration;
  uint8_t Reserved2[4];
  char RegionName[256];
  int32_t GasPumpNozzleInfoNum;
  uint8_t Reserved3[4];
  GasPumpNozzle GasPumpNozzleInfo[8];
  uint8_t Reserved4[1024];
};
static_assert(sizeof(GasPumpRegion) == 5560);

struct EmptyPlaceDetect {
  Bool Enable;
  uint32_t MinDuration;
  uint8_t Reserved[512];
};

struct GasStationVehicleDetectionRule : PresetLast<Bool> {
  int32_t LinkGroupNum;
  GasStationGroup LinkGroup[20];
  int32_t RegionsNum;
  uint8_t Reserved1[4];
  GasPumpRegion Regions[4];
  struct EmptyPlaceDetect EmptyPlaceDetect;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved2[512];
};
static_assert(sizeof(GasStationVehicleDetectionRule) == 7130832);

struct SafetyBelt {
  Bool Exist;
  int32_t WearType;  // 1 normal, 2 main part missing, 3 backup part missing, 4 hangs too low
};

struct ElectricBeltDetectionRule : PresetLast<Bool8> {
  SafetyBelt DetectCond[32];
  CountOrNone DetectCondNum;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(ElectricBeltDetectionRule) == 342208);

struct SmartKitchenClothesDetectionRule : PresetLast<Bool> {
  Bool MaskEnable, ChefHatEnable, ChefClothesEnable;
  int32_t ChefClothesColors[8];  // 1 black, 2 white, 3 red
  int32_t ChefClothesColorsNum;
  uint32_t ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  int32_t Sensitivity, MinDuration;
  uint8_t Reserved[3448];
};
static_assert(sizeof(SmartKitchenClothesDetectionRule) == 345456);

struct CoalRatioLevel {
  float CoalLevelMin, CoalLevelMax;
  int32_t AlarmOutMode;  // 0 to 2; -1 any other or missing
};
struct ConveyerAlarmLevel {
  int32_t MinThreshold, MaxThreshold, MinCmpType, MaxCmpType, AlarmLevel;
  int32_t AlarmRuleType;  // 1 no load, 2 running off, 3 blocked, 4 bulky
  uint8_t Reserved[64];
};

inline constexpr Names ConveyorRuleNames = ",FullLoad,NonLoad,RunOff,Block,Bulk,CoalRatio,Article,SthToNth,NthToSth";

struct NET_CONVEYER_BELT_DETECTION_RULE_INFO {  // also used by analysis tasks
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t RuleType;  // code of ConveyorRuleNames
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

struct ConveyerBeltDetectionRule : PresetLast<Bool>, NET_CONVEYER_BELT_DETECTION_RULE_INFO {
  uint8_t Reserved[2264];
};
static_assert(sizeof(ConveyerBeltDetectionRule) == 345604);

}  // namespace Quorin
