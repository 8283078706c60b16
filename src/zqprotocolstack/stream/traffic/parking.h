// Alarms about vehicles that park or stay where they must not, or for too long, and about occupied fire lanes.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VehicleStandingOverTime {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  DateTime Time;
  uint8_t Reserved2[12];
  DateTimeEx UTC;
  uint32_t UTCSeconds;
  Bool EventConfirm;
  uint32_t ParkingTime;
  char DeviceID[32];
  int32_t EnclosureStatus;  // the number in the JSON (1 or 2), otherwise 0
};
static_assert(sizeof(VehicleStandingOverTime) == 904);

struct TrafficParking : StreamEventHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Lane;
  char recordEndTime[64];
  uint8_t Reserved3[956];
};
static_assert(sizeof(TrafficParking) == 2144);

struct TrafficParkingTimeout : IndexActionTimeHead {
  DateTime InParkTime, OutParkTime;  // in UTC
  uint32_t ParkingTime;
  uint8_t Reserved[1024];
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(TrafficParkingTimeout) == 3872);

struct FireLaneDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  int32_t Class;  // code of SceneClassNames
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Objects[32];
  uint32_t ObjectsNum, EventID;
  int32_t RuleID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(FireLaneDetection) == 25960);

struct FireLineDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  int32_t Class;  // code of SceneClassNames
  DateTimeEx UTC;
  uint32_t EventID, RuleID;
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(FireLineDetection) == 24896);

struct VehicleDetention : IndexActionPtsHead {
  DateTime DetentionStartTime;
  char PlateNumber[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleDetention) == 1232);

}  // namespace Quorin::Stream
