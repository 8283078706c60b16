#include "zqprotocolstack/synopsis/rule.h"

#include "check.h"

static const std::string Rule = R"({"OutputType":["SynopsisVideo"],"Density":5,"Time":6,"EnableShowTime":true,
    "EnableShowBox":false,"EnableRecordResult":false,"EnableMaximizeUsedCPU":false,"EnableSmoothBorder":true,
    "Resolution":"CIF","ConditionFilter":[{"BeginTime":"08:30:15","EndTime":"17:00:00","ObjectType":"Human",
    "Category":"","MainColor":[[255,0,128,7]],"PartitionLowerUpperBodyColor":1,"LowerBodyColor":[[1,2,3,4]],
    "MinSizeClass":1,"MaxSizeClass":2,"MinSpeed":3,"MaxSpeed":-1}],"OutputSubType":"FastSlowPlayBack",
    "ExtractFrameRate":7,"Speed":8,"Size":9,"Direction":[[1,2],[3,-4]],"DetailRule":[{"Name":"r"}]})";

TEST(Rule, Rule) {
  char detail[64];
  NET_VIDEO_SYNOPSIS_ANALYSE_RULE r = {.DetailRule = detail, .DetailRuleLen = sizeof detail};
  ParseVideoSynopsisAnalyseRule(Tree(Rule), r);
  const NET_VIDEO_SYNOPSIS_CONDITION_FILTER& filter = r.ConditionFilter[0];
  EXPECT_EQ(Values(r.OutputType, r.Density, r.EnableSmoothBorder, r.HasResolution, r.ConditionFilterNum,
                   filter.BeginTime.Minute, filter.MainColor[0], filter.LowerBodyColorNum),
            Values(2, 5, 1, 1, 1, 30, 0xff008007, 1));
  EXPECT_EQ(detail, Line(R"({"params":{"table":[{"Name":"r"}]}})"));
  Json::Value written;
  PacketVideoSynopsisAnalyseRule(written, r);
  EXPECT_EQ(Json::Write(Pick(written, Tree(Rule))), Line(Rule));
  std::strcpy(detail, "[");
  r = {.OutputType = 1, .DetailRule = detail, .HasDirection = {true}, .Direction = {{1, 2}, {3, -4}}};
  written = {};
  PacketVideoSynopsisAnalyseRule(written, r);
  EXPECT_TRUE(Has(written, R"({"DetailRule":"absent","OutputType":["VideoSummary"],"OutputSubType":"absent",
                               "Resolution":"Original","Direction":[[1,2],[3,-4]]})"));

  const struct {
    const char *rule, *expected;
  } cases[] = {
      {R"({"OutputType":["A","B"],"Resolution":"?"})", "3 1 255"},
      {R"({"OutputType":["Other"],"Resolution":"Original"})", "0 0 0"},
      {R"({"OutputType":"VideoSummary","DetailRule":"long enough for the little room that there is"})", "0 0 0"}};
  char little[8] = "";
  for (const auto& c : cases) {
    r = {.DetailRule = little, .DetailRuleLen = sizeof little};
    ParseVideoSynopsisAnalyseRule(Tree(c.rule), r);
    EXPECT_EQ(Values(r.OutputType, r.HasResolution, r.Resolution, std::strlen(little)), std::string(c.expected) + " 7");
  }
}
