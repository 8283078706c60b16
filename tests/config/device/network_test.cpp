#include "config/device/network.h"

#include "config/check_command.h"
#include "config/device/audio.h"
#include "config/device/input_groups.h"
#include "config/device/lighting.h"
#include "config/device/platforms.h"
#include "config/device/status.h"
#include "config/device/streaming.h"

TEST(Network, Interfaces) {
  Buffer<CFG_NETWORK_INFO> r("Network");
  EXPECT_TRUE(
      r.parse(Reply(R"({"Hostname":"h","eth0":{"MTU":1500,"DnsServers":["1","2","3"]},"x":{},"wbr1":{"Enable":true},
      "bond0":{"Mode":"ActiveBackup","Members":["eth1","eth2"]}})")));
  EXPECT_EQ(Values(r.length, r->nInterfaceNum, r->nBondNum, r->nBridgeNum), "174732 1 1 1");
  EXPECT_EQ(Values(r->stuInterfaces[0].szInterfaceName, r->stuInterfaces[0].nMTU, r->stuInterfaces[0].nBonding,
                   r->stuInterfaces[0].szDnsServers[1], r->stuBonds[0].emMode, r->stuBridges[0].bEnable),
            "eth0 1500 -1 2 5 1");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Hostname":"h","bond0":{"Members":["eth1","eth2"],"DnsServers":"absent"},
      "eth0":{"DnsServers":["1","2"],"Bonding":"absent","NetMode":"adapt","Type":""},"wbr1":{"Enable":true}})"));

  std::string many = "{";
  for (int i = 0; i < 40; ++i) many += "\"eth" + std::to_string(i) + "\":{\"MTU\":1},";
  EXPECT_TRUE(r.parse(Reply(many + "\"bond1\":{\"MTU\":2}}")));
  EXPECT_EQ(Values(r->nInterfaceNum, r->nBondNum), "32 1");
  r.size -= 1;
  EXPECT_EQ(r.pack(), "null\n");
}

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
  r->nRegisterServerNum = 2, r->emStreamPolicy = 0, r->bMCASTEnable.value = 2;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"StreamPolicy":null,"MCASTEnable":false,"RegisterServer":{"DeviceID":"a"}})"));
  EXPECT_EQ(text["RegisterServerEx"].size(), 1u);
  EXPECT_TRUE(Has(text["RegisterServer"]["Servers"][0], R"({"Enable":false})"));
  EXPECT_TRUE(Has(text["RegisterServer"]["Servers"][1], R"({"Enable":"absent"})"));
}

TEST(Platforms, NamedEntries) {
  Buffer<CFG_EMERGENCY_RECORD_FOR_PULL_INFO> r("EmergencyRecordForPull");
  const std::string table = R"({"a":{"MaxTime":30},"b":{"Enable":true,"MaxTime":60}})";
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(Values(r->nCount, r->stuEntries[0].szName, r->stuEntries[1].bEnable), "2 a 1");
  EXPECT_EQ(r.pack(), Line(R"({"a":{"Enable":false,"MaxTime":30},"b":{"Enable":true,"MaxTime":60}})"));
  r->stuEntries[1].szName[0] = 0;
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_FALSE(r.parse(R"({"result":false})"));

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

TEST(Streaming, Rtsp) {
  Buffer<CFG_RTSP_INFO> r("RTSP", 1, 0);
  EXPECT_TRUE(r.parse(R"({"params":{"table":{"Port":554,"RTP":{"EndPort":9}}}})"));
  EXPECT_EQ(Values(r.length, r->nPort, r->nRtpEndPort), "28 554 9");
  r->dwSize = 12;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Port":554,"RTP":"absent"})"));
  EXPECT_FALSE(r.parse("?"));
  EXPECT_EQ(Values(r->dwSize, r->nPort), "12 0");
}

