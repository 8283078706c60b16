// Who drives how long and how fast, what a vehicle burns, and its climate.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
void Map(Fields f, VehicleDrivingRecord& r);

struct DriveEvent : EventHeaderBlock {
  uint64_t Mileage, IdlingTimes, DrivingTimes;
  int32_t MaxSpeed, AverageSpeed;
  char DriverID[64], Plate[32];
  DateTime StartTime, EndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DriveEvent) == 2312);
void Map(Fields f, DriveEvent& r);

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
void Map(Fields f, TiredDriveCheck& r);

struct ContinuousDriving : EventHeaderBlock {
  uint8_t Reserved1[4];
  DateTime EventTime;
  char DriverID[64];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(ContinuousDriving) == 2224);
void Map(Fields f, ContinuousDriving& r);

struct CurOil : EventHeaderBlock {
  Bool EventConfirm;
  char CarNo[12];
  int32_t DataType;  // 1 present, 2 past
  GpsInfo GPS;
  uint32_t StartUTC, CurOil;
  GpsInfo StartGPS;
  uint32_t OilTankage;
  int32_t OilChange;
  uint32_t TimeZone, DSTTune;
  uint64_t Mileage;
  struct Tank {
    uint32_t CurOilSub, OilTankageSub;
    int32_t OilChangeSub;
    uint8_t Reserved[252];
  } SubOilList[10];
  int32_t SubOilListNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(CurOil) == 5864);
void Map(Fields f, CurOil& r);

struct THData : EventHeaderBlock {
  uint32_t TimeZone;
  float Temperature, Humidity;
  GpsInfo GPS;
  uint32_t DSTTune;
  uint8_t Reserved[508];
};
static_assert(sizeof(THData) == 2408);
void Map(Fields f, THData& r);

}  // namespace Quorin::Stream
