// The tasks of a robot: requests that add, change, pause, resume, cancel and read them, notifications about their
// progress, and answers to these.
#pragma once
#include "zqprotocolstack/robots/task.h"

namespace Quorin {

struct NET_NOTIFY_ROBOTTASK {
  int32_t StatesNum;
  NET_ROBOT_TASK_STATE_INFO* States;  // belongs to the request, and is valid until the next notification
  char SerialNumber[32];
  uint8_t Reserved[480];
};
bool Map(Fields f, NET_NOTIFY_ROBOTTASK& r);
struct CReqRobotTaskManagerAttach
    : RobotAttach<"RobotTaskManager.attach", "client.notifyRobotTask", MergedRecord<NET_NOTIFY_ROBOTTASK>> {};

struct RobotFailedTasks {
  uint32_t dwSize;
  int32_t FailedListNum;
  NET_ROBOT_FAILED_TASK_INFO FailedList[5];
};
static_assert(sizeof(RobotFailedTasks) == 4168);
void Map(Fields f, RobotFailedTasks& r);
using NET_OUT_ROBOTTASKMANAGER_ADDTASK = RobotFailedTasks;
using NET_OUT_ROBOTTASKMANAGER_RESUMETASK = RobotFailedTasks;
using NET_OUT_ROBOTTASKMANAGER_CANCELTASK = RobotFailedTasks;
using NET_OUT_ROBOTTASKMANAGER_PAUSETASK = RobotFailedTasks;

struct RobotTaskIDs {
  uint32_t dwSize;
  int32_t TaskIDNum;
  char TaskID[5][64];
};
static_assert(sizeof(RobotTaskIDs) == 328);
void Map(Fields f, RobotTaskIDs& r);
using NET_IN_ROBOTTASKMANAGER_GETTASKINFO = RobotTaskIDs;
using NET_IN_ROBOTTASKMANAGER_GETSTATE = RobotTaskIDs;
using NET_IN_ROBOTTASKMANAGER_CANCELTASK = RobotTaskIDs;
using NET_IN_ROBOTTASKMANAGER_PAUSETASK = RobotTaskIDs;

struct NET_IN_ROBOTTASKMANAGER_ADDTASK {
  uint32_t dwSize;
  int32_t TaskNum;
  NET_ROBOT_TASK_INFO Task[5];
};
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ADDTASK& r);
struct CReqRobot_AddTask : ReadsRefusals<"RobotTaskManager.addTask", CallersRecord<NET_IN_ROBOTTASKMANAGER_ADDTASK>,
                                         NET_OUT_ROBOTTASKMANAGER_ADDTASK> {};

struct NET_IN_ROBOTTASKMANAGER_UPDATETASK {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char TaskID[64];
  NET_ROBOT_TASK_INFO Task;
};
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_UPDATETASK& r);
struct CReqRobot_UpdateTask : Order<"RobotTaskManager.updateTask", CallersRecord<NET_IN_ROBOTTASKMANAGER_UPDATETASK>> {
};

struct NET_IN_ROBOTTASKMANAGER_UPDATEPATH {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char TaskID[64];
  int32_t Type;  // 1 append, 2 modify
  int32_t WayPointsNum;
  NET_ROBOT_WAYPOINT_INFO WayPoints[100];
};
static_assert(sizeof(NET_IN_ROBOTTASKMANAGER_UPDATEPATH) == 60080);
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_UPDATEPATH& r);
struct CReqRobot_UpdateTaskPath : Order<"RobotTaskManager.updatePath", NET_IN_ROBOTTASKMANAGER_UPDATEPATH> {};

struct NET_ROBOT_RESUME_TASK_INFO {
  char TaskID[64];
  int32_t WayPointsNum;
  uint8_t Reserved1[4];
  NET_ROBOT_WAYPOINT_INFO WayPoints[100];
  uint8_t Reserved2[1024];
};
struct NET_IN_ROBOTTASKMANAGER_RESUMETASK {
  uint32_t dwSize;
  int32_t TasksNum;
  NET_ROBOT_RESUME_TASK_INFO Tasks[5];
};
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_RESUMETASK& r);
struct CReqRobot_ResumeTask
    : ReadsRefusals<"RobotTaskManager.resumeTask", CallersRecord<NET_IN_ROBOTTASKMANAGER_RESUMETASK>,
                    NET_OUT_ROBOTTASKMANAGER_RESUMETASK> {};

struct NET_ROBOT_TASK_ID_INFO {
  char ID[64];
  uint8_t Reserved[32];
};
struct NET_OUT_ROBOTTASKMANAGER_GETCURRTASK {
  uint32_t dwSize;
  int32_t MaxCount, RetCount;      // capacity and count of IdList
  NET_ROBOT_TASK_ID_INFO* IdList;  // the caller's array, with `MaxCount` elements; must not be null
};
static_assert(sizeof(NET_OUT_ROBOTTASKMANAGER_GETCURRTASK) == 24);
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETCURRTASK& r);
struct CReqRobot_GetCurTask : Request<"RobotTaskManager.getCurrTask", NoRecord, NET_OUT_ROBOTTASKMANAGER_GETCURRTASK> {
};

struct NET_OUT_ROBOTTASKMANAGER_GETTASKINFO {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_ROBOT_TASK_INFO Info[5];
};
static_assert(sizeof(NET_OUT_ROBOTTASKMANAGER_GETTASKINFO) == 610828);
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETTASKINFO& r);
struct CReqRobot_GetTaskInfo : Request<"RobotTaskManager.getTaskInfo", NET_IN_ROBOTTASKMANAGER_GETTASKINFO,
                                       LargeRecord<NET_OUT_ROBOTTASKMANAGER_GETTASKINFO>> {};

struct NET_OUT_ROBOTTASKMANAGER_GETSTATE {
  uint32_t dwSize;
  int32_t StatesNum;
  NET_ROBOT_TASK_STATE_INFO States[5];
};
static_assert(sizeof(NET_OUT_ROBOTTASKMANAGER_GETSTATE) == 2968);
bool Map(Fields f, NET_OUT_ROBOTTASKMANAGER_GETSTATE& r);
struct CReqRobot_GetTaskState
    : Request<"RobotTaskManager.getState", NET_IN_ROBOTTASKMANAGER_GETSTATE, NET_OUT_ROBOTTASKMANAGER_GETSTATE> {};

struct CReqRobot_CancelTask : ReadsRefusals<"RobotTaskManager.cancelTask", NET_IN_ROBOTTASKMANAGER_CANCELTASK,
                                            NET_OUT_ROBOTTASKMANAGER_CANCELTASK> {};
struct CReqRobot_PauseTask : ReadsRefusals<"RobotTaskManager.pauseTask", NET_IN_ROBOTTASKMANAGER_PAUSETASK,
                                           NET_OUT_ROBOTTASKMANAGER_PAUSETASK> {};

struct NET_IN_ROBOTTASKMANAGER_ACKTASKSTATE {
  uint32_t dwSize;
  char TaskID[64];
  int32_t ACK;          // 1 OK, 2 start another task, 3 repeat the task
  char NewTaskId[576];  // the other task; written only if ACK is 2
};
static_assert(sizeof(NET_IN_ROBOTTASKMANAGER_ACKTASKSTATE) == 648);
void Map(Fields f, NET_IN_ROBOTTASKMANAGER_ACKTASKSTATE& r);
struct CReqRobot_AckTaskState : Order<"RobotTaskManager.ackTaskState", NET_IN_ROBOTTASKMANAGER_ACKTASKSTATE> {};

}  // namespace Quorin
