#include "config/check_command.h"
#include "config/device/client_settings.h"
#include "config/device/identity.h"
#include "config/device/messages.h"
#include "config/device/sensors.h"

TEST(ClientSettings, AccessFilter) {
  Buffer<CFG_ACCESS_FILTER_INFO> r("AccessFilter", 1, 0);
  r->dwSize = sizeof(CFG_ACCESS_FILTER_INFO);
  EXPECT_TRUE(
      r.parse(Reply("{\"Type\":\"TrustList\",\"TrustEnable\":[true],\"TrustList\":" + ListOf(1500, "\"a\"") + "}")));
  EXPECT_EQ(Values(r->emType, r->nTrustListNum, r->szTrustList[1023], r->bTrustEnable[0], r->bTrustEnable[1]),
            "1 1024 a 1 0");
  r->emType = 2, r->nTrustListNum = 1;
  EXPECT_EQ(r.pack(),
            Line(R"({"BannedList":[],"Enable":false,"TrustEnable":[true],"TrustList":["a"],"Type":"TrustList"})"));
}

TEST(ClientSettings, SwitchesThatAnOlderCallerDoesNotKnow) {
  Buffer<CFG_ACCESS_FILTER_INFO> r("AccessFilter", 1, 0);
  r->dwSize = offsetof(CFG_ACCESS_FILTER_INFO, bTrustEnable);
  EXPECT_TRUE(r.parse(Reply(R"({"BannedList":["a"],"BannedEnable":[true]})")));
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"BannedList":["a"],"BannedEnable":"absent"})"));
}

TEST(ClientSettings, RemoteEvent) {
  Buffer<CFG_REMOTE_EVENT_INFO> r("RemoteEvent", 2, 0);
  SetSizes(*r.command.layout, r.records.data());
  SetSizes(*r.command.layout, &r.records[1]);
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_EQ(r.length, 0);
  EXPECT_TRUE(r.parse(Reply(R"([{"Enable":true,"SensorType":"NO","EventHandler":{"BeepEnable":true}},{},{}])")));
  EXPECT_EQ(Values(r.length, r[0].bEnable, r[0].emSensorType, r[1].bSensorType), "1160880 1 1 0");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[0], R"({"Enable":true,"SensorType":"NO"})"));
  EXPECT_TRUE(Has(text[1], R"({"SensorType":"absent"})"));
}

TEST(ClientSettings, CustomData) {
  Buffer<CFG_CLIENT_CUSTOM_DATA_INFO> r("ClientCustomData", 1, 0);
  char data[4];
  r->pData = data, r->nDataLen = sizeof data;
  EXPECT_TRUE(r.parse(Reply(R"({"Data":"abcdef","Binary":[1,2]})")));
  EXPECT_EQ(Values(data, r->bBinary, r->nBinaryNum), "abc 1 2");
  EXPECT_EQ(r.pack(), Line(R"({"Binary":[1,2],"Data":"abc","Description":""})"));
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, data, data[2], r->bBinary), "800  0 0");
}

TEST(ClientSettings, Small) {
  Buffer<CFG_DEVICE_KEEP_ALIVE_INFO> alive("DeviceKeepAlive", 1, 0);
  EXPECT_TRUE(alive.parse(Reply(R"({"Interval":9})")));
  EXPECT_EQ(alive.pack(), "failed");
  alive->nInterval = 10;
  EXPECT_TRUE(Has(Tree(alive.pack()), R"({"Interval":10})"));

  Buffer<CFG_ALARM_BELL_INFO> bells("AlarmBell", 2);
  EXPECT_TRUE(bells.parse(Reply(ListOf(5, R"({"Delay":3,"Enable":true})"))));
  EXPECT_EQ(Values(bells.length, bells[1].nDelay), "16 3");
  bells.size = 12;
  EXPECT_EQ(bells.pack(), Line(R"({"Delay":3,"Enable":true})"));
  EXPECT_TRUE(bells.parse(Reply("\"?\"")));
  EXPECT_EQ(bells.length, -1);

  Buffer<CFG_COMM_SUBSCRIBE_INFO> ports("CommSubscribe");
  EXPECT_TRUE(ports.parse(Reply(R"([{"ReadCycle":5},{}])")));
  EXPECT_EQ(Values(uint32_t(ports->nReadCycleNum), ports->nReadCycle[0], ports->nReadCycle[1]), "2 5 0");
  ports->nReadCycleNum = 20;
  EXPECT_EQ(Tree(ports.pack()).size(), 16u);

  Buffer<CFG_PHONE_EVENT_NOTIFY_INFO> phones("PhoneEventNotify", 1, 0);
  EXPECT_EQ(phones.pack(), Line(R"({"Contacts":[],"Enable":false})"));
}

