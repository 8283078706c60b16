#include "zqprotocolstack/video/rtmp_manager.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_RTMPMANAGER_ADD& r) {
  const Fields live = f["LiveStream"], record = f["RecordStream"];
  if (r.Type != -1) f("Type", r.Type);
  live("Channel", r.LiveChannel);
  if (r.LiveStreamType != -1) live("StreamType", r.LiveStreamType);
  record("FilePath", r.FilePath);
  record("Channel", r.RecordChannel);
  record("StartTime", r.StartTime);
  record("EndTime", r.EndTime);
  if (r.RecordStreamType != -1) record("StreamType", r.RecordStreamType);
  f("Url", r.Url);
}

void Map(Fields f, RtmpAddOutput& r) {
  f("PushId", r.PushId);
  f.inRange("ErrCode", r.ErrCode, 0, 5, -1);
}

void Map(Fields f, RtmpOutput& r) { f.inRange("ErrCode", r.ErrCode, 1, 3, 0); }

void Map(Fields f, RtmpSpeedInput& r) {
  f("PushId", r.PushId);
  f("Speed", r.Speed);
}

void Map(Fields f, RtmpCaps& r) {
  f("MaxLive", r.MaxLive);
  f("MaxRecord", r.MaxRecord);
}

static void Map(Fields f, NET_RTMP_PUSH_INFO& r) {
  f("PushId", r.PushId);
  f.inRange("Type", r.Type, 0, 1, -1);
  f.inRange("Status", r.Status, 0, 4, -1);
}

void Map(Fields f, NET_OUT_RTMPMANAGER_GETPUSHINFOS& r) { f("PushInfos", r.PushInfos, r.PushInfoNum); }

void Map(Fields f, NET_RTMP_STATUS_INFO& r) {
  f("SID", r.SID);
  const Fields info = f["Info"];
  info("PushId", r.PushId);
  info.inRange("Status", r.Status, 0, 4, -1);
  info.inRange("ErrCode", r.ErrCode, 1, 3, 0);
}

bool CAttachRTMPManagerAttachStatusProc::ParseResult(const Json::Value& root) {
  if (IsReply(root) && !root["params"].isNull()) Read(root["params"], m_stuReply);
  return AttachRequest::ParseResult(root);
}

void Map(Fields f, RtmpDetachInput& r) {
  f("SID", r.SID);
  f("PushId", r.PushId);
}

}  // namespace Quorin
