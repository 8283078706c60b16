/*
 * Checks how requests about device channels turn into text and how the replies land in output
 * structures. A test fills a request, compares what Call gives with the expected method and
 * parameters, feeds a reply to the same object, and compares the fields joined into one string.
 * Most outputs lie inside the request, but the bandwidth goes through a pointer into a structure
 * of the test.
 */
#include "zqprotocolstack/logic_devices/device_channels.h"

#include "zqprotocolstack/logic_devices/check_logic_devices.h"

TEST(DeviceChannels, Channels) {
  CReqLogicDevMgrGetVideoInChn counts;
  const ChannelCountInfo& n = counts.m_stuOut.value;
  EXPECT_TRUE(Accepts(counts, R"({"result":true,"params":{"channelCountInfo":{"MaxLocal":1,"CurLocal":2,"MaxRemote":3,
                                                                              "CurRemote":4,"CurTotal":9}}})"));
  // The reply has no MaxTotal, so it becomes 1 + 3 = 4 from the local and remote maxima, while
  // CurTotal keeps the 9 that was sent instead of 2 + 4 = 6.
  EXPECT_EQ(Values(n.MaxTotal, n.CurTotal, n.MaxLocal, n.CurLocal, n.MaxRemote, n.CurRemote), "4 9 1 2 3 4");

  VideoInputBandWidthInfo width = {};
  CReqLogicDeviceGetVideoInputInfo bandwidth;
  bandwidth.SetRequest({}, {0, 1}, {0, &width});
  EXPECT_EQ(Call(bandwidth), Text("getVideoInputInfo", R"({"Type":"VideoInputBandWidthInfo"})"));
  EXPECT_TRUE(Accepts(bandwidth, R"({"result":true,"params":{"VideoInputBandWidthInfo":{"BandWidthLimit":2.5,
                                                                                        "BandWidthLeft":1.5}}})"));
  EXPECT_EQ(Values(width.BandWidthLimit, width.BandWidthLeft), "2.5 1.5");

  CGetActiveChannelInfo active;
  EXPECT_EQ(active.Deserialize(R"({"result":true,"params":{"Camera":[{"Channel":1,"Port":2,"Name":"a","SerialNo":"b",
                                   "Mac":"c","Address":"d","ProtocolType":"e"}]}})",
                               0),
            0);
  const ActiveChannelItem& r = active.m_stuOut->Camera[0];
  EXPECT_EQ(Values(active.m_stuOut->CameraNum, r.Channel, r.Port, r.Name, r.SerialNo, r.Mac, r.Address, r.ProtocolType),
            "1 1 2 a b c d e");

  const auto kinds = std::make_unique<ChannelKindInfo>();
  Read(Tree(R"({"info":{"Input":{"SD":[1,2],"PTZ":[3],"PureRadar":[4]},"Output":{"TV":[5]}}})"), *kinds);
  // The single list under PTZ fills both PTZ and AllPTZ and sets a flag for each, hence the
  // repeated 3 and 1.
  EXPECT_EQ(Values(kinds->SDNum, kinds->AllSD[1], kinds->PTZ[0], kinds->AllPTZ[0], kinds->PureRadar[0], kinds->TV[0],
                   kinds->HasPTZ, kinds->HasAllPTZ),
            "2 2 3 3 4 5 1 1");
  Json::Value text;
  Write(text, ChannelKindQuery{0, 3});
  EXPECT_EQ(Json::Write(text), Line(R"({"type":""})"));
}

TEST(DeviceChannels, Orders) {
  EXPECT_EQ(Call<CReqControlCameraSleep>({0, 3, {2}}),
            Text("controlCameraSleep", R"({"IsSleepAllowed":true,"UniqueChannel":3})"));
  EXPECT_EQ(Call<CReqWakeUpCamera>({0, 3}), Text("wakeUpCamera", R"({"uniqueChannel":3})"));
  CReqLogicDeviceManagerModifyPassword password;
  password.SetRequest({}, {0, 3, "me", "new", "old"});
  EXPECT_EQ(Call(password),
            Text("modifyPassword", R"({"uniqueChannel":3,"userName":"me","password":"new","oldPassword":"old"})"));
  // The device's 268632064 comes back as 0x8000043e, as the return value and in code. The detail
  // lacks remainLockSeconds, which then reads as -1.
  EXPECT_EQ(password.Deserialize(R"({"result":false,"error":{"code":268632064,"detail":{"remainModifyTimes":2}}})", 0),
            int(0x8000043e));
  const CameraPasswordOutput& r = password.m_stuOut;
  EXPECT_EQ(Values(r.code == 0x8000043e, r.remainModifyTimes, int32_t(r.remainLockSeconds)), "1 2 -1");
  // An error without any result member has to count as a failure too.
  EXPECT_NE(password.Deserialize(R"({"error":{"code":268632064}})", 0), 0);
}

TEST(DeviceChannels, NetworkSpeed) {
  CReqGetDeviceEthBandInfo get;
  EXPECT_EQ(Call(get), "LogicDeviceManager.getDeviceEthBandInfo null\n");
  // Twelve entries arrive but the count stops at 10, so index 9 is the last one to read.
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"BandSpeedInfo":)" +
                               ListOf(12, R"({"EthName":"eth0","ReceivedBytes":1.5,"TransmittedBytes":2.5})") + "}}"));
  const EthBandSpeedInfo& last = get.m_stuOut.BandSpeedInfo[9];
  EXPECT_EQ(Values(get.m_stuOut.count, last.EthName, last.ReceivedBytes, last.TransmittedBytes), "10 eth0 1.5 2.5");
}

TEST(DeviceChannels, Kinds) {
  Json::Value kinds;
  // The 2 is the number of channels to write from the array behind it.
  Write(kinds, ChannelKindList{0, 3, 2, {4, 5}});
  EXPECT_EQ(Json::Write(kinds), Line(R"({"kind":3,"channel":[4,5]})"));
}
