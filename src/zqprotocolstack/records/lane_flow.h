// Functions that read what devices measure on a traffic lane. They are templates: each fits any record that has the
// members that the function fills.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <class T> void MapFlowCounts(Fields f, T& r) {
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
}

template <class T> void MapLaneFlow(Fields f, T& r) {
  f("Lane", r.Lane);
  f("State", r.State);
  f("Flow", r.Flow);
  f("Period", r.Period);
  f("PeriodByMili", r.PeriodByMili);
  f.inRange("CustomFlowAttribute", r.CustomFlowAttribute, 0, 2, 0);
  f("JamState", r.JamState, ",Clear,Jammed,Slowed");
  f("RoadFreeLength", r.RoadFreeLength);
  f.plusOne("OverflowState", r.OverflowState);

  const Fields detail = f["DetailInfo"], types = detail["VehicleTypeFlow"];
  MapFlowCounts(detail, r);
  detail("Volume", r.Volume);
  detail("FlowRate", r.FlowRate);
  detail("TravelTime", r.TravelTime);
  detail("Delay", r.Delay);
  detail("Direction", r.Direction, r.DirectionNum, AnyCase(",TurnLeft,TurnRight,Straight,U-Turn"));
  detail("QueueVehicleNum", r.QueueVehicleNum);
  types("PassengerCarVehicles", r.PassengerCarVehicles);
  types("LargeTruckVehicles", r.LargeTruckVehicles);
  types("MidTruckVehicles", r.MidTruckVehicles);
  types("SaloonCarVehicles", r.SaloonCarVehicles);
  types("MicrobusVehicles", r.MicrobusVehicles);
  types("MicroTruckVehicles", r.MicroTruckVehicles);
  types("TricycleVehicles", r.TricycleVehicles);
  types("MotorcycleVehicles", r.MotorcycleVehicles);
  types("PasserbyVehicles", r.PasserbyVehicles);
  types("BusVehicles", r.BusVehicles);
  types("MPVVehicles", r.MPVVehicles);
  types("MidPassengerCarVehicles", r.MidPassengerCarVehicles);
  types("MiniCarriageVehicles", r.MiniCarriageVehicles);
  types("OilTankTruckVehicles", r.OilTankTruckVehicles);
  types("PickupVehicles", r.PickupVehicles);
  types("SUVVehicles", r.SUVVehicles);
  types("SuvMpvVehicles", r.SuvMpvVehicles);
  types("TankCarVehicles", r.TankCarVehicles);
  types("UnknownVehicles", r.UnknownVehicles);
}

// Reads the state and the totals of a lane. `detail` is "DetailInfo" in the JSON.
template <class T> void MapLaneState(Fields detail, T& r) {
  detail("Rank", r.Rank, ",Rapid,Trunk,SubTrunk,Branch");
  detail("State", r.DetailState);
  detail("Occupyheadcoil", r.Occupyheadcoil);
  detail("OccupyTailcoil", r.OccupyTailcoil);
  detail("Statistics", r.Statistics);
  detail("TotalStopNum", r.TotalStopNum);
  detail("TotalDelayTime", r.TotalDelayTime);
  detail("TotalNum", r.TotalNum);
}

}  // namespace Quorin
