#include "zqprotocolstack/video/small_services.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoServices, StreamUrls) {
  CReqGetRtspUrl get;
  get.SetRequest({}, {3});
  EXPECT_TRUE(Has(Tree(Sent(get)), R"({"object":0,"params":{"channels":[3]}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"channels":[{"channel":3,"URLList":["a","b"]}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.channel, get.m_stuOut.URLNum, get.m_stuOut.URLList[1]), "3 2 b");
}

TEST(VideoServices, Pictures) {
  EXPECT_EQ(Call<ReqSetOrvanta360MediaMode>({2}), "Orvanta360.setMediaMode " + Line(R"({"mode":"Live"})"));
  EXPECT_EQ(Call<ReqSetOrvanta360MediaMode>({3}), "Orvanta360.setMediaMode " + Line("null"));
  EXPECT_EQ(Call<CReqVideoSnapshotGetPic>({0, 1, 2, 0, {2024, 5, 1}}),
            "VideoSnapshot.getPic " +
                Line(R"({"condition":{"Channel":1,"StreamType":"main","Time":"2024-05-01 00:00:00"}})"));
  CReqGetPreviewSmallChannelByPoint get;
  get.SetRequest({}, {0, 1, {2, 65535}});
  EXPECT_EQ(Call(get), "VideoComposite.getPreviewSmallChannelByPoint " + Line(R"({"Channel":1,"Point":[2,65535]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Channel":4}})"));
  EXPECT_EQ(get.m_stuOut.value, 4);
}

TEST(VideoServices, Timing) {
  CReqAttachSrcCollectionInfo attach;
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":9}})"));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID), "0 9");
  EXPECT_TRUE(Accepts(attach, R"({"method":"any","params":{"SID":9,"Info":[{"Width":1},{"Height":2,"Vbp":3,
      "CropHeight":4,"SignalType":"HDMI","Channel":5}]}})"));
  const SrcCollectionInfo& r = attach.m_stuNotice.items[1];
  EXPECT_EQ(
      Values(attach.GetResult(), attach.m_stuNotice.count, r.Height, r.Vbp, r.CropHeight, r.SignalType, r.Channel),
      "1 2 2 3 4 HDMI 5");
}
