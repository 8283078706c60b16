#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskPlaceRules, Settings) {
  CheckEcho({
      {599, R"({"AlarmInterval":1,"AlarmThreshold":0.5,"DataUpload":true,"DetectRegion":[[1,2]],"UpdateInterval":2})"},
      {627,
       R"({"Direction":1,"Objects":[{"Enable":true,"Grade":1,"Name":"Knife","Upload":{"Enable":true,"Similarity":2}},
            {"Enable":false,"Grade":0,"Name":"","Upload":{"Enable":false,"Similarity":0}}],"Scheme":12,"Sensitivity":3,
            "ViewType":1})"},
      {781, R"({"CalibrateLine":[[-3,7],[1,2]],"DetectRegion":[[1,2]],"SceneTypes":4000000000})"},
      {783, R"({"DetectRegion":null,"ExcludeRegion":[null,[[1,2],[3,4]]],"MinDuration":1,"ReportInterval":4294967296,
            "Sensitivity":2})"},
      {841, R"({"AlarmCycle":1,"AlarmPicNum":2,"AlarmThresHold":3,"DetectRegionNumber":4,"MaxReportInterval":5,
            "MinDuration":6,"Regions":[{"DetectRegion":null,"RegionType":0}],"ReportInterval":7,
            "RuleType":"ConstructionSite","Sensitivity":8,"ShopAddress":"","SnapObjRectEnable":true,"TrackDuration":9,
            "SizeFilter":{"AreaCalibrateBoxs":null,"BySize":true,"CalibrateBoxs":null,"RatioCalibrateBoxs":null}})"},
  });
}
