#include "config/rules/work_sites.h"

namespace Quorin {

void Map(Fields f, SafetyBelt& r) {
  f("Exist", r.Exist);
  f["Description"]("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging");
}

void Map(Fields f, ElectricBeltDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectCond", r.DetectCond, r.DetectCondNum);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, GasStationGroup& r) {
  f("Enable", r.Enable);
  f("GroupID", r.GroupID);
  f("Color", r.Color);
  f("ShowTitle", r.ShowTitle);
  f("ShowPlate", r.ShowPlate);
  f("EventHandler", r.EventHandler);
}

void Map(Fields f, GasPumpNozzle& r) {
  f("SurfaceNumber", r.SurfaceNumber);
  f("NodeNumber", r.NodeNumber);
  f("OilType", r.OilType);
}

void Map(Fields f, GasPumpRegion& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("MinDuration", r.MinDuration);
  f("RegionName", r.RegionName);
  f("GasPumpNozzleInfo", r.GasPumpNozzleInfo, r.GasPumpNozzleInfoNum);
}

void Map(Fields f, EmptyPlaceDetect& r) {
  f("Enable", r.Enable);
  f("MinDuration", r.MinDuration);
}

void Map(Fields f, GasStationVehicleDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  config("Regions", r.Regions, r.RegionsNum);
  config("EmptyPlaceDetect", r.EmptyPlaceDetect);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

extern const Rows<RuleType> WorkSiteRules = {
    {643, TypeOf<GasStationVehicleDetectionRule>},
    {659, TypeOf<ElectricBeltDetectionRule>},
};

}  // namespace Quorin
