#include "zqprotocolstack/analysis/analysis_streams.h"

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "zqprotocolstack/events/event_data.h"
#include "zqprotocolstack/events/traffic/hazards.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_VIDEO_ANALYSE_PROC& r) { f("channel", r.nChannel); }

static void Map(Fields f, NET_VIDEO_TRACK_OBJECT& r) {
  f("ObjectUUID", r.szObjectUUID);
  f.inRange("ObjectTypes", r.nObjectTypes, r.nObjectTypeNum, 0, 3, -1);
  f("BoundingBox", r.stuBoundingBox);
}
static void Map(Fields f, TrackedShip& r) {
  f("ID", r.nID);
  f("Confidence", r.nConfidence);
  f("Longitude", r.dbLongitude);
  f("Latitude", r.dbLatitude);
  f("HeadingAngle", r.dbHeadingAngle);
  f("ObjectPosition", r.stuObjectPosition);
}
static void Map(Fields f, NET_VIDEO_TRACK_OBJECT_EX& r) {
  f.all("Angle", r.nAngle);
  f("Speed", r.nSpeed);
  f("AISFuseObject", r.stuAISFuseObject);
  f.all("CenterPoints", r.dbCenterPoints);
}
void Map(Fields f, NET_VIDEO_TRACK_INFO& r) {
  int32_t all = 0;
  f("channel", r.nChannel);
  f("TrackInfo", r.stuTrackObject, r.nTrackObjectNum);
  f("TrackInfo", r.pstuTrackObjectEx, all);
}

static void* ReadCollision(Fields entry) {
  void* const record = entry.allocate(sizeof(NET_DEV_EVENT_COLLISION_CONFLICT_INFO));
  if (!record) return nullptr;
  EventContext event;
  event.Common.Channel = int32_t(entry["Channel"].asUInt());
  entry["Action"].name(event.Action, AnyCase("Pulse,Start,Stop"));
  MapEventData(entry["Data"], "CollisionConflict", event, record);
  return record;
}
void Map(Fields f, NET_VIDEO_ANALYSE_INFO& r) {
  f("channel", r.nChannel);
  const Fields packet = f["packet"];
  packet("PTS", r.dbPTS);
  packet("Sequence", r.nSequence);
  packet("UTC", r.stuUTC);
  packet("UTCMS", r.nUTCMS);
  packet("ObjectList", r.pstuObjects, r.nObjectNum);
  r.nEventNum = 0;
  if (packet.has("ObjectList") && !r.nObjectNum) return;
  const Fields events = packet["EventList"];
  for (int i = 0; events.isArray() && i < int(events.size()) && i < 32; ++i) {
    if (EventTypeNameToCode(events[i]["Code"].asText()) != 1115) continue;
    r.pstuEventList[r.nEventNum] = ReadCollision(events[i]);
    r.emEventType[r.nEventNum] = 1115;
    if (r.pstuEventList[r.nEventNum]) ++r.nEventNum;
  }
}

bool CAttachVideoAnalyseAnalyseProcEx::ReadNotice(const Json::Value& params) {
  const std::string text = Json::Write(params);
  m_arena.clear();
  m_stuNotice.pszText = m_arena.copy(text.c_str());
  m_stuNotice.nTextLen = m_stuNotice.pszText ? int32_t(text.size()) : 0;
  return m_stuNotice.pszText;
}

}  // namespace Quorin
