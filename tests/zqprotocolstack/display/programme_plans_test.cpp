#include "zqprotocolstack/display/programme_plans.h"

#include "check.h"

static const std::string Immediate = R"({"PlanName":"a","PlanID":"b","SplitScreenID":"c","PlanType":0,"Immediately":{
    "Enable":true,"PlayTime":1,"ProgrammeName":"d","ProgrammeID":"e","TemplateType":"f"}})";
static const std::string Timer = R"({"PlanName":"a","PlanID":"b","SplitScreenID":"c","PlanType":1,"ReviewOpinion":"o",
    "Timer":{"PeriodType":3,"PlayDates":[1,2],"CustomPlayDate":{"PlayStartDate":"2024:01:31","PlayEndDate":"2024:12:01"},
    "ReviewState":1,"Overdue":true,"Programmes":[{"ProgrammeName":"d","ProgrammeID":"e","IsBgProgramme":true,
    "StartTime":"08:00:00","EndTime":"09:30:00"}]}})";

TEST(ProgrammePlans, ComeBackAsTheyWereRead) {
  const auto plan = std::make_unique<NET_OUT_PROGRAMME_PLAN>();
  Read(Tree("{\"ProgrammePlan\":" + Immediate + "}"), *plan);
  EXPECT_EQ(plan->kind, 1);
  EXPECT_EQ(Written(plan->immediate), Line(Immediate));
  Read(Tree("{\"ProgrammePlan\":" + Timer + "}"), *plan);
  EXPECT_EQ(plan->kind, 2);
  EXPECT_EQ(Written(plan->timer), Line(Timer));
  Read(Tree(R"({"ProgrammePlan":{"PlanType":1}})"), *plan);
  EXPECT_EQ(Values(plan->timer.PlanName, plan->timer.PlayStartDate.Year, plan->timer.ReviewOpinion), " 0 ");

  const auto add = std::make_unique<NET_IN_TIMER_PLAN>();
  std::strcpy(add->info.PlanID, "id");
  EXPECT_TRUE(Has(TreeOf(*add)["info"]["Timer"], R"({"PeriodType":"absent","PlayDates":null,"Programmes":null,
      "CustomPlayDate":"absent"})"));
  Json::Value text;
  const Context context{false};
  PacketTimerPlanWithId(Fields(&text, context), *add);
  EXPECT_TRUE(Has(text, R"({"ProgrammePlanID":"id","ProgrammePlan":{"PlanID":"id","PlanType":1}})"));
}

TEST(ProgrammePlans, List) {
  const auto immediate = std::make_unique<NET_IMMEDIATE_PLAN_INFO[]>(1);
  const auto timer = std::make_unique<NET_TIMER_PLAN_INFO[]>(1);
  NET_OUT_PROGRAMME_PLAN_LIST list = {sizeof list, 1, 0, immediate.get(), 0, timer.get()};
  Read(
      Tree(
          R"({"infos":{"a":{"PlanName":"1"},"b":{"PlanType":0},"c":{"PlanType":2},"d":{"PlanType":1,"PlanName":"4"}}})"),
      list);
  EXPECT_EQ(Values(list.immediateNum, immediate[0].PlanName, list.timerNum, timer[0].PlanName), "1 1 1 4");
}
