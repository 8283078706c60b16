#include "zqprotocolstack/traffic/vehicle_distribution.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_VEHICLES_INFO& r) {
  f("Channel", r.Channel);
  f("Region", r.Region, r.RegionNum);
}
void Map(Fields f, NET_OUT_GET_VEHICLES_INFO& r) { f["VehiclesInfo"]("VehicleQuantity", r.VehicleQuantity); }

void Map(Fields f, NET_IN_ATTACH_VEHICLES_DISTRIBUTION& r) { f("Channel", r.Channel); }

static void Map(Fields f, NET_VEHICLES_DISTRIBUTION_RULE_INFO& r) {
  f("PtzPresetId", r.PtzPresetId);
  f("RuleId", r.RuleId);
  f("RuleType", r.RuleType);
  f("VehiclesNum", r.VehiclesNum);
  f("QueueLen", r.QueueLen);
  f("Region", r.Region, r.RegionNum);
  f("VehiclesLimit", r.VehiclesLimit);
  f("RuleName", r.RuleName);
}
void Map(Fields f, NET_VEHICLES_DISTRIBUTION_DATA& r) {
  f("SID", r.SID);
  f("Channel", r.Channel);
  f("VehiclesData", r.VehiclesData, r.VehiclesDataNum);
}

void Map(Fields f, VehiclesDistributionEnd& r) {
  f("SID", r.SID);
  f("Channel", r.Channel);
}

}  // namespace Quorin
