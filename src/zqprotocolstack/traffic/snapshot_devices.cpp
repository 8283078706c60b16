#include "zqprotocolstack/traffic/snapshot_devices.h"

namespace Quorin {

void Map(Fields f, NET_TRAFFICSNAP_RADAR_INFO& r) {
  const Fields info = f["info"]["RadarInfo"];
  info("SerialNo", r.SerialNo);
  info("Vendor", r.Vendor);
  info("Type", r.Type);
  info.inRange("WokingState", r.WokingState, 0, 2, -1);
  info.inRange("MatchState", r.MatchState, 0, 2, -1);
  info("FalseAlarmPointInfo", r.FalseAlarmPointInfo, r.FalseAlarmPointInfoNum);
  info("RelayWorkCount", r.RelayWorkCount);
  info.inRange("RunningState", r.RunningState, 0, 1, -1);
  info("CommPort", r.CommPort);
}

void Map(Fields f, NET_TRAFFICSNAP_STROBE_INFO& r) {
  const Fields info = f["info"]["StrobeInfo"];
  info("SerialNo", r.SerialNo);
  info("Vendor", r.Vendor);
  info("Type", r.Type);
  info.inRange("WokingState", r.WokingState, 0, 2, -1);
  info.inRange("FalseCode", r.FalseCode, 1, 31, 0);
  info("RunningTimes", r.RunningTimes);
  info.inRange("RunningState", r.RunningState, 0, 4, -1);
  info.inRange("StrobeActionReason", r.StrobeActionReason, 0, 15, 0);
  info.inRange("HeavyCurrentRelayState", r.HeavyCurrentRelayState, 0, 255, -1);
  info.inRange("SignalRelay1State", r.SignalRelay1State, 0, 255, -1);
  info.inRange("SignalRelay2State", r.SignalRelay2State, 0, 255, -1);
  info.inRange("GroundSenseInState", r.GroundSenseInState, 0, 255, -1);
  info.inRange("StrobeInState", r.StrobeInState, 0, 255, -1);
  info.inRange("RailState", r.RailState, 0, 255, -1);
  info("CommPort", r.CommPort);
}

static void Map(Fields f, NET_TRAFFICSNAP_PARK_SCREEN_ITEM& r) {
  f.inRange("WokingState", r.WokingState, 0, 2, -1);
  f("FaultType", r.FaultType);
  f("FaultScreenNo", r.FaultScreenNo);
  f("EnvBrightness", r.EnvBrightness);
  f("Temperature", r.Temperature);
  f("RunTimes", r.RunTimes);
  f("CommPort", r.CommPort);
  f("Version", r.Version);
  f("LastSelfCheckFinishTime", r.LastSelfCheckFinishTime);
}
void Map(Fields f, NET_TRAFFICSNAP_PARK_SCREEN_INFO& r) { f["info"]("ParkScreen", r.ParkScreen, r.ParkScreenNum); }

void Map(Fields f, NET_IN_TRAFFICSNAP_GET_PARKING_LOCK_INFO& r) { f["type"][0].name(r.type, ",ParkingLock"); }
static void Map(Fields f, NET_TRAFFICSNAP_PARKING_LOCK_INFO& r) {
  f("Type", r.Type);
  f("WokingState", r.WokingState, -1);
  f("CommPort", r.CommPort);
  f("Address", r.Address);
  f("RunningState", r.RunningState, -1);
  f("Key", r.Key);
}
void Map(Fields f, NET_TRAFFICSNAP_PARKING_LOCKS_INFO& r) {
  f["info"]("ParkingLocksInfo", r.ParkingLocksInfo, r.ParkingLocksInfoNum);
}

}  // namespace Quorin
