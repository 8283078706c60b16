// The state of disks, volumes and network storage, and recordings that are missing or could not be copied.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct DiskNumberChange : EventHeaderBlock {
  uint32_t PreDiskNumber, CurDiskNumber;
  int32_t Type;  // 1 added, 2 deleted
  uint8_t Reserved[1020];
};
// Guards the record's binary layout. The members declared here take 12 + 1020 = 1032 bytes, which
// leaves 1108 for EventHeaderBlock. A new 4-byte field has to come out of Reserved, shrinking it
// to 1016, or the size changes and the build stops.
static_assert(sizeof(DiskNumberChange) == 2140);
void Map(Fields f, DiskNumberChange& r);

struct InsufficientQuotaPerformance : EventHeaderBlock {
  // False when the event had no GroupName field at all.
  Bool HasGroupName;
  char GroupName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(InsufficientQuotaPerformance) == 2200);
void Map(Fields f, InsufficientQuotaPerformance& r);

struct StorageHealthAlarm : EventHeaderBlock {
  float LifePercent;
  char Name[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(StorageHealthAlarm) == 2264);
void Map(Fields f, StorageHealthAlarm& r);

struct StorageOverload : StreamEventHead {
  // Room for 128 group names of 32 bytes each; GroupNum tells how many were filled.
  char Name[32], Group[128][32];
  int32_t GroupNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(StorageOverload) == 5208);
void Map(Fields f, StorageOverload& r);

struct DiskHealthFailure {
  int32_t Index, Action;
  char Name[128], Group[32], Device[64];
  // Also 0 for unknown, since the list in Map starts with Unknown.
  int32_t Status;  // 1 good, 2 warning, 3 error
  // 1 temperature, 2 vibration, 3 physical shock, 4 HardDriver, 5 host reset, 6 other.
  int32_t Error;
  DateTimeEx UTC;
  // PhysicNo is stored as sent, while the other two are list positions with 0 for unknown. Media
  // continues with 1 CDROM, 2 DISK, 3 FLASH, 4 FROCK.
  int32_t PhysicNo, ManuFactory, Media;
  char SerialNo[32];
  uint32_t CmdErrMask;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DiskHealthFailure) == 1344);
void Map(Fields f, DiskHealthFailure& r);

struct StorageHealthAbnormal {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t EventID;
  int32_t DevicesNum;
  // One element takes 32 + 4 + 252 = 288 bytes, so the 16 of them occupy 4608. Only the first
  // DevicesNum elements hold devices from the event.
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
void Map(Fields f, StorageHealthAbnormal& r);

struct NASServerState : ActionTimeHead {
  // Holds the type codes, up to four of them; ServerNameNum is the number of entries in use.
  int32_t ServerName[4];
  int32_t ServerNameNum;  // 1 NFS, 2 FTP, 3 SAMBA, 4 ISCSI
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(NASServerState) == 2148);
void Map(Fields f, NASServerState& r);

struct VolumeGroupFault : ActionTimeHead {
  // Members alone takes 512 * 32 = 16384 of the 18548 bytes, which matters wherever a record of
  // this type is placed on the stack.
  char Name[32], Members[512][32];
  int32_t MembersNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(VolumeGroupFault) == 18548);
void Map(Fields f, VolumeGroupFault& r);

// Flat, although the event is nested: DeviceIP through StreamType come from its TaskInfo object.
struct RecordBackupFailure {
  DateTimeEx UTC;
  uint32_t Id;
  char DeviceIP[64];
  uint32_t Port, Channel, RemoteChannel;
  DateTime StartTime, EndTime;
  // Both count from 0, so 0 is a real value here: FileType 0 common, 1 alarm, 2 motion detect;
  // StreamType 0 main, 1 and 2 the extra streams.
  int32_t FileType, StreamType;
  uint32_t Reason;
  uint8_t Reserved[256];
};
static_assert(sizeof(RecordBackupFailure) == 432);
void Map(Fields f, RecordBackupFailure& r);

struct StorageFormat : ActionTimeHead {
  char Device[64], Path[256];
  int32_t Result;  // 1 successful, 2 failed
  uint8_t Reserved[260];
};
static_assert(sizeof(StorageFormat) == 624);
void Map(Fields f, StorageFormat& r);

struct DiskCheck : ActionTimeHead {
  char Name[128];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DiskCheck) == 2256);
void Map(Fields f, DiskCheck& r);

struct ChannelRecShortageAlarm {
  int32_t Index, Action, days;
  // The low 32 bits of the number sent.
  uint32_t time;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ChannelRecShortageAlarm) == 1040);
void Map(Fields f, ChannelRecShortageAlarm& r);

struct SSDHealthFailure : IndexActionTimeHead {
  char Name[128], Device[64];
  int32_t Error;  // 1 wears out
  uint8_t Reserved[1024];
};
static_assert(sizeof(SSDHealthFailure) == 1264);
void Map(Fields f, SSDHealthFailure& r);

}  // namespace Quorin::Stream
