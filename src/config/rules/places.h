// Analysis rules for certain places, such as streets, shops, banks, elevators, stations, airports, waters and farms.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct PasteDetectionRule : PreservationRule {
  int32_t Sensitivity;
};
static_assert(sizeof(PasteDetectionRule) == 341472);

struct ElevatorAbnormalRule {
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t MinDuration, ReportInterval, Sensitivity;
  RegionPoint Direction[2];
  CountOrNone AbnormalActionNum;
  int32_t AbnormalAction[2];  // 1 stops, 2 goes backwards
  uint8_t Reserved[500];
};
static_assert(sizeof(ElevatorAbnormalRule) == 342008);

struct ShopPresenceRule : RegionRule<PresetFirst<Bool>> {
  int32_t Sensitivity, MinDuration, TrackDuration;
  char ShopAddress[256];
};
static_assert(sizeof(ShopPresenceRule) == 341732);

struct FlowBusinessRule : RegionRule<PresetFirst<Bool>> {
  int32_t Sensitivity, MinDuration, TrackDuration;
};
static_assert(sizeof(FlowBusinessRule) == 341476);

struct CityMotorParkingRule : RegionRule<PresetFirst<Bool>> {
  int32_t MinDuration, TrackDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(CityMotorParkingRule) == 341476);

struct CityNonMotorParkingRule : RegionRule<PresetFirst<Bool>> {
  int32_t AlarmNum, MinDuration, TrackDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(CityNonMotorParkingRule) == 341480);

struct NET_FLOATING_OBJECT_DETECTION_RULE_INFO {  // also used by analysis tasks
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  float AlarmThreshold;
  uint32_t AlarmInterval;
  Bool DataUpload;
  uint32_t UpdateInterval;
};
void Map(Fields config, NET_FLOATING_OBJECT_DETECTION_RULE_INFO& r);

struct FloatingObjectDetectionRule : PresetFirst<Bool>, NET_FLOATING_OBJECT_DETECTION_RULE_INFO {
  uint8_t Reserved[4096];
};
static_assert(sizeof(FloatingObjectDetectionRule) == 345576);

struct GuidingLine {
  RegionPoint Points[2];
};

struct AirplaneDetectRule : PresetFirst<Bool> {
  GuidingLine GuideLine, StopLine[10];
  int32_t StopLineNum;
  uint8_t Reserved[4096];
};
static_assert(sizeof(AirplaneDetectRule) == 345576);

struct WaterLevelDetectionRule : PresetFirst<Bool> {
  int32_t BaseLineNum;
  RegionPoint BaseLine[16];
  float BaseLevel, HighLevel, LowLevel;
  uint32_t AlarmInterval;
  ExactBool DataUpload;
  uint32_t UploadInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(WaterLevelDetectionRule) == 345552);

struct HoldUmbrellaRule : RegionRule<PresetFirst<Bool>> {
  int32_t Sensitivity, MinDuration, TrackDuration;
  uint32_t DetectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(HoldUmbrellaRule) == 345576);
using GarbageExposureRule = HoldUmbrellaRule;
using DustbinOverflowRule = HoldUmbrellaRule;

struct DoorFrontDirtyRule : RegionRule<PresetFirst<Bool>> {
  int32_t Sensitivity, MinDuration, TrackDuration;
  char ShopAddress[256];
  uint32_t DetectRegionNumber;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DoorFrontDirtyRule) == 345832);

struct IntelliShelfRule : RegionRule<PresetFirst<Bool>> {
  uint16_t Threshold, AreaID;
  uint8_t Reserved[4096];
};
static_assert(sizeof(IntelliShelfRule) == 345564);

struct AnimalDetectionRule : RegionRule<PresetFirst<Bool>> {
  uint32_t ReportInterval;
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  uint8_t Reserved[1020];
};
static_assert(sizeof(AnimalDetectionRule) == 342492);

struct ShopWindowPostRule : RegionRule<PresetFirst<Bool>> {
  uint16_t MinDuration, TrackDuration;
  int32_t Sensitivity;
  uint32_t DetectRegionNumber;
  char ShopAddress[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ShopWindowPostRule) == 342756);
using ShopSignAbnormalRule = ShopWindowPostRule;

struct BreedDetectRegion {
  int32_t PointNum;
  RegionPoint Points[20];
  uint8_t Reserved[252];
};
static_assert(sizeof(BreedDetectRegion) == 416);

struct BreedDetectionRule : PresetFirst<Bool> {
  uint32_t Sensitivity, MinDuration;
  float CameraHeight, HeightMultiple;
  int32_t DetectRegionNum;
  BreedDetectRegion DetectRegion[8];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(BreedDetectionRule) == 349232);

struct PigTempDetectionRule : PresetFirst<Bool> {
  uint32_t Sensitivity, MaxTempNum;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t Reserved1;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(PigTempDetectionRule) == 346056);

struct FinanceContrabandDetectRule : PresetLast<Bool> {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];  // the counter of the bank
  int32_t HumanDetectRegionNum;
  RegionPoint HumanDetectRegion[20];
  uint8_t Reserved[4096];
};
using FinanceCashTransactionRule = FinanceContrabandDetectRule;
static_assert(sizeof(FinanceContrabandDetectRule) == 345732);

struct StationGatePart : RegionRule<PresetLast<Bool8>> {
  int32_t MaxHeight, MinHeight;
  uint32_t MinDuration, ReportInterval, Sensitivity;
};

struct StereoPramDetectionRule : StationGatePart {
  uint8_t Reserved[4092];
};
using StereoBigBaggageDetectionRule = StereoPramDetectionRule;
static_assert(sizeof(StereoPramDetectionRule) == 345576);

struct StereoTicketEvadeDetectionRule : StationGatePart {
  int32_t ActionTypeNum;
  int32_t ActionType[8];  // 1 following, 2 squatting, 3 climbing
  uint8_t Reserved[4096];
};
static_assert(sizeof(StereoTicketEvadeDetectionRule) == 345616);

struct StreetSuncureRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, TrackDuration, DetectRegionNumber, Sensitivity, ReportInterval;
  uint8_t Reserved[4092];
};
using OutdoorADRule = StreetSuncureRule;
using HuddleMaterialRule = StreetSuncureRule;
static_assert(sizeof(StreetSuncureRule) == 345576);

struct FishStateDetectionRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinAlarmSecond, RepeatAlarmSecond, Sensitivity, CameraDeep, Temperature;
  int32_t FishTypeNum;
  int32_t FishType[8];
  uint32_t NumEnable, ActualQuantity;
  int32_t LowFish;
  uint8_t Reserved[512];
};
static_assert(sizeof(FishStateDetectionRule) == 342044);

}  // namespace Quorin
