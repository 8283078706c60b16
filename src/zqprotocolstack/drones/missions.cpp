#include "zqprotocolstack/drones/missions.h"

#include "Utils/log.h"

namespace Quorin {

constexpr int MissionItemFrame = UAVFrameLength(MissionItemLength);

void CReqReadUAVMission::SetParam(const RequestInfo& info, const NET_OUT_UAVMISSION_READWAYPOINTS& out) {
  SetRequestInfo(info);
  m_stuOut = out;
  SetReplyCapacity(out.pWaypoints && out.nCount > 0 ? int64_t(out.nCount) * MissionItemFrame + 1 : 0);
}
static bool ReadWaypoint(const uint8_t* frame, NET_UAV_WAYPOINT_INFO& to) {
  CUAVMessageParser parser;
  if (!parser.Parse(frame, MissionItemFrame)) return LOG(LogError, "Failed to parse Item."), false;
  NET_UAV_MISSION_ITEM item;
  std::memcpy(&item, parser.GetPayload(), sizeof item);
  NET_UAV_COMMAND_LONG command = {{}, item.wCommand, item.byTargetSystem, item.byTargetComponent, 0};
  std::memcpy(command.fParams, item.fParams, sizeof command.fParams);
  if (!UnpackUAVCommand(command, to.nCommandType, to.stuCommand)) return false;
  to.nCurrent = item.byCurrent, to.nAutocontinue = item.byAutocontinue, to.nSeq = item.wSeq;
  return true;
}
void CReqReadUAVMission::GetWaypoints(NET_OUT_UAVMISSION_READWAYPOINTS& out) const {
  for (int i = 0; i < GetReplyCapacity() / MissionItemFrame; ++i)
    ReadWaypoint(GetReplyBuffer() + i * MissionItemFrame, m_stuOut.pWaypoints[i]);
  out = m_stuOut;
}

void CReqWriteUAVMission::SetParam(const RequestInfo& info, const NET_IN_UAVMISSION_WRITEWAYPOINTS& in) {
  SetRequestInfo(info);
  SetFrames(in.pWaypoints, in.pWaypoints ? in.nCount : 0, MissionItemMessage, MissionItemLength,
            [](uint8_t* payload, const NET_UAV_WAYPOINT_INFO& point) {
              NET_UAV_COMMAND_LONG command;
              if (!PackUAVCommand(point.nCommandType, point.stuCommand, command)) return false;
              const NET_UAV_MISSION_ITEM item = {{},
                                                 uint16_t(point.nSeq),
                                                 command.wCommand,
                                                 command.byTargetSystem,
                                                 command.byTargetComponent,
                                                 3,
                                                 uint8_t(point.nCurrent),
                                                 uint8_t(point.nAutocontinue)};
              std::memcpy(payload, &item, MissionItemLength);
              std::memcpy(payload, command.fParams, sizeof command.fParams);
              return true;
            });
  if (m_bMissing) LOG(LogError, "Failed to NEW Buffer. ");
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
