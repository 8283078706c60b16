#include "config/device/streaming.h"

#include "config/check_command.h"

TEST(Streaming, Rtsp) {
  Buffer<CFG_RTSP_INFO> r("RTSP", 1, 0);
  EXPECT_TRUE(r.parse(R"({"params":{"table":{"Port":554,"RTP":{"EndPort":9}}}})"));
  EXPECT_EQ(Values(r.length, r->nPort, r->nRtpEndPort), "28 554 9");
  r->dwSize = 12;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Port":554,"RTP":"absent"})"));
  EXPECT_FALSE(r.parse("?"));
  EXPECT_EQ(Values(r->dwSize, r->nPort), "12 554");
}

TEST(Streaming, Multicast) {
  Buffer<CFG_MULTICAST_INFO> r("Multicast", 2, 0);  // the buffer is larger than one record
  r->stuTS.dwSize = sizeof r->stuTS;                // in the other groups dwSize is 0, which stands for this size
  EXPECT_TRUE(r.parse("{\"result\":false,\"params\":{\"table\":{\"RTP\":[{}],\"TS\":" +
                      ListOf(300, R"({"StreamType":"extra4","Port":7})") + "}}}"));
  EXPECT_EQ(Values(r.length, r->stuTS.nCount, r->stuTS.stuEntries[255].emStreamType, r->stuRTP.nCount),
            "548900 256 7 1");
  EXPECT_TRUE(Has(Tree(r.pack())["TS"][255], R"({"StreamType":"Extra4","Port":7})"));

  CFG_MULTICAST_ENTRY_INFO entries[2] = {};
  entries[0].dwSize = entries[1].dwSize = sizeof entries[0];
  entries[1].emStreamType = 7;
  CFG_MULTICAST_PACKET_INFO out = {sizeof out, entries, {2}, nullptr, {5}, nullptr, {0}, entries, {1}};
  const auto pack = [&] {
    char text[4000];
    return Tree(Pack(r.command, &out, sizeof out, text, sizeof text) ? text : "0");
  };
  EXPECT_TRUE(Has(pack()["TS"][1], R"({"StreamType":"Extra4"})"));
  entries[1].dwSize = 532;  // the element ends before emStreamType
  EXPECT_TRUE(Has(pack()["TS"][1], R"({"StreamType":"absent"})"));
  EXPECT_TRUE(Has(pack(), R"({"RTP":"absent"})"));
  EXPECT_EQ(pack()["RTPAudio"].size(), 1u);
  out.dwSize = 28;  // an older record, which ends before the last lists
  EXPECT_TRUE(Has(pack(), R"({"RTPAudio":"absent"})"));
}
