#include "zqprotocolstack/traffic/snapshots.h"

#include "Mapping/versions.h"

namespace Quorin {

void Map(Fields f, NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r) {
  f["condition"]("Recency", r.Recency, ",Newest,Oldest");
  f["condition"]("Index", r.Index);
}
bool Map(Fields f, NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r) {
  const Fields info = f["info"];
  if (info.has("TrafficCar")) {
    std::memset(&r.TrafficCar, 0, sizeof r.TrafficCar);
    info("TrafficCar", r.TrafficCar);
  }
  return f.has("info");
}

void Map(Fields f, NET_IN_TRAFFICSNAP_GET_LANES_STATE& r) { f["condition"]("LaneNumber", r.LaneNumber); }

static void Map(Fields f, NET_TRAFFICSNAP_LANE_STATE_INFO& r) {
  f.ifPresent("LaneNumber", r.LaneNumber);
  f.ifPresent("Direction", r.Direction, r.DirectionNum, Names(",Straight,Left,Right,UTurn"));
  f.ifPresent("JamState", r.JamState, Names(",Clear,Jammed,Slowed"));
  const Fields flow = f["Flow"];
  flow.ifPresent("LargeVehicle", r.LargeVehicle);
  flow.ifPresent("MediumVehicle", r.MediumVehicle);
  flow.ifPresent("SmallVehicle", r.SmallVehicle);
  flow.ifPresent("Moto", r.Moto);
}
static void Map(Fields f, NET_TRAFFICSNAP_LIGHT_STATE_INFO& r) {
  constexpr Names ColorNames = ",Red,Green,Yellow";
  f.ifPresent("Straight", r.Straight, ColorNames);
  f.ifPresent("Left", r.Left, ColorNames);
  f.ifPresent("Right", r.Right, ColorNames);
  f.ifPresent("UTurn", r.UTurn, ColorNames);
}
bool Map(Fields f, NET_TRAFFICSNAP_LANES_STATE_INFO& r) {
  const Fields state = f["state"];
  state.ifPresent("LaneInfo", r.LaneInfo, r.LaneInfoNum);
  state.ifPresent("LightInfo", r.LightInfo);
  return f.has("state");
}

CReqTrafficSnapQueryLaneInfo::CReqTrafficSnapQueryLaneInfo() {
  m_stuIn.LaneNumber = -1;
  SetSizes(LayoutOf<NET_TRAFFICSNAP_LANES_STATE_INFO>, &m_stuOut);
}

}  // namespace Quorin
