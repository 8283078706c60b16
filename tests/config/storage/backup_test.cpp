#include "config/storage/backup.h"

#include "config/check_command.h"

TEST(Backup, RemoteDevices) {
  std::vector<CFG_REMOTE_DEVICE_INFO> devices(3);
  std::vector<CFG_REMOTE_DEVICE_VIDEO_INPUT_INFO> inputs(2);
  devices[0].pstuVideoInputs = inputs.data();
  devices[0].nMaxVideoInputs = 2;
  Buffer<RecordBackupRestore> r("RecordBackupRestore", 1, 0);
  *r.operator->() = {.dwSize = 24, .Devices = devices.data(), .MaxDeviceNum = 3};
  EXPECT_TRUE(r.parse(Reply(
      R"({"BitrateLimit":9,"BackupDevices":{"D":{},"B":{"Port":80},"E":{},"A":{"VideoInputs":[{"Name":"N"}]},"C":null}})")));
  EXPECT_EQ(Values(r.length, r->BitrateLimit, r->RetDeviceNum, devices[0].szID, devices[1].szID, devices[1].nPort,
                   devices[2].szID, inputs[0].szName),
            "24 9 3 A B 80  N");
  EXPECT_EQ(Tree(r.pack())["BackupDevices"].size(), 2u);  // the third element has no szID
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(Values(r->RetDeviceNum, devices[0].szID, devices[1].nPort, devices[0].nMaxVideoInputs), "0  0 2");
}

TEST(Backup, DownloadSpeed) {
  uint32_t speeds[2] = {};
  Buffer<RecordDownloadSpeed> r("RecordDownloadSpeed", 1, 0);
  EXPECT_FALSE(r.parse(Reply("[1]")));
  *r.operator->() = {.dwSize = 24, .MaxSpeedNum = 2, .Speeds = speeds};
  EXPECT_TRUE(r.parse(Reply("[1,2,3,4]")));
  EXPECT_EQ(Values(r.length, r->SpeedNum, speeds[1]), "24 4 2");
  EXPECT_EQ(r.pack(), Line("[1,2]"));
  EXPECT_TRUE(r.parse(Reply("8")));
  EXPECT_EQ(r.pack(), "8\n");
  EXPECT_FALSE(r.parse(Reply("\"8\"")));
  r->SpeedNum = 0;
  EXPECT_EQ(r.pack(), "null\n");
}
