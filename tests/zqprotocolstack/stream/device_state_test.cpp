#include "zqprotocolstack/stream/access/intercoms.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/cameras.h"
#include "zqprotocolstack/stream/devices/network.h"
#include "zqprotocolstack/stream/devices/power.h"
#include "zqprotocolstack/stream/devices/sensors.h"
#include "zqprotocolstack/stream/devices/system.h"
#include "zqprotocolstack/stream/scenes/objects.h"
#include "zqprotocolstack/stream/storage/disks.h"
#include "zqprotocolstack/stream/storage/files.h"
#include "zqprotocolstack/stream/storage/recordings.h"

TEST(DeviceState, Load) {
  const auto load = Structure<PerfMonUpload>(
      "PerfMonUpload", R"("CpuUsed":3,"DSTTune":4,"NetworkInterfaceController":)" +
                           ListOf(10, R"({"Interface":"eth0","BandwidthUsage":1.5,"RecvSpeed":5})"));
  const auto& eth = load.NetworkInterfaceController[7];
  EXPECT_EQ(Values(load.CpuUsed, load.DSTTune, load.NetworkInterfaceControllerNum, eth.Name, eth.BandwidthUsage,
                   eth.RecvSpeed),
            "3 4 8 eth0 1.5 5");
  const auto sensors = Large<SensorInfoUpload>(
      "SensorInfoUpload", R"("DeviceInfo":{"PresetID":3},"SensorInfo":)" +
                              ListOf(12, R"({"SensorValue":1.5,"AlarmType":4,"AlarmInfo":{"LowerThreshold":2.5}})"));
  const auto& sensor = sensors->SensorInfo[9];
  EXPECT_EQ(
      Values(sensors->PresetID, sensors->SensorInfoNum, sensor.SensorValue, sensor.AlarmType, sensor.LowerThreshold),
      "3 10 1.5 4 2.5");
  const auto state = Structure<DevStatusInfo>("DevStatusInfo", R"("StatusList":["Reboot","?"],"Reboot":0,"SD":2,
      "SystemStatusInfo":{"Temperature":40,"CPUUsagePercent":[5,6]})");
  EXPECT_EQ(Values(state.StatusListNum, state.StatusList[0], state.StatusList[1], state.Reboot, state.SD, state.Buffer,
                   state.Temperature[0], state.CPUUsagePercent[1]),
            "2 6 0 1 3 0 0 6");
  const auto sun = Structure<SolarcellSystemInfo>("SolarcellSystemInfo", R"("BatteryInfo":{"ControllerTemper":1.5},
      "SolarPanel":{"Power":2.5},"HistoryInfo":{"TotalChargeTimes":3},"WarningMessage":[15,16],"MachineName":"m")");
  EXPECT_EQ(Values(sun.BatteryInfo.ControllerTemper, sun.SolarPanel.Power, sun.HistoryInfo.TotalChargeTimes,
                   sun.WarningMessage[0], sun.WarningMessage[1], sun.MachineName),
            "1.5 2.5 3 15 0 m");
}

TEST(DeviceState, Applications) {
  for (const char* code : {"YurnCustom", "YurnCustomOnce"}) {
    const auto custom = Structure<YurnCustom>(code, R"("AppInfo":{"AppVersion":"v"},"CustomData":"d","PTS":1.5)");
    EXPECT_EQ(Values(custom.SourceIndex, custom.AppVersion, custom.CustomData, custom.PTS), "0 v d 1.5");
  }
  const auto ptz = Structure<PtzAbnormal>("PtzAbnormal", R"("Action":"Tour","Reason":4)");
  EXPECT_EQ(Values(ptz.Action, ptz.PtzAction, ptz.Reason), "2 4 0");
  const auto clock = Structure<NTPAdjustTime>("NTPAdjustTime", R"("result":true,"LocaleTime":"2024-05-06 07:08:09")");
  EXPECT_EQ(Values(clock.result, clock.LocaleTime.Hour), "1 7");
}

TEST(DeviceSecurity, Logins) {
  const auto login =
      Structure<LoginFailure>("LoginFailure", R"("Error":3,"AlarmType":"security breaches","MACInfo":"m")");
  EXPECT_EQ(Values(login.Error, login.AlarmType, login.MACInfo), "3 2 m");
  const auto sip =
      Structure<SIPRegisterResult>("SIPRegisterResult", R"("Success":true,"User":{"Online":true,"GroupNbr":"g"})");
  EXPECT_EQ(Values(sip.Success, sip.User.Online, sip.User.GroupNbr), "1 1 g");
}

