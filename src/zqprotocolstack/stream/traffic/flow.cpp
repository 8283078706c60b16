#include "zqprotocolstack/stream/traffic/flow.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/lane_flow.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, TrafficFlowInfo& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("Speed", r.Speed);
  f("OverPercent", r.OverPercent);
  f("MetersUints", r.MetersUints);
}

void Map(Fields f, TrafficJam& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

static void Map(Fields f, CongestionDetection& r) {
  MapSceneEvent(f, r);
  f("AlarmMask", r.AlarmMask);
  f("VehicleQuantity", r.VehicleQuantity);
  f("QueueLength", r.QueueLength);
  f("CrowdRankResult", r.CrowdRankResult);
}

static void Map(Fields f, VehicleLimitDetection& r) {
  MapSceneEvent(f, r);
  f("VehicleQuantity", r.VehicleQuantity);
  f("AreaModeInfo", r.AreaModeInfo, r.AreaModeInfoNum);
}

static void Map(Fields f, TrafficLinkageAlarm& r) {
  MapEvent(f, r);
  f("code", r.code);
}

static void Map(Fields f, TrafficPLKTQueue::Queue& r) {
  f("QueueLen", r.QueueLen);
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
}

static void Map(Fields f, TrafficPLKTQueue& r) {
  MapEvent(f, r);
  f("PeriodByMs", r.PeriodByMs);
  f.all("Info", r.Info);
}

static void Map(Fields f, TrafficXinKong::JunctionLane::Coil& r) {
  f("CarId", r.CarId);
  f("PlateNum", r.PlateNum);
  f.inRange("CarType", r.CarType, 0, 35, 0);
  f.plusOne("Direction", r.Direction);
}

static void Map(Fields f, TrafficXinKong::JunctionLane& r) {
  f("Lane", r.Lane);
  f("LaneType", r.LaneType);
  f("LaneOcc", r.LaneOcc);
  f("RoadwayNumber", r.RoadwayNumber);
  f("CurrentVEhicleNum", r.CurrentVEhicleNum);
  f("VehicleNum", r.VehicleNum);
  f("CarId", r.CarId);
  f("CarEnterTime", r.CarEnterTime);
  f("CarLeaveTime", r.CarLeaveTime);
  f("CarDistance", r.CarDistance);
  f("QueueLen", r.QueueLen);
  f("CarSpeed", r.CarSpeed);
  f("Coils", r.Coils, r.CoilsNum);
  f("SolidLaneNum", r.SolidLaneNum, r.SolidLaneNumNum);
  f("VehicleNumByType", r.VehicleNumByType, r.VehicleNumByTypeNum);
  f("EndLen", r.EndLen);
}

static void Map(Fields f, TrafficXinKong& r) {
  MapEvent(f, r);
  f("LaneInfo", r.LaneInfo, r.LaneInfoNum);
  f("VirtualCoilHeight", r.VirtualCoilHeight);
  f("VirtualCoilNumber", r.VirtualCoilNumber);
  f("RangeTime", r.RangeTime);
  f("CurrentAllVehicleNum", r.CurrentAllVehicleNum);
  f("PedestrationNum", r.PedestrationNum);
  f("NonMotorNum", r.NonMotorNum);
}

static void Map(Fields f, FlowQueue& r) {
  f("Lane", r.Lane);
  f("QueueLen", r.QueueLen);
  f("QueueStartPos", r.QueueStartPos);
  f("QueueVehNum", r.QueueVehNum);
  f("QueueVehSpeed", r.QueueVehSpeed);
  f("OccTime", r.OccTime);
  if (f.has("OverflowState")) f.plusOne("OverflowState", r.OverflowState, 1);
}
static void Map(Fields f, TrafficFlowQueueInfo& r) {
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

static void Map(Fields f, TrafficFlowJunction& r) {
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

static void Map(Fields f, TrafficFlowVehicleStop& r) {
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
// Reads an array of three strings. The first is "Approach" or "Leave". Returns false if one of the strings is missing,
// but true if the whole array is missing.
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
static void Map(Fields f, TrafficFlowStat& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("FlowStates", r.FlowStates, r.FlowStatesNum);
  f("StopVehiclenum", r.StopVehiclenum);
  f("DetectionAreaVehicleNum", r.DetectionAreaVehicleNum);
}

static void Map(Fields f, FlowLane& r) {
  f("Flow", r.Flow);
  f("AveSpeed", r.AveSpeed);
  f("Occupancy", r.Occupancy);
}
static void Map(Fields f, TrafficFlowStatEx& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  const Fields flow = f["FlowStatEx"];
  flow("AreaNo", r.AreaNo);
  flow("JunNo", r.JunNo);
  flow("DirNo", r.DirNo);
  flow("SecNo", r.SecNo);
  flow("LaneInfo", r.LaneInfo, r.LaneInfoNum);
}

void Map(Fields f, TrafficRoadAlert& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

static void Map(Fields f, TrafficAccident& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

extern const Rows<AlarmType> FlowAlarms = {
    {"TrafficFlowInfo", TypeOf<TrafficFlowInfo>},
    {"TrafficJam", TypeOf<TrafficJam>},
    {"TrafficThrow", EventOnly<TrafficThrow>},
    {"CongestionDetection", TypeOf<CongestionDetection>},
    {"VehicleLimitDetection", TypeOf<VehicleLimitDetection>},
    {"TrafficLinkageAlarm", TypeOf<TrafficLinkageAlarm>},
    {"TrafficPLKTQueue", TypeOf<TrafficPLKTQueue>},
    {"TrafficXinKong", TypeOf<TrafficXinKong>},
    {"TrafficFlowQueueInfo", TypeOf<TrafficFlowQueueInfo>},
    {"TrafficFlowJunction", TypeOf<TrafficFlowJunction>},
    {"TrafficFlowVehicleStop", TypeOf<TrafficFlowVehicleStop>},
    {"TrafficFlowStat", TypeOf<TrafficFlowStat>},
    {"TrafficFlowStatEx", TypeOf<TrafficFlowStatEx>},
    {"TrafficRoadAlert", TypeOf<TrafficRoadAlert>},
    {"TrafficAccident", TypeOf<TrafficAccident>},
    {"TrafficRoadBlock", TypeOf<TrafficRoadBlock>},
    {"TrafficRoadConstruction", TypeOf<TrafficRoadConstruction>},
};

}  // namespace Quorin::Stream
