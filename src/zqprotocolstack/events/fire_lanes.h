// What stands in a lane that is kept free for the fire brigade.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/non_motor.h"

namespace Quorin {

// Its Map does nothing but call MapSceneEvent, so a member that needs a key of its own has to be
// read there or in a new line after that call.
struct DEV_EVENT_FIRE_LINE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t Sequence, RuleID;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_FIRE_LINE_DETECTION_INFO) == 24976);

struct DEV_EVENT_FIRE_LANE_DETECTION_INFO : SceneEventHead {
  int32_t Sequence, RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  EventFileInfo FileInfo;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t MoveState;    // 1 enters, 2 leaves
  int32_t OilCapState;  // 1 open, 2 closed
  ZQ_MSG_OBJECT Vehicle;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  // Set from the presence of the NonMotor key. Look at it before NonMotor, which is filled only
  // when that key was sent.
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool MisReport;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_FIRE_LANE_DETECTION_INFO) == 74528);

}  // namespace Quorin
