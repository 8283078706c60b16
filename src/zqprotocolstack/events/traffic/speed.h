// Events about vehicles that are too fast, too slow or too close to others, sudden changes and differences of speed,
// races, and sharp turns.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct OverSpeedRegion {  // the region that the vehicle drove through
  DateTime DriveInTime, DriveOutTime;
  char Name[64], Code[32];
  uint32_t Distance;
  int32_t ThroughTime;
  int32_t SpeedLimit[2];  // the lower and the upper limit
  uint32_t DriveInSpeed, DriveOutSpeed;
  char DriveInAddr[64], DriveOutAddr[64];
};
static_assert(sizeof(OverSpeedRegion) == 296);

struct DEV_EVENT_TRAFFICOVERSPEED_INFO : TrafficLaneHead {
  int32_t Speed;
  int32_t SpeedLimit[2];  // the upper and the lower limit
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[260];
  int32_t Class;
  uint8_t Reserved3[128];
  GpsPoint GPS;
  int32_t SpeedingPercentage;
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;
  char VideoPath[256];
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved4[288];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  OverSpeedRegion RegionInfo;
  uint8_t Reserved5[776];
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  uint8_t Reserved8[4];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERSPEED_INFO) == 24328);

struct DEV_EVENT_TRAFFICUNDERSPEED_INFO : TrafficLaneHead {
  int32_t Speed;
  int32_t SpeedLimit[2];  // the upper and the lower limit
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t UnderSpeedingPercentage;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved2[128];
  GpsPoint GPS;
  uint8_t Reserved3[4];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved5[808];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICUNDERSPEED_INFO) == 8672);

struct DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Reserved2[996];
  EVENT_COMM_INFO CommInfo;
  int32_t EventType[2];  // bits 0 and 1 of the number in the JSON
  uint8_t Reserved3[24];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO) == 7592);

struct DEV_EVENT_RADARSPEEDLIMITALARM_INFO {
  int32_t Channel, Action;
  char Address[32];
  int32_t Speed;
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved[1156];
};
static_assert(sizeof(DEV_EVENT_RADARSPEEDLIMITALARM_INFO) == 1248);

struct DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO : RiskyVehicleHead {
  int32_t GroupID, CountInGroup, IndexInGroup, Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO) == 7608);

struct DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Lane, SpeedNew, SpeedOld;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO) == 2752);

struct DEV_EVENT_FOLLOW_CAR_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  int32_t ImageInfoNum;
  struct Image {
    uint32_t GroupID;
    int32_t Type;  // the number in the JSON (0 or 1), otherwise -1
    uint32_t Offset, Length;
    uint8_t Reserved[256];
  } ImageInfo[8];
  GpsInfo GPS;
  uint8_t Reserved1[256];
  TrafficCarInfo TrafficCar;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_FOLLOW_CAR_ALARM_INFO) == 7032);

struct DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t UTCMS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  uint32_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  NonMotorObject NonMotor;
  int32_t Lane, Sequence;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  int32_t PictureType;  // "PictureType" of the notification, not of the event's "Data"; 0 or -1 if missing
  uint8_t Reserved3[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO) == 22152);

struct DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO : EventGroupBlock {
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO) == 7648);

struct DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t UTCMS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved3[4];
  Bool HasNonMotor;
  NonMotorObject NonMotor;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO) == 23216);

struct DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO : TrafficViolationHead {
  int32_t TriggerType;  // -1 if missing
  int32_t Mark, Source, FrameSequence;
  uint32_t EventType, Flags;
  int32_t PictureType;  // "PictureType" of the notification, not of the event's "Data"; 0 or -1 if missing
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO) == 23232);

struct DEV_EVENT_TRAFFIC_TURN_SHARP_INFO : TrafficViolationHead {
  int32_t TriggerType;  // -1 if missing
  int32_t Mark, Source, FrameSequence;
  uint32_t Flags;
  int32_t PictureType;  // "PictureType" of the notification, not of the event's "Data"; 0 or -1 if missing
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_SHARP_INFO) == 23224);

struct DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO : UngroupedViolation {};

}  // namespace Quorin
