/*
 * Reads running and wrong-way rules into records and writes their Config back, to check both the
 * stored members and the text.
 */
#include "config/rules/check_rule.h"
#include "config/rules/people/movements.h"

TEST(RunningRules, Settings) {
  auto run = std::make_unique<RunDetectionRule>();
  // TrackEnable stands beside Config, not in it, so it is checked in the record. The null in
  // DetectType is dropped, and "fastrun" gets its proper spelling.
  ReadRule(274, *run, R"({"TrackEnable":true,"Config":{"DetectRegion":[[1,2]],"Sensitivity":3,"TriggerSpeed":4,
      "MinDuration":5,"DetectType":["fastrun",null,"AbruptSlowdown"],"TriggerPosition":["TopCenter"]}})");
  EXPECT_TRUE(run->TrackEnable);
  EXPECT_EQ(WriteConfig(274, *run), Line(R"({"DetectRegion":[[1,2]],"DetectType":["FastRun","AbruptSlowdown"],
      "MinDuration":5,"Sensitivity":3,"SizeFilter":null,"TriggerPosition":["TopCenter"],"TriggerSpeed":4})"));

  auto against = std::make_unique<RetrogradeDetectionRule>();
  const std::string config = R"({"DetectRegion":null,"Direction":[[1,2],[3,4]],"Sensitivity":5,"SizeFilter":null,
      "TriggerPosition":null})";
  ReadRule(275, *against, R"({"Config":)" + config + "}");
  // Both Direction points must come back, and the null members must be written as null.
  EXPECT_EQ(WriteConfig(275, *against), Line(config));
}
