// A robot's task: its route, the actions on the way, its schedule, its state, and why it failed.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

struct NET_ROBOT_WAYPOINT_INFO {
  int32_t Type;
  uint32_t ExecTime;
  char DestPoint[64];
  RobotPosition Position;
  uint32_t LinearVelocity;
  int32_t DestAngle, AngleVelocity, ShelfAngle;
  Bool FreePlan;
  uint32_t BodyAngleType, Attribute;
  uint8_t Reserved[492];
};
static_assert(sizeof(NET_ROBOT_WAYPOINT_INFO) == 600);
void Map(Fields f, NET_ROBOT_WAYPOINT_INFO& r);

// The names of a robot's actions. The first one, "Run", has the code 1.
inline constexpr Names EM_ROBOT_ACTION_CMD =
    ",Run,Stop,Turn,Lift,Roll,CheckLoad,Pend,Dock,NotifyPathEnd,DockToPlatform,FeedMaterial,Elevator,CloudTerrace,"
    "ColorCamera,InfraCamera,CheckShelfLabel,AdjustShelf,ResetElevator,RunCmdVel,TurnOnOff,Putter,SwitchCamera,"
    "movePtz,Goto,Tipper,TurnShelf,ControlElevator,AETest,TEVTest,ChangeLaser,ButtPallet,Hook,PDTest,UpdateUDG,"
    "LaserDock,Fork,TakeGoods,SetLoadModel,DockV2,DetectShelf,RecordAudio,SetPalletAngle,StartAudioPlay,"
    "StopAudioPlay,UVCamera,ControlZoom,ControlFocus,RecordVideo,CheckLoadHeight,DepthCamera,Decibel,HookV2";
struct NET_ROBOT_ACTION_INFO {
  int32_t Cmd;  // code of EM_ROBOT_ACTION_CMD
  int32_t Async, Param0, Param1, Param2;
  ExactBool NeedACK;
  int32_t Param3;
  char ID[64];
  int32_t Timeout;
  char Param4[64];
  int32_t FailureHandle;
  uint8_t Reserved[440];
};
static_assert(sizeof(NET_ROBOT_ACTION_INFO) == 604);
void Map(Fields f, NET_ROBOT_ACTION_INFO& r);

struct NET_ROBOT_ACTION_GROUP_INFO {
  int32_t Type;  // who acts: 1 robot, 2 arm, 3 camera, 4 roller, 5 screen, 6 thermography, 7 MR camera, 8 car AC,
                 // 9 car AP, 10 dock, 11 sort, 12 PDD, 13 fork, 14 tug controller
  int32_t ActionsNum;
  NET_ROBOT_ACTION_INFO Actions[8];
  uint8_t Reserved[256];
};

struct NET_ROBOT_TASK_TIMING_INFO {
  ExactBool Enable;
  CalendarDate StartDate;
  TimeOfDay Time;
  int32_t Week[7];
  CalendarDate EndDate;
  int32_t MonthDay;
  uint8_t Reserved[112];
};
static_assert(sizeof(NET_ROBOT_TASK_TIMING_INFO) == 184);
void Map(Fields f, NET_ROBOT_TASK_TIMING_INFO& r);

struct NET_ROBOT_TASK_INFO {
  char ID[64], Name[32];
  int32_t Source;  // 1 server, 2 local, 0 if missing, -1 any other
  int32_t Type, Priority;
  char StartPoint[64], EndPoint[64];
  int32_t WayPointsNum;
  NET_ROBOT_WAYPOINT_INFO WayPoints[100];
  // Reading sets HasMoreActions if ActionGroups can't hold all actions that the device sent, or if a group or an action
  // is unknown. If HasMoreActions is set, writing leaves out the actions.
  Bool HasMoreActions;
  int32_t ActionGroupsNum;
  NET_ROBOT_ACTION_GROUP_INFO ActionGroups[12];
  NET_ROBOT_TASK_TIMING_INFO Timing;
  int32_t Timeout;
  ExactBool NeedACK;
  RobotPosition EndPosition;
  int32_t EndAngle;
  uint8_t Reserved1[52];
  char Area[32];
  uint8_t Reserved2[476];
};
static_assert(sizeof(NET_ROBOT_TASK_INFO) == 122164);
void Map(Fields f, NET_ROBOT_TASK_INFO& r);

// The reasons why a task failed. The first one, "Timeout", has the code 1.
inline constexpr Names EM_ROBOT_TASK_REASON =
    ",Timeout,ExcuteFailed,NotLoad,NotUnLoad,WaypointWrong,SportManagerCallNavFailed,EndpointUnexpected,PauseTimeout,"
    "UsModuleError,NavServicesCallFailed,PathPlanCallFailed,PathWrong,ActionCallFailed,ActionTimeout,ActionParamError,"
    "ActionHardwareCallFailed,ActionExecuteFailed,Exception,RoadBlocked,CollisionOcurred,NavYawException,"
    "NavDerailment,EmergencyStop,NavRunCmdNoResponse,DevFault,InManualIntervention,CameraAbnormal,NewTaskWhenRunning,"
    "CallQRCodeModuleFailed,IMUUnstable,EncoderIMUstable,NeedAdjustShelf,NeedAdjustShelfYaw,DmCameraFault,"
    "FailedToOpenDoor";
struct NET_ROBOT_TASK_STATE_INFO {
  char TaskID[64];
  int32_t State;       // 1 queued, 2 running, 3 finished, 4 failed, 5 paused, 6 canceled, 7 waiting for confirmation
  int32_t Reason;      // code of EM_ROBOT_TASK_REASON
  int32_t SliceState;  // 1 running, 2 finished, 3 failed
  char SliceID[64];
  int32_t TaskProgress, RemainTime;
  int32_t ErrorNumber;  // 0 to 25097; 0 if missing, -1 any other
  uint8_t Reserved[440];
};
static_assert(sizeof(NET_ROBOT_TASK_STATE_INFO) == 592);
void Map(Fields f, NET_ROBOT_TASK_STATE_INFO& r);

struct NET_ROBOT_FAILED_TASK_INFO {
  char TaskID[64], Error[256];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_ROBOT_FAILED_TASK_INFO) == 832);
void Map(Fields f, NET_ROBOT_FAILED_TASK_INFO& r);

}  // namespace Quorin
