// A vehicle that was too fast or too slow.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct OverSpeedRegion {  // between two gates
  DateTime DriveInTime, DriveOutTime;
  char Name[64], Code[32];
  uint32_t Distance;
  int32_t ThroughTime, SpeedLimit[2];
  uint32_t DriveInSpeed, DriveOutSpeed;
  char DriveInAddr[64], DriveOutAddr[64];
};
static_assert(sizeof(OverSpeedRegion) == 296);

struct DEV_EVENT_TRAFFICOVERSPEED_INFO : TrafficLaneHead {
  int32_t Speed;
  int32_t SpeedLimit[2];  // the upper and the lower one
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
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  char VideoPath[256];
  VideoObjectFull* FullVehicle;  // owned; null when there is none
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
  int32_t SpeedLimit[2];  // the upper and the lower one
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
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
  uint8_t Reserved5[808];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICUNDERSPEED_INFO) == 8672);

}  // namespace Quorin
