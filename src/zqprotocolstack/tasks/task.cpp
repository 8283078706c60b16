#include "zqprotocolstack/tasks/task.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

using Json::Value;

static void Map(Fields f, VIDEO_KEY_ENCRYPTION_KEY& r) {
  f("Id", r.Id);
  f("Key", r.Key);
}

static void MapSource(Fields f, ANALYSE_TASK_REMOTE_STREAM& r) { MapTaskSource(f, r); }
static void MapSource(Fields f, ANALYSE_TASK_LOCAL_STREAM& r) { MapTaskSource(f, r); }
static void MapSource(Fields f, ANALYSE_TASK_REMOTE_VIDEO_FILE& r) {
  MapTaskSource(f, r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}
static void MapSource(Fields f, ANALYSE_TASK_REMOTE_PICTURE_FILE& r) {
  MapTaskSource(f, r);
  for (int i = 0; i < 32; ++i) {
    ANALYSE_TASK_REMOTE_FILE& file = r.Files[i];
    if (!file.Path[0] && !file.FileID[0]) continue;
    f["Files"][i]("Path", file.Path);
    f["Files"][i]("FileID", file.FileID);
  }
}
static void MapSource(Fields f, ANALYSE_TASK_OFFLINE_VIDEO_FILE& r) {
  MapTaskSource(f, r);
  if (r.PortKind == 1) f("Port", r.WidePort);
  f("FileSize", r.FileSize);
  f("isReportPTS", r.isReportPTS);
}

template <class Task> static void MapTask(Fields f, Task& r) {
  f["SourceType"].store(Task::SourceType);
  f["IsStart"].store(r.StartRule == 0);
  f("TaskUserData", r.TaskUserData);
  if constexpr (requires { MapSource(f, r); }) MapSource(f[Task::SourceType], r);
  if constexpr (requires { r.Rules; }) f.orNull("Rules", r.Rules);
}
template <class Task> static void Map(Fields f, Task& r) requires requires { Task::SourceType; }
{
  MapTask(f, r);
  if constexpr (requires { r.MQConfig; })
    if (r.usesMQ()) f("MQConfig", r.MQConfig);
  if constexpr (requires { r.Global; }) {
    f.orNull("Global", r.Global);
    f("Module", r.Module);
  }
  if constexpr (requires { r.IsRepeat; }) f("IsRepeat", r.IsRepeat);
  if constexpr (requires { r.VideoKeyEncryptionKeys; })
    f("VideoKeyEncryptionKeys", r.VideoKeyEncryptionKeys, r.VideoKeyEncryptionKeysNum);
}

void ReplaceByText(Value& object, const char* member, const char* text) {
  Value parsed;
  if (!text) return;
  if (!Json::Parse(text, parsed)) return LOG(LogError, "Parse %s json failed", member);
  object[member] = Value();  // because assigning an empty array to an array would give null
  object[member] = parsed;
}

template <class Task> void PacketTask(const Task& task, Value& params) {
  Value& to = params["Task"];
  Write(to, task);
  if constexpr (requires { task.Texts; }) {
    if (!task.Texts.Enable) return;
    ReplaceByText(to, "Rules", task.Texts.Rules);
    ReplaceByText(to, "Global", task.Texts.Global);
    ReplaceByText(to, "Module", task.Texts.Module);
  }
}
template void PacketTask(const ANALYSE_TASK_REMOTE_STREAM&, Value&);
template void PacketTask(const ANALYSE_TASK_PUSH_PICTURE_FILE&, Value&);
template void PacketTask(const ANALYSE_TASK_REMOTE_VIDEO_FILE&, Value&);
template void PacketTask(const ANALYSE_TASK_REMOTE_PICTURE_FILE&, Value&);
template void PacketTask(const ANALYSE_TASK_OFFLINE_VIDEO_FILE&, Value&);
template void PacketTask(const ANALYSE_TASK_PUSH_PICTURE_FILE_BY_RULE&, Value&);
template void PacketTask(const ANALYSE_TASK_LOCAL_STREAM&, Value&);

template <class Task> static bool PacketSource(const void* source, Value& to) {
  Task& task = *static_cast<Task*>(const_cast<void*>(source));
  const Context context{false};
  MapTask(Fields(&to, context), task);
  if (task.Texts.Enable) ReplaceByText(to, "Rules", task.Texts.Rules);
  return true;
}
bool PacketAnalyseTaskBySourceType(const ANALYSE_TASK_SOURCE_REF& in, Value& params) {
  if (!in.pSourceData) {
    LOG(LogError, "Invalid param, stuIn.pSourceData is NULL.");
    return false;
  }
  Value& task = params["Task"];
  task["TaskID"] = in.TaskID;
  switch (in.emDataSourceType) {
    case RemoteStream: return PacketSource<ANALYSE_TASK_REMOTE_STREAM>(in.pSourceData, task);
    case PushPictureFile: return PacketSource<ANALYSE_TASK_PUSH_PICTURE_FILE>(in.pSourceData, task);
    case LocalStream: return PacketSource<ANALYSE_TASK_LOCAL_STREAM>(in.pSourceData, task);
  }
  LOG(LogError, "Unsupport emDataSourceType:%d.", in.emDataSourceType);
  return false;
}

template <class Task> static void MapPolled(Fields f, const void* source) {
  if (!source) return LOG(LogInfo, "pSourceData Is nil");
  Task& task = *static_cast<Task*>(const_cast<void*>(source));
  f["SourceType"].store(Task::SourceType);
  MapSource(f[Task::SourceType], task);
  f.orNull("Rules", task.Rules);
}
void Map(Fields f, POLLING_TASK_INFO& r) {
  f("UserData", r.UserData);
  f("TaskUserData", r.TaskUserData);
  if (r.emDataSourceType == RemoteStream) MapPolled<ANALYSE_TASK_REMOTE_STREAM>(f, r.pSourceData);
  if (r.emDataSourceType == LocalStream) MapPolled<ANALYSE_TASK_LOCAL_STREAM>(f, r.pSourceData);
}

void Map(Fields f, TASK_ID_CHANNEL_PATH& r) {
  f("TaskID", r.TaskID);
  f("VirtualChannel", r.VirtualChannel);
  f("Path", r.Path);
}

}  // namespace Quorin
