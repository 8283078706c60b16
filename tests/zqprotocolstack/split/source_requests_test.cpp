#include "zqprotocolstack/split/source_requests.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

TEST(SourceRequests, AreRead) {
  CReqSplitGetSource get;
  get.SetRequest({1, 2, 7}, {2});
  EXPECT_EQ(Call(get), "split.getSource " + Line(R"({"window":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"source":{"Enable":true,"MapChannel":1,"VideoChannel":2,
    "VideoStream":"Extra1","AudioChannel":3,"AudioStream":"Auto","RemoteChannel":4,"Device":"d",
    "DeviceInfo":{"Address":"1.2.3.4","ProtocolType":"Onvif"},"CascadeAuthenticator":{"SerialNo":"s"},
    "ConnectingMethod":"UDP-Push","PushStream":"PS","Interval":5,"SRect":[6,7,8,9]}}})"));
  const SplitSourceReply& r = get.m_stuOut.value;
  EXPECT_EQ(Values(r.HasDevice, r.Enable, r.DeviceKind, r.Device, r.MapChannel, r.VideoChannel, r.VideoStream,
                   r.AudioChannel, r.AudioStream, r.RemoteChannel, r.UniqueChannel),
            "1 1 1 d 1 2 1 3 -1 4 -1");
  EXPECT_EQ(Values(r.HasDeviceInfo, r.DeviceInfo.Address, r.DeviceInfo.ProtocolType, r.DeviceInfo.ID,
                   r.CascadeAuthenticator.SerialNo, r.ConnectingMethod, r.PushStream, r.Interval, r.SRect[3]),
            "1 1.2.3.4 2 d s 2 2 5 9");
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  EXPECT_EQ(Values(r.HasDevice, r.VideoChannel, r.UniqueChannel), "0 0 -1");

  CReqSplitGetSources all;
  EXPECT_TRUE(Accepts(all, R"({"result":true,"params":{"sources":[{"Device":"Local 1"},{"Device":"Unique"},
    {"Device":"Remote","ConnectingMethod":"Pull","PushStream":"TS","Interval":1.5},{"Device":"x"}]}})"));
  std::string kinds;
  for (int i = 0; i < all.m_stuOut.count; ++i)
    kinds += Values(all.m_stuOut.items[i].DeviceKind, all.m_stuOut.items[i].Device) + ";";
  EXPECT_EQ(kinds, "0 ;2 ;1 ;1 x;");
  EXPECT_EQ(Values(all.m_stuOut.items[2].PushStream, all.m_stuOut.items[2].Interval), "0 0");

  CReqSplitGetWinSource window;
  const WindowSourceLists& lists = window.m_stuOut;
  window.SetRequest({}, {-1}, -1);
  EXPECT_EQ(Call(window), "split.getWinSource " + Line(R"({"channel":-1,"window":-1})"));
  EXPECT_TRUE(Accepts(window, R"({"result":true,"params":{"source":[[{},{"VideoChannel":3}],[]]}})"));
  EXPECT_EQ(
      Values(lists.windowNum, lists.windows[0].count, lists.windows[0].items[1].VideoChannel, lists.windows[1].count),
      "2 2 3 0");
  window.SetRequest({}, {4}, 0);
  EXPECT_TRUE(Accepts(window, R"({"result":true,"params":{"source":[{},{"VideoChannel":3}]}})"));
  EXPECT_EQ(Values(lists.windowNum, lists.windows[0].count, lists.windows[0].items[1].VideoChannel), "1 2 3");
}

TEST(SourceRequests, AreSet) {
  std::vector<NET_SPLIT_SOURCE_INFO> sources(2);
  for (auto& source : sources) source.PushMode = 1;
  const std::string one = R"({"Enable":false,"ConnectingMethod":"TCP-Push","PushStream":"Auto"})", two = ListOf(2, one);
  int length;

  CReqSplitSetSource set;
  set.SetRequest({}, {-1, sources.data(), 2}, -1);
  EXPECT_EQ(Call(set), "split.setSource " + Line(R"({"channel":-1,"window":-1,"source":)" + two + "}"));
  set.m_stuIn.window = 3;
  EXPECT_EQ(Call(set), "split.setSource " + Line(R"({"channel":-1,"window":3,"source":)" + one + "}"));
  set.m_stuIn.source = nullptr;
  EXPECT_EQ(Call(set), "split.setSource " + Line(R"({"channel":-1,"window":3,"source":null})"));

  CReqSplitSetWinSource window;
  window.SetRequest({}, {3, sources.data(), {0}});
  EXPECT_FALSE(window.Serialize(&length));
  window.m_stuIn.sourceNum = 2;
  EXPECT_EQ(Call(window), "split.setWinSource " + Line(R"({"channel":0,"window":3,"source":)" + two + "}"));

  CReqSplitSetMulitWindowSource more;
  int32_t windows[] = {5, 6};
  more.SetRequest({}, {1, "wall", {1}, 9, 2, nullptr, sources.data(), {2}});
  EXPECT_FALSE(more.Serialize(&length));
  more.m_stuIn.window = windows;
  EXPECT_EQ(Call(more), "split.setMultiWindowSource " + Line(R"({"compositeID":"wall","mode":"Split9","group":2,
      "window":[5,6],"source":)" + two + "}"));

  EXPECT_EQ(Call<CReqSetBackupSources>({0, 2, sources.data()}),
            "windowManager.setBackupSources " + Line(R"({"source":)" + two + "}"));
  EXPECT_EQ(Call<CReqSetBackupSources>({}), "windowManager.setBackupSources " + Line(R"({"source":null})"));
  EXPECT_EQ(Call<CReqSplitSetSourceAttribute>({0, 1, "", 2, 3, 4, 5, 255, 0, {6, 7, 8, 9}, {}}),
            "split.setSourceAttribute " + Line(R"({"channel":1,"window":2,"Attribute":{"Brightness":3,"Contrast":4,
              "Saturation":5,"EQ":255,"Margin":[6,7,8,9]}})"));
}

TEST(SourceRequests, ArePulledBeforehand) {
  CReqSplitSetPrepullSrc set;
  set.SetRequest({}, {0, 1, 2, 0, nullptr});
  EXPECT_EQ(Call(set), "split.setPrepullSource " + Line(R"({"channel":1,"window":2,"source":null})"));
  EXPECT_TRUE(Accepts(set, R"({"result":true,"params":{"info":{"success":[0,2,9],"fail":[1],"code":[-99]}}})"));
  const PrepullSourceResults& r = set.m_stuOut.value;
  EXPECT_EQ(
      Values(r.count, r.items[0].success, r.items[1].success, r.items[1].code, r.items[2].success, r.items[3].dwSize),
      "4 1 0 4294967295 1 0");
  NET_PREPULL_SOURCE_RESULT results[3] = {{12, {0}, 5}, {12, {0}, 5}, {12, {0}, 5}};
  NET_OUT_SPLIT_SET_PREPULL_SOURCE out = {16, 2, results};
  EXPECT_TRUE(set.GetPrepullSourceResult(&out));
  EXPECT_EQ(Values(out.count, results[0].code, results[1].code, results[2].code), "2 0 4294967295 5");
}
