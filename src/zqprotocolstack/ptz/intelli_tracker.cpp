#include "zqprotocolstack/ptz/intelli_tracker.h"

#include <iterator>
#include <new>

#include "Json/value.h"
#include "Mapping/versions.h"

namespace Quorin {

void Map(Fields, NET_IN_ATTACH_INTELLI_TRACKER_DETAIL&) {}

void Map(Fields f, NET_INTELLI_TRACKER_STATE& r) {
  f("state", r.state, ",start,stop");
  f["info"].inRange("stopType", r.stopType, 1, 6, 0);
}

void Map(Fields f, NET_IN_SET_LOCK_DURATION& r) { f("time", r.time); }

static bool HasScene(uint32_t operation) {
  return operation <= TrackerGotoScene || operation == TrackerMarkSceneMaxZoom;
}
static bool HasLimit(uint32_t operation) {
  return operation == TrackerMarkSceneLimit || operation == TrackerGotoSceneLimit;
}

template <class T> static bool CopyDetail(const void* from, NET_IN_INTELLI_TRACKER* to) {
  T* copy = new (std::nothrow) T{sizeof(T)};
  if (!copy) return false;
  CopyVersion(static_cast<const T*>(from), copy);
  to->detail = copy;
  to->detailSize = sizeof(T);
  return true;
}
bool ParamConvertIntelliTrackerIn(const NET_IN_INTELLI_TRACKER* source, NET_IN_INTELLI_TRACKER* target) {
  // A member that lies behind the end of an older record is not read.
  constexpr uint32_t endOfOperation = offsetof(NET_IN_INTELLI_TRACKER, operation) + sizeof source->operation;
  constexpr uint32_t endOfDetailSize = offsetof(NET_IN_INTELLI_TRACKER, detailSize) + sizeof source->detailSize;
  if (!source || !target || CallersSize(*source) < endOfOperation) return true;
  target->operation = source->operation;
  target->detail = nullptr;
  target->detailSize = 0;
  const void* detail = CallersSize(*source) < endOfDetailSize ? nullptr : source->detail;
  const uint32_t size = detail ? *static_cast<const uint32_t*>(detail) : 0;
  if (!detail || (size && size != uint32_t(source->detailSize))) return true;
  if (HasScene(target->operation)) return CopyDetail<NET_INTELLI_TRACKER_SCENE>(detail, target);
  if (HasLimit(target->operation)) return CopyDetail<NET_INTELLI_TRACKER_SCENE_LIMIT>(detail, target);
  if (target->operation == TrackerTrackObject) return CopyDetail<NET_INTELLI_TRACKER_TRACK_OBJECT>(detail, target);
  return true;
}
bool FreeIntelliTrackerIn(NET_IN_INTELLI_TRACKER* copy) {
  if (!copy) return false;
  if (HasScene(copy->operation)) delete static_cast<NET_INTELLI_TRACKER_SCENE*>(copy->detail);
  if (HasLimit(copy->operation)) delete static_cast<NET_INTELLI_TRACKER_SCENE_LIMIT*>(copy->detail);
  if (copy->operation == TrackerTrackObject) delete static_cast<NET_INTELLI_TRACKER_TRACK_OBJECT*>(copy->detail);
  copy->detail = nullptr;
  return true;
}

static void Map(Fields f, NET_INTELLI_TRACKER_SCENE& r) { f("scene", r.scene); }
static void Map(Fields f, NET_INTELLI_TRACKER_SCENE_LIMIT& r) {
  f("scene", r.scene);
  f("type", r.type, Names("Top,Bottom,Left,Right").writeUnnamedAs(0));
}
static void Map(Fields f, NET_INTELLI_TRACKER_TRACK_OBJECT& r) {
  const Fields object = f["object"];
  object["ObjectID"].store(r.ObjectID < 0 ? -1 : r.ObjectID);
  object("BoundingBox", r.BoundingBox);
  object("TrackTimeOut", r.TrackTimeOut);
  object("StaticTimeOut", r.StaticTimeOut);
  object("LinkTargetUUID", r.LinkTargetUUID);
}
template <class T> static bool WriteDetail(Json::Value& params, const NET_IN_INTELLI_TRACKER& in) {
  if (!in.detail || in.detailSize != sizeof(T)) return false;
  Write(params, *static_cast<const T*>(in.detail));
  return true;
}
char* CReqIntelliTracker::Serialize(int* length) {
  static const char* const Methods[] = {"devIntelliTracker.markScene",
                                        "devIntelliTracker.gotoScene",
                                        "devIntelliTracker.markSceneLimit",
                                        "devIntelliTracker.gotoSceneLimit",
                                        "devIntelliTracker.markSceneMaxZoom",
                                        "devIntelliTracker.trackObject",
                                        "devIntelliTracker.start",
                                        "devIntelliTracker.stop"};
  if (!m_pInput || m_pInput->operation >= std::size(Methods)) return nullptr;
  Json::Value root;
  Json::Value& params = root["params"];
  if (HasScene(m_pInput->operation) && !WriteDetail<NET_INTELLI_TRACKER_SCENE>(params, *m_pInput)) return nullptr;
  if (HasLimit(m_pInput->operation) && !WriteDetail<NET_INTELLI_TRACKER_SCENE_LIMIT>(params, *m_pInput)) return nullptr;
  if (m_pInput->operation == TrackerTrackObject && !WriteDetail<NET_INTELLI_TRACKER_TRACK_OBJECT>(params, *m_pInput))
    return nullptr;
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  root["method"] = Methods[m_pInput->operation];
  return Keep(root, length);
}
int CReqIntelliTracker::Deserialize(const char* text, int) {
  Json::Value root;
  if (!text || !Json::Parse(text, root)) return 0;
  if (IsReply(root)) m_nReply = root["result"].asBool();
  return 1;
}

bool CAttachIntelliTrackerDetail::PacketParams(Json::Value& root) {
  m_nProc = GetProc();
  return Attach::PacketParams(root);
}
bool CAttachIntelliTrackerDetail::ParseResult(const Json::Value& root) {
  const bool good = Attach::ParseResult(root);
  if (good && m_nResult && !root["callback"].isNull()) m_nProc = root["callback"].asUInt();
  return good;
}

bool CReqSetLockDuration::PacketParams(Json::Value& root) {
  root["object"] = m_nObject;
  return Order::PacketParams(root);
}

static void MapSwitch(Fields f, ExactBool& on) {
  if (f.writing()) f.store(int32_t(bool(on)));
  else on = f.asInt() == 1;
}
void Map(Fields f, TargetDisplay& r) {
  f("channel", r.channel);
  MapSwitch(f["displayTargetBox"], r.displayTargetBox);
  MapSwitch(f["displayTrackBox"], r.displayTrackBox);
  MapSwitch(f["displayTargetNumber"], r.displayTargetNumber);
}

void Map(Fields f, TrackMode& r) {
  f("channel", r.channel);
  f.inRange("mode", r.mode, 0, 3, -1);
}

}  // namespace Quorin
