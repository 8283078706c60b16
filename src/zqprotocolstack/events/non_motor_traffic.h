// Bicycles and the like that ride against the traffic, over a stop line, at a red light or into a closed place.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_NON_MOTOR_ENTRYING_INFO : SceneEventHead {
  int32_t RuleID, Sequence, Class, ObjectsNum;
  NonMotorObject Objects[8];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  NonMotorObject* Object;  // owned; null when there is none
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_ENTRYING_INFO) == 127392);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO : SceneEventHead {
  int32_t Sequence, Lane;
  NonMotorObject NonMotor;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  TrafficCarInfo* pstuTrafficCar;  // owned; null when there is none
  uint8_t Reserved1[1008];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO) == 19000);

struct NonMotorOffenceHead {
  int32_t Channel, Action;
  char Name[128];
  EventFileInfo FileInfo;
  uint8_t HeadReserved[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
};
static_assert(sizeof(NonMotorOffenceHead) == 232);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO : NonMotorOffenceHead {
  uint32_t RuleID;
  int32_t TriggerType;  // one more than the number sent; 0 when unknown
  int32_t Mark, Source, FrameSequence, Lane, Speed;
  int32_t Sequence;  // -1 when unknown
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  uint32_t Flags;
  PictureSize Resolution;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  TrafficCarInfo* pstuTrafficCar;  // owned; null when there is none
  uint8_t Reserved3[992];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO) == 17976);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO : NonMotorOffenceHead {
  int32_t Lane;
  int32_t Sequence;  // -1 when unknown
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo* pstuTrafficCar;  // owned; null when there is none
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO) == 17952);

struct DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO : SceneEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t TriggerType;  // -1 when unknown
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  int32_t Sequence, Lane;
  ZQ_MSG_OBJECT* pstuVehicle;      // owned; null when there is none
  TrafficCarInfo* pstuTrafficCar;  // the same
  GpsPoint GPS;
  uint8_t Reserved3[944];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO) == 18688);

}  // namespace Quorin
