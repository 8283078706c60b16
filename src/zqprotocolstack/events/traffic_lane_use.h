// Vehicles and people on a lane or a path that is not theirs, and those that change lanes or overtake where they must
// not.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// NonMotor is held by value and makes up more than half of the size: the next record, which has
// none, takes 7672 bytes against 22144 here. Better passed by reference than copied.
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

// Two numbers and the name take 136 bytes, so PTS is aligned without reserved bytes. The group
// stands in plain fields here, in addition to FileInfo.
struct DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  uint32_t EventType;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // from 0 to 2, here and below; -1 for any other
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

// The plain form of the layouts built on EventGroupBlock; the next record and the one for an
// occupied path vary its end.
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

// Matches the overtaking record up to Flags. The picture list and GPS are cut out of what is
// reserved there, 1024 - 968 = 56 bytes, so the total stays 7632.
struct DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO : EventGroupBlock {
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  GpsPoint GPS;
  uint8_t Reserved4[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUCK_OCCUPIED_INFO) == 7632);

// As large as the record for continued lane changes, but in another order: the trigger fields come
// before Object and Vehicle here. The equal size says nothing about equal offsets.
struct DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  // Also fills the gap before PTS: 8 + 128 + 12 + 4 = 152, a multiple of 8.
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved1[4];
  int32_t TriggerType, Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SERPENTINE_CHANGE_LANE_INFO) == 7672);

// RuleID takes the four bytes that are reserved after Sequence in the overtaking record, so the
// two agree in their offsets up to Flags. Behind it stand 4 + 4 + 16 + 1008 = 1032 bytes instead
// of 1024, which gives 7640.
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
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned, as is the next
  VideoObjectFull* FullVehicle;     // the vehicle again; null when there was none
  uint8_t Reserved3[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO) == 7640);

// Vehicle comes before Object here, while the next two records have them the other way round. Both
// have the same type, so a mix-up would compile without a word.
struct DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  // NonMotor is part of the record in any case; this tells whether it holds something.
  Bool HasNonMotor;
  int32_t Sequence, Speed;
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_IN_AREA_INFO) == 23216);

struct DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t Lane;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t ViolationSnapSource, RuleID;
  // Subtract one to get the sent number back, after checking for 0.
  int32_t DSTTune;  // one more than the number sent; 0 when there was none
  uint32_t TimeZone, EventType;
  int32_t Sequence;  // -1 when there was none
  int32_t Speed;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO) == 23224);
// The same layout under another type, for event 1140. A field added to the base turns up here too,
// and the base's Map accepts this type by reference.
struct DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO : DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO {};

struct DEV_EVENT_TRAFFIC_UNQUEUED_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  // Class is text here, not a number.
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType, Mark, Source, FrameSequence, Lane, Sequence;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t ViolationSnapSource;
  // DSTTune is the number as sent, so a 0 does not tell whether the field was there.
  uint32_t RuleID, DSTTune, TimeZone;
  int32_t Queue;
  // Keeps PTS, which comes near the end in this record, on a multiple of 8.
  uint8_t Reserved2[4];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_UNQUEUED_INFO) == 8696);

}  // namespace Quorin
