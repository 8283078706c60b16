/*
 * Maps a storage device between JSON and StorageDeviceInfo, with a separate Map for each
 * partition, RAID member, RAID and tank. When reading, the Map of the device first clears the
 * record, then reads the parts, and finally adds up the free space, which needs the partitions to
 * be there already. The health of a disk has its own record and doesn't touch the device.
 */
#include "zqprotocolstack/records/storage_device.h"

#include <algorithm>

namespace Quorin {

static void Map(Fields f, StoragePartitionInfo& r) {
  f("Name", r.Name);
  f("Total", r.Total);
  f("Remain", r.Remain);
  f("MountOn", r.MountOn);
  f("FileSystem", r.FileSystem);
  f("Status", r.Status, "LvNotAvailable,LvAvailable");
  f("IsSupportFs", r.IsSupportFs, r.HasIsSupportFs);
}

static void Map(Fields f, RaidMemberInfo& r) {
  f("ID", r.ID);
  f("Spare", r.Spare);
}

// The record holds a mask with one bit for each state, the JSON an array of names. States 0x11 has
// the bits 0 and 4, so it is written as Active and Degraded, and reading these two gives 0x11
// again.
static void MapRaidStates(Fields f, uint32_t& states) {
  constexpr Names names = "Active,Inactive,Clean,Failed,Degraded,Recovering,Resyncing,Reshaping,Checking,NotStarted";
  if (f.writing()) {
    // `n` counts only the bits that are set, so the array has no gaps.
    for (int32_t bit = 0, n = 0; bit < 10; ++bit)
      if (states >> bit & 1) f[n++].name(bit, names);
    return;
  }
  states = 0;
  for (int i = 0; f.isArray() && i < int(f.size()); ++i) {
    // An unknown name must give -1 here: 0 would set the bit of Active.
    const int32_t bit = CodeOf(f[i].asText(), names.readUnknownAs(-1));
    if (bit >= 0) states |= 1u << bit;
  }
}

static void Map(Fields f, StorageRaidInfo& r) {
  f("Level", r.Level);
  MapRaidStates(f["State"], r.State);
  f("Members", r.Members, r.MembersNum);
  f("RecoverPercent", r.RecoverPercent);
  f("RecoverMBps", r.RecoverMBps);
  f("RecoverTimeRemain", r.RecoverTimeRemain);
  // The record has no count field for MemberInfos, so a local variable with the array's size
  // stands in and is dropped afterwards.
  int32_t infos = 32;
  f("MemberInfos", r.MemberInfos, infos);
  f("RaidDevices", r.RaidDevices);
  f("TotalDevices", r.TotalDevices);
  f("ActiveDevices", r.ActiveDevices);
  f("WorkingDevices", r.WorkingDevices);
  f("FailedDevices", r.FailedDevices);
  f("SpareDevices", r.SpareDevices);
  f("AliasName", r.AliasName);
  // The same JSON member fills both fields; AliasNameEx has room for 32 bytes instead of 24.
  f("AliasName", r.AliasNameEx);
}

static void Map(Fields f, StorageDeviceInfo::StorageTankInfo& r) {
  f("Level", r.Level);
  f("TankNo", r.TankNo);
  f("Slot", r.Slot);
}

void Map(Fields f, StorageDeviceInfo& r) {
  // Clears everything behind dwSize, which keeps the caller's value. The sum in Remain below
  // relies on this start at 0.
  if (f.reading()) std::memset(&r.Name, 0, sizeof r - sizeof r.dwSize);
  f("Name", r.Name);
  f("Capacity", r.Capacity);
  f("Media", r.Media, "DISK,CDROM,FLASH");
  f("BUS", r.BUS, "ATA,SATA,USB,SDIO,SCSI");
  f("Volume", r.Volume, StorageVolumeNames);
  f("State", r.State, StorageDeviceStateNames);
  f("PhysicNo", r.PhysicNo);
  f("LogicNo", r.LogicNo);
  f("Parent", r.Parent);
  f("Module", r.Module);
  f("SerialNo", r.SerialNo);
  f("Firmware", r.Firmware);
  f("Partitions", r.Partitions, r.PartitionsNum);
  f.ifPresent("Raid", r.Raid);
  if (f.has("ISCSI")) {
    // The clearing above also set this size to 0.
    if (f.reading()) r.ISCSI.dwSize = sizeof r.ISCSI;
    f["ISCSI"]("Name", r.ISCSI.Name);
  }
  f("Tank", r.Tank, r.HasTank);
  f("PowerMode", r.PowerMode, ",None,Active,StandBy,Idle");
  f("PreDiskCheck", r.PreDiskCheck, ",Good,Warn,Error,Willfail,Fail,None,Becheck,Checkfail");
  f("OpState", r.OpState);
  for (int32_t i = 0; f.reading() && i < r.PartitionsNum; ++i) {
    int64_t& sum = r.Remain;
    // Partitions with 100 and 200 left give 300. If an addition overflows, the sum goes back to 0.
    if (__builtin_add_overflow(sum, r.Partitions[i].Remain, &sum)) sum = 0;
  }
}

void Map(Fields f, DiskHealthItem& r) {
  ReadSmartValue(f, r);
  f("Sync", r.Sync, -1);
  r.Sync = std::max(r.Sync, -1);
}

}  // namespace Quorin
