// A drone's mission: the commands that it carries out one after another.
#pragma once
#include "zqprotocolstack/drones/commands.h"

namespace Quorin {

struct NET_UAV_WAYPOINT_INFO {
  int32_t nCurrent, nAutocontinue, nSeq;
  int32_t nCommandType;  // EM_UAV_COMMAND_TYPE; -1 for one that was read and is none of them
  NET_UAV_COMMAND_INFO stuCommand;
  uint8_t byFrame;  // of the coordinates: one more than the number sent; 0 for 3, heights above the start
  uint8_t byReserved[7];
};
static_assert(sizeof(NET_UAV_WAYPOINT_INFO) == 68);

struct NET_OUT_UAVMISSION_READWAYPOINTS {
  uint32_t dwSize;
  int32_t nCount;
  NET_UAV_WAYPOINT_INFO* pWaypoints;  // the caller's
};
using NET_IN_UAVMISSION_WRITEWAYPOINTS = NET_OUT_UAVMISSION_READWAYPOINTS;

// The reply's frames go into the reply buffer, and from there into the caller's waypoints.
class CReqReadUAVMission : public FrameRequest {
 public:
  CReqReadUAVMission() : FrameRequest("uavMission.readWaypoints") {}
  void SetParam(const RequestInfo& info, const NET_OUT_UAVMISSION_READWAYPOINTS& out);
  void GetWaypoints(NET_OUT_UAVMISSION_READWAYPOINTS& out) const;

 protected:
  bool PacketParams(Json::Value&) override { return true; }
  bool ParseResult(const Json::Value&) override { return true; }

 private:
  NET_OUT_UAVMISSION_READWAYPOINTS m_stuOut = {};
};

// Nothing is sent when a command has no place in a mission.
class CReqWriteUAVMission : public FrameRequest {
 public:
  CReqWriteUAVMission() : FrameRequest("uavMission.writeWaypoints") {}
  void SetParam(const RequestInfo& info, const NET_IN_UAVMISSION_WRITEWAYPOINTS& in);

 protected:
  bool ParseResult(const Json::Value&) override { return true; }
};

struct NET_NOTIFY_WAYPOINTEVENT {
  int32_t emType;   // 1 upload, 2 download
  int32_t emState;  // 1 begin, 2 underway, 3 success, 4 fail
  int32_t nCount, nIndex;
};
void Map(Fields f, NET_NOTIFY_WAYPOINTEVENT& r);
struct CReqNotifyUAVMission : Notified<"client.notifyWaypointEvent", NET_NOTIFY_WAYPOINTEVENT> {};

struct UAVSubscription {
  uint32_t nSID, nProc;  // what the device and the caller call it
};
void Map(Fields f, UAVSubscription& r);
struct CReqRallyDetachPoint : Detach<"uavMission.detach", UAVSubscription> {};
struct CReqFenceDetachPoint : Detach<"uavNoFlyZones.detach", UAVSubscription> {};

}  // namespace Quorin
