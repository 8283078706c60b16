// Alarms about mobile robots, for example about collisions, blocked roads, loads, shelves, maps and manual
// interventions.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RobotFallenDown : ActionTimePtsHead {
  int32_t Position[2];
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotFallenDown) == 568);
using RobotWrong2DCode = RobotFallenDown;
using RobotYawException = RobotFallenDown;
using RobotBrake = RobotFallenDown;

struct RobotLoadTimeout : ActionTimePtsHead {
  int32_t Position[2];
  char TaskId[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotLoadTimeout) == 632);
using RobotUnLoadTimeout = RobotLoadTimeout;

struct RobotCollision : ActionTimePtsHead {
  int32_t Position[2];
  int32_t Direction;  // 1 front, 2 back, 3 left, 4 right
  uint8_t Reserved[508];
};
static_assert(sizeof(RobotCollision) == 568);

struct RobotUnrecognized2DCode : ActionTimePtsHead {
  int32_t Position[2];
  char Id[32];
  uint8_t Reserved[480];
};
static_assert(sizeof(RobotUnrecognized2DCode) == 568);

struct RobotRoadBlocked : ActionTimePtsHead {
  int32_t Position[2], BlockPosition[2];
  int32_t BlockSize[3];  // 0 if BlockPosition is missing
  int32_t Direction;     // 0 unknown, 1 front, 2 back
  char Dev[32];
  int32_t Module;
  uint8_t Reserved[476];
};
static_assert(sizeof(RobotRoadBlocked) == 592);

struct RobotOverload : ActionTimePtsHead {
  int32_t Position[2], TaskId, Overload;
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotOverload) == 576);

struct RobotMapUpdate : ActionTimePtsHead {
  int32_t State;  // 1 downloading, 2 download failed, 3 upgrading, 4 failed, 5 succeeded, 6 wrong file,
                  // 7 no map file, 8 error in the map
  uint32_t Progress;
  char Version[8], Name[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotMapUpdate) == 608);

struct RobotManualIntervention : ActionTimePtsHead {
  char TaskId[64];
  int32_t Reason;  // 1 wrong shelf, 2 shelf label not found, 3 shelf shifted too far, 4 collision, 5 derailment,
                   // 6 emergency stop, 7 motor not initialised, 8 docking failed, 9 track lost
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotManualIntervention) == 632);

struct RobotPathPlanFailed : ActionTimePtsHead {
  int32_t Position[2];
  int32_t Reason;  // 1 stuck, 2 unreachable
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotPathPlanFailed) == 576);

struct RobotLocalMapUpload : ActionTimePtsHead {
  int32_t State;  // 1 uploading, 2 upload failed, 3 succeeded
  uint32_t Progress;
  uint8_t Reserved[520];
};
static_assert(sizeof(RobotLocalMapUpload) == 576);

struct RobotShelfError : ActionTimePtsHead {
  int32_t Error;  // 1 wrong shelf, 2 label not found, 3 shifted too far, 4 adjustment failed, 5 turned too far
  uint32_t ShelfTranslation;
  char ShelfNo[64];
  uint32_t ShelfRotation;
  char Id[32];
  int32_t ShelfCoordinates[2], ShelfTargetAngle;
  uint8_t Reserved[400];
};
static_assert(sizeof(RobotShelfError) == 568);

struct RobotDerailment : ActionTimePtsHead {
  int32_t Position[2];
  uint32_t Reason;
  char Id[32];
  uint8_t Reserved[484];
};
static_assert(sizeof(RobotDerailment) == 576);

struct RobotPreventFalling : ActionTimePtsHead {
  int32_t Position[2];
  int32_t Direction;  // 1 front, 2 back
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotPreventFalling) == 576);

struct RobotLocationException : ActionTimePtsHead {
  int32_t Position[2], Reason;
  uint8_t Reserved[500];
};
static_assert(sizeof(RobotLocationException) == 560);

struct RobotLoadHeightAlarm : ActionTimePtsHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotLoadHeightAlarm) == 560);

struct RobotEmergencyStopEx : ActionTimePtsHead {
  int32_t Position[2], Type;
  uint8_t Reserved[508];
};
static_assert(sizeof(RobotEmergencyStopEx) == 568);

}  // namespace Quorin::Stream
