/*
 * Maps two rules with nested groups and a flat one for thrown objects. The parking rule goes three
 * levels down: it maps its groups, a group maps its spaces, and a space maps its region points.
 * Vehicle comparison has one such level, where each link group carries an EventHandler of its own.
 */
#include "config/rules/groups.h"

namespace Quorin {

static void Map(Fields f, ParkingLotSpace& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Region", r.Region, r.RegionNum);
}

static void Map(Fields f, ParkingLotGroup& r) {
  // The empty name in front takes number 0, which makes Horizontal 1 and Vertical 2, as the struct
  // expects.
  f("Direction", r.Direction, ",Horizontal,Vertical");
  f("ParkingArray", r.ParkingArray, r.ParkingArrayNum);
}

void Map(Fields f, ParkingLotStatusDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("ReportInterval", r.ReportInterval);
  config("ConfirmTime", r.ConfirmTime);
  config("SubscribePicture", r.SubscribePicture);
  config("ParkingGroup", r.ParkingGroup, r.ParkingGroupNum);
}

static void Map(Fields f, VehicleCompareLinkGroup& r) {
  f("Enable", r.Enable);
  f("GroupID", r.GroupID);
  f("Similarity", r.Similarity);
  f("Color", r.Color);
  f("ShowTitle", r.ShowTitle);
  f("ShowPlate", r.ShowPlate);
  f("EventHandler", r.EventHandler);
}

void Map(Fields f, VehicleCompareRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("LinkGroup", r.LinkGroup, r.LinkGroupNum);
}

void Map(Fields f, HighTossDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("Sensitivity", r.Sensitivity);
  config("TrackEnable", r.TrackEnable);
  config("TrackPointNum", r.TrackPointNum);
  config("TrackLineLevel", r.TrackLineLevel);
  // Counted like the parking direction, from an empty name at 0, so Red is 1 and White is 6.
  config("Color", r.Color, ",Red,Yellow,Blue,Green,Black,White");
}

extern const Rows<RuleType> GroupRules = {
    {653, TypeOf<HighTossDetectionRule>},
    {663, TypeOf<ParkingLotStatusDetectionRule>},
    {664, TypeOf<VehicleCompareRule>},
};

}  // namespace Quorin
