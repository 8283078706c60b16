#include "zqprotocolstack/synopsis/video_synopsis.h"

#include <algorithm>
#include <tuple>

#include "Json/value.h"
#include "Mapping/current_record.h"

namespace Quorin {

template <class In> static void MapSettings(Fields f, In& r) {  // all settings except r.Rule, which Serialize writes
  f("videoSynopsisGlobal", r.Global);
  f("videoSynopsisAnalyseModule", r.Module);
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_ADD& r) {
  f("fileList", r.Files, r.FileNum);
  MapSettings(f, r);
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_ADD_SYNO_INFO& r) {
  f("taskID", r.TaskID);
  MapSettings(f, r);
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK& r) {
  f("fileList", r.Files, r.FileNum);
  f.unlessEmpty("Name", r.Name);
}
template <class In> static void MapChannels(Fields f, In& r) {
  f("channel", r.Channel, r.ChannelNum);
  f("startTime", r.StartTime);
  f("endTime", r.EndTime);
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL& r) { MapChannels(f, r); }
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_START_FIND_HISTORY& r) { MapChannels(f, r); }

static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_PAUSE& r) { f("taskID", r.TaskID, r.TaskIDNum); }
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_REMOVE& r) {
  f("taskID", r.TaskID, r.TaskIDNum);
  f("type", r.Type, Names("PreTask,Syno").from(1).omitUnnamed());
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_GET_STATE& r) { f("taskID", r.TaskID); }

// Writes which results to get. Returns false if the caller set no condition.
template <class In> static bool MapPage(Fields f, In& r) {
  f("beginNumber", r.BeginNumber);
  f("count", r.Count);
  return r.Condition;
}
static bool Map(Fields f, NET_VIDEO_SYNOPSIS_FIND_TASK_INFO& r) {
  if (!MapPage(f, r)) return false;
  f["condition"]("taskID", r.Condition->TaskID);
  return true;
}
static auto Moment(const DateTimeEx& t) {
  return std::tie(t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second, t.Millisecond);
}
static bool IsDate(const DateTimeEx& t) { return t.Year && t.Month && t.Day; }
static bool Map(Fields f, NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO& r) {
  if (!MapPage(f, r)) return false;
  const CurrentRecord current(r.Condition);
  NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION& wanted = *current;
  const OlderRecord older(f.context(), &wanted, wanted.dwSize, sizeof wanted);
  f("taskID", wanted.TaskID, wanted.TaskIDNum);
  const Fields condition = f["condition"], colors = condition["ColorSimilar"];
  condition("ObjectID", wanted.Object.ObjectID);
  condition("ObjectType", wanted.Object.ObjectType);
  condition("Direction", wanted.Direction);
  condition("Speed", wanted.Speed);
  colors("Red", wanted.ColorSimilar.Red);
  colors("Yellow", wanted.ColorSimilar.Yellow);
  colors("Green", wanted.ColorSimilar.Green);
  colors("Cyan", wanted.ColorSimilar.Cyan);
  colors("Blue", wanted.ColorSimilar.Blue);
  colors("Purple", wanted.ColorSimilar.Purple);
  colors("Black", wanted.ColorSimilar.Black);
  colors("White", wanted.ColorSimilar.White);
  if (IsDate(wanted.StartTime) && IsDate(wanted.EndTime) && Moment(wanted.StartTime) <= Moment(wanted.EndTime)) {
    MapTimeWithMs(condition["StartTime"], wanted.StartTime);
    MapTimeWithMs(condition["EndTime"], wanted.EndTime);
  }
  return true;
}

static void Map(Fields f, NET_STORAGE_FILE_PATH& r) { Map(f, r.Path); }
static bool Map(Fields f, NET_IN_STORAGE_ADD_FILE_INFO& r) {
  f("Paths", r.Paths, r.PathNum);
  return r.Paths;
}

static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_DO_FIND_HISTORY& r) {
  f("token", r.Token);
  f("beginNumber", r.BeginNumber);
  f("count", r.Count);
}
static void Map(Fields f, NET_IN_VIDEO_SYNOPSIS_STOP_FIND_HISTORY& r) { f("token", r.Token); }