TEST(Identity, Capabilities) {
  Buffer<CFG_DEVICE_CLASS_INFO> device("magicBox.getDeviceClass");
  EXPECT_TRUE(device.parse(R"({"result":true,"params":{"type":"NVR"}})"));
  EXPECT_EQ(Values(device.length, device->nReserved, device->emDeviceClass), "8 0 13");
  EXPECT_FALSE(device.parse(R"({"result":true,"params":null})"));

  Buffer<CFG_PRODUCT_DEFINITION_INFO> product("magicBox.getProductDefinition", 1, 0);
  const std::string head = R"({"result":true,"params":{"definition":)", limit = R"("EncodingResolutionLimit":)";
  EXPECT_TRUE(product.parse(head + R"({"CoaxialAlarm":["MotionAlarm","AlarmBell"],)" + limit + R"([["720P"]]}}})"));
  EXPECT_EQ(Values(product->nCoaxialAlarmCount, product->emCoaxialAlarm[0], product->emCoaxialAlarm[1],
                   product->nEncodingResolutionLimitCount, product->stuEncodingResolutionLimit[9].nResolutions[9]),
            "2 2 0 0 -1");
  EXPECT_TRUE(product.parse(head + "{" + limit + R"([["720P","?"],[]]}}})"));
  const CFG_ENCODING_RESOLUTION_LIMIT_INFO& first = product->stuEncodingResolutionLimit[0];
  EXPECT_EQ(Values(product->nEncodingResolutionLimitCount, first.nResolutionCount, first.nResolutions[0],
                   first.nResolutions[1], first.nResolutions[2]),
            "2 2 27 255 -1");
  EXPECT_FALSE(product.parse(head + "{}}}"));

  Buffer<CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO> snap("trafficSnap.getDeviceStatus");
  EXPECT_TRUE(snap.parse("{\"result\":true,\"params\":{\"status\":" + ListOf(20, R"({"LightState":258})") + "}}"));
  EXPECT_EQ(Values(snap.length, snap->nDeviceNum, snap->stuDevices[15].ucLightState), "12612 16 2");
  EXPECT_TRUE(snap.parse(R"({"result":true,"params":{"status":{}}})"));
  EXPECT_EQ(snap.length, 0);

  Buffer<CFG_NET_APP_GET_CAPS_INFO> net("netApp.getCaps");
  EXPECT_TRUE(net.parse(R"({"result":true,"params":{"caps":{"NetAccessPriority":{"NetTypes":["a",null,"b"]}}}})"));
  EXPECT_EQ(Values(net.length, net->nNetTypesNum, net->szNetTypes[1], net->nNetCardCount), "520 2 b 0");
}

TEST(Messages, Mobile) {
  Buffer<CFG_MOBILE_INFO> r("Mobile");
  EXPECT_TRUE(
      r.parse(Reply("{\"EventMessageSending\":{\"Type\":\"sms\",\"Receivers\":" + ListOf(150, "\"1\"") + "}}")));
  EXPECT_EQ(Values(r.length, r->emMessageType, r->nReceiverNum, r->bDialInEnable.value), "5212 0 100 1431655765");
  r->nReceiverNum = 0, r->nCallerNum = 0, r->emActivationRule = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"EventMessageSending":{"Type":null,"Receivers":[]},
      "DialInActivation":{"Callers":[],"Rule":"All"}})"));
}

TEST(Messages, Email) {
  Buffer<CFG_EMAIL_INFO> r("Email");
  EXPECT_TRUE(
      r.parse(Reply("{\"Enable\":true,\"Receivers\":" + ListOf(120, "\"" + std::string(300, 'r') + "\"") + "}")));
  EXPECT_EQ(Values(uint32_t(r->nReceiverNum), std::strlen(r->szReceivers[99]), r->bHealthReportValid), "100 255 0");
  r->bEnable.value = r->bAuthentication.value = 2, r->nReceiverNum = 0;
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"Enable":false,"Authentication":true,"HealthReport":"absent","Receivers":"absent"})"));
}

TEST(Sensors, Iot) {
  Buffer<CFG_IOT_SNAP_HANDLE_INFO> r("IOT_SnapHandle");
  EXPECT_TRUE(r.parse(R"({"result":false,"params":{"table":{"Enable":true,"SnapNum":3}}})"));
  EXPECT_EQ(Values(r.length, r->nSnapNum), "8 3");
  EXPECT_FALSE(r.parse(R"({"result":1,"params":{"table":{}}})"));
  EXPECT_FALSE(r.parse(R"({"result":false})"));  // refused
  Buffer<CFG_OIL_MASS_INFO> oil("OilMassInfo", 1, 0);
  EXPECT_TRUE(oil.parse(Reply(R"({"LowOil":10})")));
  EXPECT_EQ(Values(oil.length, oil->nLowOil), "-1 10");
}
