#include "config/rules/people/crowds.h"

#include "config/rules/check_rule.h"

TEST(CrowdRules, Settings) {
  CheckSettings({
      {289, R"({"DetectRegion":null,"MinAlarmDensity":1,"MinDuration":2,"Sensitivity":3,"Unit":4})"},
      {289, R"({"DetectRegion":[[1,2]],"MinAlarmDensity":1,"MinDuration":2,"Sensitivity":3,"Unit":4})"},
      {291, R"({"AreaID":1,"DetectLine":[[2,3],[4,5]],"DetectRegion":[[6,7]],"DetectType":8,"ManNumAlarmEnable":true,
           "OccupyLineMargin":9,"PlanId":10,"StayDetectEnable":true,"StayMinDuration":11,"Threshold":12,
           "TriggerTime":13})"},
      {372, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,"DetectType":7,"Threshold":8,
            "MinDuration":-1})",
       R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,"DetectType":7,"Threshold":8,
            "MinDuration":4294967295,"ReportInterval":0})"},
      {527,
       R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,"DetectLine":[[6,7]],"EnterThreshold":8,
            "ExitThreshold":9,"InsideThreshold":10,"Direction":"LeftToR"})"},
      {530, R"({"DetectRegion":[[1,2]],"PlanId":3,"SizeFilter":null})"},
      {556, R"({"CrowdDensity":1,"GeneralAlarmEnable":true,"MinDuration":2,"PeopleStatRegions":[{"MinDuration":3,
           "Name":"a","PeopleNumLimit":4,"Region":[[5,6]],"ReportInterval":7,"Sensitivity":8}],"RegionAlarmEnable":true,
           "ReportInterval":9,"Sensitivity":10,"SlaveTrackEnable":true})"},
      {568, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,"MinDuration":6,"ReportInterval":7,
            "DetectType":8,"Distance":9})"},
      {585, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5,"MinDuration":6,"ReportInterval":7,
            "DetectType":8,"Threshold":9})"},
      {612, R"({"PlanId":4294967295})"},
      {624, R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"SizeFilter":null})"},
      {772, R"({"DetectRegion":[[1,2]]})"},
  });
}

TEST(CrowdRules, Numbers) {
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

TEST(CrowdRules, PeopleCount) {
  auto r = std::make_unique<ManNumDetectionRule>();
  ReadRule(526, *r, R"({"Config":{"Threshold":5.0,"MaxHeight":5,"StayDetectEnable":1,"ManNumAlarmEnable":true,
      "StayMinDuration":6,"AreaID":-3,"PlanId":4294967295}})");
  EXPECT_EQ(Values(r->Threshold, r->MaxHeight, r->StayDetectEnable, r->StayMinDuration), "0 5 0 6");
  EXPECT_TRUE(Has(Tree(WriteConfig(526, *r)), R"({"StayMinDuration":"absent","AreaID":0,"PlanId":4294967295})"));
  r->StayDetectEnable = true;
  EXPECT_TRUE(Has(Tree(WriteConfig(526, *r)), R"({"StayMinDuration":6,"ManNumAlarmEnable":true})"));
}
