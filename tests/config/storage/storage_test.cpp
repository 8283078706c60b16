#include "config/check_command.h"
#include "config/storage/burning.h"
#include "config/storage/disks.h"
#include "config/storage/groups.h"
#include "config/storage/points.h"
#include "config/storage/record.h"
#include "config/storage/servers.h"

TEST(Record, Schedule) {
  Buffer<CFG_RECORD_INFO> r("Record", 3);
  const std::string day = R"(["3 08:00:00-18:00:00","8 1:2:3-4:5:6"])";
  EXPECT_TRUE(
      r.parse(Reply(ListOf(16, "{\"TimeSection\":" + ListOf(8, day) + R"(,"HolidayEnable":true,"Enable":true})"))));
  EXPECT_EQ(Values(r.length, r[2].nChannel, r[0].stuTimeSection[6][0].Enable, r[0].stuTimeSection[0][1].Enable,
                   r[0].stuHolidayTimeSection[0].Enable, r[0].stuHolidayTimeSection[1].Enable, r[0].bHolidayEnable),
            "8112 2 5 16 5 16 1");
  const Json::Value text = Tree(r.pack())[0];
  EXPECT_EQ(text["TimeSection"].size(), 8u);
  EXPECT_STREQ(text["TimeSection"][0][1].asText(), "8 01:02:03-04:05:06");
  EXPECT_STREQ(text["TimeSection"][7][0].asText(), "3 08:00:00-18:00:00");

  EXPECT_TRUE(r.parse(R"({"result":true,"channel":2,"params":{"table":{"Stream":1}}})"));
  EXPECT_EQ(Values(r.length, r->nChannel, r->nStream, r->nVersion, r->bHolidaySchedule), "2704 2 1 3 0");
  r->nStream = -1, r->bEnable.value = r->bSaveVideo.value = 2;
  EXPECT_TRUE(
      Has(Tree(r.pack())[0], R"({"Stream":"absent","Enable":false,"SaveVideo":true,"HolidayEnable":"absent"})"));

  Buffer<CFG_RECORD_MANAGER_CAPS_INFO> caps("recordManager.getCaps");
  EXPECT_TRUE(caps.parse(R"({"result":"TRUE","params":{"caps":{"MaxStreams":3}}})"));
  EXPECT_EQ(Values(caps.length, caps->nMaxStreams, caps->nMaxPreRecordTime), "28 3 0");
  EXPECT_FALSE(caps.parse(R"({"result":"false","params":{"caps":{}}})"));
}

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

TEST(Groups, Members) {
  Buffer<CFG_STORAGE_DEV_GROUP_INFO> r("StorageDevGroup", 2, 0);
  uint8_t members[2][4];
  for (int i = 0; i < 2; ++i) r[i].pbyMembers = members[i], r[i].nMaxMemberNum = 4;
  EXPECT_TRUE(r.parse(Reply(R"([null,{"Members":[1,2,3,4,5]},{"Name":"b","Members":[6]}])")));
  EXPECT_EQ(Values(r.length, r[0].nRetMemberNum, members[0][3], r[1].szName, members[1][0], members[1][1]),
            "112 5 4 b 6 255");
  EXPECT_EQ(r.pack(), Line(R"([{"Index":0,"Members":[1,2,3,4],"Name":""},{"Index":0,"Members":[6],"Name":"b"}])"));
  members[1][0] = 4;  // it is in the other group, too
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_FALSE(r.parse(Reply("[]")));

  Buffer<CFG_RECORD_TO_GROUP_INFO> channels("RecordToGroup");
  EXPECT_TRUE(channels.parse(Reply(R"([{"Channel":1,"GroupName":"g"}])")));
  EXPECT_EQ(Values(channels->nChannel, channels->szGroupName), "0 g");
}

TEST(Groups, Storage) {
  Buffer<CFG_STORAGE_GROUP_INFO> r("StorageGroup", 1, 0);
  SetSizes(*r.command.layout, r.records.data());
  EXPECT_TRUE(r.parse(Reply(R"([{"Name":"g","OverWrite":true,"Channels":[{"Path":"/a"}]},{}])")));
  EXPECT_EQ(Values(r.length, r->nChannelNum, r->stuChannels[0].szPath), "42780 1 /a");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Name":"g","OverWrite":true,"SubDevices":null})"));
}

TEST(Servers, Nas) {
  Buffer<CFG_NAS_INFO> r("NAS");
  EXPECT_TRUE(
      r.parse(R"({"NAS":{"En":1,"ChnTime":[[{"En1":1,"Time1":"01:02:03-04:05:06"}]]},"params":{"table":[{}]}})"));
  EXPECT_EQ(Values(r->nForm, r->stuSingle.nEnable, r->stuSingle.nChnTimeNum, r->stuSingle.stuChnTime[0][0][1].EndSecond,
                   r->nServerNum),
            "0 1 1 6 0");
  char text[10000];
  static const CFG_NAS_SINGLE_INFO unwritable = {.nChnTimeNum = 1};
  EXPECT_TRUE(PacketDataNASLegacy(&unwritable, sizeof unwritable, text, sizeof text));
  ASSERT_TRUE(PacketDataNASLegacy(&r->stuSingle, sizeof r->stuSingle, text, sizeof text));
  EXPECT_TRUE(Has(Tree(text)["NAS"]["ChnTime"][0][0], R"({"En0":0,"Time1":"01:02:03-04:05:06"})"));

  EXPECT_TRUE(
      r.parse(Reply(R"([null,{"Protocol":"NFS","UpdateTime":"2024-01-02 03:04:05.6","CloudProtocol":"Dropbox"}])")));
  EXPECT_EQ(Values(r->nForm, r->nServerNum, r->stuServers[1].emProtocol, r->stuServers[1].stuUpdateTime.Millisecond,
                   r->stuServers[1].emCloudProtocol),
            "1 1 3 6 3");
  r->nServerNum = 2;
  EXPECT_TRUE(
      Has(Tree(r.pack())[1], R"({"Protocol":"NFS","UpdateTime":"2024-01-02 03:04:05.6","CloudProtocol":"Dropbox"})"));
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Protocol":"FTP","CloudProtocol":"absent"})"));
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"table":[{}]}})"));
  EXPECT_EQ(r->nServerNum, 0);
}

