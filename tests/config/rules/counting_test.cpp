#include "config/rules/check_rule.h"
#include "config/rules/people/crowds.h"

TEST(CountingRules, Settings) {
  auto flow = std::make_unique<FlowStatRule>();
  const std::string line = R"({"DetectLine":[[1,2]],"Period":3,"UpperLimit":4})";
  ReadRule(15, *flow, R"({"Config":)" + line + "}");
  EXPECT_EQ(WriteConfig(15, *flow), Line(line));

  auto r = std::make_unique<NumberStatRule>();
  const std::string full = R"({"AreaID":1,"AttrEnable":true,"DetectLine":[[1,2]],"DetectRegion":[[3,4]],
      "Direction":[[5,6],[7,8]],"DuplicateRemove":{"BeginTime":{"Hour":8,"Minute":30},"Enable":true,
      "EndTime":{"Hour":9,"Minute":45},"Sensitivity":2,"Type":3},"EnterThreshold":4,"ExitThreshold":5,
      "InsideThreshold":6,"PlanId":7,"RecordInterval":8,"ReportInterval":9,"StayMinDuration":1800,"Type":"Entrance",
      "UpperLimit":10})";
  ReadRule(529, *r, R"({"RemoteEventHandler":{"Delay":5},"Config":)" + full + "}");
  EXPECT_EQ(r->RemoteEventHandler.Delay, 5);
  EXPECT_EQ(WriteConfig(529, *r), Line(full));

  *r = {};
  ReadRule(16, *r, R"({"Config":{"StayMinDuration":1801,"DuplicateRemove":{"EndTime":{"Hour":9}}}})");
  EXPECT_EQ(WriteConfig(16, *r), Line(R"({"AreaID":0,"DetectLine":null,"Direction":[[0,0],[0,0]],
      "DuplicateRemove":{"Enable":false,"Sensitivity":0,"Type":0},"EnterThreshold":0,"ExitThreshold":0,
      "InsideThreshold":0,"RecordInterval":0,"ReportInterval":0,"Type":"Region","UpperLimit":0})"));
}
