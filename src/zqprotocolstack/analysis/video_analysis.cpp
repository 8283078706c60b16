#include "zqprotocolstack/analysis/video_analysis.h"

#include <cstdio>

#include "Json/value.h"
#include "Mapping/current_record.h"
#include "Texts/dictionary.h"
#include "config/rules/rule.h"
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/notification.h"

namespace Quorin {

static constexpr Names LineNames = "Horizontal,Vertical";

static void Map(Fields f, NET_IN_TEST_CALIBRATE_WITH_SCREEN_POINTS& r) {
  f("type", r.type, LineNames);
  f("start", r.start);
  f("end", r.end);
}
static void Map(Fields f, NET_OUT_TEST_CALIBRATE_WITH_SCREEN_POINTS& r) { f("length", r.length); }
static void Map(Fields f, NET_IN_TEST_CALIBRATE_WITH_METRIC_LENGTH& r) {
  f("type", r.type, LineNames);
  f("length", r.length);
  f("start", r.start);
  f("direction", r.direction);
}
static void Map(Fields f, NET_OUT_TEST_CALIBRATE_WITH_METRIC_LENGTH& r) { f("end", r.end); }

static void Map(Fields f, NET_INTERNAL_OPTION& r) {
  f.preserve(r.Key, r.KeyLen);
  f("Index", r.Index);
  if (f.writing()) f["Key"].store(r.Key);
  else if (r.Key) MapText(f["Key"], r.Key, r.KeyLen);
  f("Value", r.Value);
  f("MinValue", r.MinValue);
  f("MaxValue", r.MaxValue);
}
static void Map(Fields f, NET_OUT_GET_INTERNAL_OPTIONS& r) {
  f.callersArray("options", r.pOptions, r.nMaxOptions, r.nOptions);
}
static void Map(Fields f, NET_IN_TUNE_INTERNAL_OPTIONS& r) { f("options", r.pOptions, r.nOptions); }

static void Map(Fields f, NET_IN_SET_MODULE_STATE& r) {
  f("state", r.state);
  f("index", r.index);
}

// Stores `share`, or 0 if isInRange is false.
static void StoreShare(Fields f, bool isInRange, float share) {
  if (isInRange) f.store(double(share));
  else f.store(0);
}
static void Map(Fields f, NET_IN_SET_PTZ_PRESET_STATUS& r) {
  const Fields status = f["presetStatus"], position = status["Postion"];
  status("PresetID", r.PresetID);
  status("ZoomStatus", r.ZoomStatus, Names("Unknown,Zooming,Idle").writeUnnamedAs(0));
  status("MoveStatus", r.MoveStatus, Names("Unknown,Moving,Idle").writeUnnamedAs(0));
  status("Action", r.Action, Names("Unknown,Scan,Tour,Pattern,Pan").writeUnnamedAs(0));
  status["Focus"]("Status", r.FocusStatus, Names("Unknown,Focusing,Idle").writeUnnamedAs(0));
  status["Focus"]("FocusPosition", r.FocusPosition);
  status("IsEffectiveInTimeSection", r.IsEffectiveInTimeSection);
  StoreShare(position[0], r.Pan >= 0 && r.Pan <= 3600, float(r.Pan <= 1800 ? r.Pan : r.Pan - 3600) / 1800);
  StoreShare(position[1], r.Tilt >= -1800 && r.Tilt <= 1800, float(r.Tilt) / -1800);
  StoreShare(position[2], r.Zoom >= 0 && r.Zoom <= 128, float(r.Zoom) / 128);
}

namespace {
struct SizeOnly {  // for methods that have no input
  uint32_t dwSize;
};
static void Map(Fields, SizeOnly&) {}

struct Method {
  uint32_t code;
  const char* name;
  RecordType in;
  const RecordType* out = nullptr;  // null for a method without output
};
}  // namespace
static const Method Methods[] = {
    {CReqVideoAnalyse::TestScreenPoints, "devVideoAnalyse.testCalibrateWithScreenPoints",
     TypeOf<NET_IN_TEST_CALIBRATE_WITH_SCREEN_POINTS>, &TypeOf<NET_OUT_TEST_CALIBRATE_WITH_SCREEN_POINTS>},
    {CReqVideoAnalyse::TestMetricLength, "devVideoAnalyse.testCalibrateWithMetricLength",
     TypeOf<NET_IN_TEST_CALIBRATE_WITH_METRIC_LENGTH>, &TypeOf<NET_OUT_TEST_CALIBRATE_WITH_METRIC_LENGTH>},
    {CReqVideoAnalyse::GetInternalOptions, "devVideoAnalyse.getInternalOptions", TypeOf<SizeOnly>,
     &TypeOf<NET_OUT_GET_INTERNAL_OPTIONS>},
    {CReqVideoAnalyse::TuneInternalOptions, "devVideoAnalyse.tuneInternalOptions",
     TypeOf<NET_IN_TUNE_INTERNAL_OPTIONS>},
    {CReqVideoAnalyse::ResetInternalOptions, "devVideoAnalyse.resetInternalOptions", TypeOf<SizeOnly>},
    {CReqVideoAnalyse::SetModuleState, "devVideoAnalyse.setModuleState", TypeOf<NET_IN_SET_MODULE_STATE>},
    {CReqVideoAnalyse::SetPtzPresetStatus, "devVideoAnalyse.setPtzPresetStatus", TypeOf<NET_IN_SET_PTZ_PRESET_STATUS>},
};

char* CReqVideoAnalyse::Serialize(int* length) {
  if (!m_pRecord) return nullptr;
  Json::Value root;
  Json::Value& params = root["params"];
  for (const Method& method : Methods) {
    if (method.code != m_nSubType) continue;
    const Context context{false};
    Fields(&params, context).mapCallersRecord(m_pRecord, method.in);
    root["method"] = method.name;
  }
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return Keep(root, length);
}

int CReqVideoAnalyse::Deserialize(const char* text, int) {
  for (const Method& method : Methods) {
    if (method.code != m_nSubType) continue;
    Json::Value parsed;
    if (!text || !m_pRecord || !Json::Parse(text, parsed)) return 0;
    const Json::Value& root = parsed;
    const Json::Value& result = root["result"];
    const bool isTaken = m_nSubType != SetPtzPresetStatus || !result.isNull();
    if (!IsReply(root)) return isTaken;
    m_nResult = 0;
    if (m_nSubType != ResetInternalOptions || result.isBool() || result.isNull()) m_nReply = result.asBool();
    else if (result.isInt() || result.isUInt()) m_nReply = result.asInt64() >= 0;  // 0 counts as success
    const Context context{true};
    const Json::Value& params = root["params"];
    if (method.out && (m_nReply || !params.isNull())) Fields(params, context).mapCallersRecord(m_pRecord, *method.out);
    return isTaken;
  }
  return 0;
}

void Map(Fields f, VideoAnalyseService& r) {
  f("channel", r.channel);
  f["service"].store(r.service);
}
bool CReqVideoAnalyseInstance::SetChannel(const int& channel) {
  if (channel >= 0) m_stuIn.channel = channel;
  return channel >= 0;
}
bool CReqVideoAnalyseInstance::SetService(const char* service) {
  m_service.clear();
  m_stuIn.service = service ? m_service.copy(service) : nullptr;
  return true;
}

void Map(Fields f, NET_IN_GET_LAST_EVENT_INFO& r) {
  f("ClassName", r.ClassName, SceneClassNames);
  f["EventName"].store(EventTypeCodeToName(r.EventName));
  f("OnlySendFrame", r.OnlySendFrame);
}
void Map(Fields f, NET_OUT_GET_LAST_EVENT_INFO& r) {
  f.preserve(r.pEventInfo, r.nEventInfoLen);
  f("State", r.State);
}
bool CReqVideoAnalyseGetLastEventInfo::ParseResult(const Json::Value& root) {
  const Json::Value& params = root["params"];
  if (!m_stuIn.record || params.isNull() || !Request::ParseResult(root)) return false;
  const CurrentRecord out(m_stuOut.record);
  Arena owned;
  if (CReqRealPicture::ParseRequestedEvent(params["EventInfo"], CurrentRecord(m_stuIn.record)->EventName,
                                           out->pEventInfo, uint32_t(out->nEventInfoLen), &out->nRetLen, owned))
    return false;
  out.giveBack();
  m_event.swap(owned);
  return true;
}

static constexpr Names CalibrateTypeNames = ",BinocularPosition,CoordinateMap,GroundMap,Coordinate3D";

void Map(Fields f, NET_IN_CHECK_CALIBRATE& r) {
  f("Channel", r.Channel);
  f("Class", r.Class);
  f("CalibrateType", r.CalibrateType, CalibrateTypeNames);
  const Fields check = f["CheckParam"];
  check("SrcChannel", r.SrcChannel);
  check("DstChannel", r.DstChannel);
  check("CheckPoint", r.CheckPoint, r.CheckPointNum);
}
static void Map(Fields f, NET_OUT_CHECK_CALIBRATE::Point3D& r) {
  Map(f[0], r.x);
  Map(f[1], r.y);
  Map(f[2], r.z);
}
void Map(Fields f, NET_OUT_CHECK_CALIBRATE& r) {
  f("Class", r.Class);
  f("CalibrateType", r.CalibrateType, CalibrateTypeNames);
  const Fields result = f["CheckResult"];
  result("CoordinateHeigh", r.CoordinateHeigh, r.CoordinateHeighNum);
  result("CoordinatePoint", r.CoordinatePoint, r.CoordinatePointNum);
  result("Coordinate3DPoint", r.Coordinate3DPoint, r.Coordinate3DPointNum);
}

void Map(Fields f, NET_OUT_REMOTE_VIDEO_IN_ANALYSE_GET_CAPS& r) {
  f["caps"]("SupportedScene", r.SupportedScene, r.SupportedSceneNum, RuleClassNames);
}

}  // namespace Quorin
