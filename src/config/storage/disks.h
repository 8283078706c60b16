// The disks of a recorder, the tanks, RAIDs and storage pools that they form, and the storage positions in these pools.
//
// Reading puts disks, tanks, RAID groups, pools and positions at the indexes that they have in the JSON. Elements that
// are missing there stay empty and aren't counted, so search the whole array.
//
// Writing keeps the indexes of disks, tanks and RAID groups if the count is the number of non-empty elements. Otherwise
// writing takes the first elements, as many as the count says.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_HARD_DISK_INFO {
  int32_t nChan, nCapacity;
  uint8_t byStatus, byUsedStatus, byHotBack;
  char szRaidName[128], szType[32];
  int32_t nTank, nRemainSpace;
};
static_assert(sizeof(CFG_HARD_DISK_INFO) == 180);

struct CFG_TANK_INFO {
  char szName[128];
  int32_t nHardDiskNum;
  CFG_HARD_DISK_INFO stuHardDisks[32];
};
static_assert(sizeof(CFG_TANK_INFO) == 5892);

struct CFG_HARD_DISK_TANK_INFO {  // "HardDiskTank"
  CountOrNone nTankNum;
  CFG_TANK_INFO stuTanks[16];
};
static_assert(sizeof(CFG_HARD_DISK_TANK_INFO) == 94276);

struct CFG_RAID_GROUP_ITEM_INFO {
  char szName[128];
  uint8_t byType;
  uint8_t byStatus;       // the first element of byStatusList; only written if byStatusNum is 0
  uint8_t byStatusNum;    // the count of byStatusList
  int32_t nMembers[256];  // at the indexes that they have in the JSON
  int32_t nMemberNum;     // reading sets this to the count of the members, without the gaps
  int32_t nCapacity, nTank, nRemainSpace;
  uint8_t byStatusList[16];
};
static_assert(sizeof(CFG_RAID_GROUP_ITEM_INFO) == 1188);

struct CFG_RAID_GROUP_INFO {  // "RaidGroup"
  CountOrNone nRaidNum;
  CFG_RAID_GROUP_ITEM_INFO stuRaids[16];
};
static_assert(sizeof(CFG_RAID_GROUP_INFO) == 19012);

struct CFG_RAID_INFO {  // "Raid"
  uint32_t dwSize;
  char szName[64];  // name of the JSON member that contains this RAID
  int32_t nLevel, nMemberNum;
  char szMembers[32][260];
};
static_assert(sizeof(CFG_RAID_INFO) == 8396);

struct CFG_STORAGE_POOL_INFO {
  char szName[128];
  int32_t nMemberNum;
  char szMembers[16][128];
  int32_t nUsed, nCapacity, nStatus, nTank;
};
static_assert(sizeof(CFG_STORAGE_POOL_INFO) == 2196);

struct CFG_STORAGE_POOL_GROUP_INFO {  // "StoragePoolGroup"
  int32_t nPoolNum;
  CFG_STORAGE_POOL_INFO stuPools[16];
};
static_assert(sizeof(CFG_STORAGE_POOL_GROUP_INFO) == 35140);

struct CFG_STORAGE_POSITION_INFO {
  char szName[128], szStoragePoolName[128];
  int32_t nUsed, nCapacity;
  uint8_t byStatus;
};
static_assert(sizeof(CFG_STORAGE_POSITION_INFO) == 268);

struct CFG_STORAGE_POSITION_GROUP_INFO {  // "StoragePositionGroup"
  int32_t nPositionNum;
  CFG_STORAGE_POSITION_INFO stuPositions[16];
};
static_assert(sizeof(CFG_STORAGE_POSITION_GROUP_INFO) == 4292);

}  // namespace Quorin
