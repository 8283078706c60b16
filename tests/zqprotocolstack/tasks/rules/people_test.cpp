#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskPeopleRules, Settings) {
  CheckEcho({
      {16, R"({"AreaID":1,"Direction":[[1,2],[3,4]],"EnterThreshold":2,"ExitThreshold":3,"InsideThreshold":4,
           "ReportInterval":5,"StayMinDuration":1800,"Type":"Entrance","UpperLimit":6})"},
      {526, R"({"AreaID":1,"DetectRegion":null,"DetectType":2,"ManNumAlarmEnable":true,"MaxHeight":3,"MinDuration":4,
            "MinHeight":5,"PersonNum":[6,7],"PlanId":8,"ReportInterval":9,"Sensitivity":10,"StayDetectEnable":true,
            "StayMinDuration":11,"Threshold":12})"},
      {630, R"({"AbstractType":3,"FeatureVersions":["a","b"]})"},
  });
}
