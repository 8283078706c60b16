// Further alarms about mobile robots, for example about their tasks, the doors, lifts and 2D codes on their way,
// emergency stops and shutdowns.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RobotEmergencyStop : ActionTimePtsHead {
  int32_t Position[2];
  int32_t Type;  // the number in the JSON (0 or 1) plus 1; 0 if missing or invalid
  Bool Pressed;
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotEmergencyStop) == 576);

struct RobotDoorControlRequest : ActionTimeHead {
  int32_t Type;  // 1 open, 2 close
  char DoorId[32];
  int32_t Index;
  uint8_t Reserved[988];
};
static_assert(sizeof(RobotDoorControlRequest) == 1068);

struct FailedToControlChargingRoomDoor {
  int32_t Action;
  int32_t Index;  // from the object "Data", not from the one around it
  DateTimeEx UTC;
  int32_t Type;  // 1 open, 2 close
  char DoorId[32];
  uint8_t Reserved[992];
};
static_assert(sizeof(FailedToControlChargingRoomDoor) == 1072);

struct Robot2DCodeAbnormal : ActionTimeHead {
  int32_t Position[2];
  int32_t Reason;  // 1 invalid, 2 blurred, 3 wrong distance, 4 wrong angle
  int32_t Level;   // the number in the JSON (0 to 2), otherwise 0
  char BadCode[64], StartCode[64];
  uint32_t Delta;
  uint8_t Reserved[376];
};
static_assert(sizeof(Robot2DCodeAbnormal) == 564);

struct RobotSecurityDogInvalid : ActionTimeHead {
  int32_t Name;    // 1 path planning, 2 picture analysis
  int32_t Reason;  // 1 not found, 2 expired
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotSecurityDogInvalid) == 560);

struct RobotPathPoint {
  int32_t Position[2];
  uint32_t DestAngle;
  int32_t LoadAngle;
  uint8_t Reserved[508];
};
static_assert(sizeof(RobotPathPoint) == 524);

struct RobotLockAreaBlocked : ActionTimeHead {
  int32_t Position[2];
  int32_t localPathNum;
  RobotPathPoint localPath[128];
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotLockAreaBlocked) == 67636);

struct RobotRequestCancleTask : ActionTimeHead {
  char TaskId[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotRequestCancleTask) == 616);

struct RobotForkBlocked : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotForkBlocked) == 1064);

struct RobotShutdown : ActionTimeHead {
  Bool StartShutdown;
  int32_t ShutdownFailedReason;  // 1 upgrading, 2 charging, 3 in a task, 4 in maintenance
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotShutdown) == 1072);

struct RobotLaserHeadDirty : ActionTimeHead {
  int32_t Index;
  int32_t Position[2];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotLaserHeadDirty) == 1076);

struct RobotUntrack : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotUntrack) == 1064);

struct RobotInElevator : ActionIndexTimeHead {
  Bool Confirm;
  char ID[16];
  char Destination[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotInElevator) == 1120);

struct CorrectLocationEvent : ActionTimeHead {
  int32_t Status;  // 1 started, 2 succeeded, 3 failed
  uint8_t Reserved[1020];
};
static_assert(sizeof(CorrectLocationEvent) == 1064);

struct RobotSlip : ActionTimePtsHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(RobotSlip) == 1072);

}  // namespace Quorin::Stream
