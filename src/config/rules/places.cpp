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
    {"PasteDetection", TypeOf<PasteDetectionRule>},
    {"ElevatorAbnormal", TypeOf<ElevatorAbnormalRule>},
    {"ShopPresence", TypeOf<ShopPresenceRule>},
    {"FlowBusiness", TypeOf<FlowBusinessRule>},
    {"CityMotorParking", TypeOf<CityMotorParkingRule>},
    {"CityNonMotorParking", TypeOf<CityNonMotorParkingRule>},
    {"FloatingObjectDetection", TypeOf<FloatingObjectDetectionRule>},
    {"AirplaneDetect", TypeOf<AirplaneDetectRule>},
    {"WaterLevelDetection", TypeOf<WaterLevelDetectionRule>},
    {"HoldUmbrella", TypeOf<HoldUmbrellaRule>},
    {"GarbageExposure", TypeOf<GarbageExposureRule>},
    {"DustbinOverflow", TypeOf<DustbinOverflowRule>},
    {"DoorFrontDirty", TypeOf<DoorFrontDirtyRule>},
    {"IntelliShelf", TypeOf<IntelliShelfRule>},
    {"AnimalDetection", TypeOf<AnimalDetectionRule>},
    {"ShopWindowPost", TypeOf<ShopWindowPostRule>},
    {"ShopSignAbnormal", TypeOf<ShopSignAbnormalRule>},
    {"BreedDetection", TypeOf<BreedDetectionRule>},
    {"PigTempDetection", TypeOf<PigTempDetectionRule>},
    {"FinanceContrabandDetect", TypeOf<FinanceContrabandDetectRule>},
    {"FinanceCashTransaction", TypeOf<FinanceCashTransactionRule>},
    {"StereoPramDetection", TypeOf<StereoPramDetectionRule>},
    {"StereoBigBaggageDetection", TypeOf<StereoBigBaggageDetectionRule>},
    {"StereoTicketEvadeDetection", TypeOf<StereoTicketEvadeDetectionRule>},
    {"StreetSuncure", TypeOf<StreetSuncureRule>},
    {"OutdoorAD", TypeOf<OutdoorADRule>},
    {"HuddleMaterial", TypeOf<HuddleMaterialRule>},
    {"FishStateDetection", TypeOf<FishStateDetectionRule>},
};

}  // namespace Quorin
