// The state of the equipment with which a robot lifts and carries things, the state of the robot's own parts, and its
// work mode.
#pragma once
#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

struct NET_ROBOT_SHELF_STATE_INFO {
  int32_t Angle;
  char ID[64];
  int32_t PosX, PosY;
  int32_t State;  // 0 or 1; -1 any other or missing
};
struct NET_OUT_ROBOT_GETSHELFSTATE {
  uint32_t dwSize;
  NET_ROBOT_SHELF_STATE_INFO shelfState;
};
static_assert(sizeof(NET_OUT_ROBOT_GETSHELFSTATE) == 84);
void Map(Fields f, NET_OUT_ROBOT_GETSHELFSTATE& r);
struct CReqGetShelfState : NeedsParams<"Robot.getShelfState", NoRecord, NET_OUT_ROBOT_GETSHELFSTATE> {};

struct NET_NOTIFY_SHELFSTATE {
  NET_ROBOT_SHELF_STATE_INFO shelfState;
  char SerialNumber[32];
  uint8_t Reserved[480];
};
void Map(Fields f, NET_NOTIFY_SHELFSTATE& r);
struct CReqRobotShelfStateAttach
    : RobotAttach<"Robot.attachShelfState", "client.notifyShelfState", NET_NOTIFY_SHELFSTATE> {};

struct NET_NOTIFY_ROLLERSTATE {
  uint32_t LoadState;
  char SerialNumber[32];
  uint8_t Reserved[512];
};
bool Map(Fields f, NET_NOTIFY_ROLLERSTATE& r);
struct CReqRobotRollerStateManagerAttach
    : RobotAttach<"Robot.attachRollerState", "client.notifyRollerState", MergedRecord<NET_NOTIFY_ROLLERSTATE>> {};

struct NET_NOTIFY_TIPPERSTATE {
  int32_t TipperState, LoadState;  // 0 or 1; -1 any other or missing
  char SerialNumber[32];
  uint8_t Reserved[516];
};
bool Map(Fields f, NET_NOTIFY_TIPPERSTATE& r);
struct CReqRobotTipperStateManagerAttach
    : RobotAttach<"Robot.attachTipperState", "client.notifyTipperState", MergedRecord<NET_NOTIFY_TIPPERSTATE>> {};

struct NET_NOTIFY_FORKSTATE {
  char SerialNumber[32];
  int32_t Hight, Length, Angle;
  uint8_t Reserved[2052];
};
bool Map(Fields f, NET_NOTIFY_FORKSTATE& r);
struct CReqRobotForkStateAttach : RobotAttach<"Robot.attachForkState", "client.notifyForkState", NET_NOTIFY_FORKSTATE> {
};

struct NET_ROBOT_LOCKER_INFO {
  uint32_t ID, Load;
  uint8_t Reserved[128];
};
struct NET_NOTIFY_LOCKERSSTATE {
  char SerialNumber[32];
  NET_ROBOT_LOCKER_INFO Lockers[64];
  int32_t LockerCount;
  uint8_t Reserved[1028];
};
bool Map(Fields f, NET_NOTIFY_LOCKERSSTATE& r);
struct CReqRobotLockersStateAttach
    : RobotAttach<"Robot.attachLockersState", "client.notifyLockersState", NET_NOTIFY_LOCKERSSTATE> {};

struct NET_NOTIFY_ROBOTDEVSTATE {
  char SerialNumber[32];
  int32_t MotorSpeed[4];  // the first and the third element are swapped: the device sends the third one first
  Bool NetConnected, CameraConnected, LaserConnected;
  int32_t PressureCount, Pressure[8];
  uint8_t Reserved[488];
};
bool Map(Fields f, NET_NOTIFY_ROBOTDEVSTATE& r);
struct CReqRobotDevStateAttach
    : RobotAttach<"Robot.attachDevState", "client.notifyRobotDevState", NET_NOTIFY_ROBOTDEVSTATE> {};

struct NET_NOTIFY_ROBOTWORKMODE {
  uint32_t Mode;
  char SerialNumber[32];
  uint8_t Reserved[484];
};
void Map(Fields f, NET_NOTIFY_ROBOTWORKMODE& r);
struct CReqRobotWorkModeAttach
    : RobotAttach<"Robot.attachWorkMode", "client.notifyRobotWorkMode", MergedRecord<NET_NOTIFY_ROBOTWORKMODE>> {};

struct NET_OUT_ROBOT_GETPALLETINFO {
  uint32_t dwSize;
  int32_t angle;
};
void Map(Fields f, NET_OUT_ROBOT_GETPALLETINFO& r);
struct CReqGetPalletInfo : NeedsParams<"Robot.getPalletInfo", NoRecord, NET_OUT_ROBOT_GETPALLETINFO> {};

struct NET_NOTIFY_PALLETINFO {
  char SerialNumber[32];
  int32_t angle;
  uint8_t Reserved[1020];
};
bool Map(Fields f, NET_NOTIFY_PALLETINFO& r);
struct CReqPalletInfoAttach : Attach<"Robot.attachPalletInfo", "client.notifyPalletInfo", NET_NOTIFY_PALLETINFO> {};
struct CReqDetachPalletInfo : Request<"Robot.detachPalletInfo", One<"SID", uint32_t>> {};

}  // namespace Quorin
