// Events about vehicles that run a red or yellow light or a stop sign, cross the stop line, pass where that is
// forbidden, or drive into a jam.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICRUNREDLIGHT_INFO : TrafficLaneHead {
  int32_t LightState, Speed, Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  DateTimeEx RedLightUTC;
  PictureSize Resolution;
  uint8_t RedLightMargin;
  uint8_t Reserved2[3];
  int32_t RedLightPeriod;
  GpsPoint GPS;
  int32_t DirectionNum;
  int32_t Direction[8];  // 1 straight on, 2 left, 3 right, 4 U-turn, 5 forward left, 6 forward right
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  ZQ_MSG_OBJECT* TrafficLightObject;
  uint8_t Reserved4[872];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved5[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICRUNREDLIGHT_INFO) == 23256);

struct DEV_EVENT_TRAFFICNOPASSING_INFO {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, UTCMS, Mark, Sequence;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[3];
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  int32_t Lane;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t FrameSequence, Source;
  GpsPoint GPS;
  uint8_t Reserved3[984];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICNOPASSING_INFO) == 7616);

struct DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO : TrafficLaneHead {
  int32_t LightState, Speed, Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  DateTimeEx RedLightUTC;
  int32_t YellowLightPeriod;
  PictureSize Resolution;
  uint8_t RedLightMargin;
  char SourceDevice[260];
  TrafficCarInfo TrafficCar;
  uint8_t Reserved2[1024];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_RUN_YELLOW_LIGHT_INFO) == 7912);

struct DEV_EVENT_TRAFFICOVERSTOPLINE_INFO : TrafficNumberedHead {
  int32_t Speed;
  GpsPoint GPS;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT* TrafficLightObject;
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[952];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved4[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERSTOPLINE_INFO) == 23272);

struct DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Mark, Source, Sequence, FrameSequence, Lane;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  ZQ_MSG_OBJECT Object;
  GpsPoint GPS;
  uint8_t Reserved3[988];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
};
static_assert(sizeof(DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO) == 7608);

struct DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Lane, Sequence;
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO) == 22192);

struct DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO : UngroupedViolation {};

struct DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO : TrafficViolationHead {
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO) == 23216);
struct DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO : DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO {};
struct DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO : DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO {};

}  // namespace Quorin
