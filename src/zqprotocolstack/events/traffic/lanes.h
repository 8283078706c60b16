// Events about vehicles in lanes, areas and roads where they are not allowed, vehicles that do not keep their place in
// the queue, and overtaking on the right.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICWRONGROUTE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[952];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICWRONGROUTE_INFO) == 8656);

struct DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO) == 6576);

struct DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved2[1008];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO) == 8656);

struct DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved2[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Class;
  uint8_t Reserved3[132];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved4[880];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO) == 8672);

struct DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO {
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
  GpsPoint GPS;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  NonMotorObject* NonMotor;  // never null; without data if HasNonMotor is false
  Bool HasNonMotor;
  uint8_t Reserved3[964];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO) == 8672);

struct DEV_EVENT_TRAFFICPASSNOTINORDER_INFO : TrafficLaneHead {
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  uint8_t Reserved2[984];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPASSNOTINORDER_INFO) == 7600);

struct DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO : TrafficTurnHead {
  EVENT_COMM_INFO CommInfo;
  int32_t EventType;  // 1 if missing
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO) == 8680);

struct DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO {
  int32_t Channel;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[1008];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO) == 8672);

struct DEV_EVENT_TRAFFICWAITINGAREA_INFO {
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
  uint8_t Reserved2[1028];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICWAITINGAREA_INFO) == 7592);

struct DEV_EVENT_TRAFFICBAN_INFO {
  int32_t Channel;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane;
  DateTime StartParking;  // in UTC
  int32_t AlarmInterval, ParkingAllowedTime;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  struct Place {
    double Longitude, Latitude;  // in millionths of a degree
    double Altitude, Speed, Bearing;
  } GPS;
  uint8_t Reserved2[1024];
  int32_t PreAlarm;  // the number in the JSON (0 or 1), otherwise -1
  int32_t Sequence;
  uint8_t Reserved3[1024];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICBAN_INFO) == 8704);

struct DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Lane;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  uint8_t Reserved3[8];
  NonMotorObject NonMotor;
  int32_t Sequence;
  EventFileInfo FileInfo;
  EVENT_COMM_INFO CommInfo;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  GpsPoint GPS;
  uint8_t Reserved5[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO) == 22192);

struct BusLanePicture {
  uint32_t Offset, Length;
  int32_t Type;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved[124];
};
struct DEV_EVENT_OCCUPY_BUS_LANE_INFO {
  int32_t Channel, Action;
  GpsInfo GPS;
  uint8_t Reserved1[256];
  TrafficCarInfo TrafficCar;
  BusLanePicture Image[8];
  int32_t ImageNum;
  DateTimeEx UTC;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_OCCUPY_BUS_LANE_INFO) == 5944);

struct DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO : EventGroupBlock {
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVERTAKE_ON_THE_RIGHT_INFO) == 7632);

struct DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO : EventGroupBlock {
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  GpsPoint GPS;
  uint8_t Reserved4[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO) == 7632);

struct DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO : EventGroupBlock {
  uint32_t RuleID;
  int32_t Lane, Sequence;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  int32_t Speed;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved3[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO) == 7640);

struct DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO : TrafficViolationHead {
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO) == 23216);

struct DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO : UngroupedViolation {};
struct DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO : UngroupedViolation {};
struct DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO : UngroupedViolation {};
struct DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO : UngroupedViolation {};

struct DEV_EVENT_TRAFFIC_UNQUEUED_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t ViolationSnapSource;
  uint32_t RuleID, DSTTune, TimeZone;
  int32_t Queue;
  uint8_t Reserved2[4];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_UNQUEUED_INFO) == 8696);

}  // namespace Quorin
