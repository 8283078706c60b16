#include "zqprotocolstack/video/codecs.h"

#include "zqprotocolstack/check_request.h"

TEST(Codecs, Encoders) {
  EXPECT_EQ(Call<CReqDevVideoEncodeInstance>({2, 2}),
            "devVideoEncode.factory.instance " + Line(R"({"channel":2,"group":0,"stream":"Extra1"})"));
  EXPECT_EQ(Call<CReqDevVideoEncodeInstance>({2, 12}),
            "devVideoEncode.factory.instance " + Line(R"({"channel":2,"group":0,"stream":""})"));
  EXPECT_EQ(Call<CReqDevVideoEncodeSetEncodeDelay>({0, {1, 2}, 3}),
            "devVideoEncode.setEncodeDelay " + Line(R"({"delay":3})"));
  CReqDevVideoEncodeGetEncodeBitrate rate;
  EXPECT_TRUE(Accepts(rate, R"({"result":true,"params":{"bitrate":9}})"));
  EXPECT_EQ(rate.m_stuOut.nBitrate, 9u);
}

TEST(Codecs, Decoders) {
  NET_DECODE_VIDEO_INFO info[3] = {};
  NET_OUT_DECODE_VIDEO_INFO out = {0, 3, info, 0};
  CReqDecodeManager decoders;
  const std::string reply = R"({"result":true,"params":{"info":)" + ListOf(5, R"({"Enable":true,"State":"Tour",
      "Netflow":2,"Bitrate":3,"Frame":4,"Resolution":"no"})") +
                            "}}";
  EXPECT_NE(decoders.Deserialize(reply.c_str(), 0), 0);
  decoders.SetRequest({}, {}, {&out});
  EXPECT_TRUE(Accepts(decoders, reply));
  EXPECT_EQ(Values(out.nRetInfoNum, info[2].bEnable, info[2].emState, info[2].nNetflow, info[2].nBitrate,
                   info[2].nFrame, info[2].emResolution),
            "3 1 4 2 3 4 255");

  CReqGetVirtuanChannelRange range;
  EXPECT_TRUE(Accepts(range, R"({"result":true,"params":{"Channels":[33,64]}})"));
  EXPECT_EQ(Values(range.m_stuOut.first, range.m_stuOut.last), "33 64");
  EXPECT_TRUE(Accepts(range, R"({"result":true,"params":{"Channels":[34]}})"));
  EXPECT_EQ(Values(range.m_stuOut.first, range.m_stuOut.last), "34 0");
}
