#include <cfloat>

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/peripherals/accessory_params.h"
#include "zqprotocolstack/peripherals/wireless_accessories.h"
#include "zqprotocolstack/records/check_record.h"

const char Paired[] = R"({"ID":5,"IDH":1,"Type":"SmartLock","User":"0123456789","Enable":true,"Name":"n","Channel":2,
  "Mode":"Polling","SenseMethod":"ThreeMethod","SN":"sn","TaskID":3,"RoomNo":"r","MaxFingerprints":4,"MaxCards":5,
  "MaxPwd":6,"RandSalt":"salt"})";
static std::string ValuesOf(const NET_CODEID_INFO& r) {
  return Values(r.dwSize, r.ID, r.Type, r.User, r.Enable, r.Name, r.Channel, r.Mode, r.SenseMethod, r.SN, r.TaskID,
                r.RoomNo, r.MaxFingerprints, r.MaxCards, r.MaxPwd, r.RandSalt);
}
const char PairedValues[] = "352 4294967301 7 0123456 1 n 2 2 10 sn 3 r 4 5 6 salt";

TEST(WirelessAccessories, Subscription) {
  CReqLowRateWPANAttach attach;
  attach.SetRequestInfo({5, 3, 4});
  EXPECT_EQ(Call(attach), "LowRateWPAN.attach " + Line(R"({"proc":5})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":4294967295}})"));
  EXPECT_EQ(attach.m_stuOut.value, UINT32_MAX);
  CReqLowRateWPANDetach detach;
  detach.SetRequest({5, 3, 4}, {-1});
  EXPECT_EQ(Call(detach), "LowRateWPAN.detach " + Line(R"({"SID":-1,"proc":5})"));

  CReqLowRateWPANNotify notify;
  const std::string accessory = std::string(R"("info":[)") + Paired + "]", method = "client.notifyLowRateWPAN";
  EXPECT_TRUE(Accepts(notify, "{\"method\":\"" + method + "\",\"params\":{" + accessory + "}}"));
  EXPECT_EQ(Values(notify.GetResult(), ValuesOf(notify.m_stuOut)), std::string("0 ") + PairedValues);
  const struct {
    std::string method, params;
    int result;
  } refused[] = {{method, R"("error":"Existed",)" + accessory, 1},
                 {method, R"("error":"Other",)" + accessory, 2},
                 {method, R"("info":[])", 2},
                 {"client.notify", accessory, 2}};
  for (const auto& c : refused) {
    EXPECT_NE(notify.Deserialize(("{\"method\":\"" + c.method + "\",\"params\":{" + c.params + "}}").c_str(), 0), 0);
    EXPECT_EQ(notify.GetResult(), c.result) << c.params;
  }
}

TEST(WirelessAccessories, List) {
  CReqLowRateWPANCodeIDList list;
  list.SetRequest({}, {.startIndex = 1, .num = 2});
  EXPECT_EQ(Call(list), "LowRateWPAN.getCodeIDList " + Line(R"({"num":2,"startIndex":1})"));
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"info":)" + ListOf(5, Paired) + "}}"));
  EXPECT_EQ(Values(list.m_stuIn.infoNum, list.m_stuOut.count, ValuesOf(list.m_stuOut.items[1])),
            std::string("5 2 ") + PairedValues);
  CReqLowRateWPANCodeIDNum number;
  EXPECT_TRUE(Accepts(number, R"({"result":true,"params":{"totalNum":9}})"));
  EXPECT_EQ(number.m_stuOut.totalNum, 9);

  Parsed<NET_ACCESSORY_SIGNAL_LIST> signals(R"({"info":[{"SN":"a","Signal":1},{"SN":"b","Signal":2}]})");
  EXPECT_EQ(Values(signals->infoNum, signals->info[1].SN, signals->info[1].Signal), "2 b 2");
  signals.read(Tree(R"({"info":{"SN":"c","Signal":3}})"));
  EXPECT_EQ(Values(signals->infoNum, signals->info[0].SN, signals->info[0].Signal), "1 c 3");
}