static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_ADD& r) {
  f.callersArray("taskID", r.TaskID, r.TaskIDNum, r.TaskIDNum);
}
// Returns how many elements the device sent, including those that didn't fit into the caller's array.
static int32_t CountSent(Fields list) { return list.isArray() ? int32_t(list.size()) : 0; }
static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL& r) {
  f.callersArray("taskID", r.TaskID, r.MaxTaskIDNum, r.RetTaskIDNum);
  r.RetTaskIDNum = CountSent(f["taskID"]);
}
static void Map(Fields f, NET_VIDEO_SYNOPSIS_HISTORY_INFO& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  const int32_t disk = f["Disk"].asInt();
  r.Disk = disk >> 3;
  r.Partition = disk & 7;
  f("Cluster", r.Cluster);
  f("FileLength", r.FileLength);
  f("FileSize", r.FileSize);
  f("Locked", r.Locked);
  f("BeginWrite", r.BeginWrite);
  f("EndWrite", r.EndWrite);
}
static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_DO_FIND_HISTORY& r) {
  f.callersArray("info", r.Info, r.MaxInfoNum, r.RetInfoNum);
  r.RetInfoNum = CountSent(f["info"]);
}
static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_ADD_SYNO_INFO& r) {
  f("filtID", r.FiltID);
  f("time", r.Time);
}
static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_GET_STATE& r) {
  f("progress", r.Progress);
  f("state", r.State, ",Succeed,Failed,Pre,Syno");
}
static void Map(Fields f, NET_OUT_VIDEO_SYNOPSIS_START_FIND_HISTORY& r) {
  f("token", r.Token);
  f("totalCount", r.TotalCount);
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_OBJECT_NOTIFY& r) {
  f("taskID", r.TaskID);
  f("object", r.Object);
}

namespace {
using Synopsis = CReqVideoSynopsis;
struct Method {
  uint32_t code;
  const char* name;
  RecordType in;
  const RecordType* out = nullptr;  // type of the output record, or null if there is none
};
}  // namespace
static const Method Methods[] = {
    {Synopsis::Add, "videoSynopsisServer.add", TypeOf<NET_IN_VIDEO_SYNOPSIS_ADD>, &TypeOf<NET_OUT_VIDEO_SYNOPSIS_ADD>},
    {Synopsis::Pause, "videoSynopsisServer.pause", TypeOf<NET_IN_VIDEO_SYNOPSIS_PAUSE>},
    {Synopsis::Resume, "videoSynopsisServer.resume", TypeOf<NET_IN_VIDEO_SYNOPSIS_PAUSE>},
    {Synopsis::Remove, "videoSynopsisServer.remove", TypeOf<NET_IN_VIDEO_SYNOPSIS_REMOVE>},
    {Synopsis::FindTasks, "videoSynopsisServer.doFindTaskInfo", TypeOf<NET_VIDEO_SYNOPSIS_FIND_TASK_INFO>},
    {Synopsis::FindObjects, "videoSynopsisServer.doFindObjectInfo", TypeOf<NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO>},
    {Synopsis::AddFiles, "storage.addFileInfo", TypeOf<NET_IN_STORAGE_ADD_FILE_INFO>},
    {Synopsis::AddPreTask, "videoSynopsisServer.addPreTask", TypeOf<NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK>,
     &TypeOf<NET_OUT_VIDEO_SYNOPSIS_ADD>},
    {Synopsis::AddSynoInfo, "videoSynopsisServer.addSynoInfo", TypeOf<NET_IN_VIDEO_SYNOPSIS_ADD_SYNO_INFO>,
     &TypeOf<NET_OUT_VIDEO_SYNOPSIS_ADD_SYNO_INFO>},
    {Synopsis::AddPreTaskByChannel, "videoSynopsisServer.addPreTaskByChannel",
     TypeOf<NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL>, &TypeOf<NET_OUT_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL>},
    {Synopsis::GetState, "videoSynopsisServer.getState", TypeOf<NET_IN_VIDEO_SYNOPSIS_GET_STATE>,
     &TypeOf<NET_OUT_VIDEO_SYNOPSIS_GET_STATE>},
    {Synopsis::StartFindHistory, "videoSynopsisServer.startFindHistory",
     TypeOf<NET_IN_VIDEO_SYNOPSIS_START_FIND_HISTORY>, &TypeOf<NET_OUT_VIDEO_SYNOPSIS_START_FIND_HISTORY>},
    {Synopsis::DoFindHistory, "videoSynopsisServer.doFindHistory", TypeOf<NET_IN_VIDEO_SYNOPSIS_DO_FIND_HISTORY>,
     &TypeOf<NET_OUT_VIDEO_SYNOPSIS_DO_FIND_HISTORY>},
    {Synopsis::StopFindHistory, "videoSynopsisServer.stopFindHistory", TypeOf<NET_IN_VIDEO_SYNOPSIS_STOP_FIND_HISTORY>},
};

