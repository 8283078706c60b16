#include "zqprotocolstack/talk/video_talk_cloud.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoTalkCloud, Calls) {
  NET_IN_VIDEOTALK2CLOUD_ONRING ring = {.nChannel = -1, .szDeviceClass = "VTO", .dwErrorCode = 1, .szAudioMode = "a"};
  EXPECT_EQ(Call<CReqOnRingVideoTalk2Cloud>(ring), "VideoTalk2Cloud.onRing " + Line(R"({"CallId":"","CallType":"",
      "OverSeasCloud":{"Audio":{"Mode":"a"},"DeviceClass":"VTO","ErrorCode":1,"LeaveType":"","LongNumber":"",
      "MaxConnectingTime":0,"MaxLeaveWordTime":0,"MaxRingTime":0,"SN":"","ShortNumber":""}})"));
  CReqHangupVideoTalk2Cloud hangup;
  hangup.m_stuIn = {.nChannel = 0, .stuTo = {.szLongNumber = "5"}, .emHangupReason = 1};
  const std::string from = R"("From":{"LongNumber":"","SN":"","ShortNumber":""})";
  EXPECT_EQ(Call(hangup),
            "VideoTalk2Cloud.hangup " +
                Line(R"({"CallId":"","CallType":"","Channel":0,"OverSeasCloud":{)" + from + R"(,"HangupReason":0}})"));
  hangup.m_stuIn.bToValid = true;
  EXPECT_TRUE(Has(Tree(Sent(hangup)), R"({"params":{"OverSeasCloud":{"To":{"LongNumber":"5"}}}})"));
  EXPECT_TRUE(Accepts(hangup, R"({"result":true,"params":{"CallType":"t","OverSeasCloud":
                                  {"ErrorCode":2,"CallForward":{"ShortNumber":"3","LongNumber":"4"}}}})"));
  const NET_OUT_VIDEOTALK2CLOUD_HANGUP& r = hangup.m_stuOut;
  EXPECT_EQ(Values(r.szCallType, r.dwErrorCode, r.szForwardShortNumber, r.szForwardLongNumber), "t 2 3 4");
}

TEST(VideoTalkCloud, Events) {
  CReqAttachVideoTalk2Cloud attach;
  attach.SetRequest({305, 7, 0}, {.nChannelCount = 1, .nChannels = {2}});
  EXPECT_EQ(Call(attach), "VideoTalk2Cloud.attach " + Line(R"({"Channels":[2],"proc":305})"));
  const std::string notice = R"({"method":"client.notifyEventVideoTalk","params":{"SID":9,)";
  EXPECT_TRUE(
      Accepts(attach, notice + R"("Code":"c","Channel":3,"CallId":"i","From":{"SN":"s"},"To":{"ShortNumber":"1"}}})"));
  const NET_VIDEOTALK2CLOUD_EVENT_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, r.szCode, r.bFromValid, r.szFromSN, r.bToValid, r.szToShortNumber,
                   r.nChannel, r.szCallId),
            "1 9 c 1 s 1 1 3 i");
  EXPECT_EQ(attach.Deserialize((notice + R"("Code":"d"}})").c_str(), 0), 0);
  EXPECT_EQ(Values(r.szCode, r.bFromValid, r.szFromSN, r.nChannel), "d 0  -1");
  CReqDetachVideoTalk2Cloud detach;
  detach.SetRequest({305, 7, 0}, {9});
  EXPECT_EQ(Call(detach), "VideoTalk2Cloud.detach " + Line(R"({"SID":9,"proc":305})"));
}

TEST(VideoTalkCloud, Caps) {
  CReqVideoTalkManagerGetCaps caps;
  EXPECT_TRUE(
      Accepts(caps, R"({"result":true,"params":{"caps":{"Support":true,"Protocol":["RPC","sip"],"RPC":{"Class":"VTT"},
      "SIP":{"Class":"VTO","StreamSupportRUDP":2,"SIPCascade":{"SupportSIPCascade":true,"CascadeClientClass":{"All":true}}}}}})"));
  const NET_OUT_VIDEOTALK_MANAGER_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.bSupport, r.nProtocolNum, r.emProtocol[0], r.emProtocol[1], r.emRPCClass, r.emSIPClass,
                   r.dwStreamSupportRUDP, r.bSupportSIPCascade, r.bAll, r.bSecondaryVTO),
            "1 2 3 0 6 1 2 1 1 0");
  EXPECT_NE(caps.Deserialize(R"({"result":true})", 0), 0);
}
