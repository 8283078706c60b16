#include "zqprotocolstack/robots/task.h"

#include <algorithm>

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

static void MapNeedACK(Fields f, ExactBool& on) {  // sent as 0 or 1
  if (f.reading()) on = f["NeedACK"].asInt() == 1;
  else f["NeedACK"].store(int32_t(on));
}
void Map(Fields f, NET_ROBOT_ACTION_INFO& r) {
  f("Cmd", r.Cmd, EM_ROBOT_ACTION_CMD.omitUnnamed());
  f("Async", r.Async);
  f("Param0", r.Param0);
  f("Param1", r.Param1);
  f("Param2", r.Param2);
  MapNeedACK(f, r.NeedACK);
  f("Param3", r.Param3);
  f("ID", r.ID);
  f("Timeout", r.Timeout);
  f("Param4", r.Param4);
  f("FailureHandle", r.FailureHandle);
}

// Devices send action groups as members of objects: the member's name is the group's type, its value the list of
// actions. An object may have several groups. Writing creates one object for each group.
static Fields MapGroup(Fields f, NET_ROBOT_ACTION_GROUP_INFO& r, int member) {
  const Fields actions = f.memberAt(member, r.Type, EM_ROBOT_ACTION_GROUP_TYPE);
  actions.list(r.Actions, r.ActionsNum);
  return actions;
}
static void Map(Fields f, NET_ROBOT_ACTION_GROUP_INFO& r) { MapGroup(f, r, 0); }
static void MapActions(Fields f, NET_ROBOT_TASK_INFO& r) {
  if (f.writing()) {
    if (!r.HasMoreActions) f("Actions", r.ActionGroups, r.ActionGroupsNum);
    return;
  }
  const auto isUnknown = [](const NET_ROBOT_ACTION_INFO& action) { return !action.Cmd; };
  const Fields all = f["Actions"];
  int32_t& n = r.ActionGroupsNum = 0;
  bool isWhole = true;
  for (int i = 0; all.isArray() && i < int(all.size()); ++i)
    for (int member = 0; all[i].isObject() && member < int(all[i].size()); ++member) {
      NET_ROBOT_ACTION_GROUP_INFO group = {};
      const uint32_t sent = MapGroup(all[i], group, member).size();
      isWhole = isWhole && group.Type && n < 12 && sent <= 8 &&
                std::none_of(group.Actions, group.Actions + group.ActionsNum, isUnknown);
      if (group.Type && n < 12) r.ActionGroups[n++] = group;
    }
  r.HasMoreActions = !isWhole;
}

void Map(Fields f, NET_ROBOT_TASK_TIMING_INFO& r) {
  f("Enable", r.Enable);
  f("StartDate", r.StartDate);
  f("Time", r.Time);
  f.all("Week", r.Week);
  f("EndDate", r.EndDate);
  f("MonthDay", r.MonthDay);
}

void Map(Fields f, NET_ROBOT_TASK_INFO& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Source", r.Source, Names(",Server,Local").orMinusOne());
  f("Type", r.Type);
  f("Priority", r.Priority);
  f("StartPoint", r.StartPoint);
  f("EndPoint", r.EndPoint);
  f("WayPoints", r.WayPoints, r.WayPointsNum);
  MapActions(f, r);
  f("Timing", r.Timing);
  f("Timeout", r.Timeout);
  MapNeedACK(f, r.NeedACK);
  f["EndPosition"]("Position", r.EndPosition);
  f["EndPosition"]("Angle", r.EndAngle);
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
