#include "zqprotocolstack/peripherals/accessory_params.h"

#include <cfloat>

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

const char Settings[] = R"({"24HDefenceStatus":1,"AlarmDuring":2,"AlarmLedIndication":3,"AlarmStatus":4,
  "AlarmTone":"tone","AlarmType":"Gas","AmbientTemperature":21.5,"AntiMispress":2,"AreaNumber":[5,6],
  "ArmingInfo":[{"DelayEnable":true,"Enable":false,"Type":"ArmedOut"}],"ArmingWithoutPassword":true,
  "BeepIndication":7,"BeepVolume":3,"BlockState":8,
  "Button":[{"Enable":true,"SirenLinkage":[9],"Type":"Medical"},{"Enable":false,"SirenLinkage":null}],
  "Caps":{"SupportAlarmTone":true,"SupportCardReader":false,"SupportChime":true,"SupportExternalWifi":true,
    "SupportOverTemperatureAlarm":false,"SupportWifiInfo":true},
  "CardReader":{"Enable":true,"Encryption":10},"ControlAreaNum":[11],"DelayUploadSeq":"seq","EntryDelay":12,
  "ExPowerCheck":13,"ExPowerState":1,"ExitDelay":14,"ExternalAlarmEnable":true,"ExternalAlarmStatus":15,
  "ExternalWifi":{"Enable":true,"Priority":2},"Heartbeat":{"Interval":16,"OfflineTimes":17},
  "ImageInfo":{"ResolutionName":"D1","SnapshotNumber":18,"SnapshotTimes":19},"InputType":"Sensor",
  "LedBrightnessLevel":0,"LedIndication":20,
  "LockInfo":{"LockLoginEnable":true,"LockLoginTimes":21,"LoginFailLockTime":22},"LockState":23,"Model":"model",
  "Name":"name","Online":2,"OperationMode":"Control","Output":{"Status":0},
  "OverTemperatureAlarm":{"Enable":true,"LowerLimit":-1.5,"UpperLimit":60.5},"Percent":0,"PowerRegulation":3,
  "RecordChannels":[24],"RecordEnable":true,"RelayTran":{"Enable":2,"RelayIndex":25},"SN":"sn","SensitivityTest":26,
  "Sensentivity":1,"SensorFailure":27,"SensorType":"NO","ShortAddr":28,"SignalLevel":29,"SignalStrengthTest":30,
  "SirenLinkage":[31,32],"SnapshotTest":33,"SosStatus":34,"State":2,"Tamper":"ON","TriggerAlarmInterval":35,
  "Type":"CarbonMonoxideAlarm","Version":"version","ViaTrace":36,"Volume":1,"VolumeTest":37,
  "WifiInfo":{"Password":"pw","SSID":"ssid","SyncEnable":true},"WifiTest":38})";

TEST(AccessoryParams, Settings) {
  Parsed<NET_WPAN_ACCESSORY_INFO> r(Settings);
  EXPECT_EQ(Written(*r), Line(Settings));
  EXPECT_EQ(Values(r->Tamper, r->Type, r->Output.Status, r->Button[1].Type), "1 82 1 -1");
  r->SirenLinkageNum = 0;
  EXPECT_TRUE(Has(TreeOf(*r), R"({"SirenLinkage":[]})"));

  r.read(Tree(R"({"Tamper":"on","ExPowerState":5,"RelayTran":{"Enable":true},"ImageInfo":{}})"));
  EXPECT_EQ(Values(r->Tamper, r->ExPowerState, r->RelayTran.Enable, r->ImageInfo.ResolutionName), "1 2 -1 255");

  r.read(
      Tree(R"({"SosStatus":300,"SnapshotTest":300,"LockInfo":{"LockLoginTimes":300},"ImageInfo":{}})"));  // what has no
                                                                                                          // place here
  EXPECT_EQ(Written(*r), Line(R"({"SN":"","LockInfo":{"LockLoginEnable":false,"LoginFailLockTime":0},
                                  "ImageInfo":{"SnapshotNumber":0,"SnapshotTimes":0}})"));

  r.read(Tree(R"({"SensorType":"EOL","AreaNumber":[]})"));  // or was not told is not sent
  EXPECT_EQ(Values(r->Tamper, r->SosStatus, r->Percent, r->State, r->BeepVolume, r->ExPowerState, r->Type,
                   r->AmbientTemperature == FLT_MAX),
            "255 255 4294967295 -1 0 -1 -1 1");
  EXPECT_EQ(Written(*r), Line(R"({"SN":""})"));
  r->LockInfo.LockLoginTimes = 3;  // but what the caller sets is
  EXPECT_TRUE(Has(TreeOf(*r), R"({"LockInfo":{"LockLoginEnable":false,"LockLoginTimes":3}})"));
}

