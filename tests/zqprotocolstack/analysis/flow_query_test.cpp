#include "zqprotocolstack/analysis/flow_query.h"

#include "zqprotocolstack/records/check_record.h"

TEST(FlowQuery, Condition) {
  auto query = std::make_unique<FlowStatQueryInput>(FlowStatQueryInput{.StartTime = {2024, 1, 5, 3, 4, 5},
                                                                       .EndTime = {2024, 2, 5, 3, 4, 5},
                                                                       .Channel = 7,
                                                                       .Direction = 3,
                                                                       .TimeKey = 2});
  const std::string rest = R"("StartTime":"2024-01-05 03:04:05","EndTime":"2024-02-05 03:04:05","Channel":7,)";
  EXPECT_EQ(Written(*query), Line("{\"Condition\":{" + rest + R"("Direction":"*","TimeKey":"Day"}})"));
  query->ChannelsNum = 600;
  query->Direction = query->TimeKey = 4;
  EXPECT_EQ(Written(*query),
            Line("{\"Condition\":{" + rest + R"("Direction":"","TimeKey":"","Channels":)" + ListOf(512, "0") + "}}"));
  EXPECT_EQ(Written(FlowStatToken{0, 4294967295}), Line(R"({"Token":4294967295})"));
}

TEST(FlowQuery, Results) {
  Parsed<FlowStatInfoList> r(R"({"info":)" + ListOf(40, R"({"StartTime":"2024-01-05 03:04:05.120",
      "EndTime":"2024-01-05 04:04:05.130","LeftToRightTotal":8,"RightToLeftTotal":9})") +
                             "}");
  const FlowStatInfoList::Item& last = r->info[31];
  EXPECT_EQ(
      Values(r->count, last.StartTime.Millisecond, last.EndTime.Hour, last.LeftToRightTotal, last.RightToLeftTotal),
      "32 120 4 8 9");
}
