#include "zqprotocolstack/storage/snapshots.h"

namespace Quorin {

void Map(Fields f, UploadConfirm& r) {
  f("result", r.result);
  f("filePath", r.filePath);
}

void Map(Fields f, SnapCaps& r) {
  const Fields caps = f["caps"], encryption = caps["SupportEncryptNotify"];
  caps("SupportSnapSchedule", r.SupportSnapSchedule);
  caps("SupportFtpPathMode", r.SupportFtpPathMode);
  caps("SupportFtpUpNoplate", r.SupportFtpUpNoplate);
  caps("SupportPicLocalURL", r.SupportPicLocalURL);
  caps["ManualSnapshot"]("DeviceSnapshot", r.DeviceSnapshot);
  caps["TransferOffline"]("Enable", r.TransferOffline);
  caps["TransferOffline"]("MaxOfflines", r.MaxOfflines);
  encryption("Enable", r.EncryptNotify);
  encryption("AlgorithmList", r.AlgorithmList, r.AlgorithmNum, ",AES256-OFB,SM1-OFB,SM4-OFB");
}

void Map(Fields f, SnapCustomCaps& r) { f("SupportXRaySubscribeRule", r.SupportXRaySubscribeRule); }

void Map(Fields f, StoragePictureParam& r) {
  f("channel", r.channel);
  f("storageWholePic", r.storageWholePic);
}

void Map(Fields f, UploadAnswer& r) {
  f("result", r.result);
  f.all("PicID", r.Ack.PicID);
  f("ClientID", r.Ack.ClientID);
  f("ClientIP", r.Ack.ClientIP);
  f("EventUUID", r.Ack.EventUUID);
  f.unlessEmpty("IPv6", r.Ack.IPv6);
}

void Map(Fields f, SnapFromRecordParam& r) {
  f("Channel", r.Channel);
  f("Time", r.Time);
  f("Type", r.Type);
  f("Size", r.Size);
  f("StreamType", r.StreamType, r.HasStreamType);
}
void Map(Fields f, SnapFromRecordResult& r) {
  f("Time", r.Time);
  f("ImageSize", r.ImageSize);
}

void Map(Fields f, SnapFilter& r) {
  const Fields filter = f["filter"];
  filter("TargetType", r.TargetType, "Client,FTPServer");
  filter("ClientIP", r.ClientIP);
  filter("StartTime", r.StartTime);
  filter("EndTime", r.EndTime);
}

static void Map(Fields f, SnapTaskInfo& r) {
  f("CameraID", r.CameraID);
  const Fields stream = f["RemoteStream"], picture = f["SnapParam"];
  stream("IP", r.IP);
  stream("Port", r.Port);
  stream("UserName", r.UserName);
  stream("Password", r.Password);
  stream("Protocol", r.Protocol);
  stream("Url", r.Url);
  picture("Width", r.Width);
  picture("Height", r.Height);
  picture("format", r.format);
}
void Map(Fields f, SnapTaskList& r) { f["Task"]("InfoList", r.Tasks, r.TaskNum); }

void Map(Fields f, SnapTaskId& r) { f("taskId", r.taskId); }

}  // namespace Quorin
