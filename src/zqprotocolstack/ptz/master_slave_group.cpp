#include "zqprotocolstack/ptz/master_slave_group.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, MainSubGroupAttachInput& r) {
  f("group", r.group);
  f("Channel", r.Channel);
}
void Map(Fields f, StartAutoCalibrateInput& r) {
  f.unlessEmpty("Mode", r.Mode);
  f["CalibrateInfo"]("PresetID", r.PresetID);
  f["CalibrateInfo"]("GroupIndex", r.GroupIndex);
}

void Map(Fields f, CalibrateStatusAttachInput& r) {
  f("Group", r.Group);
  f("GroupAll", r.GroupAll);
}
void Map(Fields f, CalibrateStatusDetachInput& r) {
  f("Group", r.Group);
  f("GroupAll", r.GroupAll);
}
void Map(Fields f, CalibrateStatusInfo& r) {
  f.preserve(r.Group, r.Mode);
  f.ifPresent("Group", r.Group);
  f.ifPresent("Mode", r.Mode);
  f("State", r.State, ",Start,Doing,End,LackScene");
  f("Progress", r.Progress);
  f("FailedGroups", r.FailedGroups, r.FailedGroupsNum);
}
bool CReqCalibrateStatusDetach::PacketParams(Json::Value& root) {
  root["params"]["SID"] = m_nSID;
  return Order::PacketParams(root);
}

void Map(Fields f, MasterSlaveGroupCaps& r) {
  const Fields track = f["MasterSlaveTrack"];
  f("role", r.role, TrackerRoleNames);
  f("CalibrationModes", r.CalibrationModes, r.CalibrationModesNum, ",Auto,Manual");
  f("CaliSceneCnt", r.CaliSceneCnt);
  f("CaliSceneSplit", r.CaliSceneSplit, ",NoSplit,HorizontalSplit");
  track("Support", r.Support);
  track("Master", r.Master, r.MasterNum);
  track("Slaver", r.Slaver, r.SlaverNum);
  r.SupportMode = 3;
  track.ifPresent("SupportMode", r.SupportMode, ",Link,Indepent,Default");
}
void Map(Fields f, MasterSlaveGroupChannel& r) {
  f("group", r.group);
  f("slave", r.slave);
  f("master", r.master);
  f("Channel", r.Channel);
}

void Map(Fields f, TrackToken& r) { f("token", r.token); }
void Map(Fields f, TrackPoint& r) {
  f("token", r.token);
  f("point", r.point);
  f.all("masterInfo", r.masterInfo);
}
void Map(Fields f, TrackObject& r) {
  f("token", r.token);
  f("class", r.classOfObject);
  f("objectID", r.objectID);
}
void Map(Fields f, TrackRect& r) {
  f("token", r.token);
  f("rect", r.rect);
  f("Direction", r.Direction);
}
void Map(Fields f, TrackRectPtz& r) {
  f("Token", r.Token);
  f("Rect", r.Area);
  f.all("PTZ", r.PTZ);
}
void Map(Fields f, TrackedRect& r) { f("Rect", r.Area); }

}  // namespace Quorin
