/*
 * Checks how a summary of counted objects is read into its record. The same summary is sent
 * plainly and wrapped in "VideoStatSummary", and both must give the same values.
 */
#include "config/analysis/counts.h"

#include "config/check_command.h"

TEST(Counts, Summary) {
  Buffer<CFG_VIDEO_STAT_SUMMARY_INFO> r("videoStatServer.getSummary", 1, 0);
  const std::string summary = R"({"UTC":1.501,"EnteredSubtotal":{"Total":3,"TotalPig":4,"TotalInTimeSection":5},
      "InsideSubtotal":{"PigStayStat":[{"EnterTime":"2020-01-02 03:04:05"}]}})";
  for (const std::string& text : {summary, "{\"VideoStatSummary\":" + summary + "}"}) {
    EXPECT_TRUE(r.parse("{\"params\":{\"summary\":" + text + "}}"));
    // The time 1.501 is split into 1 second and 501 milliseconds. One JSON subtotal feeds three
    // separate fields, and the rule type is 1 although none was sent.
    EXPECT_EQ(Values(r.length, r->stuUTC.Second, r->stuUTC.Millisecond, r->stuEnteredSubtotal.nTotal,
                     r->stuEnteredPigSubtotal.nTotalPig, r->nEnteredTotalInTimeSection, r->emRuleType,
                     r->stuPigStayStat[0].stuEnterTime.nSecond),
              "14132 1 501 3 4 5 1 5");
  }
  // A false "result" is decisive even if a summary is present.
  EXPECT_FALSE(r.parse(R"({"result":false,"params":{"summary":{}}})"));
  EXPECT_FALSE(r.parse(R"({"params":{}})"));
}
