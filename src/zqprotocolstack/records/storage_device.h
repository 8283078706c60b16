// A disk or another storage device, with details such as its partitions, its RAID, and its place in a tank (an
// enclosure for disks). Also the health of a disk, and the names of storage errors.
#pragma once
#include "Mapping/fields.h"
#include "zqprotocolstack/storage/storage.h"

namespace Quorin {

inline constexpr Names StorageVolumeNames =
    "PhysicalVolume,RaidVolume,VolumeGroup,iSCSI,InvidualPhysicalVolume,GlobalSpareVolume,NAS,InvidualRaidVolume";
inline constexpr Names StorageDeviceStateNames =
    "Offline,Running,Active,Sync,Spare,Faulty,Rebuilding,Removed,WriteError,WantReplacement,Replacement,GlobalSpare,"
    "Error,RaidSub,Fatal,SnapshotParent,SnapshotChild,VolumeCloneParent,VolumeCloneChild,Unformatted";

inline constexpr Names StorageErrorNames =
    ",Partition,InitializeFS,ReadData,WriteData,RaidFailed,RaidDegraded,ISCSIFailed,StoragePoolFailed,DiskFailed,"
    "FSAbnormal,RecognitionFailed,CapacityFailed,PredictDiskFailed,IOError,IOHung,IOSlow,ControllerOrOtherError";
inline constexpr Names RaidErrorNames = ",RaidFailed,RaidDegraded";

struct StoragePartitionInfo {
  uint32_t dwSize;
  char Name[128];
  int64_t Total, Remain;
  char MountOn[64], FileSystem[16];
  int32_t Status;  // 0 not available, 1 available
  Bool IsSupportFs;
  Given32 HasIsSupportFs;
};
static_assert(sizeof(StoragePartitionInfo) == 248);

struct RaidMemberInfo {
  uint32_t dwSize;
  uint32_t ID;
  int32_t Spare;
};
static_assert(sizeof(RaidMemberInfo) == 12);

struct StorageRaidInfo {
  uint32_t dwSize;
  int32_t Level;
  // Bit 0 active, 1 inactive, 2 clean, 3 failed, 4 degraded, 5 recovering, 6 resyncing, 7 reshaping, 8 checking, 9 not
  // started.
  uint32_t State;
  int32_t MembersNum;
  char Members[32][128];
  float RecoverPercent, RecoverMBps, RecoverTimeRemain;
  RaidMemberInfo MemberInfos[32];
  int32_t RaidDevices, TotalDevices, ActiveDevices, WorkingDevices, FailedDevices, SpareDevices;
  char AliasName[24], AliasNameEx[32];
};
static_assert(sizeof(StorageRaidInfo) == 4588);

struct StorageDeviceInfo {
  uint32_t dwSize;
  char Name[128];
  int64_t Capacity;
  int64_t Remain;  // the sum of Remain in Partitions; not written
  uint8_t Media;   // 0 disk, 1 CD, 2 flash
  uint8_t BUS;     // 0 ATA, 1 SATA, 2 USB, 3 SDIO, 4 SCSI
  uint8_t Volume;  // code of StorageVolumeNames
  uint8_t State;   // code of StorageDeviceStateNames
  int32_t PhysicNo, LogicNo;
  char Parent[128], Module[128], SerialNo[48], Firmware[64];
  int32_t PartitionsNum;
  StoragePartitionInfo Partitions[32];
  StorageRaidInfo Raid;
  ISCSITargetInfo ISCSI;  // only the name is read and written
  Given32 HasTank;
  struct StorageTankInfo {
    uint32_t dwSize;
    int32_t Level, TankNo, Slot;
  } Tank;
  int32_t PowerMode;     // 1 none, 2 active, 3 standby, 4 idle
  int32_t PreDiskCheck;  // 1 good, 2 warning, 3 error, 4 will fail, 5 fails, 6 none, 7 being checked, 8 check failed
  int32_t OpState;
};
static_assert(sizeof(StorageDeviceInfo) == 13424);
void Map(Fields f, StorageDeviceInfo& r);

// Reads one of the values that a disk reports about its health (SMART). Doesn't read "Sync", which records treat
// differently when it is missing.
template <class T> void ReadSmartValue(Fields f, T& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Current", r.Current);
  f("Worst", r.Worst);
  f("Threshold", r.Threshold);
  f("Raw", r.Raw);
  f("Predict", r.Predict);
}

struct DiskHealthItem {
  int32_t ID, Current;
  char Name[64];
  int32_t Worst, Threshold;
  char Raw[32];
  int32_t Predict;
  int32_t Sync;  // -1 if missing
};
void Map(Fields f, DiskHealthItem& r);  // for reading only

}  // namespace Quorin
