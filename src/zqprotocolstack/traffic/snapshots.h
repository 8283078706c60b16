// Requests to the snapshot service of a traffic or parking camera: create its object, and ask for a car at the junction
// and for the state of lanes and lights.
#pragma once
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO {
  uint32_t dwSize, Reserved;
  int32_t Recency;  // 1 the newest car, 2 the oldest
  int32_t Index;
};
static_assert(sizeof(NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO) == 16);
void Map(Fields f, NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r);
struct NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO {
  uint32_t dwSize;
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO) == 2760);
bool Map(Fields f, NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO& r);

struct NET_IN_TRAFFICSNAP_GET_LANES_STATE {
  uint32_t dwSize;
  int32_t LaneNumber;
};
static_assert(sizeof(NET_IN_TRAFFICSNAP_GET_LANES_STATE) == 8);
void Map(Fields f, NET_IN_TRAFFICSNAP_GET_LANES_STATE& r);

struct NET_TRAFFICSNAP_LANE_STATE_INFO {
  uint32_t dwSize, LaneNumber;
  int32_t DirectionNum, Direction[8];  // 1 straight, 2 left, 3 right, 4 U-turn
  int32_t JamState;                    // 1 clear, 2 jammed, 3 slowed
  uint32_t LargeVehicle, MediumVehicle, SmallVehicle, Moto;
};
static_assert(sizeof(NET_TRAFFICSNAP_LANE_STATE_INFO) == 64);
struct NET_TRAFFICSNAP_LIGHT_STATE_INFO {  // colours: 1 red, 2 green, 3 yellow
  uint32_t dwSize;
  int32_t Straight, Left, Right, UTurn;
};
static_assert(sizeof(NET_TRAFFICSNAP_LIGHT_STATE_INFO) == 20);
struct NET_TRAFFICSNAP_LANES_STATE_INFO {
  uint32_t dwSize;
  int32_t LaneInfoNum;
  NET_TRAFFICSNAP_LANE_STATE_INFO LaneInfo[32];
  NET_TRAFFICSNAP_LIGHT_STATE_INFO LightInfo;
};
static_assert(sizeof(NET_TRAFFICSNAP_LANES_STATE_INFO) == 2076);
bool Map(Fields f, NET_TRAFFICSNAP_LANES_STATE_INFO& r);

// Creates the object of a channel on the device. The requests that use the object need its number in their RequestInfo.
// The caller must set the channel, m_stuIn.value. It is -1 at first, and while it is negative, Serialize returns null.
struct CReqTrafficSnapInstanceNew : Instance<"trafficSnap.factory.instance", One<"channel">> {
  CReqTrafficSnapInstanceNew() { m_stuIn.value = -1; }

 protected:
  bool PacketParams(Json::Value& root) override { return m_stuIn.value >= 0 && Instance::PacketParams(root); }
};
struct CReqTrafficSnapDestroyNew : Order<"trafficSnap.destroy"> {};
// CReqTrafficSnapInstance and CReqTrafficSnapDestroy are for the same methods as the two classes with "New" in their
// names. But their Deserialize returns the device's error code even if the reply has no "result".
struct CReqTrafficSnapInstance
    : Instance<"trafficSnap.factory.instance", One<"channel", uint32_t>, Envelope::WithoutObject> {};
struct CReqTrafficSnapDestroy : Acknowledged<"trafficSnap.destroy"> {};

struct CReqTrafficSnapGetJunctionCarInfo
    : Request<"trafficSnap.getJunctionCarInfo", NET_IN_TRAFFICSNAP_GET_JUNCTION_CAR_INFO,
              NET_OUT_TRAFFICSNAP_GET_JUNCTION_CAR_INFO> {};
struct CReqTrafficSnapQueryLaneInfo
    : Request<"trafficSnap.getLanesState", NET_IN_TRAFFICSNAP_GET_LANES_STATE, NET_TRAFFICSNAP_LANES_STATE_INFO> {
  CReqTrafficSnapQueryLaneInfo();
};

}  // namespace Quorin
