#include "config/rules/check_rule.h"

TEST(DutyRules, Settings) {
  CheckSettings({
      {297, R"({"Mode":"bypatrol","TriggerMode":["static",5]})",
       R"({"DetectRegion":null,"MinDuration":0,"Mode":"ByPatrol","PersonLimit":[0,0],"ReportInterval":0,
           "SizeFilter":null,"TriggerMode":["Static","Unknown"]})"},
      {342, R"({"DetectRegion":null,"MinDuration":1,"PatrolTime":2,"ReportInterval":3,"SizeFilter":null})"},
      {343, R"({"MinDuration":1,"ReportInterval":2,"TemplateRegion":[[[1,2],[3,-4]],[[5,6]],[[7,8],[9,10]]]})",
       R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"TemplateRegion":[[[1,2],[3,0]],[[7,8],[9,10]]]})"},
      {670, R"({"DetectRegion":null,"MinDuration":2,"ReportInterval":4,"Sensitivity":5})"},
      {671, R"({"DetectRegion":[[1,2]],"MinDuration":2,"ReportInterval":4,"Sensitivity":5})"},
      {768, R"({"DetectRegion":null,"MinDuration":2,"ReportInterval":4,"Sensitivity":5,"SizeFilter":null})"},
  });
}
