#include "zqprotocolstack/stream/traffic_flow.h"

#include "zqprotocolstack/records/lane_flow.h"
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
  MapLaneFlow(f, r);
  const Fields detail = f["DetailInfo"];
  detail("LeftVehicles", r.LeftVehicles);
  detail("RightVehicles", r.RightVehicles);
  detail("StraightVehicles", r.StraightVehicles);
  detail("UTurnVehicles", r.UTurnVehicles);
  detail("PresetID", r.PresetID);
  detail("BackOfQueue", r.BackOfQueue);
  detail("BackOfQueue", r.WholeBackOfQueue);
  detail("SpaceOccupyRatioMulti", r.SpaceOccupyRatioMulti, r.SpaceOccupyRatioMultiNum);
  if (!MapDrivingDirection(f["DrivingDirection"], r)) return;
  MapLaneState(detail, r);
  int32_t end[2];
  if (detail["QueueEnd"].readNumbers(end, 2)) r.QueueEnd = {int16_t(end[0]), int16_t(end[1])};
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
