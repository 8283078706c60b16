// Groups of robot tasks. Also what robots report while they carry out tasks, such as actions and targets, and the
// answers to these reports.
#pragma once
#include "zqprotocolstack/robots/task.h"

namespace Quorin {

struct NET_ROBOT_ACTION_STATE_INFO {
  char ID[64];
  int32_t State;   // 1 started, 2 finished, 3 failed
  int32_t Reason;  // 1 the execution failed
  char TaskId[64], CMD[16];
  uint8_t Reserved[944];
};
struct NET_NOTIFY_ACTIONSTATE {
  int32_t StatesNum;
  NET_ROBOT_ACTION_STATE_INFO* States;  // belongs to the request, and is valid until the next notification
  char SerialNumber[32];
  uint8_t Reserved[480];
};
bool Map(Fields f, NET_NOTIFY_ACTIONSTATE& r);
struct CReqRobotActionManagerAttach
    : RobotAttach<"RobotTaskManager.attachAction", "client.notifyActionState", MergedRecord<NET_NOTIFY_ACTIONSTATE>> {};

struct NET_IN_ROBOTTASKMANAGER_ACKACTION {
  uint32_t dwSize;
  char ID[64];
  int32_t ACK;  // 1 OK, 2 not OK, 3 repeat the action
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_IN_ROBOTTASKMANAGER_ACKACTION) == 1096);
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ACKACTION& r);
struct CReqRobot_AckActionState : Order<"RobotTaskManager.ackAction", NET_IN_ROBOTTASKMANAGER_ACKACTION> {};

struct NET_NOTIFY_PATHPLAN {
  int32_t PositionsNum;
  RobotPosition Positions[1024];
  char SerialNumber[32];
  uint8_t Reserved[476];
};
bool Map(Fields f, NET_NOTIFY_PATHPLAN& r);
struct CReqRobotPathPlanManagerAttach
    : RobotAttach<"RobotTaskManager.attachPathPlan", "client.notifyPathPlan", MergedRecord<NET_NOTIFY_PATHPLAN>> {};

struct NET_ROBOT_TASK_GROUP_INFO {
  char GroupID[64];
  int32_t GroupType, Priority;
  NET_ROBOT_TASK_TIMING_INFO Timing;
  int32_t Timeout;
  uint8_t Reserved[252];
};
struct NET_IN_ADDTASKGROUP {
  uint32_t dwSize;
  NET_ROBOT_TASK_GROUP_INFO TaskGroupInfo;
  CountOrNone TaskNum;  // may be 0
  NET_ROBOT_TASK_INFO* Task;
};
bool Map(Fields f, NET_IN_ADDTASKGROUP& r);
struct NET_OUT_ADDTASKGROUP {
  uint32_t dwSize;
  int32_t RetCount, MaxCount;              // count and capacity of FailedList
  NET_ROBOT_FAILED_TASK_INFO* FailedList;  // the caller's array, with `MaxCount` elements; must not be null
};
static_assert(sizeof(NET_OUT_ADDTASKGROUP) == 24);
bool Map(Fields f, NET_OUT_ADDTASKGROUP& r);
struct CReqRobot_AddTaskGroup
    : ReadsRefusals<"RobotTaskManager.addTaskGroup", NET_IN_ADDTASKGROUP, NET_OUT_ADDTASKGROUP> {};

struct NET_IN_ROBOTTASKMANAGER_ADDTASKTOGROUP {
  uint32_t dwSize;
  char TaskGroupID[64], TaskID[64];
  CountOrNone TaskNum;
  NET_ROBOT_TASK_INFO* Task;
};
static_assert(sizeof(NET_IN_ROBOTTASKMANAGER_ADDTASKTOGROUP) == 144);
bool Map(Fields f, NET_IN_ROBOTTASKMANAGER_ADDTASKTOGROUP& r);
using NET_OUT_ROBOTTASKMANAGER_ADDTASKTOGROUP = NET_OUT_ADDTASKGROUP;
struct CReqRobot_AddTaskToGroup
    : ReadsRefusals<"RobotTaskManager.addTaskToGroup", NET_IN_ROBOTTASKMANAGER_ADDTASKTOGROUP,
                    NET_OUT_ROBOTTASKMANAGER_ADDTASKTOGROUP> {};

struct NET_IN_ROBOTTASKMANAGER_DELETETASKGROUP {
  uint32_t dwSize;
  char TaskGroupID[64];
};
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_DELETETASKGROUP& r);
using NET_IN_ROBOTTASKMANAGER_CANCELTASKGROUP = NET_IN_ROBOTTASKMANAGER_DELETETASKGROUP;
struct CReqRobot_DeleteTaskGroup : Order<"RobotTaskManager.deleteTaskGroup", NET_IN_ROBOTTASKMANAGER_DELETETASKGROUP> {
};
struct CReqRobot_CancelTaskGroup : Order<"RobotTaskManager.cancelTaskGroup", NET_IN_ROBOTTASKMANAGER_CANCELTASKGROUP> {
};

struct NET_NOTIFY_TARGETINFO {
  char TargetID[64], TaskID[64];
  DateTime TaskEndTime;
  char TargetViewID[64], TargetAnalyseResult[128], TargetStatus[32];
  int32_t TargetRect[4];
  char SerialNumber[32], ReportID[32];
  int32_t TargetType;  // 0 to 9
  uint8_t Reserved[424];
};
void Map(Fields f, NET_NOTIFY_TARGETINFO& r);
struct RobotTargetClient {
  // If this isn't empty, "Support" is written as "Ack": the caller then confirms reports with CReqRobotConfirmReport.
  char ClientID[32];
};
void Map(Fields f, RobotTargetClient& r);
struct CReqRobotAttachTargetInfo : RobotAttach<"RobotTaskManager.attachTargetInfo", "client.notifyTargetInfo",
                                               NET_NOTIFY_TARGETINFO, RobotTargetClient> {};
struct CReqRobotConfirmReport : Order<"RobotTaskManager.confirmReport", One<"ReportID", char[32]>, Proc::Id> {};

}  // namespace Quorin
