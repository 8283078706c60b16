#include "zqprotocolstack/face/find_progress.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_FACE_FIND_STATE& r) {
  CountOrNone count = {r.nTokens};
  f.orNull("tokens", r.pTokens, count);
}
static void Map(Fields f, NET_FACE_FIND_STATE& r) {
  f("Token", r.Token);
  f("Progress", r.Progress);
  f("CurrentCount", r.CurrentCount);
}

void CReqFaceFindState::SetRequestInfo(const RequestInfo& info, const NET_IN_ATTACH_FACE_FIND_STATE& in, uint64_t first,
                                       uint64_t second) {
  SetRequest(info, in, first, second);
  m_tokens.clear();
  m_stuIn.pTokens = nullptr;
  if (in.nTokens <= 0 || !in.pTokens) return;
  const size_t size = size_t(in.nTokens) * sizeof *in.pTokens;
  m_stuIn.pTokens = static_cast<uint32_t*>(m_tokens.allocate(size));
  if (m_stuIn.pTokens) std::memcpy(m_stuIn.pTokens, in.pTokens, size);
}

bool CReqFaceFindState::ReadNotice(const Json::Value& params) {
  Arena arena;
  List<"state", NET_FACE_FIND_STATE> states = {};
  Read(params, states, &arena);
  if (arena.exhausted()) return false;
  if (!m_stuIn.cbNotify || !states.count) return true;
  m_nResult = 2;
  m_stuIn.cbNotify(m_nFirst, m_nSecond, states.items, states.count, m_stuIn.dwUser);
  return true;
}

void Map(Fields f, NET_IN_ATTACH_FIND_RESULT_HISTORY& r) { f("Token", r.Token); }

static void Map(Fields f, NET_FIND_HISTORY_PERSON& r) {
  f("UID", r.UID);
  f("Sex", r.Sex, GenderNames);
  f("Age", r.Age);
  f("Emotion", r.Emotion, FaceEmotionNames);
  f("Glasses", r.Glasses);
  f("GlassesType", r.GlassesType, ",SunGlasses,Glasses");
  f.plusOne("Eye", r.Eye);
  f.plusOne("Mouth", r.Mouth);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Beard", r.Beard);
  f("Attractive", r.Attractive, -1);
  f("Image", r.Image, r.ImageCount);
}

template <class Candidate> static void MapFound(Fields f, Candidate& r) {
  f("Similarity", r.Similarity);
  f("Channel", r.Channel);
  f("Time", r.Time);
  MapDateTimeUtcZ(f["TimeRealUTC"], r.TimeRealUTC);
  f("SceneImage", r.SceneImage);
}
static void Map(Fields f, NET_FIND_HISTORY_CANDIDATE& r) {
  MapFound(f, r);
  f("ChannelString", r.ChannelString);
  f("EventType", r.EventType);
  f("Person", r.Person);
}

static void Map(Fields f, FindHistoryTimes& r) {
  f("ObjEnterTime", r.ObjEnterTime);
  f("ObjLeaveTime", r.ObjLeaveTime);
  MapDateTimeUtcZ(f["ObjEnterTimeRealUTC"], r.ObjEnterTimeRealUTC);
  MapDateTimeUtcZ(f["ObjLeaveTimeRealUTC"], r.ObjLeaveTimeRealUTC);
}
template <class Candidate> static void MapFoundObject(Fields f, Candidate& r) {
  MapFound(f, r);
  r.HasTimeRealUTC = f.has("TimeRealUTC");
  f("EventUUID", r.EventUUID);
  f("TimeRecord", r.TimeRecord, r.HasTimeRecord);
}
static void Map(Fields f, NET_FIND_HUMAN_HISTORY_CANDIDATE& r) {
  MapFoundObject(f, r);
  f("Human", r.Human);
  f("Address", r.Address);
}
static void Map(Fields f, NET_FIND_VEHICLE_HISTORY_CANDIDATE& r) {
  MapFoundObject(f, r);
  f("TrafficCar", r.TrafficCar);
}

// A HistoryResultBuffer may still contain the candidates of an earlier notification. So this function clears the
// elements of Candidates that it fills. It doesn't clear the others, since the records are large.
template <class Detail> static void MapDetail(Fields f, Detail& r) {
  f("SmallID", r.SmallID);
  f("PictureID", r.PictureID);
  const uint32_t sent = f["Candidates"].isArray() ? f["Candidates"].size() : 0;
  std::memset(static_cast<void*>(r.Candidates), 0, sizeof r.Candidates[0] * (sent < 50 ? sent : 50));
  f("Candidates", r.Candidates, r.CandidateCount);
}
static void Map(Fields f, NET_FIND_HISTORY_DETAIL& r) { MapDetail(f, r); }
static void Map(Fields f, NET_FIND_HUMAN_HISTORY_DETAIL& r) { MapDetail(f, r); }
static void Map(Fields f, NET_FIND_VEHICLE_HISTORY_DETAIL& r) { MapDetail(f, r); }

template <class Result> static void MapHistory(Fields f, Result& r) {
  f("Token", r.Token);
  f("Progress", r.Progress);
  f("CurrentCount", r.CurrentCount);
  f("Detail", r.Detail, r.DetailCount);
}
void Map(Fields f, NET_FIND_HISTORY_RESULT& r) { MapHistory(f, r); }
void Map(Fields f, NET_FIND_HUMAN_HISTORY_RESULT& r) { MapHistory(f, r); }
void Map(Fields f, NET_FIND_VEHICLE_HISTORY_RESULT& r) { MapHistory(f, r); }

void Map(Fields f, FindHistorySubscription& r) {
  f("SID", r.SID);
  f("Token", r.Token);
}

template <class Result> bool HistoryResultBuffer<Result>::ParseNotify(const char* text) {
  Json::Value root;
  if (!text || !Json::Parse(text, root)) return false;
  if (std::strcmp(root["method"].asText(), "client.notifyFindHistoryResult") != 0) return false;
  if (m_pBuffer) Read(root["params"], *m_pBuffer);
  return true;
}
template class HistoryResultBuffer<NET_FIND_HUMAN_HISTORY_RESULT>;
template class HistoryResultBuffer<NET_FIND_VEHICLE_HISTORY_RESULT>;

}  // namespace Quorin
