#include "zqprotocolstack/video/live_streams.h"

#include "zqprotocolstack/check_request.h"

TEST(LiveStreams, Push) {
  CRequestPushLiveStream play;
  play.SetRequest({}, {0, 1, 2, "", "ip", 3});
  EXPECT_EQ(Call(play), "LiveStream.play " + Line(R"({"ForcedSSID":"","LiveDesc":{"Channel":1,"StreamType":2},
      "TransportDesc":{"Type":"tcp","Mode":"port","ClientIP":"ip","ClientPort":3}})"));
  EXPECT_TRUE(Has(Tree(Sent(play)), R"({"service":"MSS"})"));
  EXPECT_EQ(play.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_NE(play.Deserialize(R"({"result":false,"error":{"code":77}})", 0), 0);
  EXPECT_EQ(play.m_nDeviceError, 77);

  CQueryPushLiveStream query;
  query.SetRequest({}, {0, "s"});
  EXPECT_EQ(Call(query), "LiveStream.query " + Line(R"({"SSID":"s"})"));
  EXPECT_TRUE(Accepts(query, R"({"result":true,"params":{"TransportDesc":{"ClientIP":")" + std::string(45, 'i') +
                                 R"(","ClientPort":4}}})"));
  EXPECT_NE(query.Deserialize(R"({"result":true,"params":{"TransportDesc":{"ClientIP":5}}})", 0), 0);
  EXPECT_EQ(Values(std::strlen(query.m_stuOut.ClientIP), query.m_stuOut.ClientPort), "0 0");
}
