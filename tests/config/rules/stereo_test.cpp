/*
 * Runs the settings of stereo rules through reading and writing, and looks into one record in
 * between to see what was stored and what the writer holds back.
 */
#include "config/rules/check_rule.h"
#include "config/rules/people/crowds.h"

TEST(StereoRules, Settings) {
  // region and lasting are unfinished JSON: both end in a comma, and the piece appended last must
  // bring the closing brace.
  const std::string region = R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,)";
  const std::string lasting = region + R"("MinDuration":6,"ReportInterval":7,"DetectType":8,)";
  const std::string fight = region + R"("ActionType":"SingleFight"})", distance = lasting + R"("Distance":9})",
                    people = lasting + R"("Threshold":9})";
  EXPECT_EQ(EchoConfig(567, fight), Line(fight));
  EXPECT_EQ(EchoConfig(568, distance), Line(distance));
  EXPECT_EQ(EchoConfig(585, people), Line(people));
  // A config of null still yields a full rule, with a null region and zeros.
  EXPECT_EQ(EchoConfig(569, "null"), Line(R"({"DetectRegion":null,"MaxHeight":0,"MinDuration":0,
      "MinHeight":0,"ReportInterval":0,"Sensitivity":0})"));
  const std::string passers = region + R"("DetectLine":[[6,7]],"EnterThreshold":8,"ExitThreshold":9,
      "InsideThreshold":10,"Direction":"LeftToR"})";
  EXPECT_EQ(EchoConfig(527, passers), Line(passers));
  EXPECT_EQ(EchoConfig(372, region + R"("DetectType":7,"Threshold":8,"MinDuration":-1})"),
            Line(region + R"("DetectType":7,"Threshold":8,"MinDuration":4294967295,"ReportInterval":0})"));
}

TEST(StereoRules, PeopleCount) {
  auto r = std::make_unique<ManNumDetectionRule>();
  ReadRule(526, *r, R"({"Config":{"Threshold":5.0,"MaxHeight":5,"StayDetectEnable":1,"ManNumAlarmEnable":true,
      "StayMinDuration":6,"AreaID":-3,"PlanId":4294967295}})");
  // Types are checked strictly: 5.0 isn't taken for the integer Threshold and 1 isn't taken for
  // the boolean StayDetectEnable, so both stay 0.
  EXPECT_EQ(Values(r->Threshold, r->MaxHeight, r->StayDetectEnable, r->StayMinDuration), "0 5 0 6");
  EXPECT_TRUE(Has(Tree(WriteConfig(526, *r)), R"({"StayMinDuration":"absent","AreaID":0,"PlanId":4294967295})"));
  // StayMinDuration was stored as 6 before, but it is written only once this switch is set.
  r->StayDetectEnable = true;
  EXPECT_TRUE(Has(Tree(WriteConfig(526, *r)), R"({"StayMinDuration":6,"ManNumAlarmEnable":true})"));
}
