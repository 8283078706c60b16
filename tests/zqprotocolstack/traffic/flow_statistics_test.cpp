#include "zqprotocolstack/traffic/flow_statistics.h"

#include "check.h"
#include "zqprotocolstack/operation.h"
#include "zqprotocolstack/stream/stream.h"

TEST(FlowStatistics, Subscription) {
  COperation operation;
  operation.m_nCode = 0xc0001;
  operation.m_nSubType = CReqTrafficFluxStat::Subscription;
  int length = 0;
  EXPECT_FALSE(operation.Serialize(&length));
  EXPECT_EQ(operation.Deserialize(nullptr, 0), -1);
  EXPECT_FALSE(operation.m_pRequest);
  EXPECT_EQ(operation.Deserialize(R"({"result":true})", 0), 1);
  auto& request = static_cast<CReqTrafficFluxStat&>(*operation.m_pRequest);
  EXPECT_EQ(Values(request.m_nType, request.GetResult(), request.m_nReply), Values(0xc0001, 0, 1));

  const std::string lanes = ListOf(12, R"({"Lane":3})");
  const std::string notices[] = {"{\"params\":{\"info\":" + lanes + "}}", R"({"result":null})",
                                 R"({"params":{"info":[]}})"};
  for (const std::string& notice : notices) EXPECT_EQ(request.Deserialize(notice.c_str(), 0), 1);
  EXPECT_EQ(request.GetResult(), 1);
  Stream::EventRecord event;
  for (int expected : {8, 0}) {  // the last one is left to the request
    ASSERT_TRUE(request.TakeResult(event));
    const auto* info = static_cast<NET_TRAFFIC_FLUX_STAT_INFO*>(event.Structure);
    EXPECT_EQ(Values(event.AlarmCode, event.StructureSize, info->LaneNum), Values(0, sizeof *info, expected));
    EXPECT_EQ(info->Lanes[7].Lane, expected ? 3 : 0);
    request.FreeResult(&event);
    request.FreeResult(&event);
  }
  EXPECT_EQ(request.Deserialize("no", 0), 0);
  operation.m_nCode = 0x70001;
  EXPECT_EQ(operation.Deserialize("{}", 0), -1);
}

TEST(FlowStatistics, Search) {
  CReqTrafficFluxStat request;
  EXPECT_EQ(request.Deserialize("{}", 0), 0);
  request.m_nSubType = CReqTrafficFluxStat::FindStart;
  request.Deserialize(R"({"result":true,"params":{"token":5,"totalCount":9}})", 0);
  request.Deserialize(R"({"result":false,"params":{"totalCount":7}})", 0);
  EXPECT_EQ(Values(request.m_nToken, request.m_nTotalCount, request.m_nReply, request.GetResult()), "5 9 0 0");

  request.m_nSubType = CReqTrafficFluxStat::FindStep;
  const struct {
    const char* found;
    int count;
  } cases[] = {{"5", 3}, {"2", 2}, {"-1", 3}, {"0", 0}};
  for (const auto& c : cases) {
    const std::string reply = R"({"result":true,"params":{"info":[{"Lane":1},{"Lane":2},{"Lane":3}],"found":)";
    EXPECT_EQ(request.Deserialize((reply + c.found + "}}").c_str(), 0), 1);
    EXPECT_EQ(Values(request.m_stuFound.count, request.m_stuFound.items[1].Lane, request.GetResult()),
              Values(c.count, 2, 1));
  }
  EXPECT_EQ(Values(request.Deserialize(R"({"error":{"code":5}})", 0), request.m_nReply), "1 0");
}