char* CReqVideoSynopsis::Serialize(int* length) {
  Json::Value root;
  Json::Value& params = root["params"];
  for (const Method& method : Methods) {
    if (method.code != m_nSubType) continue;
    const Context context{false};
    if (!m_pRecord || !Fields(&params, context).mapCallersRecord(m_pRecord, method.in)) return nullptr;
    root["method"] = method.name;
  }
  const auto writeRule = [&](const auto* record) {
    PacketVideoSynopsisAnalyseRule(params["videoSynopsisAnalyseRule"], CurrentRecord(record)->Rule);
  };
  if (m_nSubType == Add) writeRule(static_cast<NET_IN_VIDEO_SYNOPSIS_ADD*>(m_pRecord));
  if (m_nSubType == AddSynoInfo) writeRule(static_cast<NET_IN_VIDEO_SYNOPSIS_ADD_SYNO_INFO*>(m_pRecord));
  root["id"] = m_stuInfo.id;
  root["session"] = m_stuInfo.session;
  return Keep(root, length);
}

int CReqVideoSynopsis::Deserialize(const char* text, int) {
  Json::Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Json::Value& root = parsed;
  const Json::Value &result = root["result"], &params = root["params"];
  if (m_nSubType == ObjectNotice || m_nSubType == StateNotice) {
    m_nResult = !IsReply(root);
    if (m_nResult) ReadNotice(params);
    else m_nReply = result.asBool();
    return 1;
  }
  for (const Method& method : Methods) {
    const uint32_t replyCode = method.code + (method.code == StopFindHistory ? 2 : 1);
    if (m_nSubType != replyCode) continue;
    m_nResult = 0;
    m_nReply = result.asBool();
    const bool good = m_nReply && (m_pRecord || !method.out);
    const Context context{true};
    if (good && method.out) Fields(params, context).mapCallersRecord(m_pRecord, *method.out);
    if (good && m_pRecord && method.code == FindTasks) ReadTasks(params);
    if (good && m_pRecord && method.code == FindObjects) ReadObjects(params);
    return good;
  }
  return 0;
}

void CReqVideoSynopsis::ReadNotice(const Json::Value& params) {
  if (m_nSubType == ObjectNotice) {
    m_notice.clear();
    m_stuObject = {};
    Read(params, m_stuObject, &m_notice);
    return;
  }
  const Context context{true};
  Fields(params, context)("synopsisSource", m_stuStates, m_nStateNum);
}

// Reads the counts in the reply into `find`, and returns how many results the reply has.
template <class Find> static uint32_t ReadCounts(const Json::Value& params, Find& find) {
  const Context context{true};
  const Fields f(params, context);
  f("totalCount", find.TotalCount);
  f.ifPresent("found", find.Count);  // if it is missing, Count stays as the caller set it
  return params["results"].isArray() ? params["results"].size() : 0;
}
void CReqVideoSynopsis::ReadTasks(const Json::Value& params) {
  auto& find = *static_cast<NET_VIDEO_SYNOPSIS_FIND_TASK_INFO*>(m_pRecord);
  // An older record has no MaxTaskNum. Then Count is the capacity of the caller's array.
  const bool isOlder = CallersSize(find) <= offsetof(NET_VIDEO_SYNOPSIS_FIND_TASK_INFO, MaxTaskNum);
  const uint32_t capacity = isOlder ? find.Count : find.MaxTaskNum;
  const uint32_t n = std::min(ReadCounts(params, find), capacity);
  if (m_pTasks) find.Count = n;
  if (m_pTasks) Fields::ClearInvalidSizes(m_pTasks, TypeOf<NET_VIDEO_SYNOPSIS_TASK_INFO>, n);
  for (uint32_t i = 0; m_pTasks && i < n; ++i) {
    const Json::Value& sent = params["results"][int(i)];
    const CurrentRecord task(m_pTasks, i);
    const Context context{true};
    Fields(sent, context).readInto(task.get(), TypeOf<NET_VIDEO_SYNOPSIS_TASK_INFO>);
    ParseVideoSynopsisAnalyseRule(sent["VideoSynopsisAnalyseRule"], task->VideoSynopsisAnalyseRule);
    task.giveBack();
  }
}
void CReqVideoSynopsis::ReadObjects(const Json::Value& params) {
  auto& find = *static_cast<NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO*>(m_pRecord);
  const uint32_t wanted = find.Count;
  const uint32_t sent = ReadCounts(params, find);  // may change find.Count
  const uint32_t n = std::min({sent, find.Count, wanted});
  m_found.clear();
  if (m_pObjects) find.Count = n;
  if (m_pObjects) Fields::ClearInvalidSizes(m_pObjects, TypeOf<NET_VIDEO_SYNOPSIS_OBJECT_INFO>, n);
  const Context context{true, &m_found};
  for (uint32_t i = 0; m_pObjects && i < n; ++i)
    Fields(params["results"][int(i)], context).mapCallersRecord(m_pObjects, TypeOf<NET_VIDEO_SYNOPSIS_OBJECT_INFO>, i);
}

}  // namespace Quorin
