#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_inputs.h"
#include "zqprotocolstack/stream/devices/sensors.h"
#include "zqprotocolstack/stream/devices/system.h"
#include "zqprotocolstack/stream/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/storage/disks.h"
#include "zqprotocolstack/stream/storage/files.h"
#include "zqprotocolstack/stream/storage/recordings.h"
#include "zqprotocolstack/stream/traffic/signals.h"

TEST(StorageEvents, Alarms) {
  for (const char* code : {"MCSDiskSlow", "MCSCatalogServerOnline"}) {
    EXPECT_STREQ(Structure<MCSEvent>(code, R"("EventInfo":"e")").EventInfo, "e");
    EXPECT_STREQ(Structure<MCSEvent>(code, R"("EventInfo":42)").EventInfo, "");
  }
  const auto file = Structure<NewFile>("NewFile", R"("Event":"CrossLineDetection","Index":3,"StoragePoint":"NASNFS-1",
      "CountInGroup":4,"PoliceID":)" + ListOf(40, "\"p\""));
  EXPECT_EQ(Values(file.dwSize, file.Index, file.Event, file.FileIndex, file.StoragePoint, file.FilesInGroup,
                   file.PoliceIDNum, file.PoliceID[31]),
            "2260 9 2 3 4103 4 32 p");
  const auto raid = Structure<AlarmRaid>("AlarmRaid", R"("Error":"RaidDegraded","DetailInfo":[{"State":"faulty"},
      {"SlotNumber":3,"State":"Faulty"}])");
  EXPECT_EQ(Values(raid.Stopped, raid.Error, raid.DetailInfoNum, raid.DetailInfo[0].State, raid.DetailInfo[1].State),
            "1 2 2 0 2");
  EXPECT_EQ(Structure<ISCSIStatus>("ISCSIStatus", R"("Status":"not connected")").Status, 2);
  EXPECT_EQ(Structure<RecordState>("Record", R"("StreamType":"extra2")").StreamType, 3);
}

TEST(HardwareFaults, Alarms) {
  const auto still = Structure<VideoStatic>("VideoStatic", R"("Mode":"outdoor")");
  EXPECT_EQ(Values(still.dwSize, still.Stopped, still.Mode, still.Index), "16 1 2 9");
  for (const auto& [ids, values] : {std::pair{"5", "0 0 3"}, {"[5,6]", "2 6 3"}}) {
    const auto light =
        Structure<StroboscopicLightFault>("StroboscopicLightFault", std::string("\"Lane\":3,\"DevID\":") + ids);
    EXPECT_EQ(Values(light.DevIDNum, light.DevID[1], light.Lane), values);
  }
}

TEST(SystemChanges, Alarms) {
  const struct {
    const char *data, *values;
  } packed[] = {
      {R"("Type":1,"Status":4,"SrcList":["a","b"])", "2 5 2"}, {R"("Type":2,"Status":5)", "0 0 0"}, {"", "1 1 0"}};
  for (const auto& c : packed) {
    const auto r = Structure<ALARM_FILE_COMPRESS_STATUS_INFO>("FileCompressStatus", c.data);
    EXPECT_EQ(Values(r.Type, r.Status, r.SrcListNum), c.values);
  }
  for (const auto& [data, sensor] :
       {std::pair{R"("SenseMethod":"doorbell")", 25}, {R"("SenseMethod":"?")", -1}, {"", 0}})
    EXPECT_EQ(Structure<ALARM_COAXIAL_ALARM_LOCAL_INFO>("CoaxialAlarmLocal", data).SenseMethod, sensor);
  const auto label = Structure<LabelInfoAlarm>("LabelInfoAlarm", R"("State":"Leave","DateTime":172800)");
  EXPECT_EQ(Values(label.State, label.Time.Day), "1 3");
  EXPECT_EQ(Structure<Upgrade>("Upgrade", R"("State":"NetworkErrror")").State, 16);
  EXPECT_EQ(Structure<DevBoardHotPlug>("DevBoardHotPlug", R"("Action":"Add")").Action, 1);
  const auto disk =
      Structure<HDDHealthAlarm>("HDDShakeAlarm", R"("HDDName":"h","HDDSmartInfo":{"Name":"n","Current":3})");
  EXPECT_EQ(Values(disk.HDDName, disk.HDDSmartInfo.Name, disk.HDDSmartInfo.Current), "h n 3");
}
