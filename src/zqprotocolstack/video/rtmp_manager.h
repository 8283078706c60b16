// Makes a device push live and recorded streams to an RTMP server.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_RTMPMANAGER_ADD {
  uint32_t dwSize;
  int32_t Type;                         // -1 is not written
  int32_t LiveChannel, LiveStreamType;  // LiveStreamType: -1 is not written
  uint8_t Reserved1[1024];
  char FilePath[260], StartTime[20], EndTime[20];
  int32_t RecordChannel, RecordStreamType;  // RecordStreamType: -1 is not written
  uint8_t Reserved2[1024];
  char Url[512];
};
static_assert(sizeof(NET_IN_RTMPMANAGER_ADD) == 2884);
void Map(Fields f, NET_IN_RTMPMANAGER_ADD& r);
struct RtmpAddOutput {
  uint32_t dwSize;
  uint32_t PushId;
  int32_t ErrCode;  // 0 to 5; -1 any other or missing
};
void Map(Fields f, RtmpAddOutput& r);
struct ReqRTMPManagerAdd : ReadsRefusals<"RTMPManager.add", NET_IN_RTMPMANAGER_ADD, RtmpAddOutput> {};

struct RtmpOutput {
  uint32_t dwSize;
  int32_t ErrCode;  // 1 to 3; 0 any other or missing
};
void Map(Fields f, RtmpOutput& r);
using RtmpPushId = One<"PushId", uint32_t>;
struct ReqRTMPManagerRemove : ReadsRefusals<"RTMPManager.remove", RtmpPushId, RtmpOutput> {};
struct ReqRTMPManagerStart : ReadsRefusals<"RTMPManager.start", RtmpPushId, RtmpOutput> {};
struct ReqRTMPManagerStop : ReadsRefusals<"RTMPManager.stop", RtmpPushId, RtmpOutput> {};
struct ReqRTMPManagerPause : ReadsRefusals<"RTMPManager.pause", RtmpPushId, RtmpOutput> {};
struct ReqRTMPManagerResume : ReadsRefusals<"RTMPManager.resume", RtmpPushId, RtmpOutput> {};
struct RtmpSpeedInput {
  uint32_t dwSize;
  uint32_t PushId;
  double Speed;
};
void Map(Fields f, RtmpSpeedInput& r);
struct ReqRTMPManagerSetSpeed : ReadsRefusals<"RTMPManager.setSpeed", RtmpSpeedInput, RtmpOutput> {};

struct RtmpCaps {
  uint32_t dwSize;
  uint32_t MaxLive, MaxRecord;
};
void Map(Fields f, RtmpCaps& r);
struct ReqRTMPManagerGetCaps : NeedsNoResult<"RTMPManager.getCaps", NoRecord, RtmpCaps> {};

struct NET_RTMP_PUSH_INFO {
  uint32_t PushId;
  int32_t Type;    // 0 or 1; -1 any other or missing
  int32_t Status;  // 0 to 4; -1 any other or missing
  uint8_t Reserved[1028];
};
struct NET_OUT_RTMPMANAGER_GETPUSHINFOS {
  uint32_t dwSize;
  int32_t PushInfoNum;
  NET_RTMP_PUSH_INFO PushInfos[32];
};
static_assert(sizeof(NET_OUT_RTMPMANAGER_GETPUSHINFOS) == 33288);
void Map(Fields f, NET_OUT_RTMPMANAGER_GETPUSHINFOS& r);
struct ReqRTMPManagerGetPushInfos : Request<"RTMPManager.getPushInfos", NoRecord, NET_OUT_RTMPMANAGER_GETPUSHINFOS> {};

struct NET_RTMP_STATUS_INFO {
  uint32_t SID, PushId;
  int32_t Status;   // 0 to 4; -1 any other or missing
  int32_t ErrCode;  // 1 to 3; 0 any other or missing
  uint8_t Reserved[1280];
};
void Map(Fields f, NET_RTMP_STATUS_INFO& r);
class CAttachRTMPManagerAttachStatusProc
    : public Attach<"RTMPManager.attachStatus", "client.notifyRTMPStatus", NET_RTMP_STATUS_INFO, RtmpPushId> {
 public:
  RtmpOutput m_stuReply = {};

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct RtmpDetachInput {
  uint32_t SID, PushId;
};
void Map(Fields f, RtmpDetachInput& r);
struct CDetachRTMPManagerDetachStatus : Order<"RTMPManager.detachStatus", RtmpDetachInput> {};

}  // namespace Quorin
