// Events about vehicles that park or stay where it is forbidden, or for too long, vehicles that reverse at a parking
// place, and fire lanes.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// For "TrafficParking", "TrafficParkingB", "TrafficParkingC", "TrafficParkingD" and "TrafficParkingManual".
// Common.RuleID is set.
struct DEV_EVENT_TRAFFICPARKING_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  DateTimeEx StartParking;  // in UTC
  int32_t Sequence, AlarmInterval, ParkingAllowedTime;
  PointList DetectRegion;
  uint32_t Flags;
  PictureSize Resolution;
  Bool IsExistAlarmRecord;
  uint32_t AlarmRecordSize;
  char AlarmRecordPath[256], FTPPath[256];
  int32_t Class;
  uint8_t Reserved2[128];
  uint8_t PreAlarm;
  uint8_t Reserved3[3];
  GpsPoint GPS;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum, PresetID;
  char SN[32];
  int32_t ViolationSnapSource;  // the number in the JSON (0 to 12), otherwise 0
  Bool IsStrictArea;
  SCENE_IMAGE_INFO_EX* SceneImage;
  char PreParkingPlace[64], recordEndTime[64];
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[32];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  uint32_t ParkingDuration;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPARKING_INFO) == 23288);

struct DEV_EVENT_TRAFFICSTAY_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[1016];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICSTAY_INFO) == 7592);

struct DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO : TrafficLaneHead {
  int32_t Interval1, Interval2, FollowTime;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  SCENE_IMAGE_INFO_EX* SceneImage;
  TrafficCarInfo TrafficCar;
  GpsPoint GPS;
  uint8_t Reserved2[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO) == 8672);

struct DEV_EVENT_FIRE_LANE_DETECTION_INFO : PlainEventHead {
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

struct DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, FrameSequence, Lane, Sequence, Speed;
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
  DateTimeEx StartParking;  // in UTC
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

}  // namespace Quorin
