#include "zqprotocolstack/video/rtmp_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(RtmpManager, Pushes) {
  ReqRTMPManagerAdd add;
  NET_IN_RTMPMANAGER_ADD& r = add.m_stuIn;
  r.Type = r.LiveStreamType = r.RecordStreamType = -1;
  r.LiveChannel = 1;
  r.RecordChannel = 2;
  std::strcpy(r.Url, "u");
  EXPECT_EQ(Call(add),
            "RTMPManager.add " + Line(R"({"LiveStream":{"Channel":1},"RecordStream":{"FilePath":"","Channel":2,
      "StartTime":"","EndTime":""},"Url":"u"})"));
  r.Type = r.LiveStreamType = r.RecordStreamType = 0;
  EXPECT_TRUE(
      Has(Tree(Sent(add))["params"], R"({"Type":0,"LiveStream":{"StreamType":0},"RecordStream":{"StreamType":0}})"));
  EXPECT_TRUE(Accepts(add, R"({"params":{"PushId":3,"ErrCode":5}})"));
  EXPECT_EQ(Values(add.m_stuOut.PushId, add.m_stuOut.ErrCode), "3 5");

  ReqRTMPManagerRemove remove;
  remove.SetRequest({}, {3});
  EXPECT_EQ(Call(remove), "RTMPManager.remove " + Line(R"({"PushId":3})"));
  for (const auto& [code, expected] : {std::pair(0, 0), {2, 2}, {4, 0}}) {
    EXPECT_FALSE(Accepts(remove, R"({"result":false,"params":{"ErrCode":)" + std::to_string(code) + "}}"));
    EXPECT_EQ(remove.m_stuOut.ErrCode, expected);
  }
  EXPECT_EQ(Call<ReqRTMPManagerSetSpeed>({0, 3, 1.5}), "RTMPManager.setSpeed " + Line(R"({"PushId":3,"Speed":1.5})"));

  const auto list = std::make_unique<ReqRTMPManagerGetPushInfos>();
  EXPECT_FALSE(Accepts(*list, "{}"));
  EXPECT_TRUE(Accepts(*list, R"({"result":true,"params":{"PushInfos":[{"PushId":3,"Type":1,"Status":7}]}})"));
  const NET_RTMP_PUSH_INFO& info = list->m_stuOut.PushInfos[0];
  EXPECT_EQ(Values(list->m_stuOut.PushInfoNum, info.PushId, info.Type, info.Status), "1 3 1 -1");
}

TEST(RtmpManager, Status) {
  CAttachRTMPManagerAttachStatusProc attach;
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":9,"ErrCode":2}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.m_stuReply.ErrCode), "9 2");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyRTMPStatus","params":{"SID":9,"Info":{"PushId":3,"Status":2,
      "ErrCode":1}}})"));
  const NET_RTMP_STATUS_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.SID, r.PushId, r.Status, r.ErrCode), "9 3 2 1");
  EXPECT_EQ(Call<CDetachRTMPManagerDetachStatus>({9, 3}),
            "RTMPManager.detachStatus " + Line(R"({"SID":9,"PushId":3})"));
}
