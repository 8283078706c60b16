// Offences at junctions and crossings: turns without a stop, red lights and stop signs passed, wrong lanes to turn
// from.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct TurnWithoutStopHead {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  uint8_t Action, PictureIndex;
  uint8_t Reserved1[2];
  int32_t Lane;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, FrameSequence, Source, Speed;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
};

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO : TurnWithoutStopHead {
  Bool ViolationType[2];  // by the first two bits of the number sent
  uint8_t Reserved1[24];
  GpsInfo GPS;
  DateTime StartTime, StopTime;
  int32_t MaximumSpeed, AverageSpeed;
  uint8_t Reserved2[680];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO) == 8136);

struct DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO : TurnWithoutStopHead {
  uint8_t Reserved[712];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO) == 7304);

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO {
  char Name[128];
  int32_t Channel, Action, GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  int32_t EventID;
  int32_t TriggerType;  // from 0 to 2, here and below; -1 for any other
  int32_t Mark, Source, FrameSequence, Speed, Lane;
  int32_t Sequence;  // 0 or 1; -1 for any other
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO) == 22160);

struct DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType, Mark, FrameSequence, Lane, Sequence, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO) == 7576);

struct DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO {
  int32_t Channel, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t RuleID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane;
  EventFileInfo FileInfo;
  DateTimeEx StartParking;
  int32_t TriggerType, Mark, Source, FrameSequence, Sequence, AlarmInterval, ParkingAllowedTime;
  PointList DetectRegion;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved1[128];
  GpsPoint GPS;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved3[4];
  NonMotorObject NonMotor;
  uint32_t ParkingDuration;
  uint8_t PreAlarm;
  uint8_t Reserved4[1027];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO) == 22520);

struct DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO : EventGroupBlock {
  int32_t TriggerType, Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsInfo Gps;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO) == 8376);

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

struct DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved2[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO) == 8624);

struct DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  int32_t TriggerType;  // -1 when there was none
  int32_t Mark, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved[4];
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO) == 22200);

struct DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;  // only what the event says of its group
  uint32_t EventType;
  double PTS;
  int32_t Lane, Sequence, Speed;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO) == 23240);
struct DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO : DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {};
struct DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO : DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {};
struct DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO : DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {};
struct DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO : DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {};
struct DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO : DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO {};

struct DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  int32_t Sequence, Speed;
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO) == 23216);
struct DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO : DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO {};
struct DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO : DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO {};

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t Sequence;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO) == 9408);

}  // namespace Quorin
