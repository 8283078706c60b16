#include "zqprotocolstack/split/player.h"

#include "zqprotocolstack/check_request.h"

TEST(Player, Open) {
  CReqSplitGetPlayer get;
  get.SetRequest({}, {0, 1, nullptr, 2, 3});
  EXPECT_EQ(Call(get), "split.getPlayer " + Line(R"({"channel":1,"type":"filePlayer","window":3})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"player":4000000000}})"));
  EXPECT_EQ(get.m_stuOut.value, 4000000000u);
  CReqSplitGetPushInfo push;
  EXPECT_TRUE(Accepts(push, R"({"result":true,"params":{"info":{"port":37}}})"));
  EXPECT_EQ(push.m_stuOut.value.value, 37);

  CReqSplitPlayerOperateOpen open;
  NET_IN_PLAYER_OPEN& r = open.m_stuIn;
  r.SearchCondition = {0, "d", 1, {2024, 5, 1, 10, 20, 30}, {2024, 5, 2}, 2, {0}, {}};
  r.PushStream = 3;
  const std::string search = R"("SearchCondition":{"Channel":1,"Device":"d","StartTime":"2024-05-01 10:20:30",
    "EndTime":"2024-05-02 00:00:00","VideoStream":"Extra1")";
  EXPECT_EQ(Call(open),
            "player.open " + Line(R"({"condition":{"ConnectingMethod":"Pull","Device":null,)" + search + "}}}"));
  r.ConnectMode = r.PushTransport = 1;
  r.Device = "x";
  r.SearchCondition.EventNum = 1;
  EXPECT_EQ(Call(open), "player.open " + Line(R"({"condition":{"ConnectingMethod":"UDP-Push","PushStream":"TS",
      "Device":"x",)" + search + R"(,"Events":["All"]}}})"));
  r.PushTransport = 2;
  r.HasDeviceInfo = true;
  std::memcpy(r.DeviceInfo.Address, "camera-gate.home", 16);  // fills its field
  std::strcpy(r.DeviceInfo.ShortUserName, "a");
  EXPECT_TRUE(Has(Tree(Sent(open))["params"]["condition"],
                  R"({"ConnectingMethod":"absent","PushStream":"absent","Device":"absent",
          "DeviceInfo":{"Address":"camera-gate.home"}})"));
}

TEST(Player, Control) {
  EXPECT_EQ(Call<CReqSplitPlayerOperateStart>({}), "player.start " + Line("null"));
  EXPECT_EQ(Call<CReqSplitPlayerOperateSeekTime>({{2024, 5, 1, 10, 20, 30}}),
            "player.seekTime " + Line(R"({"time":"2024-05-01 10:20:30"})"));
  EXPECT_EQ(Call<CReqSplitPlayerOperateStepFrame>({{2}}), "player.stepFrame " + Line(R"({"forward":true})"));
  EXPECT_EQ(Call<CReqSplitPlayerOperateSetSpeed>({0.5f}), "player.setSpeed " + Line(R"({"speed":0.5})"));
  CReqSplitPlayerOperateGetState state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"state":"Running"}})"));
  EXPECT_EQ(state.m_stuOut.value.value, 4);
  CReqSplitPlayerOperateGetTime time;
  EXPECT_TRUE(Accepts(time, R"({"result":true,"params":{"time":"2024-05-01 10:20:30"}})"));
  EXPECT_EQ(time.m_stuOut.value.Second, 30);
}

TEST(Player, Playlist) {
  CReqSplitPlayerOperateGetPlayList get;
  NET_PLAYER_PLAYLIST_ITEM items[2] = {};
  get.SetRequest({}, {0, 0, {2024, 5, 1}, {2024, 5, 2}, 9}, {0, items, 2, 0});
  EXPECT_EQ(Call(get),
            "player.getPlaylist " + Line(R"({"start":"2024-05-01 00:00:00","end":"2024-05-02 00:00:00","limit":9})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"playlist":[{"FilePath":"a","Url":"u","UrlProtocol":"Private",
      "StartTime":"2024-05-01 10:20:30"},{"UrlProtocol":"RTSP"},{}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.returned, items[0].FilePath, items[0].Url, items[0].UrlProtocol,
                   items[0].StartTime.Minute, items[1].UrlProtocol),
            "2 a u 100 20 148");

  CReqSplitPlayerOperateGetPlayListTS sections;
  TimeSection list[2] = {};
  NET_OUT_PLAYER_GETPLAYLISTTIMESECTION& r = sections.m_stuOut;
  r.timeSection[0].TimeSections = list;
  r.timeSection[0].capacity = r.timeSection[1].capacity = 2;
  const std::string texts = R"("TimeSections":["1 08:00:00-12:30:00","","",""])";
  EXPECT_TRUE(Accepts(sections, R"({"result":true,"params":{"timeSection":[{"Event":"CrossLineDetection",)" + texts +
                                    "},{" + texts + "}]}}"));
  EXPECT_EQ(Values(r.count, r.timeSection[0].Event.value, r.timeSection[0].returned, list[0].Enable, list[0].EndMinute,
                   r.timeSection[1].returned),
            "2 2 2 1 30 2");
}

TEST(Player, Subscriptions) {
  CReqSplitPlayerStateAttach attach;
  attach.SetRequest({5, 12}, {});
  EXPECT_EQ(Call(attach), "player.attachNotice " + Line(R"({"proc":12})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":7}})"));
  EXPECT_EQ(Call<CReqSplitPlayerStateDetach>({attach.GetProc(), attach.m_stuOut.value}),
            "player.detachNotice " + Line(R"({"proc":12,"SID":7})"));
  EXPECT_EQ(Call<CReqSplitPlayerProcessDetach>({12, 0}), "player.detachProcess " + Line(R"({"proc":12})"));

  CReqSplitPlayerStateNotify state;
  EXPECT_TRUE(Accepts(state, R"({"method":"player.notify","params":{"status":"StateChanged"}})"));
  EXPECT_EQ(state.m_stuOut.status, 2);
  CReqSplitPlayerProcessNotify process;
  EXPECT_TRUE(Accepts(process, R"({"method":"client.notifyPlayerProcess","params":{"info":{"process":0.75,
      "time":"2024-05-01 10:20:30"}}})"));
  EXPECT_EQ(Values(process.m_stuOut.value.process, process.m_stuOut.value.time.Hour), "0.75 10");
}
