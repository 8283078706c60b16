#include "zqprotocolstack/network/mobile_push.h"

#include "zqprotocolstack/check_request.h"

static const std::string Subscribes = R"([{"Code":"FaceComparision","Sound":"s","SubCode":"c",
    "CustomFilter":{"RegisterGroup":[{"Index":1,"Group":["g"]}]},"Indexs":[2,3],"IndexsExt":["a","b"],
    "CallNoAnswered":{"Number":"n"}}])";

TEST(MobilePush, Configuration) {
  CReqGetMobilePusherNotifycationCfg get;
  get.SetRequest({}, {0, 2, "r", "a"});
  EXPECT_EQ(Call(get),
            "MobilePusher.getNotificationCfg " + Line(R"({"GetMode":"Single","RegisterID":"r","AppID":"a"})"));
  const std::string reply = R"({"result":true,"params":{"name":"MobilePushNotificationCfg","table":{"z":{},"b":{
      "RegisterID":"r","AppID":"a","ServerType":"TARVO_CLOUD","PushGatewayType":"AndroidGCM","PeriodOfValidity":1,
      "AuthServerAddr":"s","AuthServerPort":2,"DevName":"n","DevID":"i","User":"u","Certificate":"c","SecretKey":"k",
      "BindingUserName":"b","PushServerMain":{"Address":"m","Port":3},"AllEventPushTime":[["1 08:00:00-09:00:00"]],
      "Subscribes":)" + Subscribes +
                            R"(},"a":5}}})";
  EXPECT_NE(get.Deserialize(reply.c_str(), 0), 0);
  std::vector<NET_MOBILE_PUSH_NOTIFICATION_CFG> table(2);
  std::vector<NET_MOBILE_PUSH_SUBSCRIBE> subscribes(1);
  const auto filter = std::make_unique<NET_MOBILE_PUSH_REGISTER_GROUPS>();
  subscribes[0].CustomFilter = filter.get();
  table[1].Subscribes = subscribes.data();
  table[1].MaxSubscribeNum = 1;
  get.m_stuOut.table = table.data();
  get.m_stuOut.MaxNum = 2;
  EXPECT_TRUE(Accepts(get, reply));
  const NET_MOBILE_PUSH_NOTIFICATION_CFG& r = table[1];
  EXPECT_EQ(Values(get.m_stuOut.name, get.m_stuOut.RetNum, r.RegisterID, r.AppID, r.ServerType, r.PushGatewayType,
                   r.PeriodOfValidity, r.AuthServerAddr, r.AuthServerPort, r.DevName, r.DevID, r.User, r.Certificate,
                   r.SecretKey, r.BindingUserName, r.MainAddress, r.MainPort, r.AllEventPushTime[0][0].BeginHour,
                   r.SubscribeNum),
            "2 2 r a 3 4 1 s 2 n i u c k b m 3 8 1");
  const NET_MOBILE_PUSH_SUBSCRIBE& s = subscribes[0];
  EXPECT_EQ(Values(s.Code, s.SubCode, s.IndexsNum, s.Indexs[1], s.CallNoAnswered, s.Sound, s.IndexsExt[1],
                   filter->RegisterGroupNum, filter->RegisterGroup[0].Index, filter->RegisterGroup[0].Group[0]),
            "FaceComparision c 2 3 n s b 1 1 g");

  const auto set = std::make_unique<NET_MOBILE_PUSH_CFG_INFO>();
  set->SubscribeNum.value = 1;
  set->Subscribes = subscribes.data();
  std::strcpy(set->User, "u");
  Json::Value sent;
  Write(sent, *set);
  EXPECT_TRUE(Has(sent, R"({"User":"u","AllEventPushTime":"absent","Subscribes":)" + Subscribes + "}"));
  subscribes[0].IndexsNum = 0;
  set->HasLongUser = set->HasAllEventPushTime = true;
  Json::Value again;
  Write(again, *set);
  EXPECT_EQ(Values(again["User"].asText(), again["AllEventPushTime"].size(), again["Subscribes"][0].isMember("Indexs"),
                   again["Subscribes"][0]["IndexsExt"].isNull()),
            " 7 1 0");
}

TEST(MobilePush, Events) {
  CReqGetMobilePusherEventList list;
  list.m_stuIn = {.ChannelNum = 2, .Channel = {3, 4}};
  EXPECT_EQ(Call(list), "RemoteEventManager.getEventList " + Line(R"({"Channel":[3,4]})"));
  std::vector<NET_REMOTE_EVENT_CHANNEL> channels(1);
  list.m_stuOut.MaxNum = 1;
  list.m_stuOut.Info = channels.data();
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"Info":[[{"Code":"CrossLineDetection","CustomCaps":{}},
      {"Code":"FaceComparision"},{"Code":"FaceComparision","CustomCaps":{"SupportPushByGroup":true}},
      {"Code":"FaceComparision","CustomCaps":{}}],[]]}})"));
  const NET_REMOTE_EVENT_INFO* r = channels[0].Events;
  EXPECT_EQ(Values(list.m_stuOut.RetNum, channels[0].EventNum, r[0].Code, r[0].Type, r[0].SupportPushByGroup,
                   r[1].SupportPushByGroup, r[2].SupportPushByGroup, r[3].SupportPushByGroup),
            "1 4 CrossLineDetection 2 0 0 1 2");

  NET_MOBILE_PUSH_CAPS caps = {.enablePush = {1}, .pushErrorCode = {1}};
  Read(Tree(R"({"addNotification":true,"newChannelSubEvent":2})"), caps);
  EXPECT_EQ(Values(caps.enablePush, caps.addNotification, caps.pushErrorCode, caps.newChannelSubEvent[0],
                   caps.newChannelSubEvent[1]),
            "0 1 0 0 1");
}
