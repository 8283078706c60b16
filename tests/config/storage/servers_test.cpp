#include "config/storage/servers.h"

#include "config/check_command.h"

TEST(Servers, Nas) {
  Buffer<CFG_NAS_INFO> r("NAS");
  EXPECT_TRUE(
      r.parse(R"({"NAS":{"En":1,"ChnTime":[[{"En1":1,"Time1":"01:02:03-04:05:06"}]]},"params":{"table":[{}]}})"));
  EXPECT_EQ(Values(r->nForm, r->stuSingle.nEnable, r->stuSingle.nChnTimeNum, r->stuSingle.stuChnTime[0][0][1].EndSecond,
                   r->nServerNum),
            "0 1 1 6 0");
  const std::string single = r.pack();
  EXPECT_TRUE(Has(Tree(single)["NAS"], R"({"En":1,"Address":""})"));
  EXPECT_TRUE(Has(Tree(single)["NAS"]["ChnTime"][0][0], R"({"En1":1,"Time1":"01:02:03-04:05:06"})"));
  EXPECT_EQ(Tree(single)["NAS"]["ChnTime"].size(), 1u);
  char text[10000];
  static const CFG_NAS_SINGLE_INFO unwritable = {.nChnTimeNum = 1};
  EXPECT_TRUE(PacketDataNASLegacy(&unwritable, sizeof unwritable, text, sizeof text));
  ASSERT_TRUE(PacketDataNASLegacy(&r->stuSingle, sizeof r->stuSingle, text, sizeof text));
  EXPECT_TRUE(Has(Tree(text)["NAS"]["ChnTime"][0][0], R"({"En0":0,"Time1":"01:02:03-04:05:06"})"));

  EXPECT_TRUE(
      r.parse(Reply(R"([null,{"Protocol":"NFS","UpdateTime":"2024-01-02 03:04:05.6","CloudProtocol":"Dropbox"}])")));
  EXPECT_EQ(Values(r->nForm, r->nServerNum, r->stuServers[0].emProtocol, r->stuServers[0].stuUpdateTime.Millisecond,
                   r->stuServers[0].emCloudProtocol),
            "1 1 3 6 3");
  EXPECT_TRUE(
      Has(Tree(r.pack())[0], R"({"Protocol":"NFS","UpdateTime":"2024-01-02 03:04:05.6","CloudProtocol":"Dropbox"})"));
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"table":[{}]}})"));
  EXPECT_EQ(r->nServerNum, 1);
}

// A negative nChnTimeNum must not lead to reads in front of the record: the sanitizers would report them.
TEST(Servers, NasWithoutChannels) {
  Buffer<CFG_NAS_INFO> r("NAS", 1, 0);
  r->stuSingle.nEnable = 1;
  r->stuSingle.nChnTimeNum = -100;
  EXPECT_TRUE(Has(Tree(r.pack())["NAS"], R"({"En":1})"));
}

TEST(Servers, Limits) {
  Buffer<CFG_REMOTE_STORAGE_LIMIT_INFO> r("RemoteStorageLimit", 1, 0);
  TimeSection schedule[1][7][2] = {};
  r->stuLimits[0].pstuTimeSchedule = schedule;
  r->stuLimits[0].nMaxChannelNum = 1;
  const std::string channel = R"({"TimeSchedule":[["6 01:00:00-02:00:00"]]})";
  EXPECT_TRUE(r.parse(Reply("[{\"Name\":\"n\",\"FileLength\":5,\"Channels\":" + ListOf(3, channel) + "}]")));
  EXPECT_EQ(Values(r.length, r->nLimitNum, r->stuLimits[0].nRetChannelNum, schedule[0][0][0].Enable), "2440 1 1 3");
  EXPECT_STREQ(Tree(r.pack())[0]["Channels"][0]["TimeSchedule"][0][0].asText(), "6 01:00:00-02:00:00");
  EXPECT_TRUE(r.parse(Reply(R"([{"Channels":[{"TimeSchedule":[]}]}])")));
  EXPECT_EQ(Values(r->stuLimits[0].nRetChannelNum, schedule[0][0][0].Enable, schedule[0][0][0].EndHour), "1 0 0");
  r->stuLimits[0].nMaxChannelNum = -1;
  EXPECT_TRUE(r.parse(Reply("[{\"Channels\":" + ListOf(3, channel) + "}]")));
  EXPECT_EQ(r->stuLimits[0].nRetChannelNum, 0);
  r->stuLimits[0].nRetChannelNum = 1;
  r->stuLimits[0].pstuTimeSchedule = nullptr;
  EXPECT_EQ(r.pack(), "failed");
  r->stuLimits[0].pstuTimeSchedule = schedule;
  r->stuLimits[0].nMaxChannelNum = -1;
  EXPECT_TRUE(r.parse(Reply(R"([{"Channels":[{}]}])")));
  EXPECT_EQ(r->stuLimits[0].nRetChannelNum, 0);
}
