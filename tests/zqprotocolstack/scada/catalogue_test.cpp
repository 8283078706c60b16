#include "zqprotocolstack/scada/catalogue.h"

#include "zqprotocolstack/check_request.h"

TEST(ScadaCatalogue, Points) {
  const auto list = std::make_unique<CReqSCADAGetPointList>();
  list->SetRequest({}, {0, "t"});
  EXPECT_EQ(Call(*list), "SCADA.getPointList " + Line(R"({"type":"t"})"));
  EXPECT_TRUE(Accepts(*list, R"({"result":true,"params":{"info":[{"Index":)" + ListOf(10, "1") + R"(,"Path":"p"}]}})"));
  EXPECT_EQ(Values(list->m_stuOut.InfoNum, list->m_stuOut.Info[0].IndexNum, list->m_stuOut.Info[0].Index[7],
                   list->m_stuOut.Info[0].Path),
            "1 8 1 p");
  EXPECT_NE(list->Deserialize(R"({"result":true,"params":{"info":{}}})", 0), 0);
  EXPECT_NE(list->Deserialize(R"({"result":true})", 0), 0);

  CReqSCADAGetInfo info;
  info.SetRequest({}, {0, 4});
  EXPECT_EQ(Call(info), "SCADA.getInfo " + Line(R"({"type":null})"));
  info.SetRequest({}, {0, 3});
  EXPECT_EQ(Call(info), "SCADA.getInfo " + Line(R"({"type":"YX"})"));
  EXPECT_TRUE(Accepts(info, R"({"result":true,"params":{"info":[{"DevName":"a","YX":[1,2],"YC":[1.5]}]}})"));
  const NET_SCADA_INFO& r = info.m_stuOut.Info[0];
  EXPECT_EQ(Values(info.m_stuOut.InfoNum, r.DevName, r.YXNum, r.YX[1], r.YCNum, r.YC[0]), "1 a 2 2 1 1.5");
}

TEST(ScadaCatalogue, Devices) {
  EXPECT_EQ(Call<CReqSCADAGetCaps>({0, 0}), "SCADA.getCaps null\n");
  CReqSCADAGetCaps caps;
  caps.SetRequest({}, {0, 2});
  EXPECT_EQ(Call(caps), "SCADA.getCaps " + Line(R"({"name":"DevInfo"})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"DevInfo":[{"DevType":"a","DevName":["b","c"]}]}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.DevInfoNum, caps.m_stuOut.DevInfo[0].DevType, caps.m_stuOut.DevInfo[0].DevName[1]),
            "1 a c");

  CReqSCADAGetDeviceList list;
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"devices":[null,{"DeviceId":"a","DevName":"b","DevCode":"c",
                                "Slot":1,"Level":2}]}})"));
  const NET_SCADA_DEVICE_INFO& r = list.m_stuOut.items[0];
  EXPECT_EQ(Values(list.m_stuOut.count, r.DeviceId, r.DevName, r.DevCode, r.Slot, r.Level), "1 a b c 1 2");

  const auto status = std::make_unique<CReqSCADAGetDeviceStatus>();
  EXPECT_TRUE(Accepts(*status, R"({"params":{"status":[{"DevType":"SolarPower","DevInfo":[{"DevStatus":1,"DeviceId":"a",
                                   "DevName":"b"}]},{"DevType":"ups"}]}})"));
  const NET_SCADA_DEVICE_STATUS_INFO* s = status->m_stuOut.Status;
  EXPECT_EQ(Values(status->m_stuOut.StatusNum, s[0].DevType, s[0].DevInfoNum, s[0].DevInfo[0].DevStatus,
                   s[0].DevInfo[0].DeviceId, s[0].DevInfo[0].DevName, s[1].DevType),
            "2 19 1 1 a b 0");
}

TEST(ScadaCatalogue, Deployment) {
  const std::string mode = R"({"FsuDeployEnable":true,"DeviceList":[{"DeviceId":"a","DeployEnable":true}]})";
  const auto get = std::make_unique<CReqSCADAGetDevDeployMode>();
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":)" + mode + "}"));
  const auto set = std::make_unique<CReqSCADASetDevDeployMode>();
  set->SetRequest({}, get->m_stuOut);
  EXPECT_EQ(Call(*set), "SCADA.setDevDeployMode " + Line(mode));
  EXPECT_TRUE(Accepts(*set, R"({"result":true,"params":{"state":{"Success":["a"],"Fail":["b"]}}})"));
  EXPECT_EQ(Values(set->m_stuOut.Success[0], set->m_stuOut.Fail[0]), "a b");
  EXPECT_EQ(set->Deserialize(R"({"result":true,"params":{}})", 0), 0);
}
