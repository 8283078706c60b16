// Requests that read and write a drone's mission, which is a list of commands. Also notifications about the progress of
// such a transfer, and requests that end subscriptions to notifications of drones.
#pragma once
#include "zqprotocolstack/drones/commands.h"

namespace Quorin {

struct NET_UAV_WAYPOINT_INFO {
  int32_t nCurrent, nAutocontinue, nSeq;
  int32_t nCommandType;  // EM_UAV_COMMAND_TYPE; -1 if the drone sent an unknown command or a damaged frame
  NET_UAV_COMMAND_INFO stuCommand;
  uint8_t byFrame;  // MAVLink coordinate frame plus 1; 0 means frame 3: altitudes are relative to the home position
  uint8_t byReserved[7];
};
static_assert(sizeof(NET_UAV_WAYPOINT_INFO) == 68);

struct NET_OUT_UAVMISSION_READWAYPOINTS {
  uint32_t dwSize;
  int32_t nCount;                     // count of pWaypoints; GetWaypoints sets it to how many elements it has filled
  NET_UAV_WAYPOINT_INFO* pWaypoints;  // the caller's array
};
using NET_IN_UAVMISSION_WRITEWAYPOINTS = NET_OUT_UAVMISSION_READWAYPOINTS;

// The caller copies the reply's frames to the reply buffer and calls SetReplyLength. GetWaypoints then decodes them
// into the array that was passed to SetParam.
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

// Serialize returns null if PackUAVCommand (commands.h) can't convert one of the commands.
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
  uint32_t nSID, nProc;  // numbers of the subscription: nSID from the device, nProc from the caller
};
void Map(Fields f, UAVSubscription& r);
struct CReqRallyDetachPoint : Detach<"uavMission.detach", UAVSubscription> {};
struct CReqFenceDetachPoint : Detach<"uavNoFlyZones.detach", UAVSubscription> {};

}  // namespace Quorin
