#include "config/device/controls.h"

#include <algorithm>

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, PatrolStatusEvent& r) {
  f["code"].store("PatrolStatus");
  f["action"].store("Pulse");
  f["index"].store(0);
  f["param"].create();
  f["data"]("Status", r.Status, ",Start,End,Fail");
}

bool Map(Fields f, SwitchStateList& r) {
  const Fields states = f["state"];
  if (states.isNull() || !states.isArray()) return false;
  r.count = int32_t(std::min(states.size(), 16u));
  for (int32_t i = 0; i < r.count; ++i) states[i]("Switch", r.Switch[i], ",On,Off,OnFault");
  return true;
}

void Map(Fields f, ParkingSpaceStatus& r) {
  f("channel", r.channel);
  f("ParkingNum", r.ParkingNum);
  f("PresetNum", r.PresetNum);
  f("HaveCar", r.HaveCar);
  f("ParkingFault", r.ParkingFault);
  f("SnapTimes", r.SnapTimes);
  f("SnapInterval", r.SnapInterval);
}

void Map(Fields f, PtzCommand& r) {
  const Fields command = f["command"];
  f("channel", r.channel);
  command("code", r.code, Names("Up,Down,Left,Right,SetPreset,ClearPreset,GotoPreset").omitUnnamed());
  command("arg1", r.arg1);
  command("arg2", r.arg2);
  command("arg3", r.arg3);
}

static void MapSwitch(Fields f, ExactBool& on) {
  if (f.writing()) f.store(int32_t(bool(on)));
  else on = f.asInt() == 1;
}
void Map(Fields f, TargetDisplay& r) {
  f("channel", r.channel);
  MapSwitch(f["displayTargetBox"], r.displayTargetBox);
  MapSwitch(f["displayTrackBox"], r.displayTrackBox);
  MapSwitch(f["displayTargetNumber"], r.displayTargetNumber);
}

void Map(Fields f, TrackMode& r) {
  f("channel", r.channel);
  f.inRange("mode", r.mode, 0, 3, -1);
}

void Map(Fields f, BallCameraPosition& r) {
  f("channel", r.channel);
  f("ballip", r.ballip);
  f("x", r.x);
  f("y", r.y);
  f("zoom", r.zoom);
}

void Map(Fields f, AudioInputCaps& r) {
  f["caps"]("Mic", r.Mic);
  f["caps"]("LineIn", r.LineIn);
}

void Map(Fields f, RegionModeRect& r) {
  f("mode", r.mode, "Global,Auto,InROIRegion,OutROIRegion");
  f("rect", r.rect);
}

}  // namespace Quorin
