// What a vehicle does wrong at a junction, in a queue, or where vehicles of its kind may not be.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// The common front of three of the records below. Its reserved bytes keep the 8-byte fields in
// place: 4 + 128 + 4 puts PTS at offset 136, a multiple of 8.
struct TrafficTurnHead {
  int32_t Channel;
  char Name[128];
  uint8_t HeadReserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t HeadReserved2[4];
  TrafficCarInfo TrafficCar;
  int32_t Lane, Sequence;
  uint8_t Action, PictureIndex;
  uint8_t HeadReserved3[2];
  uint32_t Flags;
  PictureSize Resolution;
  // Brings the size to 4488, a multiple of 8, so that a pointer such as SceneImage can follow at
  // once with no hidden gap.
  uint8_t HeadReserved4[4];
};
// Checked by itself, because a change here would shift every field of the records built on it.
static_assert(sizeof(TrafficTurnHead) == 4488);

// Repeats the fields of TrafficTurnHead instead of inheriting them, because GPS comes straight
// after Resolution, where the head has four reserved bytes. A change to the common fields has to
// be made in both places.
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
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved5[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO) == 8672);

// Has the same size as the turn left record but not the same layout: SceneImage follows the head
// directly and there is no GPS. One must not be read as the other.
struct DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO : TrafficTurnHead {
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved1[1016];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO) == 8672);

// Here CommInfo comes before SceneImage, the other way round from the other records with this
// head.
struct DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO : TrafficTurnHead {
  EVENT_COMM_INFO CommInfo;
  int32_t EventType;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved3[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO) == 8680);

// Like the big bend record, but with 1008 reserved bytes after SceneImage in place of 1016, hence
// 8664 bytes and not 8672. What follows them sits 8 bytes earlier.
struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO : TrafficTurnHead {
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved1[1008];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
// Adds no field; it exists so that event 543 has its own type. A reference to it converts to its
// base, so the base's Map fits it. The assert below, on the derived type, holds the layout of
// both.
struct DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO : DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO {};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_INFO) == 8664);

// Holds the group as signed numbers besides FileInfo. 4 + 128 + 12 bytes put PTS at 144, so no
// reserved bytes are needed before it.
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
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved3[1008];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO) == 8672);

struct DEV_EVENT_PEDESTRIAN_JUNCTION_INFO {
  int32_t Channel;
  char Name[128];
  // Copies of the numbers in FileInfo, written by Map after the shared mapper.
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  int32_t UTCMS, EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  // Held by value, so it is there even when the event has none; HasNonMotor tells the two cases
  // apart.
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  ZQ_MSG_OBJECT Vehicle;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved3[312];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_PEDESTRIAN_JUNCTION_INFO) == 17720);

}  // namespace Quorin
