// The traffic flow that a device measures on a lane, and the queue there.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct TrafficFlowInfo {
  char MachineAddress[256], MachineName[256], DrivingDirection[3][32];
  int32_t Lane;
  DateTimeEx UTC;
  int32_t Period, Vehicles;
  float AverageSpeed, AverageLength, TimeOccupyRatio, SpaceOccupyRatio, SpaceHeadway, TimeHeadway, Density;
  int32_t OverSpeedVehicles, UnderSpeedVehicles, LargeVehicles, MediumVehicles, SmallVehicles, MotoVehicles,
      LongVehicles;
  char Channel[64];
  int32_t PassengerCarVehicles, LargeTruckVehicles;
  int32_t State;  // -1 if missing
  uint8_t Reserved[1012];
};
static_assert(sizeof(TrafficFlowInfo) == 1800);

struct TrafficQueueState {
  TrafficFlowInfo Flow;
  double BackOfQueue;
  int32_t Rank;  // 1 rapid, 2 trunk, 3 secondary trunk, 4 branch
  int32_t State;
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficQueueState) == 2840);

// These functions are for reading only.
void Map(Fields f, TrafficFlowInfo& r);
void Map(Fields f, TrafficQueueState& r);

}  // namespace Quorin
