#include "zqprotocolstack/diagnosis/video_diagnosis.h"

#include "Json/value.h"
#include "Utils/split.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

static void Map(Fields f, NET_IN_VIDEO_DIAGNOSIS_START_FIND& r) {
  if (r.Device) f["Device"].store(r.Device);
  else f["Device"].create();
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("VideoChannel", r.VideoChannel);
  if (!r.DetectionNum) f["Detection"].create();
  for (int i = 0; r.Detection && i < r.DetectionNum && r.Detection[i].pBuffer; ++i)
    f["Detection"][i].store(r.Detection[i].pBuffer);
  f("Project", r.Project);
  f("CollectivityState", r.CollectivityState, r.CollectivityStateNum, "Successed,Failed");
}

namespace {
enum Kind { Subscription, FindStart, FindStep, FindStop };
constexpr struct {
  uint32_t code;
  const char* name;
  Kind kind;
  bool isRead = true;  // whether Deserialize reads the replies
} Methods[] = {
    {CReqVideoDiagnosis::Attach, "videoDiagnosisServer.attach", Subscription},
    {CReqVideoDiagnosis::StartFind, "videoDiagnosisServer.startFind", FindStart},
    {CReqVideoDiagnosis::DoFind, "videoDiagnosisServer.doFind", FindStep},
    {CReqVideoDiagnosis::StopFind, "videoDiagnosisServer.stopFind", FindStop},
    {CReqVideoDiagnosis::ManagerStartFind, "videoDiagnosisServerManager.startFind", FindStart},
    {CReqVideoDiagnosis::ManagerDoFind, "videoDiagnosisServerManager.doFind", FindStep},
    {CReqVideoDiagnosis::ManagerStopFind, "videoDiagnosisServerManager.stopFind", FindStop},
    {CReqVideoDiagnosis::ManagerAttach, "videoDiagnosisServerManager.attach", Subscription},
    {CReqVideoDiagnosis::Detach, "videoDiagnosisServer.detach", Subscription, false},
    {CReqVideoDiagnosis::ManagerDetach, "videoDiagnosisServerManager.detach", Subscription, false},
};
}  // namespace

char* CReqVideoDiagnosis::Serialize(int* length) {
  Json::Value root;
  Json::Value& params = root["params"];
  for (const auto& method : Methods) {
    if (method.code != m_nSubType) continue;
    root["method"] = method.name;
    if (method.kind == Subscription) {
      params["object"] = uint32_t(m_nAttachObject);
      params["proc"] = uint32_t(m_nProc);
    } else if (method.kind == FindStart) {
      params["condition"];
      if (m_pRecord) Write(params["condition"], *static_cast<NET_IN_VIDEO_DIAGNOSIS_START_FIND*>(m_pRecord));
    } else {
      params["token"] = m_nToken;
    }
    if (method.kind != FindStep) continue;
    if (!m_pRecord) return nullptr;
    const auto& page = *static_cast<NET_IN_VIDEO_DIAGNOSIS_DO_FIND*>(m_pRecord);
    params["count"] = page.Count;
    params["beginNumber"] = page.BeginNumber;
  }
  root["object"] = m_stuInfo.object;
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return Keep(root, length);
}

int CReqVideoDiagnosis::Deserialize(const char* text, int) {
  for (const auto& method : Methods) {
    if (method.code != m_nSubType || !method.isRead) continue;
    Json::Value parsed;
    if (!text || !Json::Parse(text, parsed)) return 0;
    const Json::Value& root = parsed;
    const Json::Value &result = root["result"], &params = root["params"];
    if (!IsReply(root)) {
      if (method.kind != Subscription) return 1;
      m_nResult = 1;
      AddResult({.AlarmCode = 290, .Reserved2 = {1}}, TypeOf<NET_REAL_DIAGNOSIS_RESULT>, params);
      return 1;
    }
    m_nResult = method.kind == FindStep;
    m_nReply = result.asBool();
    if (!m_nReply && params.isNull()) return 1;
    const Context context{true};
    const Fields f(params, context);
    if (method.kind == FindStart) f("token", m_nToken);
    if (method.kind == FindStart && m_pRecord)
      f("totalCount", static_cast<NET_OUT_VIDEO_DIAGNOSIS_START_FIND*>(m_pRecord)->TotalCount);
    if (method.kind == FindStep && m_pRecord) f.mapCallersRecord(m_pRecord, TypeOf<NET_OUT_VIDEO_DIAGNOSIS_DO_FIND>);
    return 1;
  }
  return 0;
}

void Map(Fields f, NET_VIDEO_DIAGNOSIS_PLATFORM_INFO& r) {
  f.inRange("Type", r.Type, 1, 3, 0);
  f("IP", r.IP);
  f("Port", r.Port);
  f("UserName", r.UserName);
  f("PassWord", r.PassWord);
}

bool CReqStartRealTimeProject::PacketParams(Json::Value& root) {
  Json::Value project;
  if (m_stuIn.ProjectInfo && Json::Parse(m_stuIn.ProjectInfo, project)) root["params"]["projectInfo"] = project;
  return m_stuIn.ProjectInfo;
}
bool Map(Fields f, NET_IN_STOP_REAL_TIME_PROJECT& r) {
  if (!r.ProjectNames) return false;
  CStrParse names(r.ProjectNames, ",");
  for (int i = 0; r.ProjectNames[0] && i < int(names.Count()); ++i)
    f["projectInfo"][i]["Project"].store(names.GetItem(i).c_str());
  return true;
}

void Map(Fields f, RealTimeProject& r) {
  f("Project", r.Project);
  f("StartTime", r.StartTime);
  f("IsCycle", r.IsCycle);
  f("Task", r.Task);
}
void Map(Fields f, RealTimeProjectName& r) { f("Project", r.Project); }
void Map(Fields f, RealTimeProjectTask& r) {
  f("VideoChannel", r.VideoChannel);
  f("Project", r.Project);
  f("Task", r.Task);
  f("Device", r.Device);
}
void Map(Fields f, RealTimeProjectCount& r) { f("Count", r.Count); }
void Map(Fields f, LocalRemoteLists& r) {
  f("local", r.local, r.localNum);
  f("remote", r.remote, r.remoteNum);
}

}  // namespace Quorin
