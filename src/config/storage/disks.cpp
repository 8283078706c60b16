#include "config/storage/disks.h"

#include <algorithm>
#include <cstdio>

#include "config/command.h"
#include "config/gaps.h"

namespace Quorin {

// Returns the member `key` of `entry`, or `entry` itself if it has no such member.
static Fields Unwrapped(Fields entry, const char* key) { return entry.has(key) ? entry[key] : entry; }

// Writes at(i), the element with the index i, from items[i]. If `count` is the number of non-empty elements, each of
// them is written at its own index. Otherwise the first `count` elements are written.
template <class T, size_t N, class At> static void WriteWithGaps(T (&items)[N], uint32_t count, At at) {
  const auto used = N - size_t(std::count_if(items, items + N, AllZero<T>));
  for (size_t i = 0; i < N; ++i) {
    const bool isWritten = used == count ? !AllZero(items[i]) : i < count;
    if (isWritten) Map(at(int(i)), items[i]);
  }
}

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
  if (f.writing()) return WriteWithGaps(r.stuHardDisks, uint32_t(r.nHardDiskNum), [&](int i) { return disks[i]; });
  ReadWithGaps(r.stuHardDisks, r.nHardDiskNum, "Chan", [&](int i) { return Unwrapped(disks[i], "HardDisk"); });
}

static void Map(Fields f, CFG_HARD_DISK_TANK_INFO& r) {
  const Fields tanks = f["HardDiskTank"];
  if (f.writing()) return WriteWithGaps(r.stuTanks, r.nTankNum, [&](int i) { return tanks[i]; });
  ReadWithGaps(r.stuTanks, r.nTankNum.value, "Name", [&](int i) { return tanks[i]; });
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
  const auto member = [&](int i) { return f["Member"][i]; };
  // If nMembers[0] is 0, it counts as disk 0, not as a gap. If it were a gap, a caller who shortens [0,1,2] by
  // lowering nMemberNum to 2 would remove disk 0 in place of disk 2.
  if (f.writing() && !r.nMembers[0]) return f("Member", r.nMembers, r.nMemberNum);
  if (f.writing()) return WriteWithGaps(r.nMembers, uint32_t(r.nMemberNum), member);
  ReadWithGaps(r.nMembers, r.nMemberNum, nullptr, member);
}

static void Map(Fields f, CFG_RAID_GROUP_INFO& r) {
  const Fields raids = f["RaidGroup"];
  if (f.writing()) return WriteWithGaps(r.stuRaids, r.nRaidNum, [&](int i) { return raids[i]["Raid"]; });
  ReadWithGaps(r.stuRaids, r.nRaidNum.value, "Name", [&](int i) { return Unwrapped(raids[i], "Raid"); });
}

static void Map(Fields f, CFG_RAID_INFO& r) {
  const Fields raid = f.memberAt(TableOf(f).index, r.szName);
  raid("Level", r.nLevel);
  raid("Members", r.szMembers, r.nMemberNum);
}

static void Map(Fields f, CFG_STORAGE_POOL_INFO& r) {
  f("Name", r.szName);
  for (int i = 0; i < 16; ++i) {  // a member is a name or a number; null is skipped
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

static void Map(Fields f, CFG_STORAGE_POOL_GROUP_INFO& r) {
  ReadWithGaps(r.stuPools, r.nPoolNum, "Name", [&](int i) { return f["StoragePoolGroup"][i]["StoragePool"]; });
}
static void Map(Fields f, CFG_STORAGE_POSITION_GROUP_INFO& r) {
  ReadWithGaps(r.stuPositions, r.nPositionNum, "Name",
               [&](int i) { return f["StoragePositionGroup"][i]["StoragePosition"]; });
}

extern const Rows<Command> DiskCommands = {
    Row<CFG_HARD_DISK_TANK_INFO>("HardDiskTank", WholeReply, {}),
    Row<CFG_RAID_INFO>("Raid", {.ifOtherType = ParseRules::SucceedsWithLength0, .recordsByName = true}, NullForShort),
    Row<CFG_RAID_GROUP_INFO>("RaidGroup", WholeReply, {}),
    ReadRow<CFG_STORAGE_POOL_GROUP_INFO>("StoragePoolGroup", WholeReply),
    ReadRow<CFG_STORAGE_POSITION_GROUP_INFO>("StoragePositionGroup", WholeReply),
};

}  // namespace Quorin
