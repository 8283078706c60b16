// Direct control of a robot: its actions, its work mode and its lights, and the confirmation that it is in an elevator.
// Also reads its blocked positions, the pose of its arm, the climate around it, and its network devices.
#pragma once
#include "zqprotocolstack/robots/task.h"

namespace Quorin {

struct NET_IN_ROBOT_CONTROL {
  uint32_t dwSize;
  int32_t ActionsNum;
  NET_ROBOT_ACTION_INFO Actions[8];
};
void Map(Fields f, NET_IN_ROBOT_CONTROL& r);
struct CReqRobotControlRobot : Order<"Robot.control", NET_IN_ROBOT_CONTROL> {};

struct NET_OUT_ROBOT_GETBLOCKINFO {
  uint32_t dwSize;
  int32_t BlockInfosNum;
  RobotPosition BlockInfos[8];
};
static_assert(sizeof(NET_OUT_ROBOT_GETBLOCKINFO) == 72);
void Map(Fields f, NET_OUT_ROBOT_GETBLOCKINFO& r);
struct CReqRobotGetBlockInfo : NeedsParams<"Robot.getBlockInfo", NoRecord, NET_OUT_ROBOT_GETBLOCKINFO> {};

struct NET_ROBOT_NET_DEVICE_INFO {
  char Name[64], Class[64], Type[64], IP[64];
  uint32_t Port;
  char SerialNo[32];
  uint8_t Reserved[476];
};
struct NET_OUT_ROBOT_GETNETDEVICES {
  uint32_t dwSize;
  int32_t RetCount, MaxCount;          // count and capacity of Devices
  NET_ROBOT_NET_DEVICE_INFO* Devices;  // the caller's array, with `MaxCount` elements; must not be null
};
bool Map(Fields f, NET_OUT_ROBOT_GETNETDEVICES& r);
struct CReqRobot_GetNetDevices : NeedsNoResult<"Robot.getNetDevices", NoRecord, NET_OUT_ROBOT_GETNETDEVICES> {};

struct NET_IN_ROBOT_SETWORKMODE {
  uint32_t dwSize;
  int32_t Mode;
};
void Map(Fields f, NET_IN_ROBOT_SETWORKMODE& r);
using NET_IN_ROBOT_LEAVEWORKMODE = NET_IN_ROBOT_SETWORKMODE;
struct NET_OUT_ROBOT_GETWORKMODE {
  uint32_t dwSize, Mode;
};
bool Map(Fields f, NET_OUT_ROBOT_GETWORKMODE& r);
struct CReqRobotSetWorkMode : Request<"Robot.setWorkMode", NET_IN_ROBOT_SETWORKMODE> {};
struct CReqRobotGetWorkMode : Request<"Robot.getWorkMode", NoRecord, NET_OUT_ROBOT_GETWORKMODE> {};
struct CReqRobotLeaveWorkMode : Request<"Robot.leaveWorkMode", NET_IN_ROBOT_LEAVEWORKMODE> {};

struct NET_OUT_ROBOT_GETENVINFO {
  uint32_t dwSize;
  double Humiture, Temperature;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_OUT_ROBOT_GETENVINFO) == 536);
void Map(Fields f, NET_OUT_ROBOT_GETENVINFO& r);
struct CReqRobotGetEnvInfo : NeedsParams<"Robot.getEnvInfo", NoRecord, NET_OUT_ROBOT_GETENVINFO> {};

struct NET_OUT_ROBOT_GETARMPOSEINFO {
  uint32_t dwSize;
  double x, y, z, rx, ry, rz;
};
static_assert(sizeof(NET_OUT_ROBOT_GETARMPOSEINFO) == 56);
void Map(Fields f, NET_OUT_ROBOT_GETARMPOSEINFO& r);
struct CReqRobotGetArmPoseInfo : NeedsParams<"Robot.getArmPoseInfo", NoRecord, NET_OUT_ROBOT_GETARMPOSEINFO> {};

struct NET_IN_ROBOT_LIGHTCONTROL {
  uint32_t dwSize, LightType;
  int32_t Operation;  // 1 on, 2 off, 3 flicker
};
void Map(Fields f, NET_IN_ROBOT_LIGHTCONTROL& r);
struct CReqLightControl : Request<"Robot.lightControl", NET_IN_ROBOT_LIGHTCONTROL> {};

struct NET_IN_ROBOT_CONFIRMINELEVATOR {
  uint32_t dwSize;
  int32_t State;
  char ID[32];
};
void Map(Fields f, NET_IN_ROBOT_CONFIRMINELEVATOR& r);
struct CReqRobotConfirmInElevator : Request<"Robot.confirmInElevator", NET_IN_ROBOT_CONFIRMINELEVATOR> {};

}  // namespace Quorin