TEST(AccessoryParams, Measurements) {
  Parsed<NET_WPAN_ACCESSORY_INFO> r(R"({"DeviceIdentification":"id","Output":{"Mode":1,"PulseDuration":2},
    "ExternalSensor":[{"TamperInfo":{"Enable":true,"Type":"NO","Status":3},"Status":4,"InputType":"in"},{}],
    "MovementDetected":{"Enable":true,"SirenLinkage":[5,6]},"InputVoltage":7.5,"ElectricCurrent":8.5,"Power":9.5,
    "Chime":true,"CameraInfo":{"Status":10,"Version":"v","SN":"s"}})");
  const NET_WPAN_EXTERNAL_SENSOR& sensor = r->ExternalSensor[0];
  EXPECT_EQ(Values(r->DeviceIdentification, r->Output.Status, r->Output.Mode, r->Output.PulseDuration,
                   r->ExternalSensorNum, sensor.TamperInfo.HasEnable, sensor.TamperInfo.Enable, sensor.TamperInfo.Type,
                   sensor.TamperInfo.Status, sensor.Status, sensor.InputType, r->ExternalSensor[1].Status),
            "id 0 1 2 2 1 1 2 4 4 in -1");
  EXPECT_EQ(
      Values(r->MovementDetected.HasEnable, r->MovementDetected.SirenLinkageNum, r->MovementDetected.SirenLinkage[1],
             r->InputVoltage, r->ElectricCurrent, r->Power, r->ElectricEnergy == FLT_MAX, r->HasChime, r->Chime,
             r->CameraInfo.Valid, r->CameraInfo.Status, r->CameraInfo.Version, r->CameraInfo.SN),
      "1 2 6 7.5 8.5 9.5 1 1 1 1 10 v s");
}

TEST(AccessoryParams, Get) {
  CReqLowRateWPANGetAccessoryInfo get;
  const std::string method = "LowRateWPAN.getAccessoryInfo ";
  EXPECT_EQ(Call(get), method + Line(R"({"Condition":{"FilterValidField":false,"SN":null}})"));
  const std::string reply = R"({"result":true,"params":{"Info":[{"ShortAddr":1},{"ShortAddr":2},{"ShortAddr":3}]}})";
  EXPECT_EQ(get.Deserialize(reply.c_str(), 0), ERR_DATA_INVALID);

  constexpr uint32_t Short = offsetof(NET_WPAN_ACCESSORY_INFO, Percent);  // an older caller's records
  std::vector<uint32_t> records(3 * Short / 4, Short);
  get.SetRequest({}, {0, 1, {"sn"}, 2, reinterpret_cast<NET_WPAN_ACCESSORY_INFO*>(records.data()), 0, {1}});
  EXPECT_EQ(Call(get), method + Line(R"({"Condition":{"FilterValidField":true,"SN":["sn"]}})"));
  EXPECT_TRUE(Accepts(get, reply));
  EXPECT_EQ(Values(get.m_stuIn.recordsNum, records[Short / 4 - 1], records[Short / 2 - 1], records[Short / 2]),
            Values(2, 1, 2, Short));

  const auto today = std::make_unique<NET_WPAN_ACCESSORY_INFO[]>(4);  // with size words of 0
  std::strcpy(today[3].Name, "of another reply");
  get.SetRequest({}, {.capacity = 4, .records = today.get()});
  EXPECT_EQ(get.Deserialize(reply.c_str(), 0), 0);
  EXPECT_EQ(Values(get.m_stuIn.recordsNum, today[2].ShortAddr, today[3].Name), "3 3 ");
}

TEST(AccessoryParams, Set) {
  const auto set = std::make_unique<CReqLowRateWPANSetAccessoryParam>();
  int length = 0;
  EXPECT_EQ(set->Serialize(&length), nullptr);
  Read(Tree(Settings), set->m_stuIn.info);
  set->m_stuIn.info.FilterValidField = true;
  EXPECT_EQ(Call(*set),
            "LowRateWPAN.setAccessoryParam " +
                Line(R"({"Condition":{"FilterValidField":true,"SN":"sn"},"Info":)" + std::string(Settings) + "}"));
}