TEST(Streaming, Multicast) {
  Buffer<CFG_MULTICAST_INFO> r("Multicast", 1, 0);
  r->stuTS.dwSize = r->stuRTPAudio.dwSize = sizeof r->stuTS;
  EXPECT_TRUE(r.parse("{\"result\":false,\"params\":{\"table\":{\"RTP\":[{}],\"TS\":" +
                      ListOf(300, R"({"StreamType":"extra4","Port":7})") + "}}}"));
  EXPECT_EQ(Values(r.length, r->stuTS.nCount, r->stuTS.stuEntries[255].emStreamType, r->stuRTP.nCount),
            "548900 256 7 0");

  CFG_MULTICAST_ENTRY_INFO entries[2] = {};
  entries[0].dwSize = entries[1].dwSize = sizeof entries[0];
  entries[1].emStreamType = 7;
  CFG_MULTICAST_PACKET_INFO out = {sizeof out, entries, 2, nullptr, 5, nullptr, 0, entries, 1};
  const auto pack = [&] {
    char text[4000];
    return Tree(Pack(r.command, &out, sizeof out, text, sizeof text) ? text : "0");
  };
  EXPECT_TRUE(Has(pack()["TS"][1], R"({"StreamType":"Extra4"})"));
  EXPECT_TRUE(Has(pack(), R"({"RTP":"absent"})"));
  EXPECT_EQ(pack()["RTPAudio"].size(), 1u);
  out.dwSize = 28;  // of a caller who does not know of the last lists
  EXPECT_TRUE(Has(pack(), R"({"RTPAudio":"absent"})"));
}

TEST(Status, Lists) {
  Buffer<CFG_DEVICE_STATUS_INFO> r("DeviceStatus");
  EXPECT_TRUE(r.parse(R"({"DeviceStatus":{"FAN":[{"RotatoSpeed":5},{},{"RotatoSpeed":6}],"Power":[{"Status":257}]}})"));
  EXPECT_EQ(Values(r.length, r->nFANNum, r->nFANRotatoSpeed[2], r->byPowerStatus[0]), "84 2 6 1");

  Buffer<CFG_ACTIVE_USER_LIST_INFO> users("userManager.getActiveUserInfoAll", 1, 0);
  EXPECT_TRUE(
      users.parse("{\"params\":{\"users\":" + ListOf(70, R"({"Name":"u","LoginTime":"2024-01-02 03:04:05"})") + "}}"));
  EXPECT_EQ(Values(users.length, users->nUserNum, users->stuUsers[63].szName, users->stuUsers[63].stuLoginTime.nDay),
            "31240 64 u 2");
}

TEST(Status, VideoSummary) {
  Buffer<CFG_VIDEO_STAT_SUMMARY_INFO> r("videoStatServer.getSummary", 1, 0);
  const std::string summary = R"({"UTC":1.5,"EnteredSubtotal":{"Total":3,"TotalPig":4,"TotalInTimeSection":5},
      "InsideSubtotal":{"PigStayStat":[{"EnterTime":"2020-01-02 03:04:05"}]}})";
  for (const std::string& text : {summary, "{\"VideoStatSummary\":" + summary + "}"}) {
    EXPECT_TRUE(r.parse("{\"params\":{\"summary\":" + text + "}}"));
    EXPECT_EQ(Values(r.length, r->stuUTC.Second, r->stuUTC.Millisecond, r->stuEnteredSubtotal.nTotal,
                     r->stuEnteredPigSubtotal.nTotalPig, r->nEnteredTotalInTimeSection, r->emRuleType,
                     r->stuPigStayStat[0].stuEnterTime.nSecond),
              "14132 1 500 3 4 5 1 5");
  }
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"summary":{}}})"));
  EXPECT_FALSE(r.parse(R"({"params":{}})"));
}

