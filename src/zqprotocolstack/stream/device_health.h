// How a device fares: disks, fans, temperatures, network links, the clock, the video that comes in.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct StorageNotExist {
  uint32_t dwSize;
  int32_t Stopped;  // 0 only when it starts, here and below
  char Group[128];
  DateTime UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(StorageNotExist) == 976);

struct StorageLowSpace {
  uint32_t dwSize;
  int32_t Stopped;
  char Name[128], Device[128], Group[128];
  int64_t Total, Free;
  int32_t Percent;
  DateTimeEx UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(StorageLowSpace) == 2288);

struct StorageFailure {
  uint32_t dwSize;
  int32_t Stopped;
  char Name[128], Device[128], Group[128], Path[260];
  int32_t Error;  // of StorageErrorNames
  int32_t PhysicNo;
  DateTimeEx UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(StorageFailure) == 2536);

struct RecordFailure {
  uint32_t dwSize;
  int32_t Stopped, Index;
};
static_assert(sizeof(RecordFailure) == 12);

struct StorageBreakdown {
  uint32_t dwSize;
  int32_t Stopped;
};
static_assert(sizeof(StorageBreakdown) == 8);

struct DiskMixModeAlarm : IndexActionTimeHead {
  uint32_t PhysicNo;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Device[32], Group[32], SerialNo[128];
  int32_t Media;  // 0 UNKNOWN, 1 CDROM, 2 DISK, 3 FLASH, 4 FROCK
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DiskMixModeAlarm) == 2328);

struct InsufficientQuotaSpace : ActionIndexTimeHead {
  uint8_t Reserved[1020];
};
static_assert(sizeof(InsufficientQuotaSpace) == 1064);

struct BurningWarning : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t PositionNum, Position[3];
  uint8_t Reserved3[1020];
};
static_assert(sizeof(BurningWarning) == 2144);

struct HotPlug {
  int32_t Stopped;
  int32_t Change;  // 1 add, 2 remove
  char Device[128], Media[32], BUS[32], MountOn[128];
  int32_t PhysicNo, LogicNo;
  uint8_t Reserved[256];
};
static_assert(sizeof(HotPlug) == 592);

struct FanSpeedAlarm {
  uint32_t dwSize;
  int32_t Stopped, Index;
  char Name[64];
  DateTime UTC;
  uint32_t Current;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(FanSpeedAlarm) == 1168);

struct TemperatureAlarm {
  uint32_t dwSize;
  char Name[64];
  uint8_t Reserved1[4];
  int32_t Stopped;
  float Current;
  DateTime UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  DateTimeEx UTCEx;
  uint32_t TimeZone, DSTTune;
  uint8_t Reserved4[4];
};
static_assert(sizeof(TemperatureAlarm) == 1992);

struct NetAbort {
  uint32_t dwSize;
  int32_t Stopped, Index;
  DateTime UTC;
  char Interface[64];
};
static_assert(sizeof(NetAbort) == 100);

struct IPConflict {
  uint8_t Reserved[4];
  int32_t Action;
  DateTime UTC;
  char Interface[8];
  int32_t MacNum;
  char Mac[8][18];
};
static_assert(sizeof(IPConflict) == 188);

struct MacConflict {
  uint8_t Reserved[4];
  int32_t Action;
  DateTime UTC;
  char Interface[8];
};
static_assert(sizeof(MacConflict) == 40);

struct NetMonitorAbort {
  uint8_t Reserved1[4];
  int32_t Index;  // from 1
  int32_t Stopped;
  DateTime UTC;
  char Address[260];
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NetMonitorAbort) == 2136);

struct APConnect : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char MAC[32], IPAddress[32];
  uint8_t Reserved3[992];
};
static_assert(sizeof(APConnect) == 2164);

struct DGSErrorReport : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t ErrorCode;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DGSErrorReport) == 2136);

struct DevAdjustTimeFrequent : EventHeaderBlock {
  DateTime ModifiedTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DevAdjustTimeFrequent) == 2152);

struct VideoInInvalid {
  uint32_t dwSize;
  int32_t Index;
};
static_assert(sizeof(VideoInInvalid) == 8);

struct VideoLossAlarm : EventHeaderBlock {
  uint32_t ACK;
  int32_t ViFormat;  // -1 unknown
  DateTime StartTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(VideoLossAlarm) == 2944);

struct VideoTiming {
  uint32_t dwSize;
  int32_t Action, Index;
};
static_assert(sizeof(VideoTiming) == 12);

}  // namespace Quorin::Stream
