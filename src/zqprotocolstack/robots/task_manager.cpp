#include "zqprotocolstack/robots/task_manager.h"

namespace Quorin {

bool Map(Fields f, NET_NOTIFY_ROBOTTASK& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f("States", r.States, r.StatesNum);
  return r.StatesNum != 0;
}
void Map(Fields f, RobotFailedTasks& r) { f("FailedList", r.FailedList, r.FailedListNum); }
void Map(Fields f, RobotTaskIDs& r) { f("TaskID", r.TaskID, r.TaskIDNum); }

void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ADDTASK& r) { f("Task", r.Task, r.TaskNum); }
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_UPDATETASK& r) {
  f("TaskID", r.TaskID);
  f("Task", r.Task);
}
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_UPDATEPATH& r) {
  f("TaskID", r.TaskID);
  f("Type", r.Type, ",append,modify");
  f("WayPoints", r.WayPoints, r.WayPointsNum);
}
static void Map(Fields f, NET_ROBOT_RESUME_TASK_INFO& r) {
  f("TaskID", r.TaskID);
  f("WayPoints", r.WayPoints, r.WayPointsNum);
}
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_RESUMETASK& r) { f.list(r.Tasks, r.TasksNum); }

static void Map(Fields f, NET_ROBOT_TASK_ID_INFO& r) { Map(f, r.ID); }
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETCURRTASK& r) {
  f.callersArray("IdList", r.IdList, r.MaxCount, r.RetCount);
  return r.IdList && r.MaxCount > 0;
}
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETTASKINFO& r) {
  f("Info", r.Info, r.InfoNum);
  return !f["Info"].isNull();
}
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETSTATE& r) {
  f("States", r.States, r.StatesNum);
  return !f["States"].isNull();
}

void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ACKTASKSTATE& r) {
  const Fields ack = f["ACK"];
  ack("TaskID", r.TaskID);
  ack("ACK", r.ACK, ",OK,NewTask,Redo");
  if (r.ACK == 2) ack["Data"]("NewTaskId", r.NewTaskId);
}

}  // namespace Quorin
