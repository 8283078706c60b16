#include "config/rules/city.h"

namespace Quorin {

static Fields MapRegion(Fields f, auto& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  return config;
}

template <class Rule> static Fields MapLasting(Fields f, Rule& r) {
  const Fields config = MapRegion(f, r);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  config("Sensitivity", r.Sensitivity);
  return config;
}

void Map(Fields f, CityMotorParkingRule& r) { MapLasting(f, r); }

void Map(Fields f, CityNonMotorParkingRule& r) { MapLasting(f, r)("AlarmNum", r.AlarmNum); }

void Map(Fields f, FlowBusinessRule& r) { MapLasting(f, r); }

void Map(Fields f, ShopPresenceRule& r) { MapLasting(f, r)("ShopAddress", r.ShopAddress); }

void Map(Fields f, HelmetDetectionRule& r) { MapRegion(f, r)("DectRegionNumber", r.DectRegionNumber); }

void Map(Fields f, HoldUmbrellaRule& r) { MapLasting(f, r)("DetectRegionNumber", r.DetectRegionNumber); }

void Map(Fields f, DoorFrontDirtyRule& r) {
  const Fields config = MapLasting(f, r);
  config("ShopAddress", r.ShopAddress);
  config("DetectRegionNumber", r.DetectRegionNumber);
}

void Map(Fields f, StayAloneDetectionRule& r) {
  const Fields config = MapRegion(f, r);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, IntelliShelfRule& r) {
  const Fields config = MapRegion(f, r);
  config.natural("AreaID", r.AreaID);
  config.natural("Threshold", r.Threshold);
}

void Map(Fields f, ShopWindowPostRule& r) {
  const Fields config = MapRegion(f, r);
  config.natural("MinDuration", r.MinDuration);
  config.natural("TrackDuration", r.TrackDuration);
  config("Sensitivity", r.Sensitivity);
  config("DetectRegionNumber", r.DetectRegionNumber);
  config("ShopAddress", r.ShopAddress);
}

extern const Rows<RuleType> CityRules = {
    {582, TypeOf<ShopPresenceRule>},        {590, TypeOf<FlowBusinessRule>},   {591, TypeOf<CityMotorParkingRule>},
    {592, TypeOf<CityNonMotorParkingRule>}, {606, TypeOf<HoldUmbrellaRule>},   {607, TypeOf<GarbageExposureRule>},
    {608, TypeOf<DustbinOverflowRule>},     {609, TypeOf<DoorFrontDirtyRule>}, {614, TypeOf<HelmetDetectionRule>},
    {624, TypeOf<StayAloneDetectionRule>},  {631, TypeOf<IntelliShelfRule>},   {647, TypeOf<ShopWindowPostRule>},
    {648, TypeOf<ShopSignAbnormalRule>},
};

}  // namespace Quorin
