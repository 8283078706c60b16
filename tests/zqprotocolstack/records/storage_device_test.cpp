/*
 * Reads storage devices with their partitions, RAID and tank, and writes a full one back
 * unchanged. The dwSize fields hold sizes in bytes, so a change to the layout of these records
 * changes the expected numbers. The size of the device is set even for an empty input, but those
 * of the RAID and iSCSI parts only if the input has them.
 */
#include "zqprotocolstack/records/storage_device.h"

#include "zqprotocolstack/records/check_record.h"

TEST(StorageDevice, BothWays) {
  const std::string text = R"({"Name":"/dev/sda","Capacity":1500000000000,"Media":"FLASH","BUS":"SCSI","Volume":"NAS",
      "State":"Rebuilding","PhysicNo":1,"LogicNo":2,"Parent":"p","Module":"m","SerialNo":"s","Firmware":"f",
      "PowerMode":"StandBy","PreDiskCheck":"Becheck","OpState":3,"ISCSI":{"Name":"i"},
      "Tank":{"Level":4,"TankNo":5,"Slot":6},
      "Partitions":[{"Name":"/dev/sda1","Total":7,"Remain":8,"MountOn":"/mnt","FileSystem":"ext4",
                     "Status":"LvAvailable","IsSupportFs":false}],
      "Raid":{"Level":9,"State":["Active","Degraded","Recovering"],"Members":["a","b"],"RecoverPercent":0.5,
              "RecoverMBps":1.5,"RecoverTimeRemain":2.5,"RaidDevices":10,"TotalDevices":11,"ActiveDevices":12,
              "WorkingDevices":13,"FailedDevices":14,"SpareDevices":15,"AliasName":"alias","MemberInfos":)" +
                           ListOf(32, R"({"ID":16,"Spare":17})") + "}}";
  const Parsed<StorageDeviceInfo> parsed(text);
  const StorageDeviceInfo& r = *parsed.record;
  // The text must come back exactly, so a new key needs a value here too.
  EXPECT_EQ(Written(r), Line(text));
  // Raid.State combines its three names as bits, giving 0x31. HasIsSupportFs is 1 because the key
  // was there, although its value is false.
  EXPECT_EQ(Values(r.Remain, r.Raid.State, r.Raid.dwSize, r.Raid.MemberInfos[31].dwSize, r.ISCSI.dwSize,
                   r.Partitions[0].HasIsSupportFs, r.Tank.dwSize),
            Values(8, 0x31, 4588, 12, 332, 1, 16));
}

TEST(StorageDevice, Odd) {
  const std::string many = ListOf(40, R"({"Remain":3})"), alias(40, 'a');
  const Parsed<StorageDeviceInfo> parsed(
      R"({"Capacity":1.5e12,"State":"rebuilding","PowerMode":"standby","Partitions":)" + many +
      R"(,"Raid":{"State":["Active","x"],"AliasName":")" + alias + "\"}}");
  const StorageDeviceInfo& r = *parsed.record;
  // Only 32 of the 40 partitions are kept, and the device's Remain is their sum: 32 * 3 = 96.
  // State names in lower case give 0, and the unknown "x" adds no bit to the RAID state.
  EXPECT_EQ(Values(r.Capacity, r.State, r.PowerMode, r.PartitionsNum, r.Remain, r.Raid.State, r.HasTank),
            "1500000000000 0 0 32 96 1 0");
  // The alias is kept twice, cut to 23 and to 31 characters.
  EXPECT_EQ(Values(r.Raid.AliasName, r.Raid.AliasNameEx), alias.substr(0, 23) + " " + alias.substr(0, 31));
  const Parsed<StorageDeviceInfo> none("{}");
  EXPECT_EQ(Values(none.record->dwSize, none.record->Raid.dwSize, none.record->ISCSI.dwSize), "13424 0 0");
}

TEST(StorageDevice, Health) {
  Parsed<DiskHealthItem> disk(R"({"Sync":-3,"Raw":"r"})");
  EXPECT_EQ(Values(disk->Sync, disk->Raw), "-1 r");
}
