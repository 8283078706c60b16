// Alarms about disks, volumes, storage servers and storage clusters, for example about their state, free space and
// health.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/storage_device.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct HDDHealthAlarm : ActionTimeHead {
  char HDDName[64];
  DiskHealthItem HDDSmartInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HDDHealthAlarm) == 1248);
using HDDShakeAlarm = HDDHealthAlarm;

struct StorageLowSpace {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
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
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Name[128], Device[128], Group[128], Path[260];
  int32_t Error;  // code of StorageErrorNames
  int32_t PhysicNo;
  DateTimeEx UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(StorageFailure) == 2536);

struct StorageBreakdown {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
};
static_assert(sizeof(StorageBreakdown) == 8);

struct InsufficientQuotaSpace : ActionIndexTimeHead {
  uint8_t Reserved[1020];
};
static_assert(sizeof(InsufficientQuotaSpace) == 1064);

struct DiskMixModeAlarm : IndexActionTimeHead {
  uint32_t PhysicNo;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Device[32], Group[32], SerialNo[128];
  int32_t Media;  // 1 CD-ROM, 2 disk, 3 flash, 4 "FROCK"
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DiskMixModeAlarm) == 2328);

struct StorageNotExist {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Group[128];
  DateTime UTC;
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(StorageNotExist) == 976);

struct ISCSIStatus {
  uint32_t dwSize;
  int32_t Index;
  char Address[32], Name[64], UserName[64];
  int32_t Status;  // 1 connected, 2 not connected, 3 connect failed, 4 authentication failed, 5 connect timeout,
                   // 6 doesn't exist
};
static_assert(sizeof(ISCSIStatus) == 172);

struct RecordVolumeFailure {
  int32_t Index, Action;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordVolumeFailure) == 1032);

struct AlarmRaid {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Device[16];
  int32_t Error;  // 1 failed, 2 degraded
  int32_t DetailInfoNum;
  struct Disk {
    uint32_t SlotNumber;
    int32_t State;  // 1 offline, 2 faulty, 3 write error
    uint8_t Reserved[24];
  } DetailInfo[16];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1528];
};
static_assert(sizeof(AlarmRaid) == 2112);

struct StorageIPCFailure {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  uint8_t Reserved[1024];
};
static_assert(sizeof(StorageIPCFailure) == 1032);

// The record of the alarms about storage clusters. Their names begin with "MCS".
struct MCSEvent {
  char EventInfo[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(MCSEvent) == 1152);

struct HDDTemperatureAlarm {
  int32_t Action, Temperature;
  DateTimeEx UTC;
  char HDDName[64];
  DiskHealthItem HDDSmartInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HDDTemperatureAlarm) == 1252);

struct StorageWorkDirectorySwitch {
  DateTimeEx UTC;
  char Group[64];
};
static_assert(sizeof(StorageWorkDirectorySwitch) == 100);

struct NASServerState : ActionTimeHead {
  int32_t ServerName[4];  // 1 NFS, 2 FTP, 3 SAMBA, 4 ISCSI
  int32_t ServerNameNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(NASServerState) == 2148);

struct VolumeGroupFault : ActionTimeHead {
  char Name[32], Members[512][32];
  int32_t MembersNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(VolumeGroupFault) == 18548);

struct DiskCheck : ActionTimeHead {
  char Name[128];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DiskCheck) == 2256);

struct StorageHealthAbnormal {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t EventID;
  int32_t DevicesNum;
  struct Device {
    char Name[32];
    int32_t Reason;  // 1 too hot, 2 abnormal, 3 about to fail
    uint8_t Reserved[252];
  } Devices[16];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(StorageHealthAbnormal) == 6888);

struct StorageFormat : ActionTimeHead {
  char Device[64], Path[256];
  int32_t Result;  // 1 successful, 2 failed
  uint8_t Reserved[260];
};
static_assert(sizeof(StorageFormat) == 624);

struct DiskHealthFailure {
  int32_t Index, Action;
  char Name[128], Group[32], Device[64];
  int32_t Status;  // 1 good, 2 warning, 3 error
  int32_t Error;   // 1 temperature, 2 vibration, 3 physical shock, 4 hard drive, 5 host reset, 6 another
  DateTimeEx UTC;
  int32_t PhysicNo;
  int32_t ManuFactory;  // 1 "WD", 2 "SG"
  int32_t Media;        // 1 CD-ROM, 2 disk, 3 flash, 4 "FROCK"
  char SerialNo[32];
  uint32_t CmdErrMask;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DiskHealthFailure) == 1344);

struct SSDHealthFailure : IndexActionTimeHead {
  char Name[128], Device[64];
  int32_t Error;  // 1 near the end of its life
  uint8_t Reserved[1024];
};
static_assert(sizeof(SSDHealthFailure) == 1264);

struct StorageOverload : StreamEventHead {
  char Name[32], Group[128][32];
  int32_t GroupNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(StorageOverload) == 5208);

struct DiskNumberChange : EventHeaderBlock {
  uint32_t PreDiskNumber, CurDiskNumber;
  int32_t Type;  // 1 added, 2 deleted
  uint8_t Reserved[1020];
};
static_assert(sizeof(DiskNumberChange) == 2140);

struct InsufficientQuotaPerformance : EventHeaderBlock {
  Bool HasGroupName;
  char GroupName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(InsufficientQuotaPerformance) == 2200);

struct StorageHealthAlarm : EventHeaderBlock {
  float LifePercent;
  char Name[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(StorageHealthAlarm) == 2264);

}  // namespace Quorin::Stream
