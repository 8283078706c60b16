#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/split/source_requests.h"

TEST(SplitSources, AreWritten) {
  const auto source = std::make_unique<NET_SPLIT_SOURCE_INFO>();
  NET_SPLIT_SOURCE_INFO& r = *source;
  EXPECT_EQ(Written(r), Line("null"));
  r.PushMode = 1;
  r.ServiceType = 1;
  r.PushStream = 3;
  r.Enable = true;
  EXPECT_EQ(Written(r), Line(R"({"Enable":true,"ConnectingMethod":"UDP-Push","PushStream":"TS"})"));
  r.PushStream = 5;
  EXPECT_EQ(Written(r), Line(R"({"Enable":true,"ConnectingMethod":"UDP-Push"})"));
  r.ServiceType = 2;
  EXPECT_EQ(Written(r), Line(R"({"Enable":true,"ConnectingMethod":"TCP-Push"})"));

  r.PushMode = 0;
  r.VideoChannel = 1;
  r.VideoStream = 2;
  r.Interval = 4;
  std::strcpy(r.Device, "d");
  EXPECT_EQ(Written(r), Line(R"({"Enable":true,"Device":"d","VideoChannel":1,"VideoStream":"Extra2","Interval":4})"));
  std::strcpy(r.CascadeAuthenticator.UserName, "u");
  r.SRect[3] = 5;
  EXPECT_TRUE(Has(Tree(Written(r)), R"({"SRect":[0,0,0,5],"DeviceInfo":"absent",
      "CascadeAuthenticator":{"UserName":"u","PassWord":"","SerialNo":""}})"));

  r.Device[0] = 0;
  std::strcpy(r.IP, "1.2.3.4");
  std::strcpy(r.ShortUserName, "short");
  std::strcpy(r.Password, "long");
  std::strcpy(r.SerialNo, "s");
  std::strcpy(r.MainStreamUrl, "m");
  std::strcpy(r.ChannelName, "c");
  std::strcpy(r.Caption, "t");
  std::strcpy(r.OptionalMainUrls[1], "o");
  r.OptionalMainUrlNum = 3;
  r.OptionalExtraUrlNum = 9;
  r.Port = 6;
  r.ProtocolType = 2;
  r.VideoInputChannels = 7;
  r.AudioInputChannels = 8;
  r.RtspPort = 9;
  r.Hint = 1;
  r.EncryptLevel = 2;
  r.EncryptExchange = 5;
  EXPECT_TRUE(Has(Tree(Written(r)), R"({"Device":null,"DeviceInfo":{"Definition":"absent","HttpPort":"absent"}})"));
  EXPECT_EQ(Json::Write(Tree(Written(r))["DeviceInfo"]),
            Line(R"({"ProtocolType":"Onvif","Address":"1.2.3.4","Port":6,"SerialNo":"s","UserName":"short",
              "Password":"long","Name":"1.2.3.4","VideoInputChannels":7,"AudioInputChannels":8,"Enable":true,"RtspPort":9,
              "Hint":"Alarm","VideoInputs":[null,{"ServiceType":"MCAST","MainStreamUrl":"m","ExtraStreamUrl":"",
              "Name":"c","Caption":"t","OptionalMainUrls":[null,"o"],"OptionalExtraUrls":null,"Encrypt":{
              "Level":"IFrame256","Algorithm":"","Exchange":"","PSK":"","Unvarnished":0}}]})"));
  std::memcpy(r.ShortUserName, "operator", 8);  // without an end
  std::strcpy(r.ShortPassword, "secret");
  r.VideoChannel = INT32_MAX;
  EXPECT_TRUE(Has(Tree(Written(r))["DeviceInfo"], R"({"UserName":"operator","VideoInputs":"absent"})"));
}

// Its authenticator ends before the serial number, and what is behind it stands closer.
TEST(SplitSources, OfOlderCallers) {
  const auto older = std::make_unique<NET_SPLIT_SOURCE_INFO>(), source = std::make_unique<NET_SPLIT_SOURCE_INFO>();
  const size_t less = sizeof(older->CascadeAuthenticator.SerialNo);
  older->dwSize = uint32_t(sizeof *older - less);
  older->Interval = 4;
  std::strcpy(older->UserName, "u");
  older->CascadeAuthenticator = {uint32_t(sizeof older->CascadeAuthenticator - less), "a", "p", ""};
  char* const behind = reinterpret_cast<char*>(&older->Hint);
  std::memmove(behind - less, behind, sizeof *older - offsetof(NET_SPLIT_SOURCE_INFO, Hint));
  SetSizes(LayoutOf<NET_SPLIT_SOURCE_INFO>, source.get());
  CopyVersion(older.get(), source.get());
  EXPECT_EQ(Values(source->CascadeAuthenticator.PassWord, source->Interval, source->UserName), "p 4 u");
}

TEST(SplitSources, AreRead) {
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

TEST(SplitSources, AreSet) {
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

TEST(SplitSources, ArePulledBeforehand) {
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
