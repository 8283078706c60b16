#include "zqprotocolstack/tasks/rules/works.h"

#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskWorkRules, Settings) {
  CheckEcho({
      {12, R"({"DetectRegion":[[1,2]],"MinDuration":1,"RepeatAlarmTime":2,"SceneType":"Forest","Sensitivity":3})"},
      {12, R"({"DetectRegion":null,"MinDuration":0,"RepeatAlarmTime":0,"Sensitivity":0})"},
      {656, R"({"DetectCond":[{"Exist":true,"Description":{"Color":["==","Red"]}},{"Exist":true}],
            "DetectRegion":[[1,2]],"SizeFilter":null})"},
      {659, R"({"DetectCond":[{"Exist":false,"Description":{"WearType":"MissBackup"}}],"MinDuration":1,
            "ReportInterval":2,"Sensitivity":3,"SizeFilter":null})"},
      {669, R"({"ChefClothesColors":["Red",""],"ChefClothesEnable":1,"ChefHatEnable":5,"MaskEnable":0,
            "ReportInterval":2})"},
      {921, R"({"AlarmType":1,"Direction":"","FuncType":2,"MaxStringLength":3,"MinDuration":4,"MinStringLength":5,
            "Number":{"DetectType":6,"LowerLimit":0.5,"UpperLimit":1.5,"Validbit":7},"ObjStableSecond":8,
            "RecogRegion":[[[1,2],[3,4]],[[5,6],[7,8]]],"RegionID":[9],"RepeatedReport":10,"ReportInterval":11,
            "Sensitivity":12,"Type":0})"},
  });
}

TEST(TaskWorkRules, Clothes) {
  const auto rule = std::make_unique<NET_WORK_CLOTHES_DETECTION_RULE_INFO>();
  const auto groups = std::make_unique<LinkGroupWithCutout[]>(2);
  NET_MULTI_COLOR_INFO colors = {{1}, 1, {5}};
  NET_CLOTHES_DETAIL_INFO detail = {7, {{0}, 2, {1, 30}}, 8, 1, {2}, 9, 1, {6}};
  groups[1].CutoutPolicy = 1;
  rule->WorkClothesDescriptionNum = 1;
  NET_WORK_CLOTHES_DESCRIPTION& r = rule->WorkClothesDescription[0];
  r.Helmet.Colors = &colors;
  r.WorkClothes.Detail = &detail;
  r.WorkClothes.LinkGroup = groups.get();
  r.WorkClothes.LinkGroupNum = 2;
  const Json::Value written = Config(622, rule.get())["WorkClothesDescription"][0], &clothes = written["WorkClothes"];
  EXPECT_TRUE(Has(written, R"({"Helmet":{"Color":"","DetectColor":false,"DetectMultiColor":true,"Enable":false,
      "MultiColor":["Red"],"Weared":false},"WorkVest":{"MultiColor":"absent"}})"));
  EXPECT_TRUE(Has(clothes, R"({"ColorLegal":7,"MultiColor":["White","Lightgreen"],"MultiType":["ShortSleeve"],
      "Texture":["Joint"],"TextureLegal":9,"TypeLegal":8})"));
  EXPECT_TRUE(Has(clothes["LinkGroup"][0], R"({"CutoutPolicy":"absent","Similarity":0})"));
  EXPECT_TRUE(Has(clothes["LinkGroup"][1], R"({"CutoutPolicy":0})"));
}
