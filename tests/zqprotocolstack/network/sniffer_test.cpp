#include "zqprotocolstack/network/sniffer.h"

#include "zqprotocolstack/check_request.h"

TEST(Sniffer, List) {
  const std::string method = "NetworkSnifferManager.getSnifferInfo ";
  EXPECT_EQ(Call<CReqGetSnifferInfo>({"eth0"}), method + Line(R"({"condition":{"NetworkCard":"eth0"}})"));
  EXPECT_EQ(Call<CReqGetSnifferInfo>({}), method + Line(R"({"condition":{"NetworkCard":""}})"));
  CReqGetSnifferInfo get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"snifferInfos":[{},{"NetworkSnifferID":7,"Path":"p","PathEx":)" +
                               ListOf(12, R"({"Path":"q","FileSize":9})") + "}]}}"));
  const NET_SNIFFER_INFO& r = get.m_stuOut.items[1];
  EXPECT_EQ(Values(get.m_stuOut.count, r.dwSize, r.NetworkSnifferID, r.Path, r.PathExNum, r.PathEx[9], r.FileSize[9]),
            "2 2868 7 p 10 q 9");
}

TEST(Sniffer, Start) {
  CReqStartSniffer start;
  int length = 0;
  EXPECT_EQ(start.Serialize(&length), nullptr);
  NET_IN_START_SNIFFER in = {.networkCard = "", .saveType = 7};
  start.m_stuIn.record = &in;
  const std::string method = "NetworkSnifferManager.start ";
  EXPECT_EQ(Call(start), method + Line(R"({"currentFileSize":0,"saveType":"Wireshark/Tcpdump"})"));
  in = {0, "eth0", "/p", 1, "f", 30, 40, {true}, {12, {{"a", "b", 1, 2, 2, {}}}, 5}};
  const std::string others = R"({"DstIP":"","DstPort":0,"Protocol":"","SrcIP":"","SrcPort":0})";
  EXPECT_EQ(Call(start), method + Line(R"({"captureTime":30,"currentFileSize":40,"filter":"f","filterEx":{"CapInfo":[
      {"DstIP":"b","DstPort":2,"Protocol":"udp","SrcIP":"a","SrcPort":1},)" +
                                       ListOf(7, others).substr(1) +
                                       R"(,"CapType":5},"networkCard":"eth0","path":"/p","saveType":"Remotecap"})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"networkSnifferID":3}})"));
  EXPECT_EQ(start.m_stuOut.networkSnifferID, 3u);
  EXPECT_EQ(start.Deserialize(R"({"result":true,"params":{"networkSnifferID":0}})", 0), ERR_DATA_INVALID);
}

TEST(Sniffer, Calls) {
  EXPECT_EQ(Call<CReqStopSniffer>({3}), "NetworkSnifferManager.stop " + Line(R"({"networkSnifferID":3})"));
  EXPECT_EQ(Call<CReqSnifferAttach>({}), "NetworkSnifferManager.attachSnifferCall null\n");
  EXPECT_EQ(Call<CReqSnifferDetach>({4}), "NetworkSnifferManager.detachSnifferCall " + Line(R"({"SID":4})"));
  CReqSnifferNotity notice;
  EXPECT_TRUE(Accepts(notice, R"({"method":"client.notifyPcapInfo","params":{"DataLen":1500}})"));
  EXPECT_EQ(notice.m_stuOut.value, 1500);
}
