// Events about vehicles that turn, reverse, go straight on or drive the wrong way. Also about wrong turn lights, and
// about whether vehicles stop or give way.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// The union in Common holds RuleID.
struct DEV_EVENT_TRAFFICRETROGRADE_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  Bool IsExistAlarmRecord;
  uint32_t AlarmRecordSize;
  char AlarmRecordPath[256];
  int32_t Class;
  uint8_t Reserved2[128];
  GpsPoint GPS;
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[456];
  TrafficCarInfo TrafficCar;
  PointList DetectRegion;
  uint8_t Reserved5[4];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved6[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved7[4];
  DateTimeEx RealUTC;
  uint8_t Reserved8[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICRETROGRADE_INFO) == 23248);

struct DEV_EVENT_TRAFFICTURNLEFT_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[944];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor, HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFICTURNLEFT_INFO) == 23256);

struct DEV_EVENT_TRAFFICTURNRIGHT_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved4[952];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICTURNRIGHT_INFO) == 23248);

struct DEV_EVENT_TRAFFICUTURN_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[944];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICUTURN_INFO) == 23248);

struct DEV_EVENT_TRAFFICBACKING_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Lane, Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  TrafficCarInfo TrafficCar;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved2[128];
  GpsPoint GPS;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[836];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICBACKING_INFO) == 7600);

struct DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  int32_t Lane, Sequence;
  uint8_t Action, PictureIndex;
  uint8_t Reserved3[2];
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved5[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO) == 8672);

struct DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO : TrafficTurnHead {
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved1[1016];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO) == 8672);

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO : TrafficTurnHead {
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved1[1008];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO : DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO {};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO) == 8664);

struct DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Mark, Source, FrameSequence, Lane, Speed;
  char DriverID[32];
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  EventFileInfo FileInfo;
  TrafficCarInfo TrafficCar;
  GpsInfo GPS;
  uint8_t Reserved1[1024];
  ZQ_MSG_OBJECT Object, Vehicle;
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved2[1016];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO) == 10504);

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO : TurnWithoutStopHead {
  Bool ViolationType[2];  // bits 0 and 1 of the number in the JSON
  uint8_t Reserved1[24];
  GpsInfo GPS;
  DateTime StartTime, StopTime;  // in UTC
  int32_t MaximumSpeed, AverageSpeed;
  uint8_t Reserved2[680];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO) == 8136);

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO {
  char Name[128];
  int32_t Channel, Action, GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  int32_t EventID;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Speed, Lane;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO) == 22160);

struct DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO : EventGroupBlock {
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsInfo Gps;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO) == 8376);

struct DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved2[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO) == 8624);

struct DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  int32_t TriggerType;  // -1 if missing
  int32_t Mark, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved[4];
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO) == 22200);

struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO : EventHeaderBlock {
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
