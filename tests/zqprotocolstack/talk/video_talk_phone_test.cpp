#include "zqprotocolstack/talk/video_talk_phone.h"

#include "zqprotocolstack/check_request.h"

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
