#include "zqprotocolstack/robots/task_groups.h"

namespace Quorin {

static void Map(Fields f, NET_ROBOT_ACTION_STATE_INFO& r) {
  f("ID", r.ID);
  f("State", r.State, ",Start,Finished,Failed");
  f("Reason", r.Reason, ",ExcuteFailed");
  f("TaskId", r.TaskId);
  f("CMD", r.CMD);
}
bool Map(Fields f, NET_NOTIFY_ACTIONSTATE& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f("States", r.States, r.StatesNum);
  return r.StatesNum != 0;
}
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ACKACTION& r) {
  const Fields ack = f["ACK"];
  ack("ID", r.ID);
  ack("ACK", r.ACK, ",OK,NOK,Redo");
}
bool Map(Fields f, NET_NOTIFY_PATHPLAN& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f("Positions", r.Positions, r.PositionsNum);
  return !f["Positions"].isNull();
}

static void Map(Fields f, NET_ROBOT_TASK_GROUP_INFO& r) {
  f("GroupID", r.GroupID);
  f("GroupType", r.GroupType);
  f("Priority", r.Priority);
  f("Timing", r.Timing);
  f("Timeout", r.Timeout);
}
bool Map(Fields f, NET_IN_ADDTASKGROUP& r) {
  f("TaskGroupInfo", r.TaskGroupInfo);
  f("Task", r.Task, r.TaskNum);
  return r.Task || !r.TaskNum;
}
bool Map(Fields f, NET_OUT_ADDTASKGROUP& r) {
  f.callersArray("FailedList", r.FailedList, r.MaxCount, r.RetCount);
  return r.FailedList && r.MaxCount > 0;
}
bool Map(Fields f, NET_IN_ROBOTTASKMANAGER_ADDTASKTOGROUP& r) {
  f("TaskGroupID", r.TaskGroupID);
  f("TaskID", r.TaskID);
  f("Task", r.Task, r.TaskNum);
  return r.Task && r.TaskNum;
}
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_DELETETASKGROUP& r) { f("TaskGroupID", r.TaskGroupID); }

void Map(Fields f, NET_NOTIFY_TARGETINFO& r) {
  f("TargetID", r.TargetID);
  f("TaskID", r.TaskID);
  f("TaskEndTime", r.TaskEndTime);
  f("TargetViewID", r.TargetViewID);
  f("TargetAnalyseResult", r.TargetAnalyseResult);
  f("TargetStatus", r.TargetStatus);
  f.all("TargetRect", r.TargetRect);
  f("SerialNumber", r.SerialNumber);
  f("ReportID", r.ReportID);
  f.upTo("TargetType", r.TargetType, 9);
}
void Map(Fields f, RobotTargetClient& r) {
  if (f.reading() || r.ClientID[0]) f("ClientID", r.ClientID);
  if (f.writing() && r.ClientID[0]) f["Support"].store("Ack");
}

}  // namespace Quorin