TEST(DeviceChannels, Changes) {
  const auto info =
      Large<ChannelInfoChange>("ChannelInfoChange", R"("ChangeInfo":[{},{"Channel":3,"OperationType":"o"}])");
  EXPECT_EQ(Values(info->ChangeInfoNum, info->ChangeInfo[1].Channel, info->ChangeInfo[1].OperationType), "2 3 o");
  EXPECT_FALSE(Large<ChannelInfoChange>("ChannelInfoChange", "\"ChangeInfo\":[]")->ChangeInfo);
  const auto caps =
      Structure<ChannelCapsChange>("ChannelCapsChange", R"("Channel":7,"OldCaps":"a","NewCaps":["b","c"])");
  EXPECT_EQ(Values(caps.Channel, caps.OldCapsNum, caps.NewCapsNum, caps.NewCaps[1]), "7 0 2 c");
  const auto types = Structure<IntelliTypeChange>("IntelliTypeChange", R"("LocaleTime":"2024-05-06 07:08:09.123",
      "TypeListAfterChange":)" + ListOf(20, "\"Traffic\""));
  EXPECT_EQ(Values(types.TypeListAfterChangeNum, types.TypeListAfterChange[15], types.LocaleTime.Millisecond),
            "16 2 123");
}

TEST(StorageState, Disks) {
  const auto quota = Structure<InsufficientQuotaPerformance>("InsufficientQuotaPerformance", "\"GroupName\":17");
  EXPECT_EQ(Values(quota.HasGroupName, quota.GroupName), "1 ");
  const auto nas = Structure<NASServerState>("NASServerState", R"("ServerName":["NFS","?","ISCSI","FTP","SAMBA"])");
  EXPECT_EQ(Values(nas.ServerNameNum, nas.ServerName[0], nas.ServerName[1], nas.ServerName[2], nas.ServerName[3]),
            "4 1 0 4 2");
  const auto days = Structure<ChannelRecShortageAlarm>("ChannelRecShortageAlarm", R"("days":3,"time":4294967297)");
  EXPECT_EQ(Values(days.days, days.time), "3 1");
  const auto disks =
      Structure<StorageHealthAbnormal>("StorageHealthAbnormal", R"("Devices":[{"Reason":"AboutToError"}])");
  EXPECT_EQ(Values(disks.DevicesNum, disks.Devices[0].Reason), "1 3");
  const auto copy = Structure<RecordBackupFailure>("RecordBackupFailure", R"("Reason":3,"TaskInfo":{"Port":4,
      "FileType":"Alarm","StreamType":"Extra2","EndTime":"2024-05-06 07:08:09"})");
  EXPECT_EQ(Values(copy.Reason, copy.Port, copy.FileType, copy.StreamType, copy.EndTime.Second), "3 4 1 2 9");
}

TEST(FileUploads, Files) {
  const auto later = Large<SpecialFileDelayUpload>("SpecialFileDelayUpload", R"("UploadSeq":"q","Files":[{},
      {"FilePath":"p","AlarmRealUTC":86400,"StartTimeRealUTC":"2024-05-06T07:08:09"}])");
  EXPECT_EQ(Values(later->UploadSeq, later->FilesNum, later->Files[1].FilePath, later->Files[1].AlarmRealUTC.Day,
                   later->Files[1].StartTimeRealUTC.Second),
            "q 2 p 2 9");
  const auto now = Large<EmergencyFileUpload>(
      "EmergencyFileUpload",
      R"("Files":)" +
          ListOf(60, R"({"FileType":"mp4","Flags":["Card"],"Remark":"r","Md5":"m","VideoKeyEncryptionKeyIds":["k"]})"));
  const EmergencyFile& last = now->Files[49];
  EXPECT_EQ(Values(last.fileType, last.flags[0], last.remark, last.extension->md5, last.extension->keyIds[0]),
            "2 4 r m k");
  const auto sent = Structure<LeTransferSendData>("LeTransferSendData", "\"Data\":\"" + std::string(2000, 'd') + "\"");
  EXPECT_EQ(std::strlen(sent.Data), 1023u);
}
