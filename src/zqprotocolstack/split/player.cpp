#include "zqprotocolstack/split/player.h"

#include <algorithm>

#include "zqprotocolstack/split/sources.h"

namespace Quorin {

void Map(Fields f, PlayerQuery& r) {
  f("type", r.type, ",fileListPlayer,filePlayer");
  f("window", r.window);
}

static void Map(Fields f, NET_PLAYER_SEARCH_CONDITION& r) {
  f("Channel", r.Channel);
  f("Device", r.Device);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("VideoStream", r.VideoStream, ",Main,Extra1,Extra2,Extra3");
  f("Events", r.Events, r.EventNum);
}

void Map(Fields f, NET_IN_PLAYER_OPEN& r) {
  const Fields condition = f["condition"], method = condition["ConnectingMethod"];
  if (r.ConnectMode == 0) method.store("Pull");
  if (r.ConnectMode == 1 && (r.PushTransport == 0 || r.PushTransport == 1)) {
    method.store(r.PushTransport ? "UDP-Push" : "TCP-Push");
    condition("PushStream", r.PushStream, PushStreamNames);
  }
  if (r.HasDeviceInfo) MapTableEntry(condition["DeviceInfo"], r.DeviceInfo);
  else if (r.Device) condition["Device"].store(r.Device);
  else condition["Device"].create();
  condition("SearchCondition", r.SearchCondition);
}

void Map(Fields f, PlaylistQuery& r) {
  f("start", r.start);
  f("end", r.end);
  f("limit", r.limit);
}

static void Map(Fields f, NET_PLAYER_PLAYLIST_ITEM& r) {
  f("FilePath", r.FilePath);
  f("Url", r.Url);
  const char* protocol = f["UrlProtocol"].asText();
  r.UrlProtocol = 148;
  if (!std::strcmp(protocol, "Onvif")) r.UrlProtocol = 2;
  if (!std::strcmp(protocol, "Private")) r.UrlProtocol = 100;
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, NET_OUT_PLAYER_GETPLAYLIST& r) { f.callersArray("playlist", r.playlist, r.capacity, r.returned); }

void Map(Fields f, NET_OUT_PLAYER_GETPLAYLISTTIMESECTION& r) {
  for (const NET_PLAYER_TIMESECTION_INFO& info : r.timeSection) f.preserve(info.TimeSections, info.capacity);
  const Fields list = f["timeSection"];
  r.count = int32_t(std::min(list.size(), 256u));
  for (int32_t i = 0; i < r.count; ++i) {
    NET_PLAYER_TIMESECTION_INFO& info = r.timeSection[i];
    const Fields sections = list[i]["TimeSections"];
    list[i]("Event", info.Event);
    info.returned = int32_t(std::min(sections.size(), info.capacity));
    for (int32_t j = 0; info.TimeSections && j < info.returned; ++j) Map(sections[j], info.TimeSections[j]);
  }
}

void Map(Fields f, PlayerDetachInput& r) {
  if (r.proc) f("proc", r.proc);
  if (r.SID) f("SID", r.SID);
}

void Map(Fields f, NET_PLAYER_PROCESS_INFO& r) {
  f("process", r.process);
  f("time", r.time);
}

void Map(Fields f, NET_PLAYER_NOTICE_INFO& r) { f("status", r.status, ",FileChanged,StateChanged,FileListChanged"); }

}  // namespace Quorin
