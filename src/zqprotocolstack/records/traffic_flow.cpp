#include "zqprotocolstack/records/traffic_flow.h"

#include "Mapping/fields.h"
#include "zqprotocolstack/records/lane_flow.h"

namespace Quorin {

void Map(Fields f, TrafficFlowInfo& r) {
  f.all("DrivingDirection", r.DrivingDirection);
  f("Lane", r.Lane);
  f("MachineAddress", r.MachineAddress);
  f("MachineName", r.MachineName);
  f("Period", r.Period);
  f("UTC", r.UTC);
  f.ifPresent("UTCMS", r.UTC.Millisecond);
  MapFlowCounts(f, r);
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
