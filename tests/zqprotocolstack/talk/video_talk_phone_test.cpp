#include "zqprotocolstack/talk/video_talk_phone.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/talk/video_talk_cloud.h"

TEST(VideoTalkPhone, Calls) {
  CReqVTPInstance instance;
  const char* const kinds[] = {R"("SIP")", R"("GSM")", R"("Tarvo2")", "null"};
  for (int32_t kind = 0; kind < 4; ++kind) {
    instance.emSubClass = kind;
    EXPECT_TRUE(Has(Tree(Sent(instance)), R"({"params":null,"subClassID":)" + std::string(kinds[kind]) + "}"));
  }
  EXPECT_TRUE(Accepts(instance, R"({"result":5})"));
  EXPECT_EQ(Call<CReqVTPDisconnect>({.szCallID = "c"}), "VideoTalkPhone.disconnect " + Line(R"({"callID":"c"})"));
  EXPECT_EQ(Call<CReqVTPDivertAck>({.pszCallID = "c", .emDivertAck = 1}),
            "VideoTalkPhone.divertAck " + Line(R"({"Ack":"Busy","CallID":"c"})"));
  EXPECT_EQ(Call<CReqVTPDivertAck>({.emDivertAck = 2}),
            "VideoTalkPhone.divertAck " + Line(R"({"Ack":"OK","CallID":null})"));
  EXPECT_EQ(Call<CStartVTHMonitor>({.nIndex = 4000000000, .nType = -1}),
            "VTHMonitor.startMonitor " + Line(R"({"index":4000000000,"type":-1})"));
  CReqVTPCallStateAttach attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), "VideoTalkPhone.attachCallState " + Line(R"({"proc":305})"));
}

TEST(VideoTalkPhone, State) {
  CReqVTPCallState state;
  state.SetRequest({}, {.szCallID = "c"});
  EXPECT_EQ(Call(state), "VideoTalkPhone.getCallState " + Line(R"({"callID":"c"})"));
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"callState":"RINGING"}})"));
  EXPECT_EQ(state.m_stuOut.emCallState, 4);

  CReqVTPCallStateNotify notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyCallState","params":
                                  {"state":{"Number":"1","CallID":"c","State":"Connecting2"}}})"));
  const NET_VTP_CALL_STATE_INFO& r = notify.m_stuOut;
  EXPECT_NE(notify.Deserialize(R"({"method":"client.notifyTalkState"})", 0), 0);
  EXPECT_EQ(Values(r.dwSize, r.szNumber, r.szCallID, r.emCallState), "264 1 c 6");
  EXPECT_NE(notify.Deserialize(R"({"method":"client.notifyCallState","params":{}})", 0), 0);
  EXPECT_EQ(Values(r.dwSize, r.emCallState), "264 0");
}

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
