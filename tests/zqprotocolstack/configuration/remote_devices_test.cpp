#include "zqprotocolstack/configuration/remote_devices.h"

#include "zqprotocolstack/check_request.h"

TEST(RemoteDevices, Channels) {
  CReqConfigRemoteChannel get(true), set(false);
  get.m_nChannel = set.m_nChannel = -1;
  EXPECT_EQ(Call(get), "configManager.getConfig " + Line(R"({"name":"RemoteChannel"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"table":[{"Enable":true,"Device":"a","Channel":3},null,
                                                                {"Device":"b"}]}})"));
  std::string channels;
  for (const RemoteChannelItem& r : get.m_lstChannels) channels += Values(r.Enable, r.Device, r.Channel) + ";";
  EXPECT_EQ(channels, "1 a 3;0  0;0 b 0;");

  const std::string a = R"({"Enable":true,"Device":"a","Channel":3})",
                    b = R"({"Enable":false,"Device":"b","Channel":0})";
  const auto sent = [&](const std::string& more) {
    return "configManager.setConfig " + Line(R"({"name":"RemoteChannel",)" + more + "}");
  };
  set.m_lstChannels = get.m_lstChannels;
  EXPECT_EQ(Call(set), sent("\"table\":[" + a + ",null," + b + "]"));
  std::swap(set.m_lstChannels[1], set.m_lstChannels[2]);
  EXPECT_EQ(Call(set), sent("\"table\":[" + a + "," + b + "]"));
  set.m_nChannel = 2;
  EXPECT_EQ(Call(set), sent("\"channel\":2,\"table\":" + a));
  EXPECT_EQ(set.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(Call(set), sent("\"channel\":2,\"table\":" + a));
  set.m_lstChannels.clear();
  EXPECT_EQ(Call(set), sent("\"channel\":2,\"table\":null"));

  get.m_nChannel = 2;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"table":)" + a + "}}"));
  EXPECT_EQ(Values(get.m_lstChannels.size(), get.m_lstChannels[0].Channel), "1 3");
  EXPECT_EQ(get.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
  EXPECT_EQ(get.m_lstChannels.size(), 1u);
}

TEST(RemoteDevices, Devices) {
  CReqConfigRemoteDevice get(true), set(false);
  EXPECT_EQ(Call(get), "configManager.getConfig " + Line(R"({"name":"RemoteDevice"})"));
  get.m_stuIn.device = set.m_stuIn.device = "dev1";
  EXPECT_EQ(Call(get), "configManager.getConfig " + Line(R"({"name":"RemoteDevice.dev1"})"));
  EXPECT_EQ(Call(set), "configManager.setConfig " + Line(R"({"name":"RemoteDevice"})"));

  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"table":{"x":{"Name":"one"},"y":null,"z":{"Name":"two",
                                "VideoInputs":[{},{"Name":"in"}]}}}})"));
  const RemoteDeviceTable& devices = get.m_stuOut;
  EXPECT_EQ(Values(devices.count, devices.items[0].ID, devices.items[0].Name, devices.items[1].ID,
                   devices.items[1].VideoInputs[1].Name),
            "2 x one z in");
  EXPECT_EQ(get.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
  EXPECT_EQ(devices.count, 0);
  EXPECT_TRUE(Accepts(set, R"({"result":true,"params":{"table":{"x":{}}}})"));
  EXPECT_EQ(set.m_stuOut.count, 0);
}
