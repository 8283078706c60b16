#include "zqprotocolstack/storage/remote_backup.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

static void Map(Fields f, RecordBackupRemoteTask& r) {
  uint32_t count = r.ChannelCount;
  f("Channels", r.Channels, count);
  f("RemoteChannels", r.RemoteChannels, count);
  f("DeviceIP", r.DeviceIP);
  f("Port", r.Port);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("FileType", r.FileType, "Common,Alarm,MotionDetect");
  if (r.StreamType) f("StreamType", r.StreamType, ",Main,Extra1,Extra2");
}
void Map(Fields f, RecordBackupRemoteTaskList& r) {
  f["task"].create();
  if (r.TaskCount > 0) f("task", r.Tasks, r.TaskCount);
}

static void Map(Fields f, RecordBackupTaskIdInfo& r) { f("TaskID", r.TaskIDs, r.TaskIDCount); }
bool CReqRecBakRestoreAdddRemoteTask::ParseResult(const Json::Value& root) {
  const Json::Value& params = root["params"];
  if (!IsSuccess(root)) return false;
  if (params.isNull()) return true;
  int32_t count = 0;
  const Context context{true};
  Fields(params, context).callersArray("TaskIDInfo", m_stuOut.TaskIDInfo, m_stuIn.TaskCount, count);
  return true;
}

void Map(Fields f, RecordBackupTaskInfoEx& r) {
  f("Id", r.Id);
  f("Device", r.Device);
  f("Channel", r.Channel);
  f("RemoteChannel", r.RemoteChannel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Length", r.Length);
  f("StreamType", r.StreamTypes, r.StreamTypeCount, Names(",Jpg,Main"));
  f("State", r.State, ",Normal,Running,Finished,Failed,Pause");
  f("Progress", r.Progress);
  f("FailReason", r.FailReason, RecordBackupFailReason);
  f("ExecuteTaskStartTime", r.ExecuteTaskStartTime);
  f("ExecuteTaskEndTime", r.ExecuteTaskEndTime);
}

void Map(Fields f, RecordBackupOfflineTaskList& r) {
  f.preserve(r.MaxTaskCount);
  f("tasks", r.Tasks, r.TaskCount);
  r.TaskCount = std::min(r.TaskCount, std::max(r.MaxTaskCount, 0));
}

void Map(Fields f, RecordBackupFindCondition& r) {
  const Fields condition = f["condition"];
  condition.create();
  if (r.FindType) condition("FindType", r.FindType);
  condition("TaskType", r.TaskTypes, r.TaskTypeCount);
  if (r.FindType == 1) {
    if (r.LocalChannelID >= 0) condition("LocalChannelID", r.LocalChannelID);
    condition("StartTime", r.StartTime);
    condition("EndTime", r.EndTime);
  }
  if (r.FindType == 2) condition("DeviceID", r.DeviceID);
  if (r.FindType == 3) condition("RemoteDeviceIP", r.RemoteDeviceIP);
  if (r.FindType == 4) condition("TaskID", r.TaskID);
}

void Map(Fields f, RecordBackupPage& r) {
  f("Token", r.Token);
  f("Offset", r.Range.Offset);
  f("Count", r.Range.Count);
}
bool Map(Fields f, RecordBackupFindResult& r) {
  const Fields tasks = f["TaskInfos"];
  f("Found", r.Found);
  f("TaskInfos", r.Tasks, r.TaskCount);
  for (int32_t i = 0; i < r.TaskCount; ++i)
    if (!tasks[i].has("Length")) r.Tasks[i].Length = -1;
  return !tasks.isNull() || (f.has("Found") && !r.Found);
}

void Map(Fields f, RecordBackupDeviceAddress& r) {
  f["info"]("DeviceIP", r.DeviceIP);
  f["info"]("APMac", r.APMac);
}

}  // namespace Quorin