TEST(Status, Bonds) {
  Buffer<CFG_ALARM_SLOT_BOND_INFO> r("AlarmSlotBond", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Type":"comm"},{"Type":"?"},{}])")));
  EXPECT_EQ(Values(r.length, r[0].emType, r[1].emType), "16 1 0");
  r.size = 12;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":"Comm"})"));
  r[0].emType = 3;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":null})"));
  EXPECT_FALSE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);
}

TEST(Lighting, Channels) {
  Buffer<CFG_LIGHTING_INFO> r("Lighting", 3, 0);
  EXPECT_TRUE(r.parse(Reply(R"([[{"Mode":"Auto"}],[{"Mode":"Off"}]])")));
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, r[1].stuLightings[0].emMode), "19404 4 5");
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":4,"NearLight":[{"Enable":true,"Light":50}]}])")));
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, uint32_t(r[0].stuLightings[0].nNearLightCount)), "6468 4 1");
  EXPECT_FALSE(r.parse(Reply("[]")));
  r.size = sizeof(CFG_LIGHTING_INFO);
  EXPECT_EQ(
      r.pack(),
      Line(R"([{"Correction":0,"Mode":"Auto","NearLight":[{"Angle":0,"Enable":true,"Light":50}],"Sensitive":0}])"));
}

TEST(Audio, Detection) {
  Buffer<CFG_AUDIO_DETECT_INFO> r("AudioDetect", 3, 0);
  EXPECT_TRUE(r.parse(Reply(R"([{"MinVolume":"12","MaxVolume":3,"EventHandler":{"BeepEnable":true}}])")));
  EXPECT_EQ(Values(r.length, r[0].nMinVolume, r[0].nMaxVolume, r[0].stuEventHandler.BeepEnable), "1011564 0 3 1");
  EXPECT_TRUE(r.parse(Reply("\"?\"")));
  EXPECT_EQ(r.length, 0);
}

TEST(Audio, Channels) {
  Buffer<CFG_AUDIO_OUT_EQUALIZER_INFO> r("AudioOutEqualizer");
  EXPECT_TRUE(r.parse(Reply(R"([{"EqualizerStep":5},{},{"EqualizerStep":[{"Gain":3}]}])")));
  EXPECT_EQ(Values(r->nChannelCount, r->stuChannels[0].nChannel, r->stuChannels[0].nStepCount,
                   r->stuChannels[1].nChannel, r->stuChannels[1].stuSteps[0].nGain),
            "2 1 0 2 3");
  r->nChannelCount = 1;
  EXPECT_EQ(r.pack(), Line(R"([null,{"EqualizerStep":null}])"));
  Buffer<CFG_AUDIO_IN_CONTROL_INFO> in("AudioInControl");
  EXPECT_TRUE(in.parse(Reply(ListOf(40, R"({"Power":true})"))));
  EXPECT_EQ(in->nChannelCount, 32);
  in->stuChannels[31].nChannel = 33;
  EXPECT_EQ(Tree(in.pack()).size(), 31u);
}

TEST(InputGroups, InTheCallersList) {
  Buffer<CFG_VIDEO_INPUT_GROUP_INFO> r("VideoInputGroup", 1, 0);
  EXPECT_FALSE(r.parse(Reply("{}")));
  auto group = std::make_unique<CFG_VIDEO_INPUT_GROUP_ENTRY_INFO>();
  r->nMaxGroupCount = 1, r->pstuGroups = group.get();
  EXPECT_TRUE(
      r.parse(Reply(R"({"B":{},"A":{"ControlID":"c","Inputs":[{"Stream":"Extra2","DeviceInfo":{"Port":5}}]}})")));
  EXPECT_EQ(Values(r.length, r->nRetGroupCount, group->szName, group->nInputCount, group->stuInputs[0].emStream,
                   group->stuInputs[0].stuDeviceInfo.nPort),
            "24 1 A 1 3 5");
  EXPECT_TRUE(
      Has(Tree(r.pack())["A"]["Inputs"][0], R"({"Stream":"Extra2","ConnectingMethod":"","DeviceInfo":{"Port":5}})"));
}
