#include "config/rules/places.h"

namespace Quorin {

static void Map(Fields f, PasteDetectionRule& r) { MapSettings(f, r); }

static void Map(Fields f, ElevatorAbnormalRule& r) {
  const Fields config = MapSettings(f, r);
  config.all("Direction", r.Direction);
  config("AbnormalAction", r.AbnormalAction, r.AbnormalActionNum, Names("Stop,Reverse").from(1).omitUnnamed());
}

static void Map(Fields f, ShopPresenceRule& r) { MapRegionRule(f, r)("ShopAddress", r.ShopAddress); }
static void Map(Fields f, FlowBusinessRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, CityMotorParkingRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, CityNonMotorParkingRule& r) { MapRegionRule(f, r)("AlarmNum", r.AlarmNum); }

void Map(Fields config, NET_FLOATING_OBJECT_DETECTION_RULE_INFO& r) {
  MapRegionRule(config, r);
  config("AlarmThreshold", r.AlarmThreshold);
  config("DataUpload", r.DataUpload);
  config("UpdateInterval", r.UpdateInterval);
}
static void Map(Fields f, FloatingObjectDetectionRule& r) {
  Map(MapRuleCommon(f, r), static_cast<NET_FLOATING_OBJECT_DETECTION_RULE_INFO&>(r));
}

static void Map(Fields f, GuidingLine& r) {
  int32_t both = 2;
  f.list(r.Points, both);
}

static void Map(Fields f, AirplaneDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("GuideLine", r.GuideLine);
  config("StopLine", r.StopLine, r.StopLineNum);
}

static void Map(Fields f, WaterLevelDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config.orNull("BaseLine", r.BaseLine, r.BaseLineNum);
  config("BaseLevel", r.BaseLevel);
  config("HighLevel", r.HighLevel);
  config("LowLevel", r.LowLevel);
  config("DataUpload", r.DataUpload);
  config("UploadInterval", r.UploadInterval);
}

static void Map(Fields f, HoldUmbrellaRule& r) { MapRegionRule(f, r)("DetectRegionNumber", r.DetectRegionNumber); }

static void Map(Fields f, DoorFrontDirtyRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("ShopAddress", r.ShopAddress);
  config("DetectRegionNumber", r.DetectRegionNumber);
}

static void Map(Fields f, IntelliShelfRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.natural("AreaID", r.AreaID);
  config.natural("Threshold", r.Threshold);
}

static void Map(Fields f, AnimalDetectionRule& r) {
  MapRegionRule(f, r)("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
}

static void Map(Fields f, ShopWindowPostRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.natural("MinDuration", r.MinDuration);
  config.natural("TrackDuration", r.TrackDuration);
  config("Sensitivity", r.Sensitivity);
  config("DetectRegionNumber", r.DetectRegionNumber);
  config("ShopAddress", r.ShopAddress);
}

static void Map(Fields f, BreedDetectRegion& r) {
  f.create();
  f.list(r.Points, r.PointNum);
}

static void Map(Fields f, BreedDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("CameraHeight", r.CameraHeight);
  config("HeightMultiple", r.HeightMultiple);
}

static void Map(Fields f, PigTempDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("MaxTempNum", r.MaxTempNum);
}

static void Map(Fields f, FinanceContrabandDetectRule& r) {
  MapRegionRule(f, r).orNull("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
}

static void Map(Fields f, StereoPramDetectionRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, StereoTicketEvadeDetectionRule& r) {
  MapRegionRule(f, r)("ActionType", r.ActionType, r.ActionTypeNum, ",Follow,Squat,Climb");
}

static void Map(Fields f, StreetSuncureRule& r) { MapRegionRule(f, r)("DetectRegionNumber", r.DetectRegionNumber); }

static void Map(Fields f, FishStateDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("MinAlarmSecond", r.MinAlarmSecond);
  config("RepeatAlarmSecond", r.RepeatAlarmSecond);
  config("CameraDeep", r.CameraDeep);
  config("Temperature", r.Temperature);
  config("FishType", r.FishType, r.FishTypeNum);
  config("NumEnable", r.NumEnable);
  config("ActualQuantity", r.ActualQuantity);
  config("LowFish", r.LowFish);
}

extern const Rows<RuleType> PlaceRules = {
    {4, TypeOf<PasteDetectionRule>},
    {573, TypeOf<ElevatorAbnormalRule>},
    {582, TypeOf<ShopPresenceRule>},
    {590, TypeOf<FlowBusinessRule>},
    {591, TypeOf<CityMotorParkingRule>},
    {592, TypeOf<CityNonMotorParkingRule>},
    {599, TypeOf<FloatingObjectDetectionRule>},
    {601, TypeOf<AirplaneDetectRule>},
    {605, TypeOf<WaterLevelDetectionRule>},
    {606, TypeOf<HoldUmbrellaRule>},
    {607, TypeOf<GarbageExposureRule>},
    {608, TypeOf<DustbinOverflowRule>},
    {609, TypeOf<DoorFrontDirtyRule>},
    {631, TypeOf<IntelliShelfRule>},
    {646, TypeOf<AnimalDetectionRule>},
    {647, TypeOf<ShopWindowPostRule>},
    {648, TypeOf<ShopSignAbnormalRule>},
    {649, TypeOf<BreedDetectionRule>},
    {651, TypeOf<PigTempDetectionRule>},
    {769, TypeOf<FinanceContrabandDetectRule>},
    {770, TypeOf<FinanceCashTransactionRule>},
    {787, TypeOf<StereoPramDetectionRule>},
    {789, TypeOf<StereoBigBaggageDetectionRule>},
    {791, TypeOf<StereoTicketEvadeDetectionRule>},
    {839, TypeOf<StreetSuncureRule>},
    {840, TypeOf<OutdoorADRule>},
    {841, TypeOf<HuddleMaterialRule>},
    {1093, TypeOf<FishStateDetectionRule>},
};

}  // namespace Quorin
