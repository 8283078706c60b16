/*
 * Checks the number statistics search, the copying of its records to callers with a smaller record
 * layout, and the reading of a summary. One request class handles several steps, and m_nSubType
 * must be set before Deserialize because it decides how the reply is read. Found records stay in
 * the request until CopyNumberStatResult moves them to the caller's buffer.
 */
#include "zqprotocolstack/statistics/number_statistics.h"

#include "zqprotocolstack/check_request.h"

TEST(NumberStatistics, Search) {
  CReqNumberStat request;
  const auto read = [&](uint32_t code, const std::string& reply) {
    request.m_nSubType = code;
    return request.Deserialize(reply.c_str(), 0);
  };
  // Here 1 means the reply was handled, not that the search succeeded; the outcome is in
  // GetResult, which is -1 for an empty reply.
  EXPECT_EQ(read(CReqNumberStat::FindStart, "{}"), 1);
  EXPECT_EQ(request.GetResult(), -1);
  EXPECT_EQ(read(CReqNumberStat::FindStart, R"({"result":true,"params":{"token":7,"totalCount":8}})"), 1);
  EXPECT_EQ(Values(request.m_nToken, request.m_nTotalCount, request.GetResult(), request.m_bReply), "7 8 0 1");
  // An error reply is also handled, but it clears m_bReply, which the success before had set.
  EXPECT_EQ(Values(read(CReqNumberStat::FindStart, R"({"error":{"code":5}})"), request.m_bReply), "1 0");
  EXPECT_EQ(read(0xd0007, "{}") + read(CReqNumberStat::FindStep, "no"), 0);
  const std::string info = R"({"Channel":4,"RuleName":"r","StartTime":"2024-01-31 08:05:09","EnteredSubtotal":5,
      "ExitedSubtotal":6,"AvgInside":7,"HighTempCount":8,"PowerOff":9})";
  Json::Value root = Tree(R"({"result":true,"params":{"found":3,"info":)" + ListOf(5, info) + "}}");
  request.m_nSubType = CReqNumberStat::FindStep;
  // The lambda writes out root anew on every call, so it sees whatever Mistreat has done to the
  // tree. The check after it needs root whole again.
  Mistreat(root, [&] { request.Deserialize(Json::Write(root).c_str(), 0); });
  EXPECT_EQ(request.Deserialize(Json::Write(root).c_str(), 0), 1);
  const NET_NUMBERSTAT_INFO& r = request.m_stuFound.pstuNumberStat[2];
  EXPECT_EQ(Values(request.GetResult(), request.m_stuFound.nCount, r.dwSize, r.RuleName, r.StartTime.Day,
                   r.StartTime.Second, r.TempCount.HighTempCount, r.PowerOff),
            "1 3 1236 r 31 9 8 9");

  char older[2 * 96] = {};  // callers who know the records up to the second total
  for (const int i : {0, 96}) older[i] = 96;
  // The buffer length and the size in each record decide how much fits: 192 / 96 = 2 of the three
  // found records.
  NET_OUT_NUMBERSTAT_RESULT out = {sizeof out, 0, reinterpret_cast<NET_NUMBERSTAT_INFO*>(older), sizeof older};
  EXPECT_TRUE(CopyNumberStatResult(&request.m_stuFound, &out));
  int32_t last[2];
  // Offset 96 + 88 is the last eight bytes of the second short record, where the entered and
  // exited totals 5 and 6 lie.
  std::memcpy(last, older + 96 + 88, sizeof last);
  EXPECT_EQ(Values(out.nCount, last[0], last[1]), "2 5 6");
  out.nBufferLen = 0;
  EXPECT_FALSE(CopyNumberStatResult(&request.m_stuFound, &out));
}

TEST(NumberStatistics, MoreThanTheMemoryLimit) {
  CReqNumberStat request;
  request.m_nSubType = CReqNumberStat::FindStep;
  // At 1236 bytes a record, 300000 records would need 370,800,000 bytes, so the reply is rejected
  // with 0 instead of being stored.
  const std::string reply = R"({"result":true,"params":{"found":300000,"info":)" + ListOf(300000, "{}") + "}}";
  EXPECT_EQ(request.Deserialize(reply.c_str(), 0), 0);
}

TEST(NumberStatistics, Summary) {
  const auto r = std::make_unique<NET_VIDEOSTAT_SUMMARY>();
  // The fraction of 1.001 times 1000 comes out just below 1 in binary floating point, so cutting
  // it off would give 0 milliseconds; the expected value is 1.
  Json::Value root = Tree(R"({"summary":{"Channel":4,"UTC":1.001,"EnteredSubtotal":{"Total":5,"TodayPig":6},
      "InsideSubtotal":{"Total":7,"ManStayStat":[{"EnterTime":"2024-01-31 08:05:09","ManID":8}],"TotalPig":9},
      "PassedSubtotal":{"Today":10},"ExitedDupSubtotal":{"Hour":11},"RuleClass":"c"}})");
  Mistreat(root, [&] { Read(root, *r); });
  Read(root, *r);
  EXPECT_EQ(Values(r->Channel, r->UTC.Second, r->UTC.Millisecond, r->EnteredSubtotal.TodayPig, r->RuleType,
                   r->InsideTotal, r->ManStayStat[0].EnterTime.Hour, r->ManStayStat[0].ManID, r->InsideTotalPig,
                   r->PassedSubtotal.Today, r->ExitedDupSubtotal.Hour, r->RuleClass),
            "4 1 1 6 1 7 8 8 9 10 11 c");
}
