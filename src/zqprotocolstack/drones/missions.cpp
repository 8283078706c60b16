#include "zqprotocolstack/drones/missions.h"

#include <algorithm>

#include "Utils/log.h"

namespace Quorin {

constexpr int MissionItemFrame = UAVFrameLength(MissionItemLength);

void CReqReadUAVMission::SetParam(const RequestInfo& info, const NET_OUT_UAVMISSION_READWAYPOINTS& out) {
  SetRequestInfo(info);
  m_stuOut = out;
  SetReplyCapacity(out.pWaypoints && out.nCount > 0 ? int64_t(out.nCount) * MissionItemFrame + 1 : 0);
}
static void ReadWaypoint(const uint8_t* frame, NET_UAV_WAYPOINT_INFO& to) {
  to = {.nCommandType = -1};
  CUAVMessageParser parser;
  if (!parser.Parse(frame, MissionItemFrame)) {
    LOG(LogError, "Failed to parse Item.");
    return;
  }
  NET_UAV_MISSION_ITEM item;
  std::memcpy(&item, parser.GetPayload(), sizeof item);
  NET_UAV_COMMAND_LONG command = {{}, item.wCommand, item.byTargetSystem, item.byTargetComponent, 0};
  std::memcpy(command.fParams, item.fParams, sizeof command.fParams);
  UnpackUAVCommand(command, to.nCommandType, to.stuCommand);
  to.nCurrent = item.byCurrent;
  to.nAutocontinue = item.byAutocontinue;
  to.nSeq = item.wSeq;
  to.byFrame = uint8_t(item.byFrame + 1);
}
void CReqReadUAVMission::GetWaypoints(NET_OUT_UAVMISSION_READWAYPOINTS& out) const {
  out = m_stuOut;
  out.nCount = std::min(m_nReplyLength, GetReplyCapacity()) / MissionItemFrame;
  for (int i = 0; i < out.nCount; ++i) ReadWaypoint(GetReplyBuffer() + i * MissionItemFrame, out.pWaypoints[i]);
}

void CReqWriteUAVMission::SetParam(const RequestInfo& info, const NET_IN_UAVMISSION_WRITEWAYPOINTS& in) {
  SetRequestInfo(info);
  const int count = in.pWaypoints ? in.nCount : 0;
  SetFrames(in.pWaypoints, count, MissionItemMessage, MissionItemLength,
            [](uint8_t* payload, const NET_UAV_WAYPOINT_INFO& point) {
              NET_UAV_COMMAND_LONG command;
              if (!PackUAVCommand(point.nCommandType, point.stuCommand, command)) return false;
              const NET_UAV_MISSION_ITEM item = {{},
                                                 uint16_t(point.nSeq),
                                                 command.wCommand,
                                                 command.byTargetSystem,
                                                 command.byTargetComponent,
                                                 uint8_t(point.byFrame ? point.byFrame - 1 : 3),
                                                 uint8_t(point.nCurrent),
                                                 uint8_t(point.nAutocontinue)};
              std::memcpy(payload, &item, MissionItemLength);
              std::memcpy(payload, command.fParams, sizeof command.fParams);
              return true;
            });
  if (m_bMissing) LOG(LogError, "Failed to NEW Buffer. ");
  if (GetRequestLength() < count * MissionItemFrame) m_bMissing = true;
}

void Map(Fields f, NET_NOTIFY_WAYPOINTEVENT& r) {
  f("State", r.emState, ",Begin,Underway,Success,Fail");
  f("Type", r.emType, ",WP_UPLOAD,WP_DOWNLOAD");
  f("Index", r.nIndex);
  f("Count", r.nCount);
}
void Map(Fields f, UAVSubscription& r) {
  f("SID", r.nSID);
  f("proc", r.nProc);
}

}  // namespace Quorin
