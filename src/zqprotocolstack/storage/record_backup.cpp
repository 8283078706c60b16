#include "zqprotocolstack/storage/record_backup.h"

#include <cstring>

namespace Quorin {

void Map(Fields f, RecordBackupTaskDesc& r) {
  const Fields task = f["task"];
  if (r.Device) task["Device"].store(r.Device);
  task("StartTime", r.StartTime);
  task("EndTime", r.EndTime);
  task("Channels", r.Channels, r.ChannelCount);
  task("Url", r.Url);
  task("IsOffline", r.IsOffline);
  task("StreamType", r.StreamTypes, r.StreamTypeCount, Names(",Jpg,Main,Extra1,Extra2"));
  task("RecordSource", r.RecordSource);
  for (int32_t i = 0; r.ChannelIDs && i < r.ChannelIDCount; ++i) Map(task["ChannelIDs"][i], r.ChannelIDs[i]);
}

bool Map(Fields f, RecordBackupTaskIdList& r) {
  if (r.TaskIDCount > 0) f("tasks", r.TaskIDs, r.TaskIDCount);
  return r.TaskIDs && r.TaskIDCount > 0;
}

void Map(Fields f, RecordBackupTaskQuery& r) {
  if (r.QueryType < 1 || r.QueryType > 3) return;
  f["FindType"].store(r.QueryType - 1);
  if (r.QueryType == 1) f("TaskID", r.TaskID);
  if (r.QueryType == 2) f("LocalChannelID", r.LocalChannelID);
  if (r.QueryType == 3) f("DeviceID", r.DeviceID);
  const bool hasTimes = IsSet(r.StartTime) && IsSet(r.EndTime);
  if (r.QueryType == 2 || (r.QueryType == 3 && hasTimes)) {
    f("StartTime", r.StartTime);
    f("EndTime", r.EndTime);
  }
}

void Map(Fields f, RecordBackupProgress& r) {
  f("FilePath", r.FilePath);
  f.inRange("Type", r.ProgressType, 1, 4, 0);
  f("Position", r.Position);
  f("Percent", r.Percent);
  f("RemainingTime", r.RemainingTime);
}
void Map(Fields f, RecordBackupTaskInfo& r) {
  f("Id", r.Id);
  f("Device", r.Device);
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("State", r.State, Names("Normal,Running,Finished,Failed,Pause").readUnknownAs(5));
  f("Progress", r.Progress);
  f("FailReason", r.FailReason, RecordBackupFailReason);
  f("ExecuteTaskStartTime", r.ExecuteTaskStartTime);
  f("ExecuteTaskEndTime", r.ExecuteTaskEndTime);
  f("RemoteChannel", r.RemoteChannel);
  r.Length = -1;
  f.ifPresent("Length", r.Length);
}

}  // namespace Quorin