TEST(WirelessAccessories, Changes) {
  NET_CODEID_INFO one;
  Read(Tree(Paired), one);
  const std::string common =
      R"("ID":5,"IDH":1,"Name":"n","SN":"sn","SenseMethod":"ThreeMethod","TaskID":3,"RoomNo":"r")";
  EXPECT_EQ(Call<CReqLowRateWPANAdd>({0, one}),
            "LowRateWPAN.add " + Line("{\"info\":{" + common + R"(,"Channel":2,"Type":"SmartLock"}})"));
  one.Enable.value = 2;
  EXPECT_EQ(
      Call<CReqLowRateWPANModify>({0, one}),
      "LowRateWPAN.modify " + Line("{\"info\":{" + common + R"(,"User":"0123456","Enable":false,"Mode":"Polling"}})"));
  EXPECT_EQ(Call<CReqLowRateWPANRemove>({0, one.ID, "sn"}),
            "LowRateWPAN.remove " + Line(R"({"ID":5,"IDH":1,"SN":"sn"})"));
  EXPECT_EQ(Call<CReqLowRateWPANRemoveAll>({}), "LowRateWPAN.removeAll null\n");
  EXPECT_EQ(Call<CReqLowRateWPANSetWorkMode>({0, 3}), "LowRateWPAN.setWorkMode " + Line(R"({"mode":3})"));
  EXPECT_EQ(Call<CReqSetLowRateWPANPower>({0, 3, "sn"}), "LowRateWPAN.setPower " + Line(R"({"SN":"sn","power":3})"));
}

TEST(WirelessAccessories, Status) {
  CReqLowRateWPANAccessoryStatus get;
  EXPECT_EQ(Call(get), "LowRateWPAN.getAccessoryStatus null\n");
  get.m_stuIn = {.SNNum = 2, .SN = {"a", "b"}};
  EXPECT_EQ(Call(get), "LowRateWPAN.getAccessoryStatus " + Line(R"({"SN":["a","b"]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Status":[{"Online":7,"AlarmState":2,"Tamper":"ON"},)" +
                               ListOf(59, R"({"SN":"a","Percent":1,"Volt":2.5,"Intensity":3,"Signal":4,"Tamper":"on",
                                 "DoorState":"off","Name":"n","Online":2,"AlarmState":1,"Version":"v"})")
                                   .substr(1) +
                               "}}"));
  const auto& status = get.m_stuOut.Status;
  EXPECT_EQ(Values(get.m_stuOut.StatusNum, status[0].Online, status[0].AlarmState, status[0].Tamper), "56 0 -1 0");
  const NET_ACCESSORY_STATUS& r = status[55];
  EXPECT_EQ(Values(r.SN, r.Percent, r.Volt, r.Intensity, r.Signal, r.Tamper, r.DoorState, r.Name, r.Online,
                   r.AlarmState, r.Version),
            "a 1 2.5 3 4 1 2 n 2 1 v");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
}

const char Settings[] = R"({"24HDefenceStatus":1,"AlarmDuring":2,"AlarmLedIndication":3,"AlarmStatus":4,
  "AlarmTone":"tone","AlarmType":"Gas","AmbientTemperature":21.5,"AntiMispress":2,"AreaNumber":[5,6],
  "ArmingInfo":[{"DelayEnable":true,"Enable":false,"Type":"ArmedOut"}],"ArmingWithoutPassword":true,
  "BeepIndication":7,"BeepVolume":3,"BlockState":8,
  "Button":[{"Enable":true,"SirenLinkage":[9],"Type":"Medical"},{"Enable":false,"SirenLinkage":null,"Type":""}],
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

  r.read(Tree(R"({"Tamper":"on","ExPowerState":5,"RelayTran":{"Enable":true},"ImageInfo":{}})"));
  EXPECT_EQ(Values(r->Tamper, r->ExPowerState, r->RelayTran.Enable, r->ImageInfo.ResolutionName), "1 2 -1 255");

  r.read(Tree("{}"));  // what was not told is not sent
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
  records[0] = 0;
  EXPECT_EQ(get.Deserialize(reply.c_str(), 0), 0);
  EXPECT_EQ(get.m_stuIn.recordsNum, 0);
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
