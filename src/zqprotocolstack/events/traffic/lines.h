// Events about vehicles that cross a line, a lane or a guardrail, drive on a line, change lanes repeatedly, or stop on
// a zebra crossing.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICOVERLINE_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[944];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERLINE_INFO) == 8664);

struct DEV_EVENT_TRAFFICCROSSLANE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved2[128];
  GpsPoint GPS;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved5[808];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICCROSSLANE_INFO) == 8656);

struct DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  Bool IsExistAlarmRecord;
  uint32_t AlarmRecordSize;
  char AlarmRecordPath[256];
  int32_t Class;
  uint8_t Reserved2[132];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[504];
  TrafficCarInfo TrafficCar;
  PointList DetectRegion;
  uint8_t Reserved5[4];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO) == 8664);

struct DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Sequence, Lane;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
  uint32_t Flags;
  uint8_t Reserved2[4];
  NonMotorObject* NonMotor;  // never null; without data if HasNonMotor is false
  Bool HasNonMotor;
  uint8_t Reserved3[2036];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO) == 8632);

struct DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO : PlainEventHead {
  int32_t Lane;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT Vehicle;
  uint8_t Reserved3[4];
  TrafficCarInfo TrafficCar;
  int32_t TriggerType;  // the number in the JSON plus 1; 0 if missing
  uint32_t Mark, Source, FrameSequence, Sequence, Speed;
  EventFileInfo FileInfo;
  uint8_t Reserved4[4];
  EVENT_COMM_INFO CommInfo;
  VideoObjectFull* FullVehicle;  // null if missing
  GpsPoint GPS;
  uint8_t Reserved5[976];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO) == 7624);

struct DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO : TurnWithoutStopHead {
  uint8_t Reserved[712];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO) == 7304);

struct DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO {
  char Name[128];
  int32_t Channel, Action, GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  int32_t EventID, Lane, Sequence;
  uint32_t Flags;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO) == 22144);

struct DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventType;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO) == 7672);

struct DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved1[4];
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO) == 7672);

struct DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO {
  char Name[128];
  int32_t Channel;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Sequence, Lane;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
  uint32_t Flags;
  int32_t Action;
  NonMotorObject* NonMotor;  // never null; without data if HasNonMotor is false
  Bool HasNonMotor;
  uint8_t Reserved3[2028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO) == 8624);

struct DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO {
  char Name[128];
  int32_t Channel, TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  uint8_t Action, PictureIndex;
  int32_t Lane;
  uint32_t Flags;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, FrameSequence, Source, Speed;
  PictureSize Resolution;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  GpsPoint GPS;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool HasNonMotor;
  int32_t FullAction;  // copy of Action
  double FullPTS;      // the number in the JSON; PTS has no fraction and is at most UINT32_MAX
  uint8_t Reserved4[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO) == 23304);

}  // namespace Quorin
