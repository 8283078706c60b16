#include "zqprotocolstack/stream/traffic/signal_controllers.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void MapRunMode(Fields f, int32_t& mode) {
  mode = 0;
  for (int i = 0; i < int(sizeof RtscRunModes); ++i)
    if (f.isInt() && f.asInt() == RtscRunModes[i]) mode = i;
}

static void Map(Fields f, RtscPhase& r) {
  f("phaseNum", r.phaseNum);
  f("phaseOrder", r.phaseOrder);
  f("carLamp", r.carLamp);
  f("psgLamp", r.psgLamp);
  f("status", r.status);
  f("cntDown", r.cntDown);
}

static void Map(Fields f, RtscPhaseRuning& r) {
  MapEvent(f, r);
  MapRunMode(f["runMode"], r.runMode);
  f("runPhaseInfo", r.runPhaseInfo, r.runPhaseInfoNum);
}

static void Map(Fields f, RtscLamp& r) {
  f("lampNum", r.lampNum);
  f("status", r.status);
  f("cntDown", r.cntDown);
}

static void Map(Fields f, RtscLampRuning& r) {
  MapEvent(f, r);
  MapRunMode(f["runMode"], r.runMode);
  f("runLampInfo", r.runLampInfo, r.runLampInfoNum);
}

template <class T> static void MapHead(Fields f, T& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("Longitude", r.Longitude, r.LongitudeNum);
  f("Latitude", r.Latitude, r.LatitudeNum);
  f("Altitude", r.Altitude);
}

template <class T> static void MapRunning(Fields f, T& r) {
  MapHead(f, r);
  f("Status", r.Status);
  f("ControlMode", r.ControlMode);
  f["LampState"]("EnterNumber", r.EnterNumber);
  f["LampState"]("EnterInfo", r.EnterInfo, r.EnterInfoNum);
}

template <int reserved> static void Map(Fields f, RtscLampState<reserved>& r) {
  f("LampNo", r.LampNo);
  f("LampType", r.LampType);
  f("RemainTime", r.RemainTime);
  f("LampColor", r.LampColor, r.LampColorNum);
}
template <int reserved> static void Map(Fields f, RtscEnterLamps<reserved>& r) {
  f("EnterDir", r.EnterDir);
  f("LampNumber", r.LampNumber);
  f("LampInfo", r.LampInfo, r.LampInfoNum);
}

static void Map(Fields f, RtscRunningLamps& r) { MapRunning(f, r); }
static void Map(Fields f, RtscEnterLanes& r) {
  f("EnterDir", r.EnterDir);
  f("LaneNumber", r.LaneNumber);
  f("laneInfo", r.laneInfo, r.laneInfoNum);
}
static void Map(Fields f, RtscLaneControl& r) {
  f("Type", r.Type);
  f("No", r.No);
  f("Dir", r.Dir);
  f("Status", r.Status);
}

static void Map(Fields f, RtscRunningInfo& r) {
  MapRunning(f, r);
  const Fields lanes = f["LaneState"], control = f["LaneCtrlState"];
  lanes("EnterNumber", r.LaneState.EnterNumber);
  lanes("EnterLaneState", r.LaneState.EnterLaneState, r.LaneState.EnterLaneStateNum);
  control("Number", r.LaneCtrlState.Number);
  control("CtrlInfo", r.LaneCtrlState.CtrlInfo, r.LaneCtrlState.CtrlInfoNum);
  f("CurStepInfo", r.CurStepInfo);
  f("NextStepInfo", r.NextStepInfo);
}

static const RecordType* ChooseRunningInfo() {
  return GetEventVariant(20483) == 1 ? &TypeOf<RtscRunningLamps> : &TypeOf<RtscRunningInfo>;
}

static void Map(Fields f, RtscLaneTraffic& r) {
  f("Period", r.Period);
  f("LaneType", r.LaneType);
  f("TrafficFlux", r.TrafficFlux);
  f("AverageSpeed", r.AverageSpeed);
  f("IntervalAverageSpeed", r.IntervalAverageSpeed);
  f("TimeOccupyRatio", r.TimeOccupyRatio);
  f("SpaceOccupyRatio", r.SpaceOccupyRatio);
  f("QueueLen", r.QueueLen);
}
static void Map(Fields f, RtscEnterTraffic& r) {
  f("EnterDir", r.EnterDir);
  f("EnterLaneNumbner", r.EnterLaneNumbner);
  f("LanTrafficInfo", r.LanTrafficInfo, r.LanTrafficInfoNum);
}
static void Map(Fields f, RtscLaneCondition& r) {
  f("Type", r.Type);
  f("State", r.State);
}
static void Map(Fields f, RtscEnterCondition& r) {
  f("EnterDir", r.EnterDir);
  f("LaneNumber", r.LaneNumber);
  f("LaneStateInfo", r.LaneStateInfo, r.LaneStateInfoNum);
}

static void Map(Fields f, RtscTrafficInfo& r) {
  MapHead(f, r);
  const Fields traffic = f["TrafficInfo"], state = f["TrafficState"], car = f["CarInfo"], event = f["TrafficEvent"];
  traffic("EnterNumber", r.TrafficInfo.EnterNumber);
  traffic("EnterTrafficInfo", r.TrafficInfo.EnterTrafficInfo, r.TrafficInfo.EnterTrafficInfoNum);
  state("EnterNumber", r.TrafficState.EnterNumber);
  state("EnterStateInfo", r.TrafficState.EnterStateInfo, r.TrafficState.EnterStateInfoNum);
  state("Period", r.TrafficState.Period);
  car("CarId", r.CarInfo.CarId);
  car("PlateNumber", r.CarInfo.PlateNumber);
  car("CarType", r.CarInfo.CarType);
  car("Speed", r.CarInfo.Speed);
  car("Acceleration", r.CarInfo.Acceleration);
  car("HeadDirAngle", r.CarInfo.HeadDirAngle);
  car("Alarm", r.CarInfo.Alarm);
  event("CarId", r.TrafficEvent.CarId);
  event("PlateNumber", r.TrafficEvent.PlateNumber);
  event("DrivingDir", r.TrafficEvent.DrivingDir);
  event("Event", r.TrafficEvent.Event);
}

extern const Rows<AlarmType> SignalControllerAlarms = {
    {"RtscPhaseRuning", TypeOf<RtscPhaseRuning>},
    {"RtscLampRuning", TypeOf<RtscLampRuning>},
    {"RtscRunningInfo", TypeOf<RtscRunningInfo>, ChooseRunningInfo},
    {"RtscTrafficInfo", TypeOf<RtscTrafficInfo>},
};

}  // namespace Quorin::Stream
