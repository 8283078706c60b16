#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/things/locks_and_sockets.h"
#include "zqprotocolstack/things/schedules.h"
#include "zqprotocolstack/things/smart_home_manager.h"
#include "zqprotocolstack/things/smoke_detectors.h"

TEST(Schedules, Lists) {
  const auto in = std::make_unique<NET_SCHEDULE_ID_AND_LIST>();
  in->ScheduleListNum = 1;
  in->ID[0] = 4294967295;
  in->ScheduleList[0] = {.Name = "n", .Type = 2};
  in->ScheduleList[0].Days[0][0] = {1, 8, 0, 0, 17, 30, 0};
  const std::string none = R"("0 00:00:00-00:00:00")", day = ListOf(6, none);
  const std::string days = R"([["1 08:00:00-17:30:00",)" + ListOf(5, none).substr(1) + "," + ListOf(6, day).substr(1);
  EXPECT_EQ(Written(*in), Line(R"({"ID":[-1],"ScheduleList":[{"Name":"n","Type":"Week","Days":)" + days + "}]}"));

  const auto r = std::make_unique<NET_SCHEDULE_DETAIL_LIST>();
  Read(Tree(R"({"ScheduleList":[{"ID":4294967295,"Name":"n","Type":"Day","Days":[[null,"1 8:00:00-18:30:00"]]},
                                {"Type":"ALL"}]})"),
       *r);
  const NET_SCHEDULE_DETAIL_INFO& s = r->ScheduleList[0];
  EXPECT_EQ(Values(r->ScheduleListNum, s.ID, s.Name, s.Type, s.Days[0][1].Enable, s.Days[0][1].BeginHour,
                   s.Days[0][1].EndMinute, r->ScheduleList[1].Type),
            "2 4294967295 n 1 1 8 30 0");
  NET_SCHEDULE_ID_LIST ids = {};
  Read(Tree(R"({"ID":[3,4294967295]})"), ids);
  EXPECT_EQ(Values(ids.IDNum, ids.ID[1]), "2 4294967295");
  EXPECT_EQ(Written(NET_SCHEDULE_QUERY{0, 3}), Line(R"({"Type":"ALL"})"));
}

TEST(SmartLocks, Users) {
  const std::string call = "SmartLock.setUserIDtoName ";
  EXPECT_EQ(Call<CReqSetSmartLockUserName>({.Type = 2, .SN = "s", .UserID = "u", .Name = "n"}),
            call + Line(R"({"SN":"s","Type":2,"UserID":"u","Name":"n"})"));
  EXPECT_EQ(Call<CReqSetSmartLockUserName>({.Type = 4}), call + Line(R"({"SN":"","UserID":"","Name":""})"));
  const auto get = std::make_unique<CReqGetSmartLockRegisterInfo>();
  get->m_stuIn = {.SN = "s", .offset = 5};
  EXPECT_EQ(Call(*get), "SmartLock.getUserIDRegisterInfo " + Line(R"({"SN":"s","offset":5,"count":32})"));
  EXPECT_FALSE(Accepts(*get, "{}"));
  EXPECT_TRUE(
      Accepts(*get, R"({"params":{"total":9,"RegisterInfo":[{"Type":3,"UserID":"u","Name":"n"},{"Type":7}]}})"));
  const NET_SMARTLOCK_USER_INFO* r = get->m_stuOut.RegisterInfo;
  EXPECT_EQ(Values(get->m_stuOut.total, get->m_stuOut.RegisterInfoNum, r->Type, r->UserID, r->Name, r[1].Type),
            "9 2 3 u n 0");
}

TEST(PowerSockets, States) {
  EXPECT_EQ(Written(NET_POWER_SOCKET_QUERY{0, "s"}), Line(R"({"SN":"s"})"));
  EXPECT_EQ(Written(NET_POWER_SOCKET_CONTROL{0, "s", {0}, 30}), Line(R"({"SN":"s","Cmd":"Off","Delay":30})"));
  NET_POWER_SOCKET_STATE_INFO r = {.EQMonth = {1, 2, 3}};
  Read(Tree(R"({"info":{"OnOrOff":true,"Power":12.5,"EQTotal":3.5,"EQToday":4.5,"EQMonth":[1.5,2.5]}})"), r);
  EXPECT_EQ(Values(r.OnOrOff, r.Power, r.EQTotal, r.EQToday, r.EQMonth[0], r.EQMonth[1], r.EQMonth[2]),
            "1 12.5 3.5 4.5 1.5 2.5 0");
}