TEST(Servers, Limits) {
  Buffer<CFG_REMOTE_STORAGE_LIMIT_INFO> r("RemoteStorageLimit", 1, 0);
  TimeSection schedule[1][7][2] = {};
  r->stuLimits[0].pstuTimeSchedule = schedule, r->stuLimits[0].nMaxChannelNum = 1;
  const std::string channel = R"({"TimeSchedule":[["6 01:00:00-02:00:00"]]})";
  EXPECT_TRUE(r.parse(Reply("[{\"Name\":\"n\",\"FileLength\":5,\"Channels\":" + ListOf(3, channel) + "}]")));
  EXPECT_EQ(Values(r.length, r->nLimitNum, r->stuLimits[0].nRetChannelNum, schedule[0][0][0].Enable), "2440 1 1 3");
  EXPECT_STREQ(Tree(r.pack())[0]["Channels"][0]["TimeSchedule"][0][0].asText(), "6 01:00:00-02:00:00");
  r->stuLimits[0].nMaxChannelNum = -1;
  EXPECT_TRUE(r.parse(Reply("[{\"Channels\":" + ListOf(3, channel) + "}]")));
  EXPECT_EQ(r->stuLimits[0].nRetChannelNum, 0);
  r->stuLimits[0].nRetChannelNum = 1, r->stuLimits[0].pstuTimeSchedule = nullptr;
  EXPECT_EQ(r.pack(), "failed");
  r->stuLimits[0].pstuTimeSchedule = schedule, r->stuLimits[0].nMaxChannelNum = -1;
  EXPECT_TRUE(r.parse(Reply(R"([{"Channels":[{}]}])")));
  EXPECT_EQ(r->stuLimits[0].nRetChannelNum, 0);
}

TEST(Burning, Plans) {
  Buffer<CFG_BURN_PLAN_INFO> r("BurnPlan", 1, 0);
  EXPECT_TRUE(r.parse("{\"params\":{\"table\":[{\"Recordpack\":\"mp4\",\"Mode\":\"cycle\",\"Devices\":" +
                      ListOf(40, "2") + R"(,"Starttime":"2024-01-02 03:04:05"}]}})"));
  const CFG_BURN_PLAN_ITEM_INFO& plan = r->stuPlans[0];
  EXPECT_EQ(
      Values(uint32_t(r->nPlanNum), uint32_t(plan.nDeviceNum), plan.emRecordPack, plan.emMode, plan.stuStartTime.nHour),
      "1 32 4 3 3");
  r->stuPlans[0].emRecordPack = 9;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Recordpack":"UNKNOWN","Mode":"Cycle","Channels":"absent"})"));
  r.size -= 1;
  EXPECT_FALSE(r.parse(Reply("[]")));

  Buffer<CFG_MULTI_BURN_INFO> burners("MultiBurn", 2);
  EXPECT_TRUE(burners.parse(Reply(ListOf(3, R"({"Enable":1,"DataCheck":true})"))));
  EXPECT_EQ(Values(burners.length, burners[1].bEnable.value, burners[1].bDataCheck), "536 1431655765 1");
  Buffer<CFG_FILE_MANAGER_GET_CAPS_INFO> files("FileManager.getCaps");
  EXPECT_FALSE(files.parse(R"({"result":true,"params":{"caps":{}}})"));
}

TEST(Points, OfOneChannelAndOfMany) {
  Buffer<CFG_RECORD_STORAGE_POINT_INFO> r("RecordStoragePoint", 2);
  const std::string table = R"({"ManualRecord":{"Remote":"NAS"},"AlarmRecord":{"LocalForEmergency":2,"Local":3}})";
  r.size = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(
      Values(r.length, r->nPointNum, r->stuPoints[0].emRecordType, r->stuPoints[1].szRemote, r->stuPoints[1].dwSize),
      "25476 2 3 NAS 796");
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"AlarmRecord":{"LocalForEmergency":true,"Local":3},"ManualRecord":{"Remote":"NAS"}})"));
  r->stuPoints[0].dwSize = 4000000;  // nothing is read behind the record
  EXPECT_EQ(r.pack(), "null\n");

  CFG_RECORD_STORAGE_POINT_LIST_INFO list = {sizeof list, 2, 0, r.records.data()};
  int length = 0;
  EXPECT_TRUE(Parse(r.command, Reply(ListOf(3, table)).c_str(), &list, sizeof list, &length));
  EXPECT_EQ(Values(length, list.nRetNum, r[1].nPointNum), "24 2 2");
  std::vector<char> text(10000);
  EXPECT_TRUE(Pack(r.command, &list, sizeof list, text.data(), uint32_t(text.size())));
  EXPECT_TRUE(Has(Tree(text.data())[1], R"({"ManualRecord":{"Remote":"NAS"}})"));
}
