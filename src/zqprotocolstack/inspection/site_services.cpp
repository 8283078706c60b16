#include "zqprotocolstack/inspection/site_services.h"

namespace Quorin {

void Map(Fields f, OnJobCheck& r) { f["CheckInfo"]("CheckID", r.CheckID); }
void Map(Fields f, NET_INSPECTOR_CHECK_RESULT_INFO& r) {
  const Fields result = f["CheckResult"];
  result("User", r.User);
  result.inRange("State", r.State, 0, 2, -1);
  result("UTC", r.UTC);
  result("CheckID", r.CheckID);
}
void Map(Fields f, NET_TRUNK_ACCESS_INFO& r) {
  const Fields info = f["Info"];
  info("Type", r.Type);
  info("CabinIndex", r.CabinIndex);
  info("AccessorID", r.AccessorID);
  info("AccessorName", r.AccessorName);
  info("ReviewerID", r.ReviewerID);
  info("ReviewerName", r.ReviewerName);
  info("ApproverID", r.ApproverID);
  info("ApproverName", r.ApproverName);
  info("Result", r.Result);
  info("Time", r.Time);
  info("AccessorSnap", r.AccessorSnap);
  info("ReviewerSnap", r.ReviewerSnap);
  info("ConfirmSnap", r.ConfirmSnap);
  info("RFIDNo", r.RFIDNo);
}
void Map(Fields f, NET_IN_REPLY_REMOTE_APPROVAL& r) {
  f("ApprovalNo", r.ApprovalNo);
  f("ApprovalResult", r.ApprovalResult);
  f("ApproverID", r.ApproverID);
  f("ApproverName", r.ApproverName);
}
void Map(Fields f, NET_OUT_GET_VAULT_DOOR_STATE& r) {
  f("LockState", r.LockState, ",IsClosed,IsOpened");
  f("DoorState", r.DoorState, ",IsClosed,IsOpened");
}
void Map(Fields f, NET_OUT_FINANCIAL_CABINET_GET_STATE& r) {
  f("Temperature", r.Temperature);
  f("Humidity", r.Humidity);
}

void Map(Fields f, NET_IN_GET_FINANCIAL_CABIN_INFO& r) { f("Index", r.Index, r.IndexNum); }
static void Map(Fields f, NET_FINANCIAL_CABIN_INFO& r) {
  f("Amount", r.Amount);
  f("RFIDNo", r.RFIDNo);
  f("BindRFIDNo", r.BindRFIDNo);
  f("Type", r.Type);
  f("DoorState", r.DoorState);
}
void Map(Fields f, NET_OUT_GET_FINANCIAL_CABIN_INFO& r) { f("Info", r.Info, r.InfoNum); }

void Map(Fields f, NET_IN_MAKE_TOKEN& r) {
  f("uuid", r.uuid);
  f("keepLiveTime", r.keepLiveTime);
}

void Map(Fields f, NET_IN_SECURITY_EXPORT_DATA_EX& r) {
  f("key", r.key);
  f("fileTypeMask", r.fileTypeMask);
  f("offset", r.offset);
  f("needLength", r.needLength);
  f("channel", r.channel, r.ChannelValid);
}
void Map(Fields f, NET_OUT_SECURITY_EXPORT_DATA_EX& r) {
  f("totalLength", r.totalLength);
  f("packLength", r.packLength);
}
void Map(Fields f, NET_IN_SECURITY_IMPORT_DATA_EX& r) {
  f("key", r.key);
  f("isOverWrite", r.isOverWrite);
  f("status", r.status, ",Begin,Append,End");
  f("length", r.length);
  f("channel", r.channel, r.ChannelValid);
}
void Map(Fields f, NET_IN_SECURITY_PREPARE_EXPORT_DATA& r) {
  f("key", r.key);
  f("fileTypeMask", r.fileTypeMask);
  f("channel", r.channel, r.ChannelValid);
}
void Map(Fields f, NET_IN_SECURITY_IMEXPORT_GET_CAPS& r) { f("channel", r.channel, r.ChannelValid); }
void Map(Fields f, NET_OUT_SECURITY_IMEXPORT_GET_CAPS& r) { f("SupportTypes", r.SupportTypes, r.SupportTypeCount); }
void Map(Fields f, NET_IN_SECURITY_GET_TASK_STATUS& r) {
  f("Type", r.Type);
  f("channel", r.channel, r.ChannelValid);
}
void Map(Fields f, NET_OUT_SECURITY_GET_TASK_STATUS& r) {
  f("TaskType", r.TaskType, ",None,Import,Export");
  f("Status", r.Status, ",Running,Succeeded,Failed");
  if (r.Status == 3) f("ErrorCode", r.ErrorCode);
  else if (f.reading()) r.ErrorCode[0] = 0;
  f("Progress", r.Progress);
}

}  // namespace Quorin
