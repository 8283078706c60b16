// The player of a window: opening recordings in it, playing them, and following it. Its object on the device is what
// "split.getPlayer" tells; all other requests go to it.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/records/remote_device_desc.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct PlayerQuery {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t type;  // 1 of a list of files, 2 of one file
  int32_t window;
};
static_assert(sizeof(PlayerQuery) == 24);
void Map(Fields f, PlayerQuery& r);
struct CReqSplitGetPlayer : SplitRequest<"split.getPlayer", PlayerQuery, One<"player", uint32_t>> {};

// Where the window takes a pushed stream.
struct CReqSplitGetPushInfo : Request<"split.getPushInfo", One<"window">, One<"info", One<"port">>> {};

struct NET_PLAYER_SEARCH_CONDITION {
  uint32_t dwSize;
  char Device[128];
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t VideoStream;  // 1 the main one, 2 to 4 the extra ones
  CountOrNone EventNum;
  EventTypeCode Events[256];
};
static_assert(sizeof(NET_PLAYER_SEARCH_CONDITION) == 1216);
struct NET_IN_PLAYER_OPEN {
  uint32_t dwSize;
  uint64_t player;
  const char* Device;  // counts when there is no description
  NET_PLAYER_SEARCH_CONDITION SearchCondition;
  ExactBool HasDeviceInfo;
  RemoteDeviceDesc DeviceInfo;
  int32_t ConnectMode;    // 0 the decoder pulls the stream, 1 it is pushed
  int32_t PushTransport;  // 0 TCP, 1 UDP
  int32_t PushStream;     // of PushStreamNames
};
static_assert(sizeof(NET_IN_PLAYER_OPEN) == 2000);
void Map(Fields f, NET_IN_PLAYER_OPEN& r);
struct CReqSplitPlayerOperateOpen : Request<"player.open", NET_IN_PLAYER_OPEN> {};
struct CReqSplitPlayerOperateClose : Request<"player.close"> {};

struct CReqSplitPlayerOperateStart : Request<"player.start"> {};
struct CReqSplitPlayerOperateStop : Request<"player.stop"> {};
struct CReqSplitPlayerOperatePause : Request<"player.pause"> {};
struct CReqSplitPlayerOperateResume : Request<"player.resume"> {};
struct CReqSplitPlayerOperateSeekTime : Request<"player.seekTime", One<"time", DateTime>> {};
struct CReqSplitPlayerOperateStepFrame : Request<"player.stepFrame", One<"forward", Bool>> {};
struct CReqSplitPlayerOperateSetSpeed : Request<"player.setSpeed", One<"speed", float>> {};
struct CReqSplitPlayerOperateSetVolume : Request<"player.setVolume", One<"volume">> {};

using PlayerState = Named<",Error,Reading,Standby,Running,Paused,Closed">;
struct CReqSplitPlayerOperateGetState : Request<"player.getState", NoRecord, One<"state", PlayerState>> {};
struct CReqSplitPlayerOperateGetTime : Request<"player.getTime", NoRecord, One<"time", DateTime>> {};
struct CReqSplitPlayerOperateGetSpeed : Request<"player.getSpeed", NoRecord, One<"speed", float>> {};
struct CReqSplitPlayerOperateGetVolume : Request<"player.getVolume", NoRecord, One<"volume">> {};

struct PlaylistQuery {
  uint32_t dwSize;
  uint64_t player;
  DateTime start, end;
  int32_t limit;
};
static_assert(sizeof(PlaylistQuery) == 72);
void Map(Fields f, PlaylistQuery& r);
struct NET_PLAYER_PLAYLIST_ITEM {
  int32_t Reserved;
  char FilePath[260], Url[260];
  int32_t UrlProtocol;  // 2 "Onvif", 100 "Private", 148 any other
  DateTime StartTime, EndTime;
};
struct NET_OUT_PLAYER_GETPLAYLIST {
  uint32_t dwSize;
  NET_PLAYER_PLAYLIST_ITEM* playlist;  // the caller's
  int32_t capacity, returned;
};
static_assert(sizeof(NET_OUT_PLAYER_GETPLAYLIST) == 24);
void Map(Fields f, NET_OUT_PLAYER_GETPLAYLIST& r);
struct CReqSplitPlayerOperateGetPlayList : Request<"player.getPlaylist", PlaylistQuery, NET_OUT_PLAYER_GETPLAYLIST> {};

struct NET_PLAYER_TIMESECTION_INFO {  // when there was an event of this type
  uint32_t dwSize;
  EventTypeCode Event;
  TimeSection* TimeSections;  // the caller's
  uint32_t capacity;
  int32_t returned;
};
struct NET_OUT_PLAYER_GETPLAYLISTTIMESECTION {
  uint32_t dwSize;
  int32_t count;
  NET_PLAYER_TIMESECTION_INFO timeSection[256];
};
static_assert(sizeof(NET_OUT_PLAYER_GETPLAYLISTTIMESECTION) == 6152);
void Map(Fields f, NET_OUT_PLAYER_GETPLAYLISTTIMESECTION& r);
struct CReqSplitPlayerOperateGetPlayListTS
    : Request<"player.getPlaylistTimeSection", NoRecord, NET_OUT_PLAYER_GETPLAYLISTTIMESECTION> {};

// Subscriptions to how far the player is, and to changes of its state and its files.
template <Key method> struct PlayerAttach : Subscribe<method> {
  PlayerAttach() { this->m_emProc = Proc::Id; }
};
struct PlayerDetachInput {  // GetProc and the SID of the attachment; what is 0 is not sent
  uint32_t proc, SID;
};
void Map(Fields f, PlayerDetachInput& r);
struct CReqSplitPlayerProcessAttach : PlayerAttach<"player.attachProcess"> {};
struct CReqSplitPlayerProcessDetach : Order<"player.detachProcess", PlayerDetachInput> {};
struct CReqSplitPlayerStateAttach : PlayerAttach<"player.attachNotice"> {};
struct CReqSplitPlayerStateDetach : Order<"player.detachNotice", PlayerDetachInput> {};

struct NET_PLAYER_PROCESS_INFO {
  double process;
  DateTime time;
  uint8_t Reserved[512];
};
void Map(Fields f, NET_PLAYER_PROCESS_INFO& r);
struct CReqSplitPlayerProcessNotify : Notified<"client.notifyPlayerProcess", One<"info", NET_PLAYER_PROCESS_INFO>> {};
struct NET_PLAYER_NOTICE_INFO {
  int32_t status;  // 1 another file, 2 another state, 3 another list of files
  uint8_t Reserved[508];
};
void Map(Fields f, NET_PLAYER_NOTICE_INFO& r);
struct CReqSplitPlayerStateNotify : Notified<"player.notify", NET_PLAYER_NOTICE_INFO> {};

}  // namespace Quorin
