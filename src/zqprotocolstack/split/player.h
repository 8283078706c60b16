// The player that plays recordings in a window, and the port at which a window receives a pushed stream.
// CReqSplitGetPlayer returns the object of the player. Requests to the player need this object in their RequestInfo:
// the member `player` of their input is not written.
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
  int32_t type;  // 1 player for a list of files, 2 player for one file
  int32_t window;
};
static_assert(sizeof(PlayerQuery) == 24);
void Map(Fields f, PlayerQuery& r);
struct CReqSplitGetPlayer : SplitRequest<"split.getPlayer", PlayerQuery, One<"player", uint32_t>> {};

// Asks for the port at which a window receives a stream that another device pushes. The RequestInfo must have the
// object of the split, since neither a channel nor a compositeID is written.
struct CReqSplitGetPushInfo : Request<"split.getPushInfo", One<"window">, One<"info", One<"port">>> {};

struct NET_PLAYER_SEARCH_CONDITION {
  uint32_t dwSize;
  char Device[128];
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t VideoStream;  // 1 main stream, 2 to 4 extra streams
  CountOrNone EventNum;
  EventTypeCode Events[256];
};
static_assert(sizeof(NET_PLAYER_SEARCH_CONDITION) == 1216);
struct NET_IN_PLAYER_OPEN {
  uint32_t dwSize;
  uint64_t player;
  const char* Device;  // used when HasDeviceInfo isn't 1
  NET_PLAYER_SEARCH_CONDITION SearchCondition;
  ExactBool HasDeviceInfo;
  RemoteDeviceDesc DeviceInfo;
  int32_t ConnectMode;    // 0 the decoder pulls the stream, 1 the other device pushes it
  int32_t PushTransport;  // 0 TCP, 1 UDP
  int32_t PushStream;     // code of PushStreamNames (sources.h)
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
  int32_t UrlProtocol;  // 2 "Onvif", 100 "Private", 148 any other or missing
  DateTime StartTime, EndTime;
};
struct NET_OUT_PLAYER_GETPLAYLIST {
  uint32_t dwSize;
  NET_PLAYER_PLAYLIST_ITEM* playlist;  // the caller's array, with `capacity` elements
  int32_t capacity, returned;
};
static_assert(sizeof(NET_OUT_PLAYER_GETPLAYLIST) == 24);
void Map(Fields f, NET_OUT_PLAYER_GETPLAYLIST& r);
struct CReqSplitPlayerOperateGetPlayList : Request<"player.getPlaylist", PlaylistQuery, NET_OUT_PLAYER_GETPLAYLIST> {};

struct NET_PLAYER_TIMESECTION_INFO {  // the times of the events of one type
  uint32_t dwSize;
  EventTypeCode Event;
  TimeSection* TimeSections;  // the caller's array, with `capacity` elements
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

// Subscriptions to the player's progress, and to changes of its state and its files.
template <Key method> struct PlayerAttach : Subscribe<method> {
  PlayerAttach() { this->m_emProc = Proc::Id; }
};
// The input of the requests that end a subscription: the number that GetProc of the subscribing request returns, and
// the SID from the reply to that request. A member that is 0 is not written.
struct PlayerDetachInput {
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
  int32_t status;  // 1 file changed, 2 state changed, 3 list of files changed
  uint8_t Reserved[508];
};
void Map(Fields f, NET_PLAYER_NOTICE_INFO& r);
struct CReqSplitPlayerStateNotify : Notified<"player.notify", NET_PLAYER_NOTICE_INFO> {};

}  // namespace Quorin
