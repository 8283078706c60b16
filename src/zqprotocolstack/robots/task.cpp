#include "zqprotocolstack/robots/task.h"

namespace Quorin {

constexpr Names EM_ROBOT_ACTION_GROUP_TYPE =
    ",Robot,Arm,Camera,Roller,Screen,Thermography,MRCamera,CarAC,CarAP,Dock,Sort,PDD,Fork,TugController";

void Map(Fields f, NET_ROBOT_WAYPOINT_INFO& r) {
  f("Type", r.Type);
  f("ExecTime", r.ExecTime);
  f("DestPoint", r.DestPoint);
  f("Position", r.Position);
  f("LinearVelocity", r.LinearVelocity);
  f("DestAngle", r.DestAngle);
  f("AngleVelocity", r.AngleVelocity);
  f("ShelfAngle", r.ShelfAngle);
  f("FreePlan", r.FreePlan);
  f("BodyAngleType", r.BodyAngleType);
  f("Attribute", r.Attribute);
}

static void MapNeedACK(Fields f, ExactBool& on) {  // as a number
  if (f.reading()) on = f["NeedACK"].asInt() == 1;
  else f["NeedACK"].store(int32_t(on));
}
void Map(Fields f, NET_ROBOT_ACTION_INFO& r) {
  f("Cmd", r.Cmd, EM_ROBOT_ACTION_CMD);
  f("Async", r.Async);
  f("Param0", r.Param0);
  f("Param1", r.Param1);
  f("Param2", r.Param2);
  MapNeedACK(f, r.NeedACK);
  f("Param3", r.Param3);
  f("ID", r.ID);
  f("Timeout", r.Timeout);
  if (f.reading()) return;
  f("Param4", r.Param4);
  f("FailureHandle", r.FailureHandle);
}

// An object with one member, whose name is the type. Of several the first type counts.
static void Map(Fields f, NET_ROBOT_ACTION_GROUP_INFO& r) {
  if (f.writing()) return f.named(0, r.Type, EM_ROBOT_ACTION_GROUP_TYPE).list(r.Actions, r.ActionsNum);
  const int members = f.isObject() ? int(f.size()) : 0;
  for (int i = 0, first = 0; i < members; ++i) {
    int32_t type;
    const Fields actions = f.named(i, type, EM_ROBOT_ACTION_GROUP_TYPE);
    if (!type || actions.isNull() || (first && type > first)) continue;
    first = r.Type = type;
    actions.list(r.Actions, r.ActionsNum);
  }
}

void Map(Fields f, NET_ROBOT_TASK_TIMING_INFO& r) {
  f("Enable", r.Enable);
  f("StartDate", r.StartDate);
  f("Time", r.Time);
  MapNumbers(f["Week"], r.Week);
  f("EndDate", r.EndDate);
  f("MonthDay", r.MonthDay);
}

void Map(Fields f, NET_ROBOT_TASK_INFO& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Source", r.Source, ",Server,Local");
  f("Type", r.Type);
  f("Priority", r.Priority);
  f("StartPoint", r.StartPoint);
  f("EndPoint", r.EndPoint);
  f("WayPoints", r.WayPoints, r.WayPointsNum);
  f("Actions", r.ActionGroups, r.ActionGroupsNum);
  f("Timing", r.Timing);
  f("Timeout", r.Timeout);
  MapNeedACK(f, r.NeedACK);
  f["EndPosition"]("Position", r.EndPosition);
  f["EndPosition"].natural("Angle", r.EndAngle);
  f("Area", r.Area);
}

void Map(Fields f, NET_ROBOT_TASK_STATE_INFO& r) {
  f("TaskID", r.TaskID);
  f("State", r.State, ",Queued,Running,Finished,Failed,Paused,Canceled,WaitingACK");
  f("Reason", r.Reason, EM_ROBOT_TASK_REASON);
  f["SliceState"]("State", r.SliceState, ",Running,Finished,Failed");
  f["SliceState"]("SliceID", r.SliceID);
  f("TaskProgress", r.TaskProgress);
  f("RemainTime", r.RemainTime);
  f.inRange("ErrorNumber", r.ErrorNumber, 0, 25097, f.has("ErrorNumber") ? -1 : 0);
}
void Map(Fields f, NET_ROBOT_FAILED_TASK_INFO& r) {
  f("TaskID", r.TaskID);
  f("Error", r.Error);
}

}  // namespace Quorin
