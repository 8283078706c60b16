#include "config/device/platforms.h"

#include "config/check_command.h"

TEST(Platforms, Dvrip) {
  Buffer<CFG_DVRIP_INFO> r("DVRIP");
  const std::string others = "\"RegisterServerEx\":" + ListOf(12, R"({"DeviceID":"b"})");
  EXPECT_TRUE(r.parse(Reply("{" + others + "}")));
  EXPECT_EQ(Values(uint32_t(r->nRegisterServerNum), r->stuRegisterServers[0].szDeviceID), "10 b");
  EXPECT_TRUE(
      r.parse(Reply(R"({"StreamPolicy":"quality","RegisterServer":{"DeviceID":"a","Servers":[{"Enable":false},{}]},)" +
                    others + "}")));
  EXPECT_EQ(Values(uint32_t(r->nRegisterServerNum), r->stuRegisterServers[0].szDeviceID, r->emStreamPolicy,
                   r->stuRegisterServers[0].stuServers[0].bEnableValid, r->stuRegisterServerVehicle.emSendPolicy),
            "10 a 2 1 0");
  r->nRegisterServerNum = 2;
  r->emStreamPolicy = 0;
  r->bMCASTEnable.value = 2;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"StreamPolicy":null,"MCASTEnable":false,"RegisterServer":{"DeviceID":"a"}})"));
  EXPECT_EQ(text["RegisterServerEx"].size(), 1u);
  EXPECT_TRUE(Has(text["RegisterServer"]["Servers"][0], R"({"Enable":false})"));
  EXPECT_TRUE(Has(text["RegisterServer"]["Servers"][1], R"({"Enable":"absent"})"));
}

TEST(Platforms, StreamsAndSip) {
  Buffer<CFG_RTMP_INFO> rtmp("RTMP", 1, 0);
  EXPECT_TRUE(rtmp.parse(Reply(R"({"MainChannels":[0,1,2],"Port":"1935"})")));
  EXPECT_EQ(Values(uint32_t(rtmp->nMainChannelCount), rtmp->nPort), "3 0");
  EXPECT_FALSE(rtmp.parse(Reply("{}")));

  Buffer<CFG_VSP_GAYS_INFO> sip("VSP_GAYS", 1, 0);
  EXPECT_TRUE(
      sip.parse(Reply("{\"localSipPort\":70000,\"sipSvrPort\":\"5060\",\"channelInfo\":" + ListOf(300, "{}") + "}")));
  EXPECT_EQ(Values(sip->nLocalSipPort, sip->nSipSvrPort, sip->nChannelInfoCount), "4464 0 256");
  EXPECT_TRUE(Has(Tree(sip.pack()), R"({"channelSum":256,"alarmInSum":0,"alarmInfo":"absent"})"));
}
