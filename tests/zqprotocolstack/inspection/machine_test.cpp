#include "zqprotocolstack/inspection/machine.h"

#include "zqprotocolstack/check_request.h"

TEST(XRayMachine, Calls) {
  EXPECT_EQ(Call<CReqGetDiagnosisState>({}), "XRayWorkModeManager.getDiagnosisState null\n");
  EXPECT_EQ(Call<CSendXRayKeyManagerKey>({0, 1, 2, 3}),
            "XRayKeyManager.sendKey " + Line(R"({"KeyMessage":{"ClientType":1,"Key":2,"Action":3}})"));
  EXPECT_EQ(Call<CAttachKeyFuncState>({5}), "XRayKeyManager.attachKeyFuncState " + Line(R"({"ScreenID":5})"));
  EXPECT_EQ(Call<CDetachKeyFuncState>({4294967295, 5}),
            "XRayKeyManager.detachKeyFuncState " + Line(R"({"SID":4294967295,"ScreenID":5})"));
  EXPECT_EQ(Call<CReqXRayAttachPeripheralDevList>({}), "XRayPeripheral.attachDeviceList null\n");
  EXPECT_EQ(Call<CReqGetXRaySourceCumulateTime>({3}), "XRaySourceManager.getCumulateTime " + Line(R"({"Channel":3})"));
  CForwardTransmissionBelt forward;
  EXPECT_EQ(Call(forward), "TransmissionBeltManager.forward null\n");
  EXPECT_TRUE(Accepts(forward, R"({"result":true})"));
  EXPECT_FALSE(Accepts(forward, "{}"));
}

TEST(XRayMachine, TellsTheStateOfItsDiagnosis) {
  const auto values = [](const XRayDiagnosisState& r) {
    return Values(r.State, r.FailReason, r.ConfirmResult, r.Progress, r.ReportOffset, r.ReportLength,
                  r.DiagnosisResult);
  };
  const std::string state = R"("params":{"SID":9,"StateInfo":{"State":1,"FailReason":2,"ConfirmResult":3,"Progress":4,
                               "Report":{"Offset":5,"Length":6},"DiagnosisResult":7}}})";
  CReqGetDiagnosisState get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,)" + state));
  EXPECT_EQ(values(get.m_stuOut.Info), "1 2 3 4 5 6 7");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"StateInfo":{"Progress":40}}})"));
  EXPECT_EQ(values(get.m_stuOut.Info), "-1 -1 -1 40 0 0 -1");
  CAttachDiagnosisState attach;
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyXRayDiagnosisState",)" + state));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, values(attach.m_stuNotice.Info)), "1 9 1 2 3 4 5 6 7");
  EXPECT_TRUE(
      attach.Deserialize(R"({"method":"client.notifyXRayDiagnosisState","params":{"StateInfo":{"State":2}}})", 0) == 0);
  EXPECT_EQ(values(attach.m_stuNotice.Info), "2 -1 -1 4 5 6 -1");  // only what has changed is told
}

TEST(XRayMachine, TellsKeysSensorsAndChannels) {
  CGetXRayKeyManagerAllKeyFuncState keys;
  EXPECT_TRUE(Accepts(keys, R"({"result":true,"params":{"States":[{"Key":1,"State":2,"Value":3}]}})"));
  EXPECT_EQ(Values(keys.m_stuOut.Count, keys.m_stuOut.States[0].Key, keys.m_stuOut.States[0].Value), "1 1 3");
  CAttachKeyFuncState changed;
  EXPECT_TRUE(Accepts(changed, R"({"method":"client.notifyXRayKeyManagerKeyFuncState",
                                   "params":{"StateInfo":[{},{"State":2}]}})"));
  EXPECT_EQ(Values(changed.m_stuNotice.Count, changed.m_stuNotice.States[1].State), "2 2");

  CAttachInfraredState infrared;
  EXPECT_TRUE(Accepts(infrared, R"({"method":"client.notifyInfraredStateInfo",
      "params":{"InfraredStateInfo":{"Channel":9,"State":1,"UtcMilliSecond":1700000000123}}})"));
  EXPECT_EQ(Values(infrared.m_stuNotice.Channel, infrared.m_stuNotice.State, infrared.m_stuNotice.UtcMilliSecond),
            "9 1 1700000000123");
  EXPECT_TRUE(Accepts(infrared, R"({"method":"client.notifyInfraredStateInfo",
                                    "params":{"InfraredStateInfo":{"Channel":10}}})"));
  EXPECT_EQ(infrared.m_stuNotice.Channel, -1);

  CGetInOutChannelInfo channels;
  EXPECT_TRUE(Accepts(channels, R"({"result":true,"params":{"In":{"DeviceID":"a","LogicChannel":0},
                                    "Out":{"RemoteChannel":5}}})"));
  const auto& [size, in, out] = channels.m_stuOut;
  EXPECT_EQ(Values(in.DeviceID, in.RemoteChannel, in.LogicChannel, out.RemoteChannel, out.LogicChannel), "a -1 0 5 -1");

  const auto list = std::make_unique<NET_XRAY_PERIPHERAL_DEVICE_LIST>();
  Read(Tree(R"({"DeviceList":[{"IP":"1.2.3.4","Type":2},{"Type":5}]})"), *list);
  EXPECT_EQ(Values(list->DeviceCount, list->Devices[0].IP, list->Devices[0].Type, list->Devices[1].Type),
            "2 1.2.3.4 2 0");
}

TEST(XRayMachine, TellsWhatItCanDo) {
  CReqGetXRaySourceCaps sources;
  EXPECT_TRUE(Accepts(sources, R"({"result":true,"params":{"Caps":{"MinCurrent":[1,2,3,4,5],"MaxCurrent":[6],
                                   "Channels":7}}})"));
  EXPECT_EQ(Values(sources.m_stuOut.MinCurrent[3], sources.m_stuOut.MaxCurrent[0], sources.m_stuOut.MaxCurrent[1],
                   sources.m_stuOut.Channels),
            "4 6 0 7");
  CReqGetXRayObjectManagerCaps objects;
  EXPECT_TRUE(Accepts(objects, R"({"result":true,"params":{"SupportXRayCustomItem":true,
                                   "Objects":[{"Type":"Gun","Name":"gun","Model":1}]}})"));
  const auto& caps = *objects.m_stuOut.record;
  EXPECT_EQ(Values(caps.ObjectCount, caps.Objects[0].Type, caps.Objects[0].Name, caps.Objects[0].Model,
                   caps.SupportXRayCustomItem),
            "1 Gun gun 1 -1");
  CReqXRayPackageManagerGetCaps packages;
  EXPECT_TRUE(Accepts(packages, R"({"result":true,"params":{"Caps":{"ObjectTypes":["Knife","?","BoxedBeverage"]}}})"));
  EXPECT_EQ(Values(packages.m_stuOut.ObjectTypeCount, packages.m_stuOut.ObjectTypes[0],
                   packages.m_stuOut.ObjectTypes[1], packages.m_stuOut.ObjectTypes[2]),
            "3 1 0 92");
}
