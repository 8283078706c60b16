#include "zqprotocolstack/tasks/check_task.h"
#include "zqprotocolstack/tasks/rules/people.h"

TEST(Tasks, Rules) {
  NET_CLIMB_DETECTION_RULE_INFO climb = {1, {{5, 6}}};
  const auto schedule = std::make_unique<ANALYSE_TASK_RULE_SCHEDULE>();
  schedule->TimeSection[1][0] = {1, 8, 0, 0, 18, 30, 0};
  schedule->TimeSectionNum[1] = 1;
  const auto task = std::make_unique<ANALYSE_TASK_PUSH_PICTURE_FILE>();
  EXPECT_TRUE(Has(Params(*task), R"({"Rules":null})"));

  ANALYSE_TASK_RULE* const rules = task->Rules.Rules;
  task->Rules.RulesNum = 3;
  static_cast<TaskRuleHead&>(rules[0]) = {1, 296, &climb};
  rules[0].ObjectTypesNum = 3;
  rules[0].ObjectTypes[1] = 13;
  rules[0].ObjectTypes[2] = 14;
  std::strcpy(rules[0].Name, "n");
  rules[0].HasEnable = true;
  rules[0].Enable = true;
  rules[0].EventHandler = schedule.get();
  static_cast<TaskRuleHead&>(rules[1]) = {96, 882, nullptr};
  static_cast<TaskRuleHead&>(rules[2]) = {0, 99999, &climb};
  EXPECT_EQ(Json::Write(Params(*task)["Rules"]), Line(R"([
      {"Class":"Normal","Config":{"DetectLine":[[5,6]]},"Enable":true,"Name":"n","ObjectTypes":["Unknown","Package",""],
       "Type":"ClimbDetection","EventHandler":{"TimeSection":[[],["1 08:00:00-18:30:00"],[],[],[],[],[],[]]}},
      {"Class":"","Config":null,"Name":"","Type":"DefectDetection"},{"Class":"","Config":null,"Name":"","Type":"All"}])"));

  task->Texts = {{1}, "[]", "no", nullptr};
  EXPECT_TRUE(Has(Params(*task), R"({"Rules":[],"Global":null,"Module":{"SizeFilter":{"CalibrateBoxs":null}}})"));
}
