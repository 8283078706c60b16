// Alarms of vehicles and of the terminals in them, most with the place where it happened.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct BlindAlarm : IndexActionTimeHead {
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(BlindAlarm) == 1848);
void Map(Fields f, BlindAlarm& r);

struct RemoteDisassemblyAlarm : IndexActionTimeHead {
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[512];
};
static_assert(sizeof(RemoteDisassemblyAlarm) == 1336);
void Map(Fields f, RemoteDisassemblyAlarm& r);

struct EngineFailureStatus : IndexActionTimeHead {
  int32_t Status;  // 0 to 4
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(EngineFailureStatus) == 1848);
void Map(Fields f, EngineFailureStatus& r);

struct DisassemblyAlarm : ActionTimeHead {
  GpsInfo GPS;
};
static_assert(sizeof(DisassemblyAlarm) == 816);
void Map(Fields f, DisassemblyAlarm& r);

struct VehiclePeripheralAlarm {
  int32_t Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t PeripheralType;  // 1 CAN
  int32_t AlarmType;
  double Speed, Distance;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(VehiclePeripheralAlarm) == 2008);
void Map(Fields f, VehiclePeripheralAlarm& r);

struct AlarmZolGPS {
  int32_t Index, Action;
  double PTS;
  uint32_t EventID;
  DateTimeEx UTC;
  GpsInfo GPS;
  int32_t ControlledType;  // 1 focal, 2 guaranteed, 3 followed, 4 another
  char PlateNumber[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(AlarmZolGPS) == 1928);
void Map(Fields f, AlarmZolGPS& r);

struct HumidityAlarm : PtsNameHead {
  float CurrentValue, LimitValue;
  GpsInfo GPS;
  uint32_t TimeZone, DSTTune;
  DateTimeEx RealUTC;
  Bool HasRealUTC;
  uint8_t Reserved[976];
};
static_assert(sizeof(HumidityAlarm) == 1992);
void Map(Fields f, HumidityAlarm& r);

struct LowSpeed {
  int32_t Action, Index;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  GpsInfo* GPS;  // owned
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[208];
};
static_assert(sizeof(LowSpeed) == 440);
void Map(Fields f, LowSpeed& r);

struct VehicleDetention : IndexActionPtsHead {
  DateTime DetentionStartTime;
  char PlateNumber[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleDetention) == 1232);
void Map(Fields f, VehicleDetention& r);

struct RefrigeShutDown {
  int32_t Index, Action;
  uint32_t LeftTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(RefrigeShutDown) == 1032);
void Map(Fields f, RefrigeShutDown& r);

struct TimeToPowerOff : ActionIndexTimeHead {
  uint32_t Countdown;
};
static_assert(sizeof(TimeToPowerOff) == 48);
void Map(Fields f, TimeToPowerOff& r);

struct SleepControlStatus : IndexActionTimeHead {
  int32_t DevStatus;  // 1 or 2, 0 unknown
  int32_t SleepMode;  // 1 by time, 2 short message, 3 by time section, 4 movement
};
static_assert(sizeof(SleepControlStatus) == 52);
void Map(Fields f, SleepControlStatus& r);

struct AlarmCutLine : PtsNameHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(AlarmCutLine) == 696);
void Map(Fields f, AlarmCutLine& r);

}  // namespace Quorin::Stream
