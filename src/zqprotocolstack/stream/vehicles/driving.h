// Alarms about vehicles and their drivers, such as sharp turns, high speed, tired drivers, and objects in blind spots.
// Also about inspections, temperature and humidity.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TrafficDriverCalling : StreamEventHead {
  GpsInfo GPS;
  uint8_t Reserved[512];
};
static_assert(sizeof(TrafficDriverCalling) == 1344);
using TrafficDriverLowerHead = TrafficDriverCalling;
using TrafficDriverLookAround = TrafficDriverCalling;
using TrafficDriverLeavePost = TrafficDriverCalling;
using TrafficDriverYawn = TrafficDriverCalling;
using TiredPhysiological = TrafficDriverCalling;

struct SwipeOverTime {
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SwipeOverTime) == 1060);
using DrivingWithoutCard = SwipeOverTime;

struct BusSharpTurn {
  uint32_t dwSize;
  uint8_t Reserved[4];
  GpsInfo GPS;
  DateTimeEx UTC;
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(BusSharpTurn) == 864);
using BusSharpAccelerate = BusSharpTurn;
using BusSharpDecelerate = BusSharpTurn;

struct BusScram {
  uint32_t dwSize;
  uint8_t Reserved[4];
  GpsInfo GPS;
};
static_assert(sizeof(BusScram) == 784);

struct TrafficDriverSmoking : TrafficDriverCalling {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(TrafficDriverSmoking) == 2408);

struct AutoInspection : PtsTimeHead {
  DateTimeEx StartTime;
  Bool CheckResult, HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(AutoInspection) == 2176);

struct DriverNotConfirm : ActionTimePtsHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(DriverNotConfirm) == 560);

struct FaceInfoCollect : ActionTimePtsHead {
  char UserID[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(FaceInfoCollect) == 592);

struct HighSpeed : ActionTimePtsHead {
  GpsInfo GPS;
  int32_t SpeedLimit, CurSpeed, MaxSpeed;
  DateTimeEx StartTime;
  char DriverID[32];
  float OverSpeedMileage;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[396];
};
static_assert(sizeof(HighSpeed) == 1344);

struct BlindAlarm : IndexActionTimeHead {
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(BlindAlarm) == 1848);

struct LowSpeed {
  int32_t Action, Index;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  GpsInfo* GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[208];
};
static_assert(sizeof(LowSpeed) == 440);

struct BlindSpotDetection : PtsNameHead {
  uint32_t AlarmLevel;
  int32_t ObjectInfoNum;
  struct Hidden {
    float LateralDistance;
    ZQ_MSG_OBJECT Object;
    uint8_t Reserved[256];
  } ObjectInfo[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(BlindSpotDetection) == 32704);

struct DriveEvent : EventHeaderBlock {
  uint64_t Mileage, IdlingTimes, DrivingTimes;
  int32_t MaxSpeed, AverageSpeed;
  char DriverID[64], Plate[32];
  DateTime StartTime, EndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DriveEvent) == 2312);

struct ContinuousDriving : EventHeaderBlock {
  uint8_t Reserved1[4];
  DateTime EventTime;
  char DriverID[64];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(ContinuousDriving) == 2224);

struct THData : EventHeaderBlock {
  uint32_t TimeZone;
  float Temperature, Humidity;
  GpsInfo GPS;
  uint32_t DSTTune;
  uint8_t Reserved[508];
};
static_assert(sizeof(THData) == 2408);

struct VehicleDrivingRecord : EventHeaderBlock {
  int32_t AverageSpeed;
  uint64_t IdlingTimes, Mileage;
  char DriverID[64];
  DateTimeEx StartTime;
  int32_t MaxSpeed;
  DateTimeEx EndTime;
  uint8_t Reserved[508];
};
static_assert(sizeof(VehicleDrivingRecord) == 1776);

struct TiredDriveCheck : EventHeaderBlock {
  Bool EventConfirm;
  GpsInfo GPS;
  char DriverID[64];
  DateTimeEx EventTime;
  uint32_t DriveTime;
  uint64_t TotalDriveTime, Mileage;
  DateTimeEx StartTime;
  uint32_t TimeZone;
  DateTimeEx EndTime;
  uint32_t DSTTune;
  uint8_t Reserved[512];
};
static_assert(sizeof(TiredDriveCheck) == 2600);

}  // namespace Quorin::Stream
