#include "zqprotocolstack/traffic/snapshots.h"

namespace Quorin {

void Map(Fields f, NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r) {
  f["condition"]("Recency", r.Recency, ",Newest,Oldest");
  f["condition"]("Index", r.Index);
}
bool Map(Fields f, NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r) {
  f["info"].ifPresent("TrafficCar", r.TrafficCar);
  return f.has("info");
}

void Map(Fields f, NET_IN_TRAFFICSNAP_GET_LANES_STATE& r) { f["condition"]("LaneNumber", r.LaneNumber); }

static void Map(Fields f, NET_TRAFFICSNAP_LANE_STATE_INFO& r) {
  f("LaneNumber", r.LaneNumber);
  f("Direction", r.Direction, r.DirectionNum, Names(",Straight,Left,Right,UTurn"));
  f("JamState", r.JamState, Names(",Clear,Jammed,Slowed"));
  const Fields flow = f["Flow"];
  flow("LargeVehicle", r.LargeVehicle);
  flow("MediumVehicle", r.MediumVehicle);
  flow("SmallVehicle", r.SmallVehicle);
  flow("Moto", r.Moto);
}
static void Map(Fields f, NET_TRAFFICSNAP_LIGHT_STATE_INFO& r) {
  constexpr Names ColorNames = ",Red,Green,Yellow";
  f("Straight", r.Straight, ColorNames);
  f("Left", r.Left, ColorNames);
  f("Right", r.Right, ColorNames);
  f("UTurn", r.UTurn, ColorNames);
}
bool Map(Fields f, NET_TRAFFICSNAP_LANES_STATE_INFO& r) {
  const Fields state = f["state"];
  state("LaneInfo", r.LaneInfo, r.LaneInfoNum);
  state("LightInfo", r.LightInfo);
  return f.has("state");
}

CReqTrafficSnapQueryLaneInfo::CReqTrafficSnapQueryLaneInfo() { m_stuIn.LaneNumber = -1; }

}  // namespace Quorin
