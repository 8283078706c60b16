#include "zqprotocolstack/stream/storage/disks.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamDisks, States) {
  const auto space = Structure<StorageLowSpace>("StorageLowSpace", "\"Total\":5000000000.9,\"Free\":-3.7");
  EXPECT_EQ(Values(space.Total, space.Free), "5000000000 -3");
  EXPECT_EQ(Structure<StorageFailure>("StorageFailure", R"("Error":"ReadData")").Error, 3);
  const auto quota = Structure<InsufficientQuotaPerformance>("InsufficientQuotaPerformance", "\"GroupName\":17");
  EXPECT_EQ(Values(quota.HasGroupName, quota.GroupName), "1 ");
  const auto nas = Structure<NASServerState>("NASServerState", R"("ServerName":["NFS","?","ISCSI","FTP","SAMBA"])");
  EXPECT_EQ(Values(nas.ServerNameNum, nas.ServerName[0], nas.ServerName[1], nas.ServerName[2], nas.ServerName[3]),
            "4 1 0 4 2");
  const auto disks =
      Structure<StorageHealthAbnormal>("StorageHealthAbnormal", R"("Devices":[{"Reason":"AboutToError"}])");
  EXPECT_EQ(Values(disks.DevicesNum, disks.Devices[0].Reason), "1 3");
  for (const char* code : {"MCSDiskSlow", "MCSCatalogServerOnline"}) {
    EXPECT_STREQ(Structure<MCSEvent>(code, R"("EventInfo":"e")").EventInfo, "e");
    EXPECT_STREQ(Structure<MCSEvent>(code, R"("EventInfo":42)").EventInfo, "");
  }
  const auto raid = Structure<AlarmRaid>("AlarmRaid", R"("Error":"RaidDegraded","DetailInfo":[{"State":"faulty"},
      {"SlotNumber":3,"State":"Faulty"}])");
  EXPECT_EQ(Values(raid.Stopped, raid.Error, raid.DetailInfoNum, raid.DetailInfo[0].State, raid.DetailInfo[1].State),
            "1 2 2 0 2");
  EXPECT_EQ(Structure<ISCSIStatus>("ISCSIStatus", R"("Status":"not connected")").Status, 2);
  const auto disk =
      Structure<HDDHealthAlarm>("HDDShakeAlarm", R"("HDDName":"h","HDDSmartInfo":{"Name":"n","Current":3})");
  EXPECT_EQ(Values(disk.HDDName, disk.HDDSmartInfo.Name, disk.HDDSmartInfo.Current), "h n 3");
}
