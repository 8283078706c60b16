#include "zqprotocolstack/video/record_stream.h"

#include "zqprotocolstack/check_request.h"

TEST(RecordStream, Play) {
  CReqRecordStreamPlay play;
  NET_IN_RECORDSTREAM_PLAY& r = play.m_stuIn;
  r = {1, {2024, 5, 1}, {2024, 5, 2}, 3, 0, 1, {3, 20}, {0}, {1, 2}, {0}, 25};
  EXPECT_TRUE(Has(Tree(Sent(play)), R"({"service":"MSS","params":{"TransportDesc":{"Type":"tcp","Mode":"pasv"}}})"));
  const std::string rest = R"("Channel":1,"StartTime":"2024-05-01 00:00:00","EndTime":"2024-05-02 00:00:00",
    "Direction":3,"StreamType":0,"PlayFramerate":25})";
  EXPECT_EQ(Json::Write(Tree(Sent(play))["params"]["RecordDesc"]), Line(R"({"Flag":["*"],)" + rest));
  r.FlagNum = r.EventNum = 2;
  EXPECT_EQ(Json::Write(Tree(Sent(play))["params"]["RecordDesc"]),
            Line(R"({"Flag":["Event","Timing"],"Event":["*","CrossLineDetection"],)" + rest));

  play.SetDefaultServerIP("1.2.3.4");
  play.SetDefaultServerPort(37);
  EXPECT_TRUE(Accepts(play, R"({"result":true,"params":{"SSID":"s","RecordDesc":{"DataSize":5},
      "TransportDesc":{"ServerIP":"0.0.0.0","Timeout":6}}})"));
  const NET_OUT_RECORDSTREAM_PLAY& out = play.m_stuOut;
  EXPECT_EQ(Values(out.SSID, out.DataSize, out.ServerIP, out.ServerPort, out.Timeout), "s 5 1.2.3.4 37 6");
  EXPECT_TRUE(Accepts(play, R"({"result":true,"params":{"TransportDesc":{"ServerIP":"5.6.7.8","ServerPort":9}}})"));
  EXPECT_EQ(Values(out.ServerIP, out.ServerPort), "5.6.7.8 9");
}

TEST(RecordStream, Control) {
  EXPECT_EQ(Call<CReqRecordStreamPause>({"s"}), "RecordStream.pause " + Line(R"({"SSID":"s"})"));
  EXPECT_EQ(Call<CReqRecordStreamSetSpeed>({"s", 1, 2, 3}),
            "RecordStream.setSpeed " + Line(R"({"SSID":"s","Speed":1,"Mode":2,"Direction":3})"));
  CReqRecordStreamSeek seek;
  seek.SetRequest({}, {"s", "t"});
  EXPECT_EQ(Call(seek), "RecordStream.seek " + Line(R"({"SSID":"s","SeekTime":"t"})"));
  EXPECT_TRUE(Accepts(seek, R"({"result":true,"params":{"DataSize":5}})"));
  EXPECT_EQ(seek.m_stuOut.value, 5u);
}
