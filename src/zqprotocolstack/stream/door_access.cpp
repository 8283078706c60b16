#include "zqprotocolstack/stream/door_access.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, OpenSlotWithCard& r) {
  MapEvent(f, r);
  f("Mode", r.Mode);
  f("CardID", r.CardID);
  f("SN", r.SN);
  f("DeviceSN", r.DeviceSN);
  f("OperateType", r.OperateType);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

void Map(Fields f, NoPassage& r) { MapEvent(f, r); }

void Map(Fields f, DynamicPwdLockForInit& r) {
  MapEvent(f, r);
  f("ID", r.ID);
}

void Map(Fields f, DynamicPwdLockUploadRandomCode& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("RandCode", r.RandCode);
  f("OpenKeyVer", r.OpenKeyVer);
}

void Map(Fields f, DynamicPwdLockClose& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("CloseCode", r.CloseCode);
}

void Map(Fields f, SyncUserInfo& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("Type", r.Type, Names("Add,Update,Remove").unknown(-1));
}

void Map(Fields f, DoorControl& r) {
  MapEvent(f, r);
  f.inRange("Method", r.Method, 0, 1, -1);
  f.inRange("State", r.State, 0, 1, -1);
  f("SourceID", r.SourceID);
}

static void Map(Fields f, SwipCardStatus::Reader& r) {
  f("BusinessType", r.BusinessType);
  f.plusOne("Status", r.Status);
}
void Map(Fields f, SwipCardStatus& r) {
  MapEvent(f, r);
  f("CurrentTime", r.CurrentTime);
  f("Device", r.Device, r.DeviceNum);
}

void Map(Fields f, RemoteApproval& r) {
  MapEvent(f, r);
  f("ApprovalNo", r.ApprovalNo);
  f("Type", r.Type);
  f("CabinIndex", r.CabinIndex);
  f("AccessorID", r.AccessorID);
  f("AccessorName", r.AccessorName);
  f("ReviewerID", r.ReviewerID);
  f("ReviewerName", r.ReviewerName);
  f("CabinList", r.CabinList, r.CabinListNum);
}

void Map(Fields f, VideoTalk& r) {
  MapEvent(f, r);
  f("LocalID", r.LocalID);
  f("RemoteID", r.RemoteID);
  f("Type", r.Type, ",Invite,Ring,Answer,Hangup");
  f("Time", r.Time);
  f("IP", r.IP);
}

extern const Rows<AlarmType> DoorAccessAlarms = {
    {13383, TypeOf<DoorControl>},
    {13401, TypeOf<SwipCardStatus>},
    {13452, TypeOf<VideoTalk>},
    {13491, TypeOf<RemoteApproval>},
    {13492, TypeOf<DynamicPwdLockForInit>},
    {13493, TypeOf<DynamicPwdLockUploadRandomCode>},
    {13494, TypeOf<DynamicPwdLockForOpen>},
    {13495, TypeOf<DynamicPwdLockClose>},
    {13496, TypeOf<SyncUserInfo>},
    {13525, TypeOf<NoPassage>},
    {13566, TypeOf<OpenSlotWithCard>},
};

}  // namespace Quorin::Stream
