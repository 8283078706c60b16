#include "zqprotocolstack/split/sources.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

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
