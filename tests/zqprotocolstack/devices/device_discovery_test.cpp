#include "zqprotocolstack/devices/device_discovery.h"

#include "zqprotocolstack/check_request.h"

TEST(DeviceDiscovery, Object) {
  CReqDeviceDiscoveryInstance instance;
  const struct {
    int32_t subClass;
    const char* sent;
  } cases[] = {{0, R"({"subClassID":""})"}, {2, R"({"subClassID":"UPnP"})"}, {5, R"({"subClassID":"absent"})"}};
  for (const auto& c : cases) {
    instance.SetRequest({}, c.subClass);
    EXPECT_TRUE(Has(Tree(Sent(instance)), c.sent));
  }
  EXPECT_TRUE(Accepts(instance, R"({"result":true})"));
  EXPECT_EQ(instance.GetObject(), 1u);
  EXPECT_FALSE(Accepts(instance, R"({"result":0})"));

  CReqDeviceDiscoveryAttach attach;
  attach.SetRequestInfo({77, 3, 1});
  EXPECT_EQ(Call(attach), "deviceDiscovery.attach " + Line(R"({"proc":77})"));
  EXPECT_EQ(Call<CReqDeviceDiscoveryStart>({9}), "deviceDiscovery.start " + Line(R"({"timeout":9})"));
}

TEST(DeviceDiscovery, Devices) {
  CReqDeviceDiscoveryNotify notify;
  const std::string text = R"({"method":"client.notifyDeviceInfo","params":{"deviceInfo":[null,{"MachineName":")" +
                           std::string(40, 'm') +
                           R"(","Port":5,"IPv4Address":{"IPAddress":"a","DhcpEnable":true},"Protocol":"p",
                               "IPv6Address":{"IPAddress":"2001:db8:1:0:a6b4:c3ff:fe12:3456"}}]}})";
  for (uint32_t i = 1; i < 3; ++i) {
    EXPECT_EQ(notify.Deserialize(text.c_str(), 0), 0);
    EXPECT_EQ(Values(notify.m_nAnnounced, notify.m_lstDevices.size()), Values(2, i));
  }
  const NET_DISCOVERED_DEVICE& r = notify.m_lstDevices[1];
  EXPECT_EQ(Values(std::strlen(r.szMachineName), r.nPort, r.szIPAddress, r.bDhcpEnable, r.szIPv6Address,
                   r.bIPv6DhcpEnable, r.szProtocol),
            "31 5 a 1  0 p");
  EXPECT_NE(notify.Deserialize(R"({"method":"client.notifydeviceinfo"})", 0), 0);
  EXPECT_EQ(notify.m_nAnnounced, 2u);
  const std::string tooMany = R"({"method":"client.notifyDeviceInfo","params":{"deviceInfo":)" + ListOf(600000, "0");
  EXPECT_EQ(notify.Deserialize((tooMany + "}}").c_str(), 0), ERR_DATA_INVALID);
  EXPECT_EQ(notify.m_lstDevices.size(), 2u);
  EXPECT_TRUE(Accepts(notify, text));
}
