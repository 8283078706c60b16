// Events about pedestrians on the road, and vehicles that do not give way to them.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Lane;
  double InitialUTC;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  TrafficCarInfo TrafficCar;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO) == 8672);

struct DEV_EVENT_TRAFFICPEDESTRAIN_INFO : TrafficRoadHead {
  uint8_t Reserved1[124];
  char MachineName[128], RoadwayNo[32];
  uint8_t Reserved2[352];
  char VehicleCategory[64];
  uint8_t Reserved3[68];
  ZQ_MSG_OBJECT* Vehicle;  // null if missing
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  ZQ_MSG_OBJECT* Objects;
  int32_t ObjectsNum;  // at most 100
  uint8_t Reserved5[4];
  TrackObjectAction* HumanList;
  int32_t HumanListNum;  // at most 100
  uint8_t Reserved6[4];
  GpsPoint GPS;
  uint8_t Reserved7[160];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC;
  uint8_t Reserved9[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRAIN_INFO) == 5184);

struct DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT* Vehicle;  // null if missing
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved3[1008];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO) == 5176);

struct DEV_EVENT_PEDESTRIAN_JUNCTION_INFO {
  int32_t Channel;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  int32_t UTCMS, EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  ZQ_MSG_OBJECT Vehicle;
  SCENE_IMAGE_INFO_EX* SceneImage;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved3[312];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_PEDESTRIAN_JUNCTION_INFO) == 17720);

struct DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO : EventHeaderBlock {
  int32_t Lane;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t ViolationSnapSource, RuleID;
  int32_t DSTTune;  // the number in the JSON plus 1; 0 if missing
  uint32_t TimeZone, EventType;
  int32_t Sequence;  // -1 if missing
  int32_t Speed;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO) == 23224);
struct DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO : DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO {};

}  // namespace Quorin
