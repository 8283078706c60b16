#include "config/storage/disks.h"

#include <algorithm>
#include <cstdio>

#include "config/command.h"

namespace Quorin {

// Some devices wrap an entry in a member of its own.
static Fields Unwrapped(Fields entry, const char* key) { return entry.has(key) ? entry[key] : entry; }

static void Map(Fields f, CFG_HARD_DISK_INFO& r) {
  f("Chan", r.nChan);
  f("Capacity", r.nCapacity);
  f("Status", r.byStatus);
  f("UsedSatus", r.byUsedStatus);
  f("HotBack", r.byHotBack);
  f("RaidName", r.szRaidName);
  f("Type", r.szType);
  f("Tank", r.nTank);
  f("RemainSpace", r.nRemainSpace);
}

static void Map(Fields f, CFG_TANK_INFO& r) {
  f("Name", r.szName);
  const Fields disks = f["HardDiskGroup"];
  if (f.writing()) return f("HardDiskGroup", r.stuHardDisks, r.nHardDiskNum);
  for (int i = 0; i < 32; ++i) {
    const Fields disk = Unwrapped(disks[i], "HardDisk");
    Map(disk, r.stuHardDisks[i]);
    r.nHardDiskNum += disk.has("Chan");
  }
}

static void Map(Fields f, CFG_HARD_DISK_TANK_INFO& r) {
  const Fields tanks = f["HardDiskTank"];
  if (f.writing()) return f("HardDiskTank", r.stuTanks, r.nTankNum);
  for (int i = 0; i < 16; ++i) {
    Map(tanks[i], r.stuTanks[i]);
    r.nTankNum.value += tanks[i].has("Name");
  }
}

static void MapStates(Fields f, CFG_RAID_GROUP_ITEM_INFO& r) {
  if (f.writing()) {
    if (!r.byStatusNum) return f[0].store(int32_t(r.byStatus));
    return f.list(r.byStatusList, r.byStatusNum);
  }
  r.byStatusNum = !f.isNull();
  if (f.isArray() && f.size()) f.list(r.byStatusList, r.byStatusNum);
  else Map(f, r.byStatusList[0]);
  r.byStatus = r.byStatusList[0];
}

static void Map(Fields f, CFG_RAID_GROUP_ITEM_INFO& r) {
  f("Name", r.szName);
  f("Type", r.byType);
  MapStates(f["Status"], r);
  f("Capacity", r.nCapacity);
  f("Tank", r.nTank);
  f("RemainSpace", r.nRemainSpace);
  if (f.writing()) return f("Member", r.nMembers, r.nMemberNum);
  for (int i = 0; i < 256; ++i) {
    const Fields member = f["Member"][i];
    Map(member, r.nMembers[i]);
    r.nMemberNum += !member.isNull();
  }
}

static void Map(Fields f, CFG_RAID_GROUP_INFO& r) {
  const Fields raids = f["RaidGroup"];
  for (uint32_t i = 0; i < (f.writing() ? std::min<uint32_t>(r.nRaidNum, 16) : 16); ++i) {
    const Fields raid = f.writing() ? raids[int(i)]["Raid"] : Unwrapped(raids[int(i)], "Raid");
    Map(raid, r.stuRaids[i]);
    if (f.reading()) r.nRaidNum.value += raid.has("Name");
  }
}

static void Map(Fields f, CFG_RAID_INFO& r) {
  const Fields raid = f.named(TableOf(f).index, r.szName);
  raid("Level", r.nLevel);
  raid("Members", r.szMembers, r.nMemberNum);
}

static void Map(Fields f, CFG_STORAGE_POOL_INFO& r) {
  f("Name", r.szName);
  for (int i = 0; i < 16; ++i) {  // by name or by number
    const Fields member = f["Member"][i];
    char(&name)[128] = r.szMembers[r.nMemberNum];
    if (member.isString()) Map(member, name);
    else if (member.isInt() || member.isBool()) std::snprintf(name, sizeof name, "%d", member.asInt());
    else continue;
    ++r.nMemberNum;
  }
  f("Used", r.nUsed);
  f("Capacity", r.nCapacity);
  f("Status", r.nStatus);
  f("Tank", r.nTank);
}

static void Map(Fields f, CFG_STORAGE_POSITION_INFO& r) {
  f("Name", r.szName);
  f("StoragePoolName", r.szStoragePoolName);
  f("Used", r.nUsed);
  f("Capacity", r.nCapacity);
  f("Status", r.byStatus);
}

template <class Item> static void MapNamed(Fields f, const char* key, Item (&items)[16], int32_t& count) {
  for (int i = 0; i < 16; ++i) {
    Map(f[i][key], items[i]);
    count += f[i][key].has("Name");
  }
}

static void Map(Fields f, CFG_STORAGE_POOL_GROUP_INFO& r) {
  MapNamed(f["StoragePoolGroup"], "StoragePool", r.stuPools, r.nPoolNum);
}
static void Map(Fields f, CFG_STORAGE_POSITION_GROUP_INFO& r) {
  MapNamed(f["StoragePositionGroup"], "StoragePosition", r.stuPositions, r.nPositionNum);
}

extern const Rows<Command> DiskCommands = {
    Row<CFG_HARD_DISK_TANK_INFO>("HardDiskTank", WholeReply, {}),
    Row<CFG_RAID_INFO>("Raid", {.other = ParseRules::Succeeds, .named = true}, NullForShort),
    Row<CFG_RAID_GROUP_INFO>("RaidGroup", WholeReply, {}),
    ReadRow<CFG_STORAGE_POOL_GROUP_INFO>("StoragePoolGroup", WholeReply),
    ReadRow<CFG_STORAGE_POSITION_GROUP_INFO>("StoragePositionGroup", WholeReply),
};

}  // namespace Quorin