TEST(SmartHomeManager, Devices) {
  CReqSmartHomeGetDeviceList get;
  EXPECT_EQ(Call(get), "SmartHomeManager.getDeviceList " + Line(R"({"Type":"All"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Devices":{"Projector":[{"DeviceID":"a","Name":"n"},null,{}],
                               "Lamp":[{}],"SequencePower":{"DeviceID":"b"},"Other":5}}})"));
  const NET_SMARTHOME_DEVICE_INFO* r = get.m_stuOut.Devices;
  ASSERT_EQ(get.m_stuOut.DevicesNum, 3);
  EXPECT_EQ(Values(r[0].dwSize, r[0].Type, r[1].Type, r[1].DeviceID, r[1].Name, r[2].Type), "264 0 1 a n 1");
  EXPECT_EQ(Call<CReqSmartHomeInstance>({}), "SmartHomeManager.factory.instance null\n");
  EXPECT_EQ(Call<CReqSmartHomeDestroy>({}), "SmartHomeManager.destroy null\n");
}

TEST(SmartHomeManager, Confirmations) {
  EXPECT_EQ(Call<CReqConfirmSceneChangeResult>({.SceneID = "s", .Result = {1}}),
            "SmartHomeManager.confirmSceneChangeResult " + Line(R"({"SceneID":"s","Result":0})"));
  char code[] = "q";
  NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT in = {
      .TriggerResult = 1, .QRCode = code, .IsTest = {2}, .Timeout = 3, .ExpiryTime = 4};
  const std::string call = "SmartHomeManager.confirmAuthorizedResult ";
  const std::string rest = R"("TriggerResult":1,"IsTest":true,"Timeout":3,"ExpiryTime":4})";
  EXPECT_EQ(Call<CReqConfirmAuthorizedResult>(in), call + Line(R"({"QRCode":"q",)" + rest));
  in.QRCode = nullptr;
  EXPECT_EQ(Call<CReqConfirmAuthorizedResult>(in), call + Line(R"({"QRCode":null,)" + rest));
}

TEST(SmokeDetectors, Data) {
  EXPECT_EQ(Call<CSmokeRemoteReboot>({3}), "Smoke.remoteReboot " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CSmokeRemoteErasure>({.channel = 3}), "Smoke.remoteErasure " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CSmokeRemoteErasure>({.channel = 3, .erasureMode = 1}),
            "Smoke.remoteErasure " + Line(R"({"channel":3,"erasureMode":0})"));
  CGetSmokeData get;
  EXPECT_EQ(Call<CGetSmokeData>({3}), "Smoke.getSmokeData " + Line(R"({"channel":3})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"data":{"temperatureData":21,"temperatureUnit":"Fahrenheit",
                               "humidityData":55.7,"COData":3,"CH4Data":4.5}}})"));
  const NET_OUT_SMOKE_GETSMOKEDATA& r = get.m_stuOut;
  EXPECT_EQ(Values(r.temperatureData, r.temperatureUnit, r.humidityData, r.COData, r.CH4Data), "21 2 55 3 4.5");
}

TEST(SleepingControl, Caps) {
  CSleepingControlGetCaps get;
  get.m_stuIn.value = 3;
  EXPECT_EQ(Call(get), "SleepingControl.getCaps " + Line(R"({"channel":3})"));
  EXPECT_TRUE(Accepts(get, R"({"params":{"caps":{"Support":true,"SleepingControlStrategy":2}}})"));
  EXPECT_EQ(get.Deserialize(R"({"params":{"caps":{"Support":0,"SleepingControlStrategy":"3"}}})", 0), 0);
  EXPECT_EQ(Values(get.m_stuOut.Support, get.m_stuOut.SleepingControlStrategy), "0 0");
  EXPECT_EQ(Call<CSleepingControlDelaySleep>({5}), "SleepingControl.delaySleep " + Line(R"({"WaitTime":5})"));
}
