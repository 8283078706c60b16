#include "zqprotocolstack/tasks/params.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_OUT_TASK_CHANNEL& r) {
  f("TaskID", r.TaskID);
  f("VirtualChannel", r.VirtualChannel);
}

void Map(Fields f, NET_IN_TASK_ID& r) { f("TaskID", r.TaskID); }

static void Map(Fields f, NET_TASK_STATE_INFO& r) {
  constexpr int32_t Removed = 6;
  Map(f, static_cast<NET_ANALYSE_TASK_STATE_INFO&>(r));
  if (r.State == Removed) r.State = 0;
  f.inRange("Code", r.Code, 1, 6, 1);
}
void Map(Fields f, NET_TASK_STATE_LIST& r) { f("Tasks", r.Tasks, r.TasksNum); }

void Map(Fields f, NET_IN_TASK_CLIENT_DATA& r) {
  f("TaskID", r.TaskID);
  f["Data"]("ClientIP", r.ClientIP);
  f["Data"]("DeviceID", r.DeviceID);
}

bool Map(Fields f, NET_IN_TASK_GROUP_SIMILARITY& r) {
  if (f.writing() && (!r.groupIDNum || !r.similaryNum)) return false;
  f("action", r.action);
  f("groupID", r.groupID, r.groupIDNum);
  f("similary", r.similary, r.similaryNum);
  return true;
}

void Map(Fields f, NET_IN_TASK_ENABLE& r) {
  f("Enable", r.Enable);
  f("TaskId", r.TaskId);
}

void Map(Fields f, NET_IN_TASK_CHANNELS& r) {
  f["TaskInfo"].createList();
  for (uint32_t i = 0; i < std::min(uint32_t(r.TaskInfoNum), 1024u); ++i)
    f["TaskInfo"][int(i)]("TaskID", r.TaskInfo[i].TaskID);
}
static void Map(Fields f, NET_TASK_CHANNELS_INFO& r) {
  f("Channels", r.Channels, r.ChannelsNum);
  f("VirtualChannel", r.VirtualChannel);
  f("Path", r.Path);
  f("TaskID", r.TaskID);
}
void Map(Fields f, NET_TASK_CHANNELS_LIST& r) { f("TaskChannelsInfo", r.TaskChannelsInfo, r.TaskChannelsInfoNum); }

static void Map(Fields f, PollingTask& r) {
  f("Interval", r.Interval);
  f("LoopCount", r.LoopCount);
  f("InfoList", r.InfoList, r.InfoListNum);
}
void Map(Fields f, NET_IN_ADD_POLLING_TASK& r) { f("Task", r.Task); }
void Map(Fields f, NET_IN_UPDATE_POLLING_TASK& r) {
  f("TaskID", r.TaskID);
  f("Task", r.Task);
}

void Map(Fields f, NET_IN_TASK_SOURCE_TYPE& r) { f["TaskInfo"]("SourceType", r.SourceType, DataSourceTypeNames); }

}  // namespace Quorin
