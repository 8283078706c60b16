#include "zqprotocolstack/records/traffic_flow.h"

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, TrafficFlowInfo& r) {
  f.all("DrivingDirection", r.DrivingDirection);
  f("Lane", r.Lane);
  f("MachineAddress", r.MachineAddress);
  f("MachineName", r.MachineName);
  f("Period", r.Period);
  f.ifPresent("UTC", r.UTC);
  f.ifPresent("UTCMS", r.UTC.Millisecond);
  f("Vehicles", r.Vehicles);
  f("AverageSpeed", r.AverageSpeed);
  f("AverageLength", r.AverageLength);
  f("TimeOccupyRatio", r.TimeOccupyRatio);
  f("SpaceOccupyRatio", r.SpaceOccupyRatio);
  f("SpaceHeadway", r.SpaceHeadway);
  f("TimeHeadway", r.TimeHeadway);
  f("Density", r.Density);
  f("OverSpeedVehicles", r.OverSpeedVehicles);
  f("UnderSpeedVehicles", r.UnderSpeedVehicles);
  f("LargeVehicles", r.LargeVehicles);
  f("MediumVehicles", r.MediumVehicles);
  f("SmallVehicles", r.SmallVehicles);
  f("MotoVehicles", r.MotoVehicles);
  f("LongVehicles", r.LongVehicles);
  f("Channel", r.Channel);
  f["VehicleTypeFlow"]("PassengerCarVehicles", r.PassengerCarVehicles);
  f["VehicleTypeFlow"]("LargeTruckVehicles", r.LargeTruckVehicles);
  f("State", r.State, -1);
}

void Map(Fields f, TrafficQueueState& r) {
  Map(f, r.Flow);
  f("BackOfQueue", r.BackOfQueue);
  f("State", r.State);
  f("Rank", r.Rank, ",Rapid,Trunk,SubTrunk,Branch");
}

}  // namespace Quorin
