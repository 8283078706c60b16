#include "zqprotocolstack/stream/traffic_flow.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, FlowLane& r) {
  f("Flow", r.Flow);
  f("AveSpeed", r.AveSpeed);
  f("Occupancy", r.Occupancy);
}
void Map(Fields f, TrafficFlowStatEx& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  const Fields flow = f["FlowStatEx"];
  flow("AreaNo", r.AreaNo);
  flow("JunNo", r.JunNo);
  flow("DirNo", r.DirNo);
  flow("SecNo", r.SecNo);
  flow("LaneInfo", r.LaneInfo, r.LaneInfoNum);
}

void Map(Fields f, TrafficFlowJunction& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  const Fields flow = f["FlowJunction"];
  flow("AreaNo", r.AreaNo);
  flow("JunNo", r.JunNo);
  flow("DirNo", r.DirNo);
  flow("LaneDirType", r.LaneDirType);
  flow("SecNo", r.SecNo);
  flow("LaneNo", r.LaneNo);
  flow("VehType", r.VehType);
  flow("VehSpeed", r.VehSpeed);
  flow("OccTime", r.OccTime);
}

static void Map(Fields f, FlowQueue& r) {
  f("Lane", r.Lane);
  f("QueueLen", r.QueueLen);
  f("QueueStartPos", r.QueueStartPos);
  f("QueueVehNum", r.QueueVehNum);
  f("QueueVehSpeed", r.QueueVehSpeed);
  f("OccTime", r.OccTime);
  if (f.has("OverflowState")) MapOneMore(f["OverflowState"], r.OverflowState, 1);
}
void Map(Fields f, TrafficFlowQueueInfo& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  const Fields flow = f["FlowQueueInfo"];
  flow("DecStatus", r.DecStatus);
  flow("AreaNo", r.AreaNo);
  flow("JunNo", r.JunNo);
  flow("DirNo", r.DirNo);
  flow("LaneDirType", r.LaneDirType);
  flow("QueueInfo", r.QueueInfo, r.QueueInfoNum);
}

void Map(Fields f, TrafficFlowVehicleStop& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  const Fields flow = f["FlowVehicleStop"];
  flow("AreaNo", r.AreaNo);
  flow("JunNo", r.JunNo);
  flow("DirNo", r.DirNo);
  flow("LaneDirType", r.LaneDirType);
  flow("LaneNo", r.LaneNo);
  flow("StopPos", r.StopPos);
  flow("StopTimes", r.StopTimes);
  flow("StopOccTime", r.StopOccTime);
}

static void Map(Fields f, FlowState::Area& r) {
  f("ID", r.ID);
  f("SpaceOccupyRatio", r.SpaceOccupyRatio);
}
static void MapVehicles(Fields detail, FlowState& r) {
  detail("Vehicles", r.Vehicles);
  detail("OverSpeedVehicles", r.OverSpeedVehicles);
  detail("UnderSpeedVehicles", r.UnderSpeedVehicles);
  detail("LargeVehicles", r.LargeVehicles);
  detail("MediumVehicles", r.MediumVehicles);
  detail("SmallVehicles", r.SmallVehicles);
  detail("MotoVehicles", r.MotoVehicles);
  detail("LongVehicles", r.LongVehicles);
  detail("LeftVehicles", r.LeftVehicles);
  detail("RightVehicles", r.RightVehicles);
  detail("StraightVehicles", r.StraightVehicles);
  detail("UTurnVehicles", r.UTurnVehicles);
  const Fields types = detail["VehicleTypeFlow"];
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
// [whether the vehicles approach, whence, whither]. False when one of them is missing.
static bool MapDrivingDirection(Fields f, FlowState& r) {
  if (f.isNull()) return true;
  if (f[0].isNull()) return false;
  f[0].name(r.Approach, ",Approach,Leave");
  for (int i = 0; i < 2; ++i) {
    if (f[i + 1].isNull()) return false;
    Map(f[i + 1], r.DrivingDirection[i]);
  }
  return true;
}
static void Map(Fields f, FlowState& r) {
  f("Lane", r.Lane);
  f("State", r.State);
  f("Flow", r.Flow);
  f("Period", r.Period);
  f("PeriodByMili", r.PeriodByMili);
  f.inRange("CustomFlowAttribute", r.CustomFlowAttribute, 0, 2, 0);
  f("JamState", r.JamState, ",Clear,Jammed,Slowed");
  f("RoadFreeLength", r.RoadFreeLength);
  f.plusOne("OverflowState", r.OverflowState);
  const Fields detail = f["DetailInfo"];
  MapVehicles(detail, r);
  detail("PresetID", r.PresetID);
  detail("AverageSpeed", r.AverageSpeed);
  detail("AverageLength", r.AverageLength);
  detail("TimeOccupyRatio", r.TimeOccupyRatio);
  detail("SpaceOccupyRatio", r.SpaceOccupyRatio);
  detail("SpaceHeadway", r.SpaceHeadway);
  detail("TimeHeadway", r.TimeHeadway);
  detail("Density", r.Density);
  detail("Volume", r.Volume);
  detail("FlowRate", r.FlowRate);
  detail("BackOfQueue", r.BackOfQueue);
  detail("BackOfQueue", r.WholeBackOfQueue);
  detail("TravelTime", r.TravelTime);
  detail("Delay", r.Delay);
  detail("Direction", r.Direction, r.DirectionNum, AnyCase(",TurnLeft,TurnRight,Straight,U-Turn"));
  detail("QueueVehicleNum", r.QueueVehicleNum);
  detail("SpaceOccupyRatioMulti", r.SpaceOccupyRatioMulti, r.SpaceOccupyRatioMultiNum);
  if (!MapDrivingDirection(f["DrivingDirection"], r)) return;
  detail("Rank", r.Rank, ",Rapid,Trunk,SubTrunk,Branch");
  detail("State", r.DetailState);
  detail("Occupyheadcoil", r.Occupyheadcoil);
  detail("OccupyTailcoil", r.OccupyTailcoil);
  detail("Statistics", r.Statistics);
  int32_t end[2];
  if (detail["QueueEnd"].readNumbers(end, 2)) r.QueueEnd = {int16_t(end[0]), int16_t(end[1])};
  detail("TotalStopNum", r.TotalStopNum);
  detail("TotalDelayTime", r.TotalDelayTime);
  detail("TotalNum", r.TotalNum);
}
void Map(Fields f, TrafficFlowStat& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("FlowStates", r.FlowStates, r.FlowStatesNum);
  f("StopVehiclenum", r.StopVehiclenum);
  f("DetectionAreaVehicleNum", r.DetectionAreaVehicleNum);
}

extern const Rows<AlarmType> TrafficFlowAlarms = {
    {13468, TypeOf<TrafficFlowQueueInfo>},   {13469, TypeOf<TrafficFlowJunction>},
    {13470, TypeOf<TrafficFlowVehicleStop>}, {13471, TypeOf<TrafficFlowStat>},
    {13472, TypeOf<TrafficFlowStatEx>},
};

}  // namespace Quorin::Stream
