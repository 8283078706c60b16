#include "zqprotocolstack/stream/lifts.h"

#include "zqprotocolstack/events/lifts.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, ElevatorWorkInfo& r) {
  MapEvent(f, r);
  MapRealUTC(f["RealUTC"], r.Info.HasRealUTC, r.Info.RealUTC);
  f("CurrentNumber", r.CurrentNumber);
  f("ElevatorFloor", r.ElevatorFloor);
  f("ElevatorWorkState", r.ElevatorWorkState);
  f("ElevatorWorkSpeed", r.ElevatorWorkSpeed);
  f("IsCheckFloor", r.IsCheckFloor);
  f("DoorState", r.DoorState);
  f("TemperatureUnit", r.TemperatureUnit);
  f("Brightness", r.Brightness);
  f("Temperature", r.Temperature);
}

void Map(Fields f, ElevatorAlarm& r) {
  MapEvent(f, r);
  MapRealUTC(f["RealUTC"], r.Info.HasRealUTC, r.Info.RealUTC);
  f("AlarmType", r.AlarmType);
  f("PresetID", r.PresetID);
  const Fields data = f["Data"];
  data("MaxAccel", r.MaxAccel);
  data("MaxSpeed", r.MaxSpeed);
  data("Speed", r.Speed);
  data("Accel", r.Accel);
  data("UnderFloor", r.UnderFloor);
  data("UpFloor", r.UpFloor);
  data("CurrentTemperature", r.CurrentTemperature);
  data("PeripheralData", r.PeripheralData);
  data("PeripheralAddress", r.PeripheralAddress);
}

static void Map(Fields f, DoorStateAbnormal& r) {
  f("DSTimeSection", r.DSTimeSection);
  f("DoorState", r.DoorState);
}
static void Map(Fields f, OpenDoorAbnormal& r) {
  f("ODTimeSection", r.ODTimeSection);
  f("LongTime", r.LongTime);
}
void Map(Fields f, DoorStateDetection& r) {
  MapEvent(f, r);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SceneImage", r.SceneImage);
  f("AlarmType", r.AlarmType);
  f("DoorStateAbnormal", r.DoorStateAbnormal);
  f("OpenDoorAbnormal", r.OpenDoorAbnormal);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, ElevatorRunInfo& r) {
  MapEvent(f, r);
  f("RunTimeTotal", r.RunTimeTotal);
  f("PresetID", r.PresetID);
  f("BeginFloor", r.BeginFloor);
  f("EndFloor", r.EndFloor);
  MapUtcSeconds(f["BeginTime"], r.BeginTime);
  MapUtcSeconds(f["EndTime"], r.EndTime);
  f("RunMileageTotal", r.RunMileageTotal);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("DirectionChangeNum", r.DirectionChangeNum);
  f("OpenDoorNum", r.OpenDoorNum);
  f("MoveNum", r.MoveNum);
  f("Distance", r.Distance);
  f("FloorChangeNum", r.FloorChangeNum);
}

void Map(Fields f, OpenCloseDoorDetection& r) {
  MapEvent(f, r);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  f("SceneImage", r.SceneImage);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("OpenCloseCount", r.OpenCloseCount);
}

void Map(Fields f, TrappedInLiftDetection& r) { MapTrapped(f, r); }

extern const Rows<AlarmType> LiftAlarms = {
    {13589, TypeOf<ElevatorRunInfo>}, {13552, TypeOf<OpenCloseDoorDetection>}, {13539, TypeOf<TrappedInLiftDetection>},
    {8620, TypeOf<ElevatorWorkInfo>}, {13536, TypeOf<DoorStateDetection>},     {13553, TypeOf<ElevatorAlarm>},
};

}  // namespace Quorin::Stream
