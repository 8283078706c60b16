// A vehicle that ran a red light, turned where it must not or drove against the traffic.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Reads in three parts: the pass itself, then the light and the pictures, then the non-motor and
// real-time blocks at the end. The assert pins the total, so a field added in one part has to be
// taken from a Reserved array, best from one in the same part to keep the later offsets.
struct DEV_EVENT_TRAFFICRUNREDLIGHT_INFO : TrafficLaneHead {
  int32_t LightState, Speed, Sequence;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  DateTimeEx RedLightUTC;
  PictureSize Resolution;
  // One byte wide, so it holds 0 to 255; the three reserved bytes after it bring RedLightPeriod to
  // a four-byte boundary.
  uint8_t RedLightMargin;
  uint8_t Reserved2[3];
  int32_t RedLightPeriod;
  GpsPoint GPS;
  int32_t DirectionNum;
  // Eight slots for six named directions. DirectionNum says how many are filled: Straight and
  // U-Turn together give 1, 4 and a count of 2.
  int32_t Direction[8];    // 1 straight, then left, right, U-turn, forward left, forward right
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  ZQ_MSG_OBJECT* TrafficLightObject;  // owned
  uint8_t Reserved4[872];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved5[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICRUNREDLIGHT_INFO) == 23256);

// The pictures here and in the red light record are UnsizedImage, but the three turn records below
// use NET_IMAGE_INFO_EX3. Code that walks or frees the lists cannot treat them alike.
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
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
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

// Has a HasNonMotor flag, which the right and U-turn records lack. The extra four bytes move
// RealUTC along, and with four more in Reserved6 the size is 23256, eight above theirs.
struct DEV_EVENT_TRAFFICTURNLEFT_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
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

// Laid out like the U-turn record but without FullVehicle. Reserved4 has 952 bytes instead of 944
// and so covers the place of that eight-byte pointer, which leaves TrafficCar and all that follows
// at the same offsets in both.
struct DEV_EVENT_TRAFFICTURNRIGHT_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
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

// Adding or dropping a pointer here means changing Reserved4 by eight bytes, or the fields from
// TrafficCar on would move away from their places in the right-turn record.
struct DEV_EVENT_TRAFFICUTURN_INFO : TrafficLaneHead {
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved2[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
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

}  // namespace Quorin
