#include "config/traffic/flow.h"

#include "config/check_command.h"

TEST(TrafficFlow, ReadAndWritten) {
  std::vector<TrafficFlowStatLane> more(2);
  Buffer<TrafficFlowStatConfig> r("TrafficFlowStat", 1, 0);
  r->MoreLanes = more.data();
  r->MaxMoreLanes = 2;
  EXPECT_TRUE(r.parse(R"({"params":{}})"));
  const std::string lane = R"({"Enable":true,"DetectRegion":[[1,2],[3]],"DetectLine":[[1,2],[3,4]],"FlowLowerAlarm":
      {"Limit":7,"EventHandler":{"TimeSection":[)" +
                           ListOf(10, "\"1 08:00:00-18:30:00\"") + "]}}}";
  EXPECT_TRUE(r.parse(Reply(R"({"PeriodByMili":500,"Config":[null,)" + ListOf(10, lane).substr(1) + "}")));
  EXPECT_EQ(Values(r.length, r->LaneNum.value, r->MoreLaneNum, more[1].DetectRegionNum.value), "-1 8 2 1");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Period":0,"PeriodByMili":500})"));
  EXPECT_EQ(Values(text["Config"].size(), text["Config"][0].isNull()), "10 1");
  EXPECT_TRUE(
      Has(text["Config"][9], R"({"DetectRegion":[[1,2]],"DetectLine":[[1,2],[3,4]],"FlowLowerAlarm":{"Limit":7}})"));
  const Json::Value sections = text["Config"][9]["FlowLowerAlarm"]["EventHandler"]["TimeSection"];
  EXPECT_EQ(Values(sections[0].size(), sections[0][9].asText()), "10 1 08:00:00-18:30:00");
}
