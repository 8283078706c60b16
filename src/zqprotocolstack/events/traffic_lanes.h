// A vehicle over a line, in a lane that is not for it, or in the way of pedestrians.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// The one record here that is built on TrafficLaneHead. Sequence and Speed come before the action
// byte, while the records on TrafficObjectHead have Speed after it, so the offsets of one do not
// fit the other.
struct DEV_EVENT_TRAFFICOVERLINE_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  // Brings the Pictures pointer to a multiple of 8.
  uint8_t Reserved2[4];
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
  uint8_t Reserved4[944];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERLINE_INFO) == 8664);

// The order after the head, one byte, two reserved, one byte, then Speed, Flags and Resolution, is
// the same in the four records that follow. Code for those fields can be a template, but the rest
// differs.
struct DEV_EVENT_TRAFFICWRONGROUTE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved3[952];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICWRONGROUTE_INFO) == 8656);

// As large as the wrong route record, though Class, a second reserved block and FullVehicle are
// added: the last reserved block before TrafficCar is smaller for it, 808 bytes against 952.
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
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  // Another element type than the Pictures of the records around it, so the lists cannot be
  // exchanged.
  NET_IMAGE_INFO_EX3* Pictures;     // owned
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  VideoObjectFull* FullVehicle;  // owned; null when there is none
  uint8_t Reserved5[808];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICCROSSLANE_INFO) == 8656);

// Says in addition whether there is an alarm recording, with its size and path. The region comes
// after TrafficCar and not in the block before it, so CommInfo and what follows lie further back
// than in the wrong route record.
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
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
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

// The short one: it ends with CommInfo and has no reserved bytes at the end, no scene image and no
// real time. That makes it 2080 bytes smaller than the next record. Code shared with the others
// must not count on those fields.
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

// Between Resolution and TrafficCar lie 8 + 1008 = 1016 bytes. A new field there has to come out
// of Reserved2, or TrafficCar and all behind it would move.
struct DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved2[1008];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO) == 8656);

// Written out in full, with EventCommonInfo in front in place of a shared head. It has no Speed or
// Sequence of its own, and TrafficCar comes before Resolution.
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
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved3[976];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO) == 8672);

}  // namespace Quorin
