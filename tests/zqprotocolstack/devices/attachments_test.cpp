#include "zqprotocolstack/devices/attachments.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/devices/cluster.h"

TEST(Cluster, States) {
  CReqClusterGetState cluster;
  EXPECT_TRUE(Accepts(cluster, R"({"result":true,"params":{"states":{"Current":"slave"}}})"));
  EXPECT_EQ(cluster.m_stuOut.emState, 3);

  EXPECT_EQ(Call<CReqDevRegServer>({0, "r"}), "DevRegServer.queryNet " + Line(R"({"RegID":"r"})"));
  CReqDevRegServer server;
  const struct {
    const char* info;
    int32_t state;
  } cases[] = {{R"({"Celluar":1})", 1}, {R"({"Celluar":2})", -1}, {R"({"Cellular":1})", -1}, {R"({"Celluar":0})", 0}};
  for (const auto& c : cases) {
    EXPECT_TRUE(Accepts(server, std::string(R"({"result":true,"params":{"info":)") + c.info + "}}"));
    EXPECT_EQ(server.m_stuOut.nCellular, c.state) << c.info;
  }
  EXPECT_FALSE(Accepts(server, R"({"result":true})"));
}

TEST(Attachments, Boxes) {
  EXPECT_EQ(Call<CReqControlThermoSensor>({0, 1, 2, 3}),
            "ThermoRefrigerate.controlSensor " + Line(R"({"Channel":1,"State":2})"));
  CReqGetAlarmBoxCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":{"maxBoxNumber":1,"maxInputPerBox":2,
      "maxOutputPerBox":3}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.maxBoxNumber, caps.m_stuOut.maxInputPerBox, caps.m_stuOut.maxOutputPerBox), "1 2 3");
  EXPECT_FALSE(Accepts(caps, R"({"result":true,"params":{"Caps":null}})"));

  ReqGetAlarmBoxVideoConnectionStatus links;
  NET_ALARM_BOX_VIDEO_STATUS states = {};
  links.SetRequest({}, {}, {&states});
  EXPECT_FALSE(Accepts(links, R"({"result":false,"params":{"state":)" + ListOf(20, "4") + "}}"));
  EXPECT_EQ(Values(states.nStateNum, states.nState[15]), "16 4");
  EXPECT_FALSE(Accepts(links, R"({"result":1,"params":{"state":[]}})"));
}

TEST(Attachments, Cards) {
  CReqGetDriverInfo driver;
  EXPECT_TRUE(Accepts(driver, R"({"result":true,"params":{"info":{"Time":86400,"DriverName":"n","DriverID":"i",
      "CertificateID":"c","Organize":"o","UsefulLife":1,"DriverCode":"d","Type":"Signout"}}})"));
  const NET_OUT_ICCARD_GET_DRIVER_INFO& r = driver.m_stuOut;
  EXPECT_EQ(Values(r.Time.Day, r.DriverName, r.DriverID, r.CertificateID, r.Organize, r.UsefulLife.Second, r.DriverCode,
                   r.Type),
            "2 n i c o 1 d 2");
  CReqGetVehicleInfo vehicle;
  EXPECT_TRUE(Accepts(vehicle, R"({"result":true,"params":{"UTC":3,"Plate":"p","PlateType":"t","DriverCode":"d",
      "DriverID":"i","VehicleVIN":"v","PulseFactor":4}})"));
  const NET_OUT_ICCARD_GET_VEHICLE_INFO& v = vehicle.m_stuOut;
  EXPECT_EQ(Values(v.UTC.Second, v.Plate, v.PlateType, v.DriverCode, v.DriverID, v.VehicleVIN, v.PulseFactor),
            "3 p t d i v 4");

  CReqICRGetState filter;
  EXPECT_TRUE(Accepts(filter, R"({"result":true,"params":{"info":{"State":1,"Type":"IR"}}})"));
  EXPECT_TRUE(Accepts(filter, R"({"result":true,"params":{"info":{"Type":"CPL"}}})"));
  EXPECT_EQ(Values(filter.m_stuOut.State, filter.m_stuOut.Type), "-1 3");
}

TEST(Attachments, Inputs) {
  CAttachHook hook;
  EXPECT_TRUE(Accepts(hook, R"({"method":"client.notifyHumanInput","params":{"SID":1,"Type":2,"Message":3,"Param1":4,
      "Param2":5}})"));
  const NET_HUMAN_INPUT& r = hook.m_stuNotice;
  EXPECT_EQ(Values(hook.m_nSID, r.Type, r.Message, r.Param1, r.Param2), "1 2 3 4 5");

  CReqInfraredIntance remote;
  remote.SetRequest({}, {6});
  EXPECT_EQ(Call(remote), "Infrared.factory.instance " + Line(R"({"channel":6})"));
  EXPECT_TRUE(Accepts(remote, R"({"result":7})"));
  EXPECT_EQ(remote.GetObject(), 7u);
  EXPECT_EQ(Call<CReqInfraredKeyCmd>({8}), "Infrared.keyCommand " + Line(R"({"id":8})"));
}
