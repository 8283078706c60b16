#include "config/storage/disks.h"

#include "config/check_command.h"

TEST(Disks, Tanks) {
  Buffer<CFG_HARD_DISK_TANK_INFO> r("HardDiskTank");
  EXPECT_TRUE(r.parse(R"({"HardDiskTank":[{"HardDiskGroup":[{"HardDisk":{"Chan":1}},{"Capacity":5}]},{"Name":"b"}]})"));
  EXPECT_EQ(Values(r.length, uint32_t(r->nTankNum), r->stuTanks[0].nHardDiskNum,
                   r->stuTanks[0].stuHardDisks[1].nCapacity, r->stuTanks[1].szName),
            "94276 1 1 5 b");
  r->nTankNum = 2;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text["HardDiskTank"][0]["HardDiskGroup"][0], R"({"Chan":1})"));
  EXPECT_TRUE(Has(text["HardDiskTank"][1], R"({"Name":"b"})"));
  r->nTankNum = 0;
  EXPECT_EQ(r.pack(), "null\n");
}

TEST(Disks, KeepTheirIndexes) {
  const char* const tanks = R"({"HardDiskTank":[null,{"Name":"a","HardDiskGroup":[{"Chan":1},null,{"Chan":3}]}]})";
  Buffer<CFG_HARD_DISK_TANK_INFO> r("HardDiskTank");
  EXPECT_TRUE(r.parse(tanks));
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(text["HardDiskTank"][0].isNull());
  const Json::Value& disks = text["HardDiskTank"][1]["HardDiskGroup"];
  EXPECT_EQ(Values(disks.size(), disks[0]["Chan"].asInt(), disks[1].isNull(), disks[2]["Chan"].asInt()), "3 1 1 3");
  r->stuTanks[1].nHardDiskNum = 1;
  EXPECT_EQ(Tree(r.pack())["HardDiskTank"][1]["HardDiskGroup"].size(), 1u);

  Buffer<CFG_RAID_GROUP_INFO> raids("RaidGroup");
  EXPECT_TRUE(raids.parse(R"({"RaidGroup":[{"Raid":{"Name":"a","Member":[1,null,2]}}]})"));
  EXPECT_TRUE(Has(Tree(raids.pack())["RaidGroup"][0]["Raid"], R"({"Member":[1,null,2]})"));
  EXPECT_TRUE(raids.parse(R"({"RaidGroup":[{"Raid":{"Name":"a","Member":[0,1,2]}}]})"));
  --raids->stuRaids[0].nMemberNum;
  EXPECT_TRUE(Has(Tree(raids.pack())["RaidGroup"][0]["Raid"], R"({"Member":[0,1]})"));
}

TEST(Disks, Raids) {
  Buffer<CFG_RAID_GROUP_INFO> r("RaidGroup");
  EXPECT_TRUE(r.parse("{\"RaidGroup\":[{\"Raid\":{\"Name\":\"a\",\"Status\":[3],\"Member\":" + ListOf(20, "7") +
                      "}},{\"Name\":\"b\",\"Status\":3}]}"));
  EXPECT_EQ(Values(uint32_t(r->nRaidNum), r->stuRaids[0].byStatus, r->stuRaids[0].nMemberNum,
                   r->stuRaids[1].byStatusNum, r->stuRaids[1].byStatus),
            "2 3 20 1 3");
  r->stuRaids[0].byStatusNum = 0;
  EXPECT_TRUE(Has(Tree(r.pack())["RaidGroup"][0], R"({"Raid":{"Name":"a","Status":[3]}})"));

  Buffer<CFG_RAID_INFO> named("Raid", 2, 0);
  named[0].dwSize = named[1].dwSize = sizeof(CFG_RAID_INFO);
  EXPECT_TRUE(named.parse(Reply(R"({"b":{"Level":5},"a":{"Level":1,"Members":["sda","sdb"]},"c":{}})")));
  EXPECT_EQ(Values(named.length, named[0].szName, named[0].szMembers[1], named[1].nLevel), "16792 a sdb 5");
  EXPECT_EQ(named.pack(), Line(R"({"a":{"Level":1,"Members":["sda","sdb"]},"b":{"Level":5}})"));
  EXPECT_TRUE(named.parse(Reply("[]")));
  EXPECT_EQ(named.length, 0);
}

TEST(Disks, Pools) {
  Buffer<CFG_STORAGE_POOL_GROUP_INFO> r("StoragePoolGroup");
  EXPECT_TRUE(r.parse(R"({"StoragePoolGroup":[{"StoragePool":{"Name":"p","Member":["a",7,true,1.5,null]}}]})"));
  EXPECT_EQ(Values(r->nPoolNum, r->stuPools[0].nMemberNum, r->stuPools[0].szMembers[1], r->stuPools[0].szMembers[2]),
            "1 3 7 1");
}
